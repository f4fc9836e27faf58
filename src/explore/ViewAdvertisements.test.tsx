/*
 * Tests the search tab as a whole, with the app's store and navigation actions, while the pages,
 * the map's preloading and the device's back button are mocked. Each mocked page is a plain text,
 * so finding that text tells which page is open. Each test starts with the tab newly opened on the
 * map, and drives it by presses on the bar, by the back button and by actions sent to the store.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createStore } from '../app/store';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import { openScreen } from '../testing/screens';
import {
  createChangeCenterPointAction,
  createChangeDrawCoordinatesAction,
  createFilterFailureAction,
  createFilterRequestAction,
  createFilterSuccessAction,
} from './actions';
import ViewAdvertisements from './ViewAdvertisements';

/**
 * `vi.mock` is moved above the imports, so an ordinary constant would not be set yet when the
 * mocked modules load. `vi.hoisted` creates the array early enough.
 */
const backHandlers = vi.hoisted(() => [] as (() => boolean)[]);
vi.mock('../platform/shell/backButton', () => ({
  onBackButton: (handler: () => boolean) => {
    backHandlers.push(handler);
    // A handler has to go when its screen lets go of it, or `goBack` would still ask a screen that
    // no longer listens.
    return () => backHandlers.splice(backHandlers.indexOf(handler), 1);
  },
}));
vi.mock('../platform/map/preload', () => ({ preloadMap: () => {} }));
// Throws while the drawn coordinates are null, which plays the part of a broken saved state.
// `store` is read at render time, after `beforeEach` has set it.
vi.mock('./map/MapPage', () => ({
  default: () => {
    if (!store.getState().r.map.draw_coordinates) throw new Error('What was saved is broken');
    return 'the map';
  },
}));
vi.mock('./list/AdvertisementListComponent', () => ({ default: () => 'the list' }));
vi.mock('./filters/FiltersPage', () => ({ default: () => 'the filters' }));

let store: ReturnType<typeof createStore>;
/**
 * Asks the handlers in the order of their registration and stops at the first that returns true.
 * False means that none of them took the press.
 */
const goBack = async () => act(async () => backHandlers.some((handler) => handler()));
const press = (role: 'tab' | 'button', name: string) => act(async () => screen.getByRole(role, { name }).click());

beforeEach(() => {
  store = createStore();
  openScreen(store, 'Home', <ViewAdvertisements />);
});

test('changing from the map to the list adds no step for the back button, which leaves the tab', async () => {
  await screen.findByText('the map');
  await press('tab', 'فهرست');
  await screen.findByText('the list');
  // The switch replaced the map's entry instead of adding one, so the tab has nothing to go back
  // to and the list stays.
  expect(await goBack()).toBe(false);
  screen.getByText('the list');
});

test('the filters page has no bar, and the back button returns from it to the map', async () => {
  await press('button', 'فیلتر ها');
  await screen.findByText('the filters');
  expect(screen.queryByRole('tablist')).toBeNull();
  // This press uses up the entry that the filters button pushed. The next one, on the map, finds
  // none and gives false.
  expect(await goBack()).toBe(true);
  await screen.findByText('the map');
  expect(await goBack()).toBe(false);
});

test('a page that throws because of the saved state works after a retry, which resets that state', async () => {
  // React reports an error that a boundary catches on the console, so the expected one is kept out
  // of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await press('tab', 'فهرست');
  // The creator's default of an empty list replaces only undefined, so null does reach the state.
  // It is sent while the list is open, so that the map throws only when it is opened again.
  await act(async () => store.dispatch(createChangeDrawCoordinatesAction(null as never)));
  await press('tab', 'نقشه');
  // The retry has to reset the state before the page renders again. With the coordinates still
  // null, the map would throw once more and its text would never appear.
  await act(async () => (await screen.findByRole('button', { name: 'تلاش مجدد' })).click());
  await screen.findByText('the map');
});

test('the tab does not handle the back button while another screen covers it', async () => {
  await press('button', 'فیلتر ها');
  // The tab still has the entry of the filters page, so only its being covered can make the next
  // press return false. Once uncovered, it must find that entry again and go back by it.
  await act(async () => store.dispatch(createNavigate('Messages')));
  expect(await goBack()).toBe(false);
  await act(async () => store.dispatch(createNavigationGoBack()));
  screen.getByText('the filters');
  expect(await goBack()).toBe(true);
});

/**
 * The answer to a search that found nothing. The rows below spread it and set only the numbers
 * that they need.
 */
const answer = { current_page: 1, data: [], from: null, to: null, total: 0 } as object as Parameters<
  typeof createFilterSuccessAction
>[0];

// The first and the last row have the same answer, 15 of 40 homes. At zoom 14 the text gives these
// numbers, while at zoom 12 it asks the user to zoom in instead.
test.each([
  ['how many homes there are', createFilterSuccessAction({ ...answer, to: 15, total: 40 }), 14, 'نمایش 15 از 40 آگهی'],
  ['that there is none', createFilterSuccessAction(answer), 14, /^در این محدوده آگهی یافت نشد/],
  ['that the search failed', createFilterFailureAction(null), 14, 'خطا در اتصال به سرور'],
  ['to come nearer', createFilterSuccessAction({ ...answer, to: 15, total: 40 }), 12, 'لطفا کمی بیشتر زوم کنید!'],
])('a text over the map says %s', async (_, result, zoom, text) => {
  // The request and its result are sent in separate `act` calls, so the bar renders the running
  // search before it gets the outcome.
  await act(async () => {
    store.dispatch(createChangeCenterPointAction({ latitude: 35, longitude: 51, zoom }));
    store.dispatch(createFilterRequestAction());
  });
  await act(async () => store.dispatch(result));
  screen.getByText(text);
});

test('the number of homes that the list has loaded is not shown on the map', async () => {
  await press('tab', 'فهرست');
  await act(async () => store.dispatch(createFilterSuccessAction({ ...answer, to: 20, total: 40 })));
  await press('tab', 'نقشه');
  // The pattern fits a count with whatever numbers, not just the 20 of 40 that the list has
  // loaded. The map must say that it is loading instead.
  expect(screen.queryByText(/^نمایش/)).toBeNull();
  screen.getByLabelText('در حال بارگذاری');
});
