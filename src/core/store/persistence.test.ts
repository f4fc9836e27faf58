// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createStore, restore } from '../../app/store';
import { nextPage } from '../lists/pages';
import {
  FETCH_USER_DATA_SUCCESS,
  INCREASE_NUMBER_OF_RUNS,
  LOGIN_WITH_PHONE_NUMBER_SUCCESS,
} from '../session/actionTypes';
import { showModal, somethingFailed } from './message';
import { compact, persistStore } from './persistence';

/**
 * The factory given to `vi.mock` runs before the module's own constants exist, so the map it uses
 * has to be created through `vi.hoisted`. Tests seed and read it directly as the contents of the
 * device.
 */
const device = vi.hoisted(() => new Map<string, string>());
vi.mock('../../platform/storage/storage', () => ({
  // A name without a record gives null, which `persistStore` skips, so an empty map behaves like a
  // first run.
  readRecord: async (name: string) => device.get(name) ?? null,
  writeRecord: vi.fn(async (name: string, text: string) => Boolean(device.set(name, text))),
}));

/**
 * Holds the stop function of the latest store, so that `afterEach` can end its saving. It begins
 * as a no-op because some tests start no store.
 */
let stop = () => {};
/**
 * Each call builds a new store over the same `device`, so a second call within a test acts as a
 * restart of the app. Call `stop` before that, since the variable keeps only the newest function.
 */
async function start() {
  const store = createStore();
  stop = await restore(store);
  return store;
}

beforeEach(() => {
  device.clear();
  vi.useFakeTimers();
});
// Stopping comes first: it clears a pending write while the fake clock that scheduled it is still
// in place.
afterEach(() => {
  stop();
  vi.useRealTimers();
});

it('restores the saved data, but no busy flags and no open screens', async () => {
  const store = await start();
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'secret' });
  store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: { id: 3, first_name: 'مریم' } });
  store.dispatch({ type: INCREASE_NUMBER_OF_RUNS });
  store.dispatch({ type: 'ON_USER_ALERT_SUCCESS', data: { data: [{}] } });
  // These two leave flags set at the moment of saving, so the record shows whether `compact` turns
  // them to false.
  store.dispatch({ type: 'USER_INDEX_INVOICE_REQUEST' });
  store.dispatch({ type: 'HTTP_ACTION_SET', data: { isFetching: true } });
  store.dispatch(showModal({ text: 'باز بود' }));
  // The sign-in was written at once, but the later changes wait for the timer, which fires after
  // exactly 1000 ms.
  await vi.advanceTimersByTimeAsync(1000);
  stop();

  const { auth, r, apiClient, globalModal, nav } = (await start()).getState();
  expect(auth).toMatchObject({ accessToken: 'secret', user: { id: 3, first_name: 'مریم' }, isFetching: false });
  expect(auth.config.numberOfRuns).toBe(1);
  expect(auth.userAlerts).toEqual({ isFetching: false, hasFailed: false, alerts: null });
  expect(auth.userInvoices.isFetching).toBe(false);
  expect(r.http.isFetching).toBe(false);
  // JSON holds no functions and `compact` drops them, so `post` can only come from the new store's
  // own initial state, while the token comes from the record.
  expect(apiClient).toMatchObject({ token: 'secret', http: { post: expect.any(Function) } });
  expect(globalModal).toMatchObject({ isVisible: true, text: 'باز بود' });
  expect(nav.routes).toHaveLength(1);
});

it('saves several changes together, and immediately when the app goes to the background', async () => {
  const { writeRecord } = await import('../../platform/storage/storage');
  const store = await start();
  vi.mocked(writeRecord).mockClear();
  // Five changes share one timer, because `??=` sets a new one only while none is pending.
  for (let run = 0; run < 5; run += 1) store.dispatch({ type: INCREASE_NUMBER_OF_RUNS });
  expect(writeRecord).not.toHaveBeenCalled();
  window.dispatchEvent(new Event('pagehide'));
  // Just one record is written: `write` compares branches by reference and skips records in which
  // none has changed.
  expect(vi.mocked(writeRecord).mock.calls.map(([name]) => name)).toEqual(['auth']);
  // The write on `pagehide` also cleared the timer, so no second write follows even after five
  // times the delay.
  await vi.advanceTimersByTimeAsync(5000);
  expect(writeRecord).toHaveBeenCalledTimes(1);
});

// The two rows take different paths: the cut-off text makes `JSON.parse` throw, which
// `persistStore` catches, while version 99 exceeds the number of upgrades, so `readBranches`
// returns no branches at all.
it.each([
  ['is broken', '{"version":0,'],
  ['comes from a newer app', '{"version":99,"branches":{"auth":{"accessToken":"old"}}}'],
])('starts anew when a record %s', async (_, text) => {
  device.set('auth', text);
  expect((await start()).getState().auth).toMatchObject({ accessToken: null, config: { numberOfRuns: 0 } });
});

