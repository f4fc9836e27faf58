import { readServerDate } from '../../rules/dates';
import { nowInIran } from '../../rules/iranTime';
import type { BuyerRequestRecord } from '../types';

/** A request without a readable end never expires. */
export function hasExpired({ expires_at }: Pick<BuyerRequestRecord, 'expires_at'>, now = nowInIran()): boolean {
  const end = readServerDate(expires_at);
  return end !== null && end < now;
}
