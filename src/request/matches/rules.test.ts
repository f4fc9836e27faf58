/*
 * Checks the plain rules behind matched homes and request cards: how many homes a limit withholds,
 * whether more pages may be loaded, and how prices, rooms and areas are worded. The expected texts
 * are compared exactly, trailing spaces included.
 */
import { expect, it } from 'vitest';
import type { Advertisement } from '../../advertisement/types';
import { home } from '../../testing/homes';
import { areaText, bedroomsText } from '../card/texts';
import { figuresOf, pricesOf } from './homeTexts';
import { hiddenCountOf, mayLoadMore } from './limits';

// The limit withholds homes only for TYPE_SYNONYMS without a status: 12 - 5 = 7. A limit of 0
// withholds none yet still stops paging, while -1 does neither.
it.each([
  ['TYPE_SYNONYMS', null, 5, 7, false],
  ['TYPE_SYNONYMS', null, 12, 0, false],
  ['TYPE_SYNONYMS', null, 0, 0, false],
  ['TYPE_SYNONYMS', null, -1, 0, true],
  ['TYPE_SYNONYMS', 'STATUS_INTERESTED', 5, 0, false],
  ['TYPE_EXACT_MATCH', null, 5, 0, true],
  [null, 'STATUS_INTERESTED', 5, 0, true],
] as const)(
  '12 homes of %s, %s, with the limit %i: %i withheld, pages %s',
  (matchType, status, limit, hidden, pages) => {
    expect(hiddenCountOf({ matchType, status }, limit, 12)).toBe(hidden);
    expect(mayLoadMore({ matchType, status }, limit)).toBe(pages);
  },
);

// The price per metre is rounded up: 1,000,000,000 / 120 gives 8,333,334. A price of 0 is shown,
// but null leaves the text empty.
it.each([
  ['sale', { sale: { total_price: 1e9 } }, '1,000,000,000 تومان ', '(متری 8,333,334 تومان)'],
  ['presale', { presale: { total_price: 0 } }, '0 تومان ', '(متری 0 تومان)'],
  ['sale', { sale: { total_price: null } }, '', ''],
  ['rent', { rent: { mortgage_fee: null, rent_fee: 5000 } }, ' اجاره: 5,000 تومان ', ''],
  ['construction_contribution', {}, '', ''],
])('the price of a home for %s with %j', (type, terms, price, perMetre) => {
  expect(pricesOf(home(type, terms as Partial<Advertisement>))).toEqual({ price, perMetre });
});

it('a new home without rooms has a dash for them', () => {
  const { estate } = home('sale', { estate: { building_age: 0 } });
  expect(figuresOf(estate).map(([, text]) => text)).toEqual(['-', '120 متر ', 'نوساز']);
});

// Only the ends of a set count, so '1,2,4' becomes 1 - 4, and areas given as 120 and 80 are put in
// order.
it('a set of wishes is shown as a range, and 0 is a value', () => {
  expect([null, '0', '1,2,4'].map(bedroomsText)).toEqual(['با هر تعداد اتاق', '0 خوابه ', '1 - 4 خوابه ']);
  expect([areaText(null, null), areaText(null, 0), areaText(120, 80)]).toEqual([
    'با هر متراژ',
    '0 متری',
    '80 - 120 متری',
  ]);
});
