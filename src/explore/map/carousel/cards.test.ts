/*
 * Checks which cards `buildCarouselList` offers after a series of choices, and when it gives back
 * the same record. The choices are replayed from `noCards`, each result being the held list for
 * the next choice, as happens in `MapCards` over several renders.
 */
import { expect, test } from 'vitest';
import type { AdvertisementItem, Banner } from '../../../advertisement/types';
import type { ExploreRow } from '../../actions';
import { buildCarouselList, noCards } from './cards';

const found = Array.from({ length: 10 }, (_, id) => ({ id: id + 100 }) as AdvertisementItem);
const banner = { type: 'banner', link: '', files: [] } as object as Banner;

/** The cards after each choice, one after the other. */
const choose = (choices: ExploreRow[], rows: readonly ExploreRow[] = found) =>
  choices.reduce((cards, row) => buildCarouselList(row, rows, cards), noCards);

// The search for the next card starts at the place after the last card, counted in cards and not
// in found homes. With `found[5]` alone at index 0 it starts at 1, so `found[1]` follows, not
// `found[6]`.
test.each([
  ['the first choice brings one more home', [found[5]], found, [found[5], found[1]], 0],
  ['each swipe brings the next', [found[5], found[1], found[2]], found, [found[5], found[1], found[2], found[3]], 2],
  ['no home comes twice', [found[1]], found, [found[1], found[2]], 0],
  ['the last place goes round to the first', [found[1]], [found[0], found[1]], [found[1], found[0]], 0],
  ['a single home stands alone', [found[0]], [found[0]], [found[0]], 0],
  ['a swipe back adds nothing', [found[5], found[1], found[5]], found, [found[5], found[1], found[2]], 0],
  ['banners come once too', [found[5], banner], [found[0], banner, found[2]], [found[5], banner, found[2]], 1],
])('%s', (_, choices, rows, cards, index) => {
  expect(choose(choices, rows)).toEqual({ rows: cards, index });
});

// Identity matters here, not equality: `MapCards` sets its state whenever it gets another record.
test('the cards show the like of a home, and stay the same record when nothing has changed', () => {
  const held = choose([found[5], found[1]]);
  expect(buildCarouselList(found[1], found, held)).toBe(held);
  // The liked copy is not the selected row, so it can reach the cards only through the found rows.
  const liked = { ...found[5], is_liked: true };
  const rows = found.map((row) => (row.id === liked.id ? liked : row));
  expect(buildCarouselList(found[1], rows, held).rows[0]).toBe(liked);
});

test('closing the cards empties the list', () => {
  expect(buildCarouselList(null, found, choose([found[5]]))).toBe(noCards);
});
