/*
 * Checks how homes from the search results become marks on the map: the level that a zoom gives,
 * the text in a bubble, the picture of a mark and the rank that settles overlaps. The homes come
 * from `priced`, which adds a place, since a home without one gets no mark.
 */
import { expect, test } from 'vitest';
import type { AdvertisementItem } from '../../advertisement/types';
import { home } from '../../testing/homes';
import { levelOf, markerPriceText, marksOf, selectedMark } from './markers';

const at = { estate: { location: { type: 'point', coordinates: [51.4, 35.7] } } } as object;
const priced = (type: string, prices: object) => home(type, { ...at, ...prices }) as AdvertisementItem;

test.each([
  [12.9, 'none'],
  [13, 'pins'],
  [15.9, 'pins'],
  [16, 'prices'],
])('at zoom %f homes are shown as: %s', (zoom, level) => {
  expect(levelOf(zoom)).toBe(level);
});

test.each([
  ['rent', { rent: { mortgage_fee: 5e8, rent_fee: 1e7 } }, 'رهن 500 میلیون\nاجاره 10 میلیون'],
  ['rent', { rent: { mortgage_fee: 5e8, rent_fee: null } }, 'رهن 500 میلیون'],
  ['sale', { sale: { total_price: 27e9 } }, '27 میلیارد'],
  ['presale', { presale: { total_price: 1.5e9 } }, '1.5 میلیارد'],
  ['construction_contribution', {}, 'مشارکت در ساخت'],
  ['sale', {}, ''],
])('the bubble of a home for %s says its price', (type, prices, text) => {
  expect(markerPriceText(priced(type, prices))).toBe(text);
});

test('a home is drawn as chosen, else as seen, else as new; without a place not at all', () => {
  // Seen and chosen at once: `marksOf` derives the mode from `is_seen`, while `selectedMark`
  // passes 'active' itself, so the same row gives two pictures.
  const seen = priced('rent', { id: 7, is_seen: true, is_special: true });
  const [mark] = marksOf([seen], 'pins');
  const [chosen] = selectedMark([seen], 'pins', 7);
  expect(mark.look).toMatchObject({ image: 'rent special seen' });
  expect(chosen.look).toMatchObject({ image: 'rent special active' });
  expect(marksOf([seen], 'none')).toEqual([]);
  expect(marksOf([home('rent') as AdvertisementItem], 'pins')).toEqual([]);
});

test('where pins would overlap, the first homes of the search results keep theirs', () => {
  const marks = marksOf(
    [7, 9, 8].map((id) => priced('sale', { id })),
    'pins',
  );
  // The rank is the negated place in the results, so 7, 9 and 8 get 0, -1 and -2, and sorting from
  // high to low restores their order.
  const byRank = marks.sort((one, other) => other.rank - one.rank);
  expect(byRank.map(({ id }) => id)).toEqual([7, 9, 8]);
});
