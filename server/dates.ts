import type { DateTime, Day } from '../src/reference/values';

const two = (value: number) => String(value).padStart(2, '0');

/** Local time without a zone, as every record carries it. */
export const toDay = (date: Date): Day => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

export const toDateTime = (date: Date): DateTime =>
  `${toDay(date)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;

const minute = 60_000;
export const minutes = (count: number) => count * minute;
export const days = (count: number) => count * 24 * 60 * minute;

export const after = (date: Date, milliseconds: number) => new Date(date.getTime() + milliseconds);
