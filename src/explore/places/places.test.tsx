/*
 * Drives the place search page through its field and buttons against a simulated server, and
 * checks the calls sent, the state of the search and the centre of the map. `beforeEach` opens the
 * page from a small tab, so the return of the `open` button shows that the page was closed. Timers
 * are faked only after that: `waitForTyping` steps over the pause, and tests that then wait for an
 * answer go back to real timers first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply } from '../../testing/faults';
import { anyCall, type Server } from '../../testing/marketplace';
import { renderWithStore } from '../../testing/screens';
import { type Store, startSession } from '../../testing/session';
import { TabHistoryProvider, useTabHistory } from '../history';
import { request } from './actions';
import { googleGeocoding, regionList, type SearchProvider, streetGeocoding } from './providers';
import SearchCityAndRegionComponent from './SearchCityAndRegionComponent';

/**
 * `vi.mock` is lifted above the imports. `vi.hoisted` lifts the array with it, so it exists when
 * the mocked module is loaded.
 */
const alerts = vi.hoisted(() => [] as string[]);
vi.mock('../../platform/notifications/alerts', () => ({ showAlert: (text: string) => alerts.push(text) }));

let store: Store;
let server: Server;

/**
 * The texts asked for, in the order of the calls. A call without an `address` would show up as
 * null.
 */
const asked = () => server.calls.map(({ query }) => new URLSearchParams(query).get('address'));
const places = () => store.getState().r.search_city_and_region;
/**
 * The async `act` lets the updates that follow from the change settle before the test goes on.
 */
const type = (text: string) =>
  act(async () => {
    fireEvent.change(screen.getByRole('searchbox'), { target: { value: text } });
  });
/**
 * Must be at least the `typingPause` of the page, or the search stays unsent.
 */
const waitForTyping = () => act(async () => vi.advanceTimersByTime(1000));

/**
 * Starts at `/map`, where it shows the button. Going back from `/search` brings the button back.
 */
function Tab() {
  const { pathname, push } = useTabHistory();
  return pathname === '/search' ? (
    <SearchCityAndRegionComponent />
  ) : (
    <button type="button" aria-label="open" onClick={() => push('/search')} />
  );
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
  renderWithStore(
    store,
    <TabHistoryProvider start="/map">
      <Tab />
    </TabHistoryProvider>,
  );
  await act(async () => screen.getByRole('button', { name: 'open' }).click());
  // Just these two are faked, so dates and intervals keep their real behaviour.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});

test('a pause in typing starts the search, and choosing a place moves the map there and closes the page', async () => {
  // Three changes with no pause between them: each cancels the search scheduled before, so a
  // single call with the last text remains.
  for (const text of ['ا', 'اصف', 'اصفهان']) await type(text);
  expect(asked()).toEqual([]);
  await waitForTyping();
  expect(asked()).toEqual(['اصفهان']);
  // The queries that wait rely on `setTimeout`, which stands still while it is faked.
  vi.useRealTimers();
  const [place] = await screen.findAllByRole('button', { name: /^اصفهان/ });
  await act(async () => place.click());
  // Both the move and the closing depend on `shouldSetCenterPoint` and `shouldGoBack`, which this
  // test leaves as it finds them.
  expect(store.getState().r.map.center_location).toMatchObject({
    zoom: 16,
    latitudeDelta: 0.04,
    should_update_map: true,
  });
  screen.getByRole('button', { name: 'open' });
});

// The second case has no failing HTTP status. `askGeocoder` rejects it because the `status` in the
// body is neither `OK` nor `ZERO_RESULTS`.
test.each<[string, Reply]>([
  ['a refusal', { status: 500 }],
  ['a search that the geocoder declines', { body: { status: 'OVER_QUERY_LIMIT', results: [] } }],
  ['no JSON', notJson],
  ['no connection', 'offline'],
])('%s ends the loading, shows a message, and can be retried', async (_, fails) => {
  // The count of 1 limits the fault to the first call, so the retry gets a normal answer.
  server.fail(anyCall, fails, 1);
  await type('کرج');
  await waitForTyping();
  vi.useRealTimers();
  await eventually(() => expect(places().isFetching).toBe(false));
  expect(JSON.stringify(store.getState().globalModal)).toContain('خطا در اتصال به سرور');
  await act(async () => screen.getByRole('button', { name: 'تلاش مجدد' }).click());
  await screen.findAllByRole('button', { name: /^کرج/ });
});

test('a place that no map can show is left out', async () => {
  const at = (formatted_address: string, lat: unknown, lng: unknown) => ({
    formatted_address,
    geometry: { location: { lat, lng } },
  });
  const good = at('کرج', 35.8, 51);
  // One fault in each entry but the last: a latitude of 999, the pole at 90, a longitude of -181,
  // and coordinates given as text. As the pole has a valid longitude of 0, it is its latitude of
  // 90 that must be refused.
  const results = [at('شمال', 999, 51), at('قطب شمال', 90, 0), at('شرق', 35, -181), at('متن', '35.7', '51.4'), good];
  server.fail(anyCall, { body: { status: 'OK', results } }, 1);
  await type('کرج');
  await waitForTyping();
  vi.useRealTimers();
  await screen.findByRole('button', { name: 'کرج' });
  expect(googleGeocoding.getDataArray(places().regions as object)).toEqual([good]);
});

test('places for a text that has changed since are not listed', async () => {
  // Holds the answer back until `letGo` is called, so that the text can change while the search is
  // under way.
  const letGo = server.hold(anyCall);
  await type('اصفهان');
  await waitForTyping();
  expect(places().isFetching).toBe(true);
  // Emptying the field runs `stop`, which aborts the call and ends the loading at once. The answer
  // released later must then leave `regions` empty.
  await type('');
  expect(places().isFetching).toBe(false);
  vi.useRealTimers();
  await act(async () => letGo());
  expect(places().regions).toEqual({});
});

test('the button for the own position moves the map there and closes the page', async () => {
  const coords = { latitude: 35.7, longitude: 51.4 };
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition: (tell: (reading: object) => void) => tell({ coords }) },
  });
  await act(async () => screen.getByRole('button', { name: 'موقعیت فعلی من' }).click());
  // The position comes without a zoom, so the 14 is not from the page. The place chosen in the
  // first test ended at 16.
  expect(store.getState().r.map.center_location).toMatchObject({ ...coords, zoom: 14, should_update_map: true });
  screen.getByRole('button', { name: 'open' });
});

