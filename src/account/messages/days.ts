import { toJalali } from '../../rules/dates';
import { nowInIran } from '../../rules/iranTime';
import type { Alert } from '../types';

/** The label over the first message of each day; null over the others. Messages keep the order of the server. */
export function dayLabels(alerts: Alert[], now = nowInIran()): (string | null)[] {
  const today = toJalali(now);
  const days = alerts.map(({ created_at }) => toJalali(created_at));
  return days.map((day, position) => (day === days[position - 1] ? null : day === today ? 'امروز' : day));
}
