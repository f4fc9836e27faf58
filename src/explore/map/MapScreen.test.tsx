import { act, cleanup, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openMarketplace } from '../../../server/testing';
import { createStore } from '../../app/store';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import type { MapProps } from '../../platform/map/types';
import { routes } from '../../reference/explorePaths';
import type { MapRegion } from '../../reference/geo';
import { openScreen } from '../../testing/screens';
import { MapStatusComponent } from '../bar/MapStatusComponent';
import { createChangeAdvertisementTypeIdsAction } from '../filters/actions';
import { persistTemporaryFilters } from '../filters/apply';
import { TabHistoryProvider } from '../history';
import { MapScreen } from './MapScreen';

/** The map is only what it was given: the tests move it. */
let map: MapProps;
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    map = props;
    return null;
  },
}));

const { app } = openMarketplace();
const near = { latitude: 35.79, longitude: 51.43, latitudeDelta: 0.04, longitudeDelta: 0.026 };
const far = { ...near, latitudeDelta: 1, longitudeDelta: 0.7 };

let store: ReturnType<typeof createStore>;
let searches: { shape: string; type_ids: number[]; signal: AbortSignal }[];
let answer: (body: string) => Promise<Response>;

const results = () => store.getState().r.advertisement.api.filter;
const rest = (region: MapRegion) => act(async () => map.onRegionChangeComplete?.(region));

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  searches = [];
  answer = async (body) => app.request('http://local/api/advertisement/filter', { method: 'POST', body, headers });
  let headers: HeadersInit;
  vi.stubGlobal('fetch', async (address: string, call: RequestInit) => {
    if (!address.includes('advertisement/filter')) return app.request(address, { ...call, signal: undefined });
    const { shape, advertisement_type_ids } = JSON.parse(String(call.body));
    searches.push({ shape: JSON.stringify(shape), type_ids: advertisement_type_ids, signal: call.signal! });
    headers = call.headers!;
    const given = await answer(String(call.body));
    call.signal?.throwIfAborted();
    return given;
  });
  store = createStore();
  openScreen(
    store,
    'Home',
    <TabHistoryProvider start={routes.main_tabs.explore.map._}>
      <MapStatusComponent />
      <MapScreen />
    </TabHistoryProvider>,
  );
});
afterEach(cleanup);

test('homes are searched once for each rest of the map, from its first one on, and not from far away', async () => {
  expect(searches).toEqual([]);
  await rest(far);
  expect(searches).toEqual([]);
  await rest(near);
  expect(searches).toHaveLength(1);
  await vi.waitFor(() => expect(results().data.data).not.toEqual([]));
  await rest({ ...near, longitude: 51.5 });
  expect(searches).toHaveLength(2);
});

test('new filters search again in the same place', async () => {
  await rest(near);
  await act(async () => {
    store.dispatch(createChangeAdvertisementTypeIdsAction([2]));
    store.dispatch(persistTemporaryFilters());
  });
  expect(searches.map(({ type_ids }) => type_ids)).toEqual([[], [2]]);
  expect(searches[1].shape).toBe(searches[0].shape);
});

test('a newer search stops the one before, whose homes never show', async () => {
  let letGo = () => {};
  const inTime = answer;
  answer = async (body) => {
    await new Promise<void>((resolve) => {
      letGo = resolve;
    });
    return inTime(body);
  };
  await rest(near);
  answer = async () => Response.json({ current_page: 1, data: [], from: null, to: null, total: 0 });
  await rest({ ...near, longitude: 51.5 });
  expect(searches[0].signal.aborted).toBe(true);
  await act(async () => letGo());
  await vi.waitFor(() => expect(results()).toMatchObject({ is_fetching: false, data: { data: [], to: null } }));
});

test.each([
  ['a refusal', async () => new Response('{}', { status: 500 })],
  ['no JSON', async () => new Response('<html>')],
  ['no connection', () => Promise.reject(new TypeError('offline'))],
])('%s is a failure, which can be tried again on the spot', async (_, fails) => {
  const works = answer;
  answer = fails;
  await rest(near);
  const retry = await screen.findByRole('button', { name: /^خطا در اتصال به سرور/ });
  answer = works;
  await act(async () => retry.click());
  await screen.findByText(/^نمایش/);
  expect(searches[1].shape).toBe(searches[0].shape);
});

test('whoever comes back from the wait for a connection finds homes, and a search that worked is not sent again', async () => {
  const cover = async () => {
    await act(async () => store.dispatch(createNavigate('NoInternet')));
    await act(async () => store.dispatch(createNavigationGoBack()));
  };
  const works = answer;
  answer = () => Promise.reject(new TypeError('offline'));
  await rest(near);
  await screen.findByText('خطا در اتصال به سرور');
  answer = works;
  await cover();
  await screen.findByText(/^نمایش/);
  await cover();
  expect(searches).toHaveLength(2);
});
