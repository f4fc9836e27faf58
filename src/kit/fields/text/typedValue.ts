import type { KeyboardTypeOptions } from 'react-native';
import { digitsOf, toLatinDigits } from '../../../rules/digits';

/** The value of a text input: the typed text, or a number from its parent or from `maxValue`. */
export type TypedValue = string | number;

export interface TypingRules {
  /** The keyboard that is shown. It doesn't restrict the text: anything may be pasted. */
  keyboardType?: KeyboardTypeOptions;
  /** Upper bound of a number, with the keyboard "numeric" only. */
  maxValue?: number | null;
  /** Digits only, shown in groups of three. */
  isMoney?: boolean;
  /** A length or an area, with or without a fraction. */
  measure?: 'whole' | 'decimal';
  /** A day of the Jalali calendar, "1403/01/31". */
  isDate?: boolean;
  /** Four digits and nothing else. */
  isYear?: boolean;
  /** The digits of a phone number in Iran, eleven at most. */
  isPhoneNumber?: boolean;
}

const numericKeyboards: KeyboardTypeOptions[] = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** Persian writes its decimal mark as "٫", and often as a slash. */
function readMeasure(text: string, measure: TypingRules['measure']) {
  const [whole, ...fraction] = text.split(/[.٫/]/).map(digitsOf);
  if (!fraction.length) return whole;
  // A whole measure keeps the decimal mark while it is typed. Otherwise "85.5" would become 855.
  return `${whole}.${measure === 'decimal' ? fraction.join('') : ''}`;
}

const DATE_PARTS = [4, 2, 2];

/** Reads a date like "1403/01/31" while it is typed. Adds the slashes; an edit never moves a digit to another part. */
function readDate(text: string, before: string) {
  if (!digitsOf(text)) return '';
  const parts = text.split(/[-/.,٫]/).map(digitsOf);
  const hasLostInnerSlash =
    digitsOf(text) === digitsOf(before) && text.length < before.length && !before.startsWith(text);
  if (hasLostInnerSlash || parts.length > DATE_PARTS.length) return before;
  for (const [index, length] of DATE_PARTS.entries()) {
    if (index === parts.length - 1 && parts[index].length > length) parts.push(parts[index].slice(length));
  }
  return parts
    .slice(0, DATE_PARTS.length)
    .map((part, index) => part.slice(0, DATE_PARTS[index]))
    .join('/');
}

/** The country code becomes the 0 that it stands for, also if its plus sign was typed, and so dropped, earlier. */
function readPhoneNumber(text: string, before: string) {
  const digits = digitsOf(text).replace(/^(0098|98(?=\d{10}))0?/, '0');
  // A longer number from the server can still be shortened.
  return digits.length > Math.max(11, digitsOf(before).length) ? before : digits;
}

/** The value after an edit of the text `before`: without separators, in digits from 0 to 9, at most `maxValue`. */
export function readTyped(text: string, before: string, rules: TypingRules): TypedValue {
  const { keyboardType = 'default', maxValue, isMoney, measure, isDate, isYear, isPhoneNumber } = rules;
  if (isDate) return readDate(text, before);
  if (isYear) return digitsOf(text).slice(0, 4);
  if (isPhoneNumber) return readPhoneNumber(text, before);
  let value = text;
  if (isMoney) value = digitsOf(text);
  else if (measure) value = readMeasure(text, measure);
  else if (numericKeyboards.includes(keyboardType)) value = toLatinDigits(text);
  // Leading zeros are removed, but not by a deletion: then the user may be about to type a new first digit.
  if ((isMoney || measure) && value.length >= before.length) value = value.replace(/^0+(?=\d)/, '');
  return keyboardType === 'numeric' && maxValue != null && Number(value) > maxValue ? maxValue : value;
}
