import type { DateTime } from '../reference/values';

/** A moment by the clock of the device, "2024-03-20 09:05:00". */
export const toDateTime = (date: Date): DateTime =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 19).replace('T', ' ');