test('an own position that is found after the page was closed changes nothing', async () => {
  const before = store.getState().r.map.center_location;
  // Replaced by the page's own callback once the position is requested. Calling it after the page
  // is closed imitates a slow reading.
  let tell = (_reading: object) => {};
  const getCurrentPosition = (found: typeof tell) => {
    tell = found;
  };
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition } });
  await act(async () => screen.getByRole('button', { name: 'موقعیت فعلی من' }).click());
  await act(async () => screen.getByRole('button', { name: 'بستن' }).click());
  await act(async () => tell({ coords: { latitude: 35.7, longitude: 51.4 } }));
  // Compares identity, so storing even an equal copy of the centre would fail.
  expect(store.getState().r.map.center_location).toBe(before);
});

test.each([
  ['refused', 1, /دسترسی به موقعیت مکانی/],
  ['not found', 2, /پیدا نشد/],
])('an own position that is %s gives a message, and can be requested again', async (_, code, text) => {
  const before = store.getState().r.map.center_location;
  // Code 1 equals the `PERMISSION_DENIED` on the same object and code 2 does not, which tells the
  // two cases apart.
  const getCurrentPosition = vi.fn((_found, fail) => fail({ code, PERMISSION_DENIED: 1 }));
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition } });
  const find = () => act(async () => screen.getByRole('button', { name: 'موقعیت فعلی من' }).click());
  await find();
  expect(alerts.pop()).toMatch(text);
  expect(store.getState().r.map.center_location).toBe(before);
  // The button is disabled while `isFinding` holds, so a second call proves that a failure ends
  // the finding.
  await find();
  expect(getCurrentPosition).toHaveBeenCalledTimes(2);
});

// Takes each provider through the same path: request, list, row, coordinates. The last column is
// the zoom a place brings along, which only `googleGeocoding` gives here.
test.each([
  ['googleGeocoding', googleGeocoding, 'تجریش', /تجریش/, 16],
  ['streetGeocoding', streetGeocoding, 'همت', 'بزرگراه شهید همت (اتوبان)', undefined],
  ['regionList', regionList, 'تجریش', /^تجریش \(.+\)$/, undefined],
] as [string, SearchProvider<object, object>, string, string | RegExp, number | undefined][])(
  '%s knows places by name, and where they are',
  async (_, provider, name, text, zoom) => {
    vi.useRealTimers();
    await act(async () => store.dispatch(provider.handleRequest({ name, parentId: null, page: 1 })));
    await eventually(() => expect(places().isFetching).toBe(false));
    const [place] = provider.getDataArray(places().regions as object);
    const choose = vi.fn();
    render(provider.itemExtractor(place, choose));
    screen.getByText(text).click();
    expect(choose).toHaveBeenCalledWith(place);
    const { latitude, longitude, zoom: given } = provider.getLatLng(place);
    // Rounding down leaves room for the exact spot: a latitude of 35.8 counts as 35, and a
    // longitude of 51.4 as 51.
    expect([Math.floor(latitude), Math.floor(longitude), given]).toEqual([35, 51, zoom]);
  },
);

test('closing the page ends the loading too, even that of a search from an earlier run', async () => {
  // Sets the loading state with no call behind it, so no answer will ever end it.
  store.dispatch(request());
  await type('کرج');
  await act(async () => screen.getByRole('button', { name: 'بستن' }).click());
  // The pause passes after the page is closed, so the empty list of calls shows that the scheduled
  // search was cancelled and not merely late.
  await waitForTyping();
  expect(asked()).toEqual([]);
  expect(places().isFetching).toBe(false);
});
