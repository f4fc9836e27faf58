import type { KeyboardTypeOptions } from 'react-native';
import { digitsOf, toLatinDigits } from '../../../rules/digits';

/** What a text input holds: the typed text, or a number that its parent or its upper bound has put there. */
export type TypedValue = string | number;

export interface TypingRules {
  /** Chooses the keys on offer. It keeps nothing out: any text may be pasted, or come from another keyboard. */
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
}

const numericKeyboards: KeyboardTypeOptions[] = ['numeric', 'number-pad', 'decimal-pad', 'phone-pad'];

/** Persian writes its decimal mark as "٫", and often as a slash. */
function readMeasure(text: string, measure: TypingRules['measure']) {
  const [whole, ...fraction] = text.split(/[.٫/]/).map(digitsOf);
  if (!fraction.length) return whole;
  // A whole measure keeps the mark, or the "5" of "85.5" would make it 855.
  return `${whole}.${measure === 'decimal' ? fraction.join('') : ''}`;
}

const DATE_PARTS = [4, 2, 2];

/** A date on its way to "1403/01/31". The slashes come by themselves, and no edit moves a digit to another part. */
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

/** The value that an edit of the text `before` gives: without separators, in digits from 0 to 9, at most `maxValue`. */
export function readTyped(text: string, before: string, rules: TypingRules): TypedValue {
  const { keyboardType = 'default', maxValue, isMoney, measure, isDate, isYear } = rules;
  if (isDate) return readDate(text, before);
  if (isYear) return digitsOf(text).slice(0, 4);
  let value = text;
  if (isMoney) value = digitsOf(text);
  else if (measure) value = readMeasure(text, measure);
  else if (numericKeyboards.includes(keyboardType)) value = toLatinDigits(text);
  // Zeros that an erasure has left in front wait for their new first digit.
  if ((isMoney || measure) && value.length >= before.length) value = value.replace(/^0+(?=\d)/, '');
  return keyboardType === 'numeric' && maxValue != null && Number(value) > maxValue ? maxValue : value;
}
