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

/** Persian and Arabic digits carry their value in the last four bits of their code. */
const latinDigit = (digit: string) => String(digit.charCodeAt(0) & 0xf);

/** The digits of a phone number, with a leading plus sign if it has one; null when there are none. */
export function phoneDigits(number: unknown): string | null {
  const text = String(number ?? '').trim();
  const digits = text.replace(/[۰-۹٠-٩]/g, latinDigit).replace(/\D/g, '');
  if (!/[1-9]/.test(digits)) return null;
  return text.startsWith('+') ? `+${digits}` : digits;
}
