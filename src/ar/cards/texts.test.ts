/*
 * Pins down the Persian texts on the cards, above all what they say when an amount or a fact is
 * absent.
 */
import { expect, test } from 'vitest';
import { home } from '../../testing/homes';
import { estateTypeText, factTexts, priceText } from './texts';

// The price is cut to one decimal, a deposit of 0 still gives a text, and null gives none. In the
// last row the type has no amount of its own, so the 5000 beside it is ignored.
test.each([
  ['sale', { sale: { total_price: 7_140_000_000 } }, '7.1 میلیارد '],
  ['presale', { presale: { total_price: 2_000_000_000 } }, '2 میلیارد '],
  ['rent', { rent: { mortgage_fee: 0, rent_fee: 9_000_000 } }, '0'],
  ['sale', { sale: { total_price: null } }, ''],
  ['rent', {}, ''],
  ['construction_contribution', { sale: { total_price: 5000 } }, ''],
])('the price of a home for %s with %j', (type, terms, text) => {
  expect(priceText(home(type, terms as object))).toBe(text);
});

// The area is rounded down: 85.7 gives 85, not 86.
test.each([
  [
    { area: 85.7, residential: { number_of_bedrooms: 2 } },
    { area: '85 متر ', bedrooms: '2خوابه' },
  ],
  [{ area: 300 }, { area: '300 متر ', bedrooms: '' }],
  [{ area: null }, null],
])('the facts of %j', (estate, facts) => {
  expect(factTexts(home('sale', { estate: estate as object }))).toEqual(facts);
});

test('an estate type that the app does not know has dots for a name', () => {
  expect(estateTypeText(home('sale', { estate: { estate_type: { id: 99, title: 'castle' } } }))).toBe('...');
});
