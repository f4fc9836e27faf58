/*
 * Checks how the readers treat partly bad server answers: bad rows or locations are dropped where
 * the rest stays usable, and null comes back where it doesn't.
 */
import { expect, it } from 'vitest';
import { home } from '../../testing/homes';
import { readAgency, readFoundHomes, readHomeItem, readInvoice, readRegion } from './readers';

const good = home('sale');
/**
 * Has no `id`, so it passes only because rows of type `banner` skip the home reader.
 */
const banner = { type: 'banner', link: 'https://host', files: [] };
const page = (data: unknown, total: number | null = 2) => ({ current_page: 1, total, data });

it.each([
  ['whole rows', page([good, banner]), page([good, banner])],
  ['no rows', page([], 0), page([], 0)],
  ['a banner alone', page([banner], 0), page([banner], 0)],
  ['bad rows among good ones', page([{ id: 1 }, good, null, { ...good, estate: { id: 1 } }]), page([good])],
  ['no readable home', page([{ id: 1 }, banner]), null],
  ['no total', page([good], null), null],
  ['no list', page({}), null],
  ['a text in its place', 'page', null],
])('a page of homes with %s', (_, answer, read) => {
  // With `{ id: 1 }` and a banner, only the banner survives: the answer had homes but the result
  // has none, so it is null, not an empty-looking page.
  expect(readFoundHomes(answer)).toEqual(read);
});

it.each([
  ['on the earth', [51.4, 35.7], true],
  ['beyond the pole', [51.4, 999], false],
  ['without a latitude', [51.4, null], false],
  ['written as texts', ['51.4', '35.7'], false],
])('a home, an agency or a region %s', (_, coordinates, isKept) => {
  const point = { type: 'Point', coordinates };
  const place = isKept ? point : null;
  expect(readHomeItem({ ...good, estate: { ...good.estate, location: point } })).toHaveProperty(
    'estate.location',
    place,
  );
  expect(readAgency({ id: 1, name: 'یاس', location: point })).toHaveProperty('location', place);
  // A home or agency stays with its location set to null, but a region is rejected whole without a
  // valid centre.
  expect(readRegion({ id: 1, name: 'تجریش', center_point: point }) !== null).toBe(isKept);
});

it('accepts 0 as a value', () => {
  const invoice = { id: 1, status: 'init', total_price: 0, payable_price: 0 };
  // `toBe` holds because `recordWith` returns the answer itself, not a copy.
  expect(readInvoice(invoice)).toBe(invoice);
});
