import type { Str } from '../reference/values';
import type { PhoneNumber } from './types';

/** Forms show only the first number: these are the stored ones with the typed one in its place. */
export function withFirstNumber(typed: Str, stored: PhoneNumber[]): PhoneNumber[] {
  if (typed === stored[0]?.phone_number) return stored;
  return typed ? [{ phone_number: typed, type: 'OTHER' }, ...stored.slice(1)] : stored.slice(1);
}
