/*
 * Covers the smaller helpers behind a home's page: prices, remaining days, contact, key figures,
 * amenities and the text to share. Homes come from shared builders with usable defaults, and each
 * table changes the fields that matter to it. Most expectations are exact strings, because the
 * helpers' spaces and direction marks are part of what the page shows.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { AppConfig } from '../../core/settings';
import type { Region } from '../../reference/places/region';
import { feature, home } from '../../testing/homes';
import type { Advertisement, RentTerms, SaleTerms } from '../types';
import {
  amenityNames,
  categoryLines,
  containsPropertiesCategories,
  countedAmenities,
  luxuryTilesOf,
} from './amenities';
import { contactNumber, knownOwner, withheldContactText } from './contact';
import { daysLeft } from './daysLeft';
import { keyFigures } from './keyFigures';
import { AGREED_PRICE, pricePerMetre, priceText } from './prices';
import { shareText } from './shareText';

/**
 * The area of 120 is the divisor for the price per metre, so rows can leave it out unless they
 * test it.
 */
const sale = (total_price: number | null, area = 120) =>
  home('sale', { sale: { total_price } as SaleTerms, estate: { area } });
/**
 * Both fees are always passed, with null for one that is not known.
 */
const rent = (mortgage_fee: number | null, rent_fee: number | null) =>
  home('rent', { rent: { mortgage_fee, rent_fee } as RentTerms });

// 2,500,000,000 divided by 120 is 20,833,333.33, which is rounded up to 20,833,334. A price of 0
// is still a price, while an area of 0 gives no price per metre instead of a division by zero.
// Sales without terms fall back on the agreed price, but a rent without terms has no price text at
// all. A rent's second part keeps its leading space even when it stands alone.
it.each<[string, Advertisement, string | null, string | null]>([
  ['a price and what a metre of it costs, rounded up', sale(2_500_000_000), '2,500,000,000 تومان ', '20,833,334'],
  ['0, which is a price', sale(0), '0 تومان ', '0'],
  ['no price', sale(null), AGREED_PRICE, null],
  ['a price without an area', sale(1000, 0), '1,000 تومان ', null],
  ['a sale without terms', home('sale'), AGREED_PRICE, null],
  ['deposit and rent', rent(100_000_000, 5_000_000), 'رهن: 100,000,000 تومان   اجاره: 5,000,000 تومان ', null],
  ['rent alone', rent(null, 5_000_000), ' اجاره: 5,000,000 تومان ', null],
  ['neither', rent(null, null), AGREED_PRICE, null],
  ['a rent without terms', home('rent'), null, null],
  ['a contribution', home('construction_contribution'), null, null],
])('the price of %s', (_, advertisement, price, perMetre) => {
  expect(priceText(advertisement)).toBe(price);
  // Rents and contributions are checked here too: they have no price per metre.
  expect(pricePerMetre(advertisement)).toBe(perMetre);
});

describe('the days until a home is taken off', () => {
  afterEach(() => {
    vi.useRealTimers();
  });
  // The clock stands at 10:00 on 20 March in Iran. The end at 22:00 on 22 March is 2.5 days away
  // and counts as 2; 22:00 on 18 March is 1.5 days ago and counts as -1, since the fraction is cut
  // towards zero. An expired home gives null even though its date lies ahead.
  it.each([
    ['whole days', 'LIVE', '2024-03-22 22:00:00', 2],
    ['none today', 'REVIEW', '2024-03-20 20:00:00', 0],
    ['below 0 when it is overdue', 'LIVE', '2024-03-18 22:00:00', -1],
    ['nothing once it is off', 'EXPIRED', '2024-03-22 22:00:00', null],
    ['nothing without an end', 'LIVE', null, null],
  ] as const)('%s', (_, status, expires_at, days) => {
    // The explicit offset fixes the same instant whatever time zone the tests run in.
    vi.useFakeTimers({ now: new Date('2024-03-20T10:00+03:30') });
    const left = daysLeft({ status, expires_at });
    // Compared as text because toBe tells -0 from 0, and truncating a fraction just below zero
    // gives -0. As strings both read "0".
    expect(left === null ? left : String(left)).toBe(days === null ? days : String(days));
  });
});

describe('the person to contact', () => {
  const owner = { id: 1, first_name: 'سارا', surname: 'رضایی', display_picture_path: null, phone_number: '+98912' };
  // Two agents with different numbers, so that taking the wrong one would be noticed.
  const agents = [{ user: { phone_number: '0935' } }, { user: { phone_number: '0936' } }] as Advertisement['agents'];
  it.each([
    ['the first agent, also where there is an owner', { agents, owner }, '0935'],
    ['the first agent of a withheld owner', { agents, owner: null }, '0935'],
    ['the owner, by the number as it is stored', { agents: [], owner }, '+98912'],
    ['nobody', { agents: [], owner: null }, null],
  ])('%s', (_, contact, number) => expect(contactNumber(contact)).toBe(number));

  // An empty object is truthy, so a plain null check would take it for an owner.
  it('an empty record is no owner', () => expect(knownOwner({ owner: {} as never })).toBeNull());
  it('explains how to get the number, depending on the store that the app came from', () => {
    // The market is passed in, which keeps the result independent of the app's settings.
    expect(withheldContactText('bazaar')).toContain('پشتیبانی تماس بگیرید');
    expect(withheldContactText('google_play')).toContain('پکیجهای پیشرفته');
  });
});

