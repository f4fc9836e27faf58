/*
 * Runs the relative time texts against a stopped clock, since each depends on the present moment.
 * The first table feeds both variants of "how long ago", the second the age of a date.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { calcExploreTimeAgo, calcTimeAgo, getDateDiffText } from './times';

beforeEach(() => {
  // Noon in Iran. The rows' times have no zone and count as Iranian, so 11:55 is five minutes ago.
  vi.useFakeTimers({ now: new Date('2024-06-15T12:00:00+03:30') });
});
afterEach(() => {
  vi.useRealTimers();
});

// A third column is given only where the explore text differs. Trailing spaces belong to the
// texts.
test.each([
  ['2024-06-15 11:55:00', 'دقایقی پیش', '5 دقیقه پیش'],
  ['2024-06-15 11:40:00', 'یک ربع پیش'],
  ['2024-06-15 11:15:00', 'نیم ساعت پیش'],
  ['2024-06-15 10:30:00', '1 ساعت پیش '],
  ['2024-06-14 06:00:00', 'دیروز'],
  ['2024-06-12 12:00:00', '3 روز پیش '],
  ['2024-06-05 12:00:00', 'هفته پیش'],
  ['2024-05-26 12:00:00', '2 هفته پیش '],
  ['2024-04-01 12:00:00', '2 ماه پیش '],
  ['2023-06-15 12:00:00', '12 ماه پیش ', '1 سال پیش '],
  ['2022-05-01 12:00:00', '2 سال پیش '],
  ['', ''],
  [null, ''],
])('%s was "%s"', (instant, text, exploreText = text) => {
  expect(calcTimeAgo(instant)).toBe(text);
  expect(calcExploreTimeAgo(instant)).toBe(exploreText);
});

test.each([
  [null, '-'],
  ['2024-06-15 07:00:00', 'کمتر از یک روز'],
  ['2024-06-10', '5 روز'],
  ['2024-05-05', '1 ماه'],
  ['2021-04-01', '3 سال'],
])('%s is "%s" old', (date, text) => {
  expect(getDateDiffText(date)).toBe(text);
});

test('a missing time gives an empty text', () => {
  expect([calcTimeAgo(0), calcTimeAgo(null), calcTimeAgo('')]).toEqual(['', '', '']);
});
