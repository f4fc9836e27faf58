/*
 * Splits at the plain blanks that are left, then turns the non-breaking ones back to compare
 * readable lines.
 */
import { expect, test } from 'vitest';
import { wholeAmounts } from './wholeAmounts';

test('a deposit and a rent are separated only from each other', () => {
  const lines = wholeAmounts('رهن: 765,000,000 تومان،  اجاره: 64,000,000 تومان').split(' ');
  expect(lines.map((line) => line.replaceAll('\u00a0', ' '))).toEqual([
    'رهن: 765,000,000 تومان،',
    'اجاره: 64,000,000 تومان',
  ]);
});
