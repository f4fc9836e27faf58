/*
 * Checks both directions between server dates and Jalali days, including input that is no day at
 * all.
 */
import { expect, test } from 'vitest';
import { fromJalali, toJalali } from './dates';

// February 31 would roll over into March, and month 00 gives the index -1; both fail the month
// check of readServerDate and come out empty.
test.each([
  ['2024-03-20', '1403/1/1', '1403/01/01'],
  ['2024/03/20', '1403/1/1', '1403/01/01'],
  ['2023-10-04 23:59:59', '1402/7/12', '1402/07/12'],
  ['2025-03-20', '1403/12/30', '1403/12/30'], // the last day of a leap year
  ['2024-02-31', '', ''],
  ['0000-00-00', '', ''],
  [null, '', ''],
])('the server date %s is %s', (day, short, long) => {
  expect(toJalali(day)).toBe(short);
  expect(toJalali(day, 'yyyy/MM/dd')).toBe(long);
});

// Half-filled input fails the pattern, while 1402/12/30 passes it and is refused by isExists.
test.each([
  ['1403/01/01', '2024-03-20'],
  ['۱۴۰۳/۰۱/۰۱', '2024-03-20'],
  ['1403/12/30', '2025-03-20'],
  ['1402/12/30', null], // no leap year
  ['1403/13/01', null],
  ['1370/2/31', '1991-05-21'],
  ['1396/06/3', '2017-08-25'],
  ['1396//11', null],
  ['1403/0_/__', null],
  ['', null],
])('a typed %s is the day %s', (text, day) => {
  expect(fromJalali(text)).toBe(day);
});
