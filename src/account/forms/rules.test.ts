/*
 * Checks the rules for phone numbers and names against tables of examples.
 */
import { expect, it } from 'vitest';
import { isFullPhoneNumber, isNewName, isPhoneNumber } from './rules';

// The limit is 11 characters after trimming, so "+989123456789" with its 13 fails both checks.
// Only entry accepts a missing leading 0.
it.each([
  // text, to sign up or in, everywhere else
  ['09123456789', true, true],
  ['9123456789', true, false],
  [' 09123456789 ', true, true],
  ['+989123456789', false, false],
  ['0912 345 6789', false, false],
  ['091234567890', false, false],
  ['0912345678', false, false],
  ['02188776655', false, false],
  ['', false, false],
])('the number "%s"', (text, entry, full) => {
  expect([isPhoneNumber(text), isFullPhoneNumber(text)]).toEqual([entry, full]);
});

// An empty name passes, yet a single letter does not.
it.each([
  ['مریم', true],
  ['نجفی\u200Cزاده', true],
  ['Mary Ann', true],
  ['', true],
  ['م', false],
  ['مریم۲', false],
  ['مریم2', false],
  ['O-Neil', false],
])('the name "%s"', (name, isValid) => {
  expect(isNewName(name)).toBe(isValid);
});
