/*
 * Tests when the map searches for homes and what its status bar then says. The real map is
 * replaced by a mock that keeps its props, so a test moves the map by calling the callback for the
 * end of a movement. From there the real store and request code run against a simulated server,
 * whose recorded calls are counted and compared.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import type { MapProps } from '../../platform/map/types';
import { routes } from '../../reference/explorePaths';
import type { MapRegion } from '../../reference/places/geo';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply } from '../../testing/faults';
import type { Server } from '../../testing/marketplace';
import { openScreen } from '../../testing/screens';
import { type Store, startSession } from '../../testing/session';
import { createToggleIsDrawModeAction } from '../actions';
import { MapStatusComponent } from '../bar/MapStatusComponent';
import { comeNearer } from '../bar/mapStatus';
import { createChangeAdvertisementTypeIdsAction } from '../filters/actions';
import { persistTemporaryFilters } from '../filters/apply';
import { TabHistoryProvider } from '../history';
import { MapScreen } from './MapScreen';

/** The props of the mocked map. The tests call its callbacks. */
let map: MapProps;
// Vitest moves this call above the imports. The factory may still name the variable map, as it is
// assigned only when the component renders.
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    // Replaced on each render, so that the tests call the newest callbacks and not outdated ones.
    map = props;
    return null;
  },
}));

const SEARCH = '/api/advertisement/filter';
const near = { latitude: 35.79, longitude: 51.43, latitudeDelta: 0.04, longitudeDelta: 0.026 };
/**
 * The same centre with a span of 1 degree instead of 0.04, which is too wide to search.
 */
const far = { ...near, latitudeDelta: 1, longitudeDelta: 0.7 };

let store: Store;
let server: Server;

const searches = () => server.sent(SEARCH);
const results = () => store.getState().r.advertisement.api.filter;
/**
 * The async act lets the updates and promises started by the callback settle before the test goes
 * on.
 */
const rest = (region: MapRegion) => act(async () => map.onRegionChangeComplete?.(region));

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
  openScreen(
    store,
    'Home',
    <TabHistoryProvider start={routes.main_tabs.explore.map._}>
      <MapStatusComponent />
      <MapScreen />
    </TabHistoryProvider>,
  );
});

test('homes are searched once each time the map stops moving, but not when it is zoomed out too far', async () => {
  // Mounting alone does not search: the map first has to report a region.
  expect(searches()).toEqual([]);
  await rest(far);
  expect(searches()).toEqual([]);
  await rest(near);
  expect(searches()).toHaveLength(1);
  await eventually(() => expect(results().data.data).not.toEqual([]));
  await rest({ ...near, longitude: 51.5 });
  expect(searches()).toHaveLength(2);
});

test('new filters search again in the same place', async () => {
  await rest(near);
  // Both actions run in one act, and only the applied filters lead to a search, so one more call
  // is expected, not two.
  await act(async () => {
    store.dispatch(createChangeAdvertisementTypeIdsAction([2]));
    store.dispatch(persistTemporaryFilters());
  });
  expect(searches().map(({ body }) => body.advertisement_type_ids)).toEqual([[], [2]]);
  // The map has not moved, so the second search must send the same area.
  expect(searches()[1].body.shape).toEqual(searches()[0].body.shape);
});

test('a newer search aborts the one before, whose homes are never shown', async () => {
  // Holds only the first search, so that the second can overtake it.
  const letGo = server.hold(SEARCH, 1);
  await rest(near);
  // The newer search finds nothing. Any home in the store at the end could therefore only come
  // from the aborted one.
  server.fail(SEARCH, { body: { current_page: 1, data: [], from: null, to: null, total: 0 } }, 1);
  await rest({ ...near, longitude: 51.5 });
  expect(searches()[0].signal?.aborted).toBe(true);
  // Lets the old answer go after the new search was sent, which is the order that could overwrite
  // newer results.
  await act(async () => letGo());
  await eventually(() => expect(results()).toMatchObject({ is_fetching: false, data: { data: [], to: null } }));
});

test.each<[string, Reply]>([
  ['a refusal', { status: 500 }],
  ['no JSON', notJson],
  ['an answer that is no page', { body: {} }],
  ['no connection', 'offline'],
])('%s is shown as a failure, with a retry for the same area', async (_, fails) => {
  server.fail(SEARCH, fails, 1);
  await rest(near);
  const retry = await screen.findByRole('button', { name: /^خطا در اتصال به سرور/ });
  await act(async () => retry.click());
  await screen.findByText(/^نمایش/);
  // The retry has to send the area of the failed search again, without a movement of the map.
  expect(searches()[1].body.shape).toEqual(searches()[0].body.shape);
});

test('a failed search is repeated when the screen above the map is closed, and a successful one is not', async () => {
  // Opens another screen over the map and closes it again; the map does not move.
  const cover = async () => {
    await act(async () => store.dispatch(createNavigate('NoInternet')));
    await act(async () => store.dispatch(createNavigationGoBack()));
  };
  server.fail(SEARCH, 'offline', 1);
  await rest(near);
  await screen.findByText('خطا در اتصال به سرور');
  await cover();
  await screen.findByText(/^نمایش/);
  await cover();
  // The failed search and its repeat make two. The second cover comes after a success and adds
  // none.
  expect(searches()).toHaveLength(2);
});

test('with a drawn area the status follows the zoom on screen', async () => {
  await rest(near);
  await act(async () => store.dispatch(createToggleIsDrawModeAction()));
  await screen.findByText(/^نمایش/);
  // Zooming out in drawing mode must change the text, and coming back must restore it.
  await rest(far);
  await screen.findByText(comeNearer);
  await rest(near);
  await screen.findByText(/^نمایش/);
});