// Zero bedrooms are written as a figure, but null, or a missing residential part, becomes a dash.
// The basement floor is wrapped in direction isolates, which keep the minus sign in its place
// within right-to-left text. An age of 0 reads as newly built and null as a dash.
it.each([
  [
    { number_of_bedrooms: 0, floor_number: -1 },
    0,
    ['0 خوابه ', '120 متر ', 'طبقه \u2066-1\u2069\u200c\u200c', 'نوساز'],
  ],
  [null, 12, ['-', '120 متر ', '-', '12 ساله ']],
  [{ number_of_bedrooms: null, floor_number: 0 }, null, ['-', '120 متر ', 'طبقه 0\u200c\u200c', '-']],
])('the key figures of %j, %s years old', (residential, building_age, texts) => {
  const estate = { residential, building_age } as Partial<Advertisement['estate']>;
  expect(keyFigures(home('sale', { estate })).map(({ text }) => text)).toEqual(texts);
});

describe('amenities', () => {
  // Called without features, it gives an estate with an empty list.
  const withFeatures = (...properties: Advertisement['estate']['properties']) =>
    home('sale', { estate: { properties } });

  it('are missing only where none of the categories has one', () => {
    const home = withFeatures(feature('luxury_amenity_sauna'));
    // A null record counts as having nothing, just like an empty list.
    expect(containsPropertiesCategories(null, ['LUXURY_TYPE'])).toBe(true);
    expect(containsPropertiesCategories(withFeatures().estate, ['LUXURY_TYPE'])).toBe(true);
    expect(containsPropertiesCategories(home.estate, ['APPLIANCE'])).toBe(true);
    // One category with a feature is enough to make the answer false.
    expect(containsPropertiesCategories(home.estate, ['APPLIANCE', 'LUXURY_TYPE'])).toBe(false);
  });

  it('a sauna has a picture, a pool is only listed', () => {
    const home = withFeatures(feature('luxury_amenity_sauna'), feature('luxury_amenity_pool'));
    expect(luxuryTilesOf(home.estate).map(({ caption }) => caption)).toEqual(['سونا']);
    expect(amenityNames(home.estate, 'LUXURY_TYPE')).toEqual(['سونا', 'استخر']);
  });

  it('of one category share a line', () => {
    const [one, other] = ['appliance_oven', 'appliance_refrigerator'].map((title) => feature(title));
    // The pattern asks for one line with two names joined by a Persian comma, without fixing the
    // names themselves.
    expect(categoryLines(withFeatures(one, other).estate)).toEqual([expect.stringMatching(/^امکانات مبله: .+، .+$/)]);
  });

  // The title must be found in withMembranes, the dictionary that amenities are named from.
  it('that the wizard offers all have a name', () => {
    const cabinets = { category: 'CABINET_TYPE', title: 'cabinet_type_membranes' };
    expect(categoryLines({ properties: [cabinets] })).toEqual(['نوع کابینت: ممبران']);
  });

  // The second parking feature has neither a number nor an access, so it is left out of the
  // result.
  it('that are counted say how many, or whose', () => {
    const home = withFeatures(
      feature('special_amenity_parking', { number: 2 }),
      feature('special_amenity_city_gas', { access: 'SHARED' }),
      feature('special_amenity_parking'),
    );
    expect(countedAmenities(home)).toEqual(['تعداد پارکینگ : 2', 'کنتور گاز : عمومی']);
  });
});

describe('the text to share', () => {
  const region = { name: 'تجریش', parent_id: 23 } as Region;
  // The slash at the end of the configured address is removed first, so that the path is joined
  // with exactly one.
  const address = `${AppConfig.web_site_url.replace(/\/$/, '')}/fa/listing/12345`;
  // With a region, its parent's name comes before its own. A sale adds the price per metre in
  // brackets, but at 0 the price line is left out altogether, although priceText would write it. A
  // rent mentions just the fee that is known.
  it.each([
    [
      'a sale',
      { ...sale(2_500_000_000), estate: { ...sale(0).estate, region } },
      ['فروش', 'آپارتمان', '120 متر', 'تهران، تجریش', '2,500,000,000 تومان (متری 20,833,334 تومان)'],
    ],
    ['a sale at 0, without a region', sale(0), ['فروش', 'آپارتمان', '120 متر']],
    ['a rent with one fee', rent(null, 5_000_000), ['رهن و اجاره', 'آپارتمان', '120 متر', 'اجاره: 5,000,000']],
    ['a contribution', home('construction_contribution'), ['مشارکت در ساخت', 'آپارتمان', '120 متر']],
  ])('%s', (_, advertisement, lines) => {
    // Splitting into lines checks the order as well, including the blank line that sets the
    // address apart.
    expect(shareText(advertisement as Advertisement).split('\n')).toEqual([
      'varno | وارنو',
      ...lines,
      'کد آگهی: 12345',
      '',
      address,
    ]);
  });
});
