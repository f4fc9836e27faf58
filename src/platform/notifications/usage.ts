import { TIME_LIMIT } from '../timeLimit';

let address = '';

/** Sets where usage events go. Without an address none leaves the device. */
export function setUsageAddress(url: string): void {
  address = url;
}

/** Tells the usage reporting service of an event. Nothing waits for it, and a failure is ignored. */
export function reportEvent(name: string, attributes: Record<string, string | number | boolean | null> = {}): void {
  if (!address) return;
  fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name, attributes }),
    credentials: 'omit',
    // The page may be left right after it, for a payment.
    keepalive: true,
    // Android waits for ever, and runs only five calls to a host at a time.
    signal: AbortSignal.timeout(TIME_LIMIT),
  }).catch(() => {});
}
