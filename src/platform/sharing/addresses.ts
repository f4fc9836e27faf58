import { toLatinDigits } from '../../rules/digits';

/** The id under which the stores list the app. */
export const APPLICATION_ID = 'com.varno';

/** The address as it may be opened, or null: only whole http and https addresses are. */
export function webAddress(address: unknown): string | null {
  if (typeof address !== 'string') return null;
  try {
    const url = new URL(address.trim());
    return url.protocol === 'http:' || url.protocol === 'https:' ? url.href : null;
  } catch {
    return null;
  }
}

/** The digits of a phone number, with a leading plus sign if it has one; null when there are none. */
export function phoneDigits(number: unknown): string | null {
  const text = String(number ?? '').trim();
  const digits = toLatinDigits(text).replace(/\D/g, '');
  if (!/[1-9]/.test(digits)) return null;
  return text.startsWith('+') ? `+${digits}` : digits;
}
