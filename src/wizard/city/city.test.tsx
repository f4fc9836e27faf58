/*
 * Runs the search page on a real store with a test server, and checks requests, stored map values
 * and the stack of screens. Each test starts a fresh session, opens the page through `open` with
 * the params of one kind of caller, and then acts as a user would.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { createNavigate } from '../../core/navigation/actions';
import type { RouteParams } from '../../core/navigation/routes';
import { eventually } from '../../testing/eventually';
import { refusal } from '../../testing/faults';
import { press, renderStack } from '../../testing/screens';
import { type Session, startSession } from '../../testing/session';
import { createChangeApplicationIdsAction } from '../record/changes';

// Vitest moves these mocks above the imports, so the pages load the replacements from the start.
vi.mock('../../platform/map/Map', () => ({ MapView: () => null }));
// A fixed position, which the test of the location button expects to find in the store.
vi.mock('../../platform/sensors/position', () => ({
  currentPosition: async () => ({ latitude: 35.7, longitude: 51.4 }),
}));

const REGIONS = 'GET /api/region';
let app: Session;
/**
 * The values come from a query string, so numbers and booleans are compared as text, such as '460'
 * and 'true'.
 */
const questions = () => app.server.sent(REGIONS).map(({ query }) => Object.fromEntries(new URLSearchParams(query)));
const type = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });

/**
 * Navigates before it renders, then waits for the heading of the city tiles, so a test can press a
 * tile at once.
 */
async function open(params: RouteParams['SearchCityAndRegionFirstStep']) {
  app.store.dispatch(createNavigate('SearchCityAndRegionFirstStep', params));
  renderStack(app.store);
  await screen.findByRole('heading', { name: 'انتخاب شهر' });
}

beforeEach(() => {
  app = startSession();
});

it('narrows to a city, opens the map on its neighbourhood, and goes back to the tiles before it leaves', async () => {
  await open({ redirect_to: 'AddAdvertisementFifthStep' });
  // Home is at index 0, so the search page is at index 1.
  expect(app.store.getState().values.goBackKey).toBe(app.store.getState().nav.routes[1].key);
  await press('تهران');
  await press('آرژانتین (تهران)');
  // Comparing the whole array also proves that opening the city sent one request and no more.
  expect(questions()).toEqual([{ parent_name: 'true', parent_id: '460', name: '', page: '1', window_size: '100' }]);
  // The stored name is the region's own; only the row adds the city in brackets.
  expect(app.store.getState().public.map_center_region.name).toBe('آرژانتین');

  await screen.findByRole('heading', { name: 'موقعیت ملک' });
  await press('بازگشت');
  // Read without waiting: the list must still be there on return, with the city open.
  screen.getByRole('button', { name: 'آرژانتین (تهران)' });
  // The browser's own back button must also leave the city first. Only the press after that closes
  // the page.
  act(() => history.back());
  await screen.findByRole('button', { name: 'مشهد' });
  await press('بازگشت');
  expect(app.screens()).toEqual(['Home']);
});

it('has an icon in its search box that can be pressed only while there is a text to clear', async () => {
  await open(undefined);
  type('ونک');
  await press('پاک کردن جستجو');
  expect(screen.getByRole('button', { name: 'جستجو' }).getAttribute('aria-disabled')).toBe('true');
});

it('searches once after typing, and drops the answer to an older text', async () => {
  await open(undefined);
  // Holds the answers back, so the text can change while the request for the older one is still
  // running.
  const release = app.server.hold(REGIONS);
  // Three changes in a row must lead to a single request, for the last text.
  for (const text of ['ت', 'تج', 'تجریش']) type(text);
  await eventually(() => expect(questions().map(({ name }) => name)).toEqual(['تجریش']));
  type('ونک');
  release();
  await act(() => app.server.answered());
  expect(screen.queryByRole('button', { name: /تجریش/ })).toBeNull();
  await screen.findByRole('button', { name: 'ونک (تهران)' });
});

it('stays open after a failure without the rows of another city, and offers a retry', async () => {
  await open({ redirect_to: 'AddAdvertisementFifthStep' });
  await press('تهران');
  await screen.findByRole('button', { name: 'آرژانتین (تهران)' });
  await press('بازگشت');
  app.server.fail(REGIONS, refusal(500), 1);
  await press('شیراز');
  await press('متوجه شدم');
  // The rows loaded for the first city are still in the store at this point, but must not appear
  // under the second.
  expect(screen.queryByText(/تهران/)).toBeNull();
  await press(/تلاش/);
  await screen.findAllByRole('button', { name: /\(شیراز\)/ });
});

it("moves a map that is already open to the device's position", async () => {
  await open({ goBack: true, setCenterPoint: true });
  await press('موقعیت فعلی من');
  await eventually(() => expect(app.screens()).toEqual(['Home']));
  // Longitude 51.4 comes first, the reverse of the order in the mocked position.
  const point = { type: 'Point', coordinates: [51.4, 35.7] };
  const { map_center_region, map_center_point } = app.store.getState().public;
  expect(map_center_region).toEqual({ center_point: point });
  expect(map_center_point).toEqual({ ...point, latitudeDelta: 0.04, longitudeDelta: 0.026, shouldUpdateMap: true });
});

it('closes only itself, without a question, when it was opened from another form', async () => {
  app.store.dispatch(createChangeApplicationIdsAction([{ id: 1 }]));
  // Puts a form beneath the search, which must be on top again after the cross is pressed.
  app.store.dispatch(createNavigate('LoginFirstStep'));
  await open({ redirect_to: 'CreateAgencyAddress' });
  await press('بستن');
  expect(app.screens()).toEqual(['Home', 'LoginFirstStep']);
});
