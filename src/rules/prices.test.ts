/*
 * Checks how amounts and ages are written: grouped by three, shortened to a unit, or as the bounds
 * of a request.
 */
import { describe, expect, test } from 'vitest';
import { abbreviateNumber, buildingAge, checkRequestPrice, priceSeparator, requestAveragePrice } from './prices';

// Dropping the digit comes before grouping, so 5 leaves nothing, while 0 is returned before that
// step.
test.each([
  [0, true, '0'],
  ['0', false, '0'],
  [10, true, '1'],
  [5, true, ''],
  ['', true, ''],
  [1234567, false, '1,234,567'],
  [12345670, true, '1,234,567'],
  [-123456, false, '-123,456'],
  [null, false, ''],
])('groups %o (drops a digit: %o) as "%s"', (value, dropLastDigit, text) => {
  expect(priceSeparator(value, dropLastDigit)).toBe(text);
});

// 999,950 rounds to 1000 thousands and so moves up to 1 million. 1e15 stays at 1000, as there is
// no larger unit.
test.each([
  [999, 1, 999],
  [0, 1, 0],
  [1000, 0, '1 هزار '],
  [1_500_000, 1, '1.5 میلیون '],
  [1_250_000, 1, '1.3 میلیون '],
  [999_950, 1, '1 میلیون '],
  [2.5e12, 1, '2.5تریلیون '],
  [1e15, 0, '1000تریلیون '],
])('abbreviates %d to %d decimals as "%s"', (value, decimals, text) => {
  expect(abbreviateNumber(value, decimals)).toBe(text);
});

describe('the bounds of a request', () => {
  // The upper bound comes first in each row, as in the functions. Double spaces are expected where
  // a unit's own trailing space meets that of the sentence.
  test.each([
    [checkRequestPrice, null, undefined, 'نامحدود'],
    [checkRequestPrice, null, 500_000_000, 'بیشتر از 500 میلیون تومان'],
    [checkRequestPrice, 500_000_000, null, 'کمتر از 500 میلیون تومان'],
    [checkRequestPrice, 2e9, 0, '0 تا 2 میلیارد  تومان'],
    [requestAveragePrice, null, null, 'نامحدود'],
    [requestAveragePrice, null, 1e9, '1 میلیارد  تومان'],
    [requestAveragePrice, 2e9, 1e9, '1 میلیارد  - 2 میلیارد  تومان'],
    [buildingAge, null, null, 'سن بنا نامحدود'],
    [buildingAge, null, 5, 'بیشتر از 5 ساله'],
    [buildingAge, 0, null, 'نوساز'],
    [buildingAge, 0, 0, 'نوساز'],
    [buildingAge, 10, null, 'کمتر از 10 ساله'],
    [buildingAge, 10, 0, '0 تا 10 ساله'],
  ])('%o up to %o from %o', (say, max, min, text) => {
    expect(say(max, min)).toBe(text);
  });
});
