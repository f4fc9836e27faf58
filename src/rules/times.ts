/*
 * Turns an instant or a date into a Persian text relative to now in Iran. Both public forms of
 * "how long ago" share one ladder of limits, tried from the shortest, so each step relies on the
 * earlier ones having returned. The age of a date goes the other way, from years down.
 */
import { differenceInDays } from 'date-fns-jalali/differenceInDays';
import { differenceInMonths } from 'date-fns-jalali/differenceInMonths';
import { differenceInYears } from 'date-fns-jalali/differenceInYears';
import type { DateTime, Day } from '../reference/values';
import { readServerDate } from './dates';
import { nowInIran } from './iranTime';

type Instant = DateTime | Date | 0 | null | undefined;

const read = (instant: Instant) => (instant instanceof Date ? instant : readServerDate(instant || null));

/** How long ago something happened. The explore screens count the first minutes and turn to years a month earlier. */
function timeAgo(instant: Instant, explore: boolean): string {
  const then = read(instant);
  if (!then) return '';
  const now = nowInIran();
  const minutes = Math.trunc((now.getTime() - then.getTime()) / 60_000);
  if (minutes < 15) return explore ? `${minutes} دقیقه پیش` : 'دقایقی پیش';
  if (minutes < 30) return 'یک ربع پیش';
  if (minutes < 60) return 'نیم ساعت پیش';
  const hours = Math.trunc(minutes / 60);
  if (hours < 24) return `${hours} ساعت پیش `;
  // Counts hours, not calendar days: 30 hours ago is yesterday, but 23:00 last night is 13 hours
  // ago at noon.
  if (hours < 48) return 'دیروز';
  const days = Math.trunc(hours / 24);
  if (days < 7) return `${days} روز پیش `;
  if (days < 14) return 'هفته پیش';
  const months = differenceInMonths(now, then);
  // Reached from 14 days on, so 20 days give 2 weeks.
  if (months < 1) return `${Math.trunc(days / 7)} هفته پیش `;
  if (months < (explore ? 12 : 13)) return `${months} ماه پیش `;
  return `${differenceInYears(now, then)} سال پیش `;
}

export const calcTimeAgo = (instant: Instant) => timeAgo(instant, false);
export const calcExploreTimeAgo = (instant: Instant) => timeAgo(instant, true);

/** The age of a date in its largest unit: years of experience, of membership. */
export function getDateDiffText(date: Day | Date | null | undefined): string {
  const then = read(date);
  if (!then) return '-';
  const now = nowInIran();
  const years = differenceInYears(now, then);
  // Zero is falsy and leads on to the next smaller unit.
  if (years) return `${years} سال`;
  const months = differenceInMonths(now, then);
  if (months) return `${months} ماه`;
  const days = differenceInDays(now, then);
  return days ? `${days} روز` : 'کمتر از یک روز';
}
