import { readServerDate } from '../../rules/dates';
import { nowInIran } from '../../rules/iranTime';
import type { Advertisement } from '../types';

const DAY = 24 * 60 * 60 * 1000;

/** Whole days until the advertisement ends: below 0 when it is overdue, nothing once it has expired. */
export function daysLeft({ status, expires_at }: Pick<Advertisement, 'status' | 'expires_at'>): number | null {
  const end = readServerDate(expires_at);
  return !end || status === 'EXPIRED' ? null : Math.trunc((end.getTime() - nowInIran().getTime()) / DAY);
}
