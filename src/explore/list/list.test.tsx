/*
 * Tests the result list from request to screen against a simulated server. Each test gets a new
 * store and server, and the first ones drive the store directly with sendFilterRequest, while the
 * later ones also render the page and read its cards. Faults and delays are set up on the server
 * before the call that they should hit.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AdvertisementItem } from '../../advertisement/types';
import { eventually } from '../../testing/eventually';
import { anyCall, type Server } from '../../testing/marketplace';
import { renderWithStore } from '../../testing/screens';
import { type Store, startSession } from '../../testing/session';
import {
  createChangeCenterPointAction,
  createChangeSortingTypeAction,
  createFilterSuccessAction,
  isBanner,
} from '../actions';
import {
  createChangeAdvertisementTypeIdsAction,
  createChangeEstateTypeIdsAction,
  createChangeKeywordsAction,
} from '../filters/actions';
import { persistTemporaryFilters } from '../filters/apply';
import { marksOf } from '../map/markers';
import AdvertisementListComponent from './AdvertisementListComponent';
import { sendFilterRequest } from './requests';

let store: Store;
let server: Server;

/**
 * The query strings of the calls so far, oldest first; they carry the page and the order.
 */
const queries = () => server.calls.map(({ query }) => query);
const list = () => store.getState().r.advertisement.api.filter;
/**
 * Banners come in the same array as the homes, as the requests ask for them with with_banner=1, so
 * they have to be taken out before homes are counted.
 */
const homes = () => list().data.data.filter((row): row is AdvertisementItem => !isBanner(row));
/**
 * A home with neither a sale nor a presale counts as 0.
 */
const prices = () => homes().map(({ sale, presale }) => (sale ?? presale)?.total_price ?? 0);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
});

/**
 * The filters are first changed in a temporary copy; persistTemporaryFilters makes them the ones
 * that a search sends.
 */
const searchFlats = () => {
  store.dispatch(createChangeAdvertisementTypeIdsAction([1]));
  store.dispatch(createChangeEstateTypeIdsAction([1]));
  store.dispatch(persistTemporaryFilters());
};

test('the homes that match the filters are loaded page by page, in the chosen order', async () => {
  searchFlats();
  store.dispatch(createChangeSortingTypeAction('price_asc'));
  await store.dispatch(sendFilterRequest());
  // Read before the second page is loaded, to show below that adding a page leaves the total as it
  // was.
  const { total } = list().data;
  await store.dispatch(sendFilterRequest({ page: 2 }));

  expect(queries()).toEqual([
    '?with_banner=1&page=1&order=price&direction=asc',
    '?with_banner=1&page=2&order=price&direction=asc',
  ]);
  // Two pages of 20 homes. Counting distinct ids shows that the second page was added to the first
  // and repeats none of its homes.
  expect(new Set(homes().map(({ id }) => id)).size).toBe(40);
  expect(homes().every(({ estate, sale }) => sale && estate.estate_type.id === 1)).toBe(true);
  expect(prices()).toEqual(prices().toSorted((a, b) => a - b));
  expect(list()).toMatchObject({ is_fetching: false, data: { total, current_page: 2, to: 40 } });
});

test('a late page in the earlier order is not added to the new list', async () => {
  searchFlats();
  await store.dispatch(sendFilterRequest());
  // Holds back one call only, the one for page 2. The search in the new order that follows is
  // answered at once.
  const release = server.hold(anyCall, 1);
  // Not awaited here, as it cannot end before the release.
  const late = store.dispatch(sendFilterRequest({ page: 2 }));
  store.dispatch(createChangeSortingTypeAction('price_desc'));
  await store.dispatch(sendFilterRequest());
  release();
  // The new search has aborted the signal of this one, so its outcome is a cancellation and not a
  // failure.
  expect(await late).toBe('cancelled');

  expect(homes()).toHaveLength(20);
  expect(prices()).toEqual(prices().toSorted((a, b) => b - a));
  expect(list()).toMatchObject({ is_fetching: false, data: { current_page: 1 } });
});

test('a failure is stored as an error, and keeps the loaded rows when it was a later page', async () => {
  // Only the next call fails, so the same request succeeds when it is sent again.
  server.fail(anyCall, 'offline', 1);
  await store.dispatch(sendFilterRequest());
  expect(list()).toMatchObject({ is_fetching: false, data: { data: [] }, error: {} });

  await store.dispatch(sendFilterRequest());
  expect(list().error).toBeNull();

  server.fail(anyCall, 'offline', 1);
  await store.dispatch(sendFilterRequest({ page: 2 }));
  expect(homes()).toHaveLength(20);
  // The page number stays at 1 after the failure, so asking for page 2 again adds the missing
  // rows: 20 become 40.
  expect(list()).toMatchObject({ error: {}, data: { current_page: 1 } });

  await store.dispatch(sendFilterRequest({ page: 2 }));
  expect(homes()).toHaveLength(40);
  expect(list().error).toBeNull();
});

