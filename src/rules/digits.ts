/**
 * "۱۲۳" and "١٢٣", as Persian and Arabic keyboards type them, become "123". The invisible direction marks that often come
 * along with a copied number are dropped.
 */
export const toLatinDigits = (text: string) =>
  text
    .replace(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, '')
    .replace(/[\u06F0-\u06F9\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) & 0xf));

/** The digits of a text, from 0 to 9, and nothing else. */
export const digitsOf = (text: string) => toLatinDigits(text).replace(/\D/g, '');

export const toPersianDigits = (text: string) => text.replace(/\d/g, (digit) => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]);

/** In Persian text a minus would go to the right of its number. */
export const isolateSign = (number: string) => (number.startsWith('-') ? `\u2066${number}\u2069` : number);
