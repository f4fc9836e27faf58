/*
 * Runs the advertisement requests on a real store against a fake server, and checks the calls
 * sent, the screens opened and the advertisement left on show. Each test first sets the server's
 * answers with `serve`, then signs in if it needs a user, and dispatches. Opening a page and
 * counting the visit are separate requests, and the second is not awaited by the first, which is
 * why some tests wait for `isFetching` to fall.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createStore } from '../app/store';
import { FETCH_USER_DATA_SUCCESS } from '../core/session/actionTypes';
import { successLogoutAction } from '../core/session/signOut';
import { eventually } from '../testing/eventually';
import { serve } from '../testing/fakeServer';
import { home as plainHome } from '../testing/homes';
import { screensOf } from '../testing/session';
import { shownAdvertisement } from './reducer';
import {
  advertisementShowRequest,
  createSuccessAction,
  sendAdvertisementDislikeRequest,
  sendAdvertisementLikeRequest,
} from './requests';

let store: ReturnType<typeof createStore>;
const screens = () => screensOf(store);
const shown = () => shownAdvertisement(store.getState());
/**
 * The user gets id 1, which the tests compare with `owner.id` to tell an owner from others.
 */
const signIn = () => store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: { id: 1 } });
/**
 * The counts start at 4 likes and 10 visits, so a mark shows up as 5 or 11. No owner is set unless
 * `fields` brings one.
 */
const home = (id: number, fields: object = {}) =>
  plainHome('sale', { id, is_liked: false, liked_count: 4, is_seen: false, visited_count: 10, ...fields });

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Each test gets its own store, but the abort signal in the requests module lives outside it and
  // is shared by all tests.
  store = createStore();
});
afterEach(() => vi.unstubAllGlobals());

describe('opening an advertisement', () => {
  // The columns are the title, whether a user is signed in, the server's answer, the page
  // expected, and whether the visit is to be counted.
  it.each([
    ['a guest', false, home(7, { owner: { id: 1 } }), 'AdvertisementProfile', false],
    ['its owner', true, home(7, { owner: { id: 1 } }), 'ManageAdvertisementProfile', true],
    ['another user', true, home(7, { owner: { id: 2 } }), 'AdvertisementProfile', true],
    ['a user, with its owner withheld', true, home(7), 'AdvertisementProfile', true],
    ['a user who knows it', true, home(7, { is_seen: true }), 'AdvertisementProfile', false],
  ])('by %s', async (_, isSignedIn, body, page, isMarked) => {
    const calls = serve({ 'GET /api/advertisement/7': { body }, 'GET /api/advertisement/7/seen': {} });
    if (isSignedIn) signIn();
    await store.dispatch(advertisementShowRequest(7));
    expect(screens()).toEqual(['Home', page]);
    // The dispatched promise ends before the visit is counted, so the count is checked only once
    // nothing is being fetched.
    await eventually(() => expect(store.getState().advertisement.view.isFetching).toBe(false));
    // The first call is the one for the advertisement itself, and `slice(1)` leaves it out.
    expect(calls.slice(1).map(({ call }) => call)).toEqual(isMarked ? ['GET /api/advertisement/7/seen'] : []);
    expect(shown()?.visited_count).toBe(isMarked ? 11 : 10);
  });

  it('shows the one that was requested last, and aborts the earlier request', async () => {
    serve({ 'GET /api/advertisement/7': 'silent', 'GET /api/advertisement/8': { body: home(8) } });
    const first = store.dispatch(advertisementShowRequest(7));
    // Starting the second request aborts the first, although they are about different
    // advertisements.
    await store.dispatch(advertisementShowRequest(8));
    expect(await first).toBe('cancelled');
    expect(shown()?.id).toBe(8);
    // Only one page was opened: the aborted request must not navigate when it ends.
    expect(screens()).toEqual(['Home', 'AdvertisementProfile']);
  });

  it('keeps the page when the visit cannot be counted', async () => {
    serve({ 'GET /api/advertisement/7': { body: home(7) }, 'GET /api/advertisement/7/seen': { status: 500 } });
    // Without a user no visit would be sent, and the failing route would go untested.
    signIn();
    await store.dispatch(advertisementShowRequest(7));
    await eventually(() => expect(store.getState().advertisement.view.isFetching).toBe(false));
    expect(screens()).toEqual(['Home', 'AdvertisementProfile']);
    // The visit is sent as a quiet request, so its failure must not bring up the modal.
    expect(store.getState().globalModal.isVisible).toBe(false);
  });
});

it('marks a like only on the advertisement it is about', async () => {
  serve({
    'GET /api/advertisement/7/like': {},
    'GET /api/advertisement/8/like': {},
    'DELETE /api/advertisement/7/like': {},
  });
  // Puts 7 on show without a navigation. Nobody is signed in, so no visit is sent either.
  store.dispatch(createSuccessAction(home(7)));
  await store.dispatch(sendAdvertisementLikeRequest(8));
  // The like of 8 succeeded, but 7 is on show and keeps its 4.
  expect(shown()).toMatchObject({ is_liked: false, liked_count: 4 });
  await store.dispatch(sendAdvertisementLikeRequest(7));
  expect(shown()).toMatchObject({ is_liked: true, liked_count: 5 });
  await store.dispatch(sendAdvertisementDislikeRequest(7));
  expect(shown()).toMatchObject({ is_liked: false, liked_count: 4 });
});

it('is removed at the sign-out of its owner, but not of another user', () => {
  serve({});
  signIn();
  // With `is_seen` set, no visit is sent, so the server needs no routes.
  store.dispatch(createSuccessAction(home(8, { owner: { id: 2 }, is_seen: true })));
  store.dispatch(successLogoutAction());
  expect(shown()?.id).toBe(8);
  // The sign-out has ended the session, so the second half needs a new sign-in as user 1, now the
  // owner.
  signIn();
  store.dispatch(createSuccessAction(home(7, { owner: { id: 1 }, is_seen: true })));
  store.dispatch(successLogoutAction());
  expect(shown()).toBeNull();
});
