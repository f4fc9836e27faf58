import type { Num } from '../reference/values';

/** A copy without the fields that are null or missing; 0, false and empty texts stay. */
export function clean<T extends object>(record: T): Partial<T> {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Partial<T>;
}

/** The bounds that the server is sent for a range slider: null for a thumb at the slider's end. */
export function checkSlidersData(
  { startValue, endValue }: { startValue: number; endValue: number },
  { min, max }: { min: number; max: number },
): { min: Num; max: Num } {
  return { min: startValue === min ? null : startValue, max: endValue === max ? null : endValue };
}

/** One counter of a request's statistics, such as the `count` of "STATUS_INTERESTED". */
export function getRequestStatisticValue<Row extends { type: string }, Field extends keyof Row, Fallback = null>(
  statistics: Row[] | null | undefined,
  type: Row['type'],
  field: Field,
  fallback: Fallback = null as Fallback,
): Row[Field] | Fallback {
  const row = statistics?.find((candidate) => candidate.type === type);
  return row ? row[field] : fallback;
}
