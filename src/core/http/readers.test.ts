import { expect, it } from 'vitest';
import { home } from '../../testing/homes';
import { readFoundHomes, readInvoice } from './readers';

const good = home('sale');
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
  expect(readFoundHomes(answer)).toEqual(read);
});

it('takes 0 for a value', () => {
  const invoice = { id: 1, status: 'init', total_price: 0, payable_price: 0 };
  expect(readInvoice(invoice)).toBe(invoice);
});
