import { format } from 'date-fns-jalali/format';
import { isExists } from 'date-fns-jalali/isExists';
import { newDate } from 'date-fns-jalali/newDate';
import type { DateTime, Day } from '../reference/values';
import { toLatinDigits } from './digits';

/**
 * Reads the numbers of a server date ("2024-03-20", "2024/03/20", a time may follow) as they stand: the server means
 * the day and the hour in Iran, so nothing is shifted between time zones. Null for anything else.
 */
export function readServerDate(text: DateTime | Day | null | undefined): Date | null {
  const numbers = text?.match(/^(\d{4})\D(\d{1,2})\D(\d{1,2})(?:\D+(\d{1,2}):(\d{1,2})(?::(\d{1,2}))?)?/);
  if (!numbers) return null;
  const [year, month, day, hour = 0, minute = 0, second = 0] = numbers.slice(1).map((part) => Number(part ?? 0));
  const date = new Date(year, month - 1, day, hour, minute, second);
  return date.getMonth() === month - 1 ? date : null;
}

/** "1403/1/1" on cards and lists, "1403/01/01" in date fields, the year alone for a founding year. */
type JalaliPattern = 'yyyy/M/d' | 'yyyy/MM/dd' | 'yyyy';

/** A server date, or a moment of the device, as a day of the Jalali calendar; empty when there is none. */
export function toJalali(value: Date | Day | null | undefined, pattern: JalaliPattern = 'yyyy/M/d'): string {
  const date = value instanceof Date ? value : readServerDate(value);
  return date ? format(date, pattern) : '';
}

/** A typed Jalali date ("1403/01/01", "1403/1/1") as the server takes it; null when it is incomplete or no day. */
export function fromJalali(text: string | null | undefined): Day | null {
  const numbers = toLatinDigits(text ?? '').match(/^\s*(\d{4})\D(\d{1,2})\D(\d{1,2})\s*$/);
  if (!numbers) return null;
  const [year, month, day] = numbers.slice(1).map(Number);
  if (!isExists(year, month - 1, day)) return null;
  return toServerDay(newDate(year, month - 1, day));
}

/** A day of the device's calendar as the server takes it, "2024-03-20". */
export const toServerDay = (date: Date): Day =>
  [date.getFullYear(), String(date.getMonth() + 1).padStart(2, '0'), String(date.getDate()).padStart(2, '0')].join('-');
