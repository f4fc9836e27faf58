import type { DateTime, Day } from '../src/reference/values';
import { IRAN_OFFSET } from '../src/rules/iranTime';

/** Iran's time without a zone, as every record carries it, wherever this server runs. */
export const toDateTime = (date: Date): DateTime =>
  after(date, IRAN_OFFSET).toISOString().slice(0, 19).replace('T', ' ');

export const toDay = (date: Date): Day => toDateTime(date).slice(0, 10);

const minute = 60_000;
export const minutes = (count: number) => count * minute;
export const days = (count: number) => count * 24 * 60 * minute;

export const after = (date: Date, milliseconds: number) => new Date(date.getTime() + milliseconds);
