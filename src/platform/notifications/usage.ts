import { TIME_LIMIT } from '../timeLimit';

let address = '';

/** Sets the address for usage events. Without one none are sent. */
export function setUsageAddress(url: string): void {
  address = url;
}

/** Sends an event to the usage reporting service. Nothing waits for the call, and its failure is ignored. */
export function reportEvent(name: string, attributes: Record<string, string | number | boolean | null> = {}): void {
  if (!address) return;
  fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name, attributes }),
    credentials: 'omit',
    // So that the call isn't aborted if the page is left right after it, as for a payment.
    keepalive: true,
    // Android has no time limit of its own, and allows only five calls to a host at the same time.
    signal: AbortSignal.timeout(TIME_LIMIT),
  }).catch(() => {});
}