const openPage = () => renderWithStore(store, <AdvertisementListComponent />);
const cards = () => screen.queryAllByRole('button', { name: /کد آگهی/ });

test('the page offers a retry after a failure, and has another text for an empty result', async () => {
  server.fail(anyCall, 'offline', 1);
  openPage();
  await screen.findByText('خطا در اتصال به سرور');
  // A failed first search has no rows either, so this checks that it is not taken for an empty
  // result.
  expect(screen.queryByText('در این محدوده آگهی یافت نشد')).toBeNull();

  await userEvent.click(screen.getByRole('button', { name: 'تلاش مجدد' }));
  await eventually(() => expect(cards().length).toBeGreaterThan(1));

  await userEvent.click(screen.getByRole('button', { name: 'مرتب سازی' }));
  // This order is already the chosen one. Choosing it again still has to search, which makes the
  // third call after the failed one and the retry.
  await userEvent.click(screen.getByRole('radio', { name: 'پیشنهاد ما', checked: true }));
  await eventually(() => expect(queries()).toHaveLength(3));
  // The set has one member because all three calls ask for the same page in the same order.
  expect(new Set(queries())).toEqual(new Set(['?with_banner=1&page=1&order=our_suggestion&direction=desc']));

  store.dispatch(createChangeKeywordsAction('هیچ جا'));
  store.dispatch(persistTemporaryFilters());
  // The list searches when it is mounted, sorted or scrolled, not when filters change, so the test
  // sends this request itself.
  await store.dispatch(sendFilterRequest());
  await screen.findByText('در این محدوده آگهی یافت نشد');
});

test('a city that was chosen from the list is searched, once', async () => {
  const isfahan = { latitude: 32.65, longitude: 51.67 };
  store.dispatch(createChangeCenterPointAction(isfahan, true));
  // The first mount uses up the should_update_map mark and changes the area. The second finds no
  // mark and only searches, hence the single call for the region below.
  openPage().unmount();
  openPage();
  await eventually(() => expect(homes()).not.toEqual([]));
  // Coordinates are stored with the longitude first, so latitude 32.65 and longitude 51.67 are
  // rounded down to [51, 32].
  const places = homes().map(({ estate }) => estate.location?.coordinates.map(Math.floor));
  expect(places).toEqual(places.map(() => [51, 32]));
  expect(server.sent('/api/region/find-by-point')).toHaveLength(1);
});

test('a banner is shown between the homes, even with the id of a home; one without a picture is left out', async () => {
  await store.dispatch(sendFilterRequest());
  const [first, second] = homes();
  // Keeps the search that starts on mounting without an answer, so that it cannot replace the rows
  // stored by hand below.
  server.hold(anyCall);
  openPage();
  // Shares its id with a home on purpose: the keys of the rows must still tell the two apart.
  const banner = { type: 'banner' as const, link: 'https://varno.example', files: [{ path: 'a.png' }], id: second.id };
  const data = [first, banner, { ...banner, files: [] }, second];
  store.dispatch(createFilterSuccessAction({ ...list().data, current_page: 1, data, next_page_url: null } as never));
  await eventually(() => expect(cards()).toHaveLength(2));
  expect(screen.getAllByRole('link', { name: 'تبلیغ' })).toHaveLength(1);
});

test('an answer that is not a page of results is a failure, and ends the loading', async () => {
  // The call itself gets an answer, but its body has none of the fields of a page.
  server.fail(anyCall, { body: {} });
  openPage();
  await screen.findByText('خطا در اتصال به سرور');
  expect(list().is_fetching).toBe(false);
});

test('a broken home is left out, and the others are shown', async () => {
  await store.dispatch(sendFilterRequest());
  const [first, second, third, fourth] = homes().filter(({ estate }) => estate.location);
  // Unlike the two broken rows in the data below, this one has all that a mark needs and fails
  // only as a card.
  const unrenderable = { ...third, laddered_at: 12 };
  const data = [first, { ...second, estate: null }, null, unrenderable, fourth];
  vi.spyOn(console, 'error').mockImplementation(() => {});
  server.fail(anyCall, { body: { ...list().data, next_page_url: null, data } });
  await store.dispatch(sendFilterRequest());
  // Three marks here but two cards below: the third home stays in the store and on the map, and is
  // missing only from the list.
  expect(marksOf(list().data.data, 'prices').map(({ id }) => id)).toEqual([first.id, third.id, fourth.id]);
  server.hold(anyCall);
  openPage();
  await eventually(() => expect(cards()).toHaveLength(2));
});
