import { toLatinDigits } from '../../rules/digits';

/** The app's id in the stores. */
export const APPLICATION_ID = 'com.varno';

/** The address in a form that is safe to open, or null if it isn't a complete http or https address. */
export function webAddress(address: unknown): string | null {
  if (typeof address !== 'string') return null;
  try {
    const url = new URL(address.trim());
    return url.protocol === 'http:' || url.protocol === 'https:' ? url.href : null;
  } catch {
    return null;
  }
}

/**
 * The digits of a phone number, with a leading plus sign if it has one; null when there are none. Accounts may have a
 * mobile number without its 0.
 */
export function phoneDigits(number: unknown): string | null {
  const text = toLatinDigits(String(number ?? '')).trim();
  const digits = text.replace(/\D/g, '');
  if (!/[1-9]/.test(digits)) return null;
  return text.startsWith('+') ? `+${digits}` : digits.replace(/^9\d{9}$/, '0$&');
}

/** The chat program finds a number only with its country code. One that begins with a single 0 is Iranian. */
export const chatDigits = (number: unknown) =>
  phoneDigits(number)
    ?.replace(/^0(?!0)/, '98')
    .replace(/^00/, '') ?? null;
