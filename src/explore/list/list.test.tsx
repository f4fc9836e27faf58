import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openMarketplace } from '../../../server/testing';
import type { AdvertisementItem } from '../../advertisement/types';
import { createStore } from '../../app/store';
import { createChangeSortingTypeAction, createFilterSuccessAction, isBanner } from '../actions';
import {
  createChangeAdvertisementTypeIdsAction,
  createChangeEstateTypeIdsAction,
  createChangeKeywordsAction,
} from '../filters/actions';
import { persistTemporaryFilters } from '../filters/apply';
import AdvertisementListComponent from './AdvertisementListComponent';
import { sendFilterRequest } from './requests';

/** The store talks to the real marketplace; an answer can be held back until a test lets it go. */
const { app } = openMarketplace();
let queries: string[];
let answer: () => Promise<unknown>;
let store: ReturnType<typeof createStore>;

const list = () => store.getState().r.advertisement.api.filter;
const homes = () => list().data.data.filter((row): row is AdvertisementItem => !isBanner(row));
const prices = () => homes().map(({ sale, presale }) => (sale ?? presale)?.total_price ?? 0);

function hold() {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  answer = () => held;
  return () => {
    answer = async () => {};
    release();
  };
}

const offline = async () => {
  throw new TypeError('Failed to fetch');
};

beforeEach(() => {
  Element.prototype.scrollTo = () => {};
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  queries = [];
  answer = async () => {};
  store = createStore();
  vi.stubGlobal('fetch', async (address: string, { signal, ...call }: RequestInit) => {
    queries.push(new URL(address).search);
    await answer();
    signal?.throwIfAborted();
    return app.request(address, call);
  });
});

afterEach(cleanup);

const searchFlats = () => {
  store.dispatch(createChangeAdvertisementTypeIdsAction([1]));
  store.dispatch(createChangeEstateTypeIdsAction([1]));
  store.dispatch(persistTemporaryFilters());
};

test('the homes that the filters ask for come page by page, in the chosen order', async () => {
  searchFlats();
  store.dispatch(createChangeSortingTypeAction('price_asc'));
  await store.dispatch(sendFilterRequest());
  const { total } = list().data;
  await store.dispatch(sendFilterRequest({ page: 2 }));

  expect(queries).toEqual([
    '?with_banner=1&page=1&order=price&direction=asc',
    '?with_banner=1&page=2&order=price&direction=asc',
  ]);
  expect(new Set(homes().map(({ id }) => id)).size).toBe(40);
  expect(homes().every(({ estate, sale }) => sale && estate.estate_type.id === 1)).toBe(true);
  expect(prices()).toEqual(prices().toSorted((a, b) => a - b));
  expect(list()).toMatchObject({ is_fetching: false, data: { total, current_page: 2, to: 40 } });
});

test('a page of the order before does not get into the new list', async () => {
  searchFlats();
  await store.dispatch(sendFilterRequest());
  const release = hold();
  const late = store.dispatch(sendFilterRequest({ page: 2 }));
  answer = async () => {};
  store.dispatch(createChangeSortingTypeAction('price_desc'));
  await store.dispatch(sendFilterRequest());
  release();
  expect(await late).toBe('cancelled');

  expect(homes()).toHaveLength(20);
  expect(prices()).toEqual(prices().toSorted((a, b) => b - a));
  expect(list()).toMatchObject({ is_fetching: false, data: { current_page: 1 } });
});

test('a failure is no empty result, and a later page that fails takes no rows away', async () => {
  answer = offline;
  await store.dispatch(sendFilterRequest());
  expect(list()).toMatchObject({ is_fetching: false, data: { data: [] }, error: {} });

  answer = async () => {};
  await store.dispatch(sendFilterRequest());
  expect(list().error).toBeNull();

  answer = offline;
  await store.dispatch(sendFilterRequest({ page: 2 }));
  expect(homes()).toHaveLength(20);
  expect(list()).toMatchObject({ error: {}, data: { current_page: 1 } });

  answer = async () => {};
  await store.dispatch(sendFilterRequest({ page: 2 }));
  expect(homes()).toHaveLength(40);
  expect(list().error).toBeNull();
});

const openPage = () =>
  render(
    <Provider store={store}>
      <AdvertisementListComponent />
    </Provider>,
  );
const cards = () => screen.queryAllByRole('button', { name: /کد آگهی/ });

test('the page tells a failure from an empty result, and both leave a way on', async () => {
  answer = offline;
  openPage();
  await screen.findByText('خطا در اتصال به سرور');
  expect(screen.queryByText('در این محدوده آگهی یافت نشد')).toBeNull();

  answer = async () => {};
  await userEvent.click(screen.getByRole('button', { name: 'تلاش مجدد' }));
  await vi.waitFor(() => expect(cards().length).toBeGreaterThan(1));

  await userEvent.click(screen.getByRole('button', { name: 'مرتب سازی' }));
  await userEvent.click(screen.getByRole('radio', { name: 'پیشنهاد ما', checked: true }));
  await vi.waitFor(() => expect(queries).toHaveLength(3));
  expect(new Set(queries)).toEqual(new Set(['?with_banner=1&page=1&order=our_suggestion&direction=desc']));

  store.dispatch(createChangeKeywordsAction('هیچ جا'));
  store.dispatch(persistTemporaryFilters());
  await store.dispatch(sendFilterRequest());
  await screen.findByText('در این محدوده آگهی یافت نشد');
});

test('banners stand between the homes, whatever number they carry; one without a picture takes no room', async () => {
  await store.dispatch(sendFilterRequest());
  const [first, second] = homes();
  hold();
  openPage();
  const banner = { type: 'banner' as const, link: 'https://varno.example', files: [{ path: 'a.png' }], id: second.id };
  const data = [first, banner, { ...banner, files: [] }, second];
  store.dispatch(createFilterSuccessAction({ ...list().data, current_page: 1, data, next_page_url: null } as never));
  await vi.waitFor(() => expect(cards()).toHaveLength(2));
  expect(screen.getAllByRole('link', { name: 'تبلیغ' })).toHaveLength(1);
});
