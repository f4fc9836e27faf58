import type { KeyboardTypeOptions } from 'react-native';
import { toLatinDigits } from '../../../rules/digits';

/** What a text input holds: the typed text, or a number that its parent or its upper bound has put there. */
export type TypedValue = string | number;

export interface TypingRules {
  keyboardType?: KeyboardTypeOptions;
  /** Upper bound of a number, with the keyboard "numeric" only. */
  maxValue?: number | null;
  isMoney?: boolean;
  /** A day of the Jalali calendar, "1403/01/31". */
  isDate?: boolean;
  /** Four digits and nothing else. */
  isYear?: boolean;
}

const numericKeyboards: KeyboardTypeOptions[] = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** A date on its way to "1403/01/31": the slashes come by themselves. */
const readDate = (text: string) =>
  toLatinDigits(text)
    .replace(/\D+/g, '/')
    .replace(/^\//, '')
    .replace(/^(\d{4})(?=\d)/, '$1/')
    .replace(/^(\d{4}\/\d{2})(?=\d)/, '$1/')
    .slice(0, 10);

/** The value that an edit gives: without separators, in digits from 0 to 9, at most `maxValue`. */
export function readTyped(
  text: string,
  { keyboardType = 'default', maxValue, isMoney, isDate, isYear }: TypingRules,
): TypedValue {
  if (isDate) return readDate(text);
  if (isYear) return toLatinDigits(text).replace(/\D/g, '').slice(0, 4);
  let value = text;
  if (isMoney || numericKeyboards.includes(keyboardType)) value = toLatinDigits(value);
  if (isMoney) value = value.replace(/[,٬]/g, '');
  return keyboardType === 'numeric' && maxValue != null && Number(value) > maxValue ? maxValue : value;
}