it('brings an older record up to date, step by step', async () => {
  // Version 1 means that the first step was already applied. `slice(1)` leaves b and c, so the
  // token goes from 'old' to 'oldb' to 'oldbc'.
  device.set('auth', JSON.stringify({ version: 1, branches: { auth: { accessToken: 'old' } } }));
  const store = createStore();
  // Each step appends its letter, so the final token tells which steps ran and in what order.
  const step = (letter: string) => (older: { auth?: object }) => {
    const { accessToken } = older.auth as { accessToken: string };
    return { auth: { accessToken: accessToken + letter } } as never;
  };
  stop = await persistStore(store, [{ name: 'auth', branches: { auth: [] }, upgrades: ['a', 'b', 'c'].map(step) }]);
  expect(store.getState().auth.accessToken).toBe('oldbc');
});

it('gives fields that a saved branch lacks their initial values, since another release may have saved it', async () => {
  const save = (name: string, branches: object) => device.set(name, JSON.stringify({ version: 0, branches }));
  // A null where the initial state has an object counts as lacking, so `config` is expected back
  // whole.
  save('auth', { auth: { accessToken: 'secret', config: null } });
  save('root', {
    public: { map_center_region: null },
    r: {
      advertisement: null,
      map: { center_location: { latitude: 36.3, longitude: 59.6 } },
      user: { number_of_runs: 4 },
    },
  });
  // A store that is never restored supplies the initial values to compare with.
  const fresh = createStore().getState();
  const state = (await start()).getState();
  expect(state.auth).toMatchObject({ accessToken: 'secret', config: fresh.auth.config });
  expect(state.public).toEqual(fresh.public);
  expect(state.r.advertisement).toEqual(fresh.r.advertisement);
  // The saved place has no zoom, so 14 must be filled in from the initial state inside a nested
  // object.
  expect(state.r.map.center_location).toMatchObject({ latitude: 36.3, longitude: 59.6, zoom: 14 });
  expect(state.r.user.number_of_runs).toBe(4);
});

it.each([
  ['is no place on earth', { latitude: 999, longitude: 51 }],
  ['is no place at all', { latitude: null, longitude: null }],
])('maps open at their initial place when the saved one %s', async (_, place) => {
  // Points list longitude first, the reverse of the order in `place`: the first row becomes [51,
  // 999].
  const point = { type: 'Point', coordinates: [place.longitude, place.latitude] };
  const branches = {
    r: { map: { center_location: place } },
    public: { map_center_point: point, map_center_region: { id: 1, center_point: point } },
  };
  device.set('root', JSON.stringify({ version: 0, branches }));
  const fresh = createStore().getState();
  const state = (await start()).getState();
  expect(state.r.map).toEqual(fresh.r.map);
  expect(state.public).toEqual(fresh.public);
});

it('a record that cannot be restored costs only its own branches', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The record that fails comes first in the list, which proves that the loop goes on to the next
  // one after an error.
  device.set('root', JSON.stringify({ version: 0, branches: { globalModal: { isVisible: true } } }));
  device.set('auth', JSON.stringify({ version: 0, branches: { auth: { accessToken: 'secret' } } }));
  const store = createStore();
  const fail = () => {
    throw new Error('This step expected another record');
  };
  stop = await persistStore(store, [
    { name: 'root', branches: { globalModal: [] }, upgrades: [fail] },
    { name: 'auth', branches: { auth: [] }, upgrades: [] },
  ]);
  expect(store.getState()).toMatchObject({ globalModal: { isVisible: false }, auth: { accessToken: 'secret' } });
});

it('keeps the first page of a long list, from which the rest can be fetched again', () => {
  const rows = Array.from({ length: 45 }, (_, id) => ({ id }));
  // All 45 rows are loaded, so `next_page_url` is null. `compact` keeps 20 rows, sets the page to
  // 1 and falls back on `last_page_url`, without which the list would look complete and page 2
  // would not be requested.
  const list = { data: rows, current_page: 3, to: 45, total: 45, next_page_url: null, last_page_url: '?page=3' };
  const kept = compact(list) as typeof list;
  expect(kept).toMatchObject({ data: rows.slice(0, 20), current_page: 1, to: 20, total: 45 });
  expect(nextPage(kept)).toBe(2);
});

it('saves a sign-in and a sign-out immediately', async () => {
  const store = await start();
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'secret' });
  // No timer is advanced here: the store's subscriber writes during the dispatch itself when the
  // token changes.
  expect(device.get('auth')).toContain('secret');
  store.dispatch({ type: 'LOGOUT_SUCCESS' });
  // All records are searched, because the token is also held outside `auth`, in `apiClient`.
  expect([...device.values()].join()).not.toContain('secret');
});

it('does not restore a message that is not a string', async () => {
  // Such an object is dropped when the branch is restored, and the default text takes its place,
  // while the box stays open.
  const globalModal = { isVisible: true, text: { id: ['bad'] } };
  device.set('root', JSON.stringify({ version: 0, branches: { globalModal } }));
  expect((await start()).getState().globalModal).toMatchObject({ isVisible: true, text: somethingFailed });
});
