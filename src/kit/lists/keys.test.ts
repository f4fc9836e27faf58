/*
 * Checks that `uniqueItems` drops repeated keys yet gives each input row a place.
 */
import { expect, test } from 'vitest';
import { uniqueItems } from './keys';

test('an item that is on two pages is rendered once, and items without an id always', () => {
  const rows = [{ id: 1 }, { id: null }, { id: 2 }, {}, { id: 1 }, { id: '2' }, { id: 0 }];
  const { places, placeOf } = uniqueItems(rows, ({ id }: { id?: number | string | null }) => id);
  // Index 5 is left out because '2' and 2 make the same key.
  expect(places.map(({ index }) => index)).toEqual([0, 1, 2, 3, 6]);
  expect(new Set(places.map(({ key }) => key)).size).toBe(5);
  expect(placeOf).toEqual([0, 1, 2, 3, 0, 2, 4]);
});
