/*
 * Tests the requests, selectors and filter actions of the search on a store, without a screen. The
 * session's server records what it is sent, and it can fail a request or hold its replies.
 * `searchMap` sets an area and waits for the answer, which gives a test homes to work with.
 * Holding the replies lets another action arrive while a search is still running.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { likeTypes } from '../../advertisement/actions';
import { createChangeMapCenterPointAction } from '../../core/store/public';
import { type ExploreRow, isBanner } from '../../explore/actions';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply } from '../../testing/faults';
import { type Session, signIn, startSession } from '../../testing/session';
import { fromNorth } from '../map/homes';
import * as setters from './actions';
import {
  changeMapSelectedAdvertisementIdAction,
  changeShape,
  findRegionsByPointRequest,
  mapFilterRequest,
  sendAdvertisementFilterRequest,
} from './requests';
import { hasFilter, regionAt } from './selectors';

const MAP = '/api/advertisement/map-filter';
const LIST = '/api/advertisement/filter';
const area = convertMapRegionToPolygon({
  latitude: 35.79,
  longitude: 51.43,
  latitudeDelta: 0.04,
  longitudeDelta: 0.026,
});

let session: Session;
const view = () => session.store.getState().advertisement.view;
const homes = () => fromNorth(view().advertisements.data);
/**
 * A banner becomes false instead of being dropped, so positions in the list stay comparable.
 */
const ids = (rows: ExploreRow[]) => rows.map((row) => !isBanner(row) && row.id);
/**
 * Changes only the width, to more than the search accepts. The returned action is truthy, which
 * the `&&` in the table of interruptions relies on.
 */
const zoomOut = () =>
  session.store.dispatch(
    createChangeMapCenterPointAction({ ...session.store.getState().public.map_center_point, longitudeDelta: 0.07 }),
  );

/**
 * Sets the shape directly, because `changeShape` starts the search itself and returns no promise
 * to wait for.
 */
async function searchMap() {
  session.store.dispatch(setters.createChangeShapeAction(area));
  await session.store.dispatch(mapFilterRequest());
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  session = startSession();
});

describe('the search of the map', () => {
  test('loads homes, agents and the outline of the neighbourhood, which is then not requested again', async () => {
    const { store, server } = session;
    await searchMap();
    const state = store.getState();
    const center = state.public.map_center_point;
    expect(homes()).not.toEqual([]);
    expect(state.agent.view.agents.data).not.toEqual([]);
    expect(regionAt(state, center)?.name).toBe('تجریش');
    expect(Object.keys(server.sent(MAP)[0].body.advertisement_filter)).toHaveLength(27);

    // Null means that no request was made: the answer for the map already brought the region at
    // this point.
    expect(store.dispatch(findRegionsByPointRequest(center))).toBeNull();
    const elsewhere = { type: 'Point' as const, coordinates: [51.39, 35.7] as [number, number] };
    await store.dispatch(findRegionsByPointRequest(elsewhere));
    // The region just found is the first in the list, and the selector returns that same object.
    expect(regionAt(store.getState(), elsewhere)).toBe(view().regions[0]);
  });

  test.each<[string, Reply]>([
    ['a refusal', { status: 500 }],
    ['no JSON', notJson],
    ['an answer without its parts', { body: {} }],
  ])('%s keeps the homes and the screen, and shows a message', async (_, reply) => {
    // A successful search comes first, so that there are homes to keep.
    await searchMap();
    const { nav } = session.store.getState();
    const before = view().advertisements;
    session.server.fail(MAP, reply, 1);
    await searchMap();
    expect(view()).toMatchObject({ advertisements: before, isFetching: false, hasSearchFailed: true });
    expect(session.message()).not.toBeNull();
    // Compared by identity: the failure must not touch the navigation state at all.
    expect(session.store.getState().nav).toBe(nav);
  });
});

// The actions are wrapped in functions because `homes()` has nothing to offer until the test has
// searched.
test.each<[string, () => unknown]>([
  ['choosing a pin', () => session.store.dispatch(changeMapSelectedAdvertisementIdAction(homes()[0].id))],
  ['zooming out', () => zoomOut() && session.store.dispatch(changeShape(area))],
])('%s cancels the running searches without a message, and ends the loading state', async (_, interrupt) => {
  for (const search of [mapFilterRequest, sendAdvertisementFilterRequest]) {
    // Each round needs its own session, since the first one ends with an open card or a map zoomed
    // out too far, and both prevent a search.
    session = startSession();
    await searchMap();
    const before = view().advertisements;
    // The pattern fits the paths of both searches.
    const letGo = session.server.hold(/filter$/);
    const running = session.store.dispatch(search());
    interrupt();
    // The replies are released only after the interruption, so a call that was still alive would
    // now replace the homes.
    letGo();
    expect(await running).toBe('cancelled');
    expect(view().advertisements).toBe(before);
    expect(view()).toMatchObject({ isFetching: false, hasSearchFailed: false });
    expect(session.message()).toBeNull();
  }
});

test('a new search of the map or of the list cancels all earlier ones', async () => {
  const { store, server } = session;
  await searchMap();
  const letGo = server.hold(/filter$/);
  // The order covers each way in which one search can follow another: map after map, list after
  // map, list after list and map after list. Only the last call may finish.
  const searches = [
    mapFilterRequest,
    mapFilterRequest,
    sendAdvertisementFilterRequest,
    sendAdvertisementFilterRequest,
    mapFilterRequest,
  ].map((search) => store.dispatch(search()));
  letGo();
  expect(await Promise.all(searches)).toEqual(['cancelled', 'cancelled', 'cancelled', 'cancelled', 'done']);
});

test('the list is not searched without an area, while a card is open, or when zoomed out too far', async () => {
  const { store } = session;
  // No area has been set in the new session.
  expect(store.dispatch(sendAdvertisementFilterRequest())).toBeNull();
  await searchMap();
  store.dispatch(changeMapSelectedAdvertisementIdAction(homes()[0].id));
  expect(store.dispatch(sendAdvertisementFilterRequest())).toBeNull();
  // The filters did not change while the card was open, so closing it starts no search, and the
  // next null is due to the zoom alone.
  store.dispatch(changeMapSelectedAdvertisementIdAction(null));
  zoomOut();
  expect(store.dispatch(sendAdvertisementFilterRequest())).toBeNull();
  expect(view().isFetching).toBe(false);
});

test('a later page is appended only to a list of the same order', async () => {
  const { store, server } = session;
  await searchMap();
  const first = ids(view().advertisements.data);
  await store.dispatch(sendAdvertisementFilterRequest({ page: 2 }));
  expect(ids(view().advertisements.data).slice(0, first.length)).toEqual(first);
  store.dispatch(setters.createChangeSortingOrderAction('price_asc'));
  // Page 3 is asked for, but the results still have the old order, so page 1 is sent. Its answer
  // has the new order, and the next call gets the page 2 it asks for.
  await store.dispatch(sendAdvertisementFilterRequest({ page: 3 }));
  await store.dispatch(sendAdvertisementFilterRequest({ page: 2 }));
  expect(server.sent(LIST).map(({ query }) => query)).toEqual([
    '?order=our_suggestion&direction=desc&page=2',
    '?order=price&direction=asc&page=1',
    '?order=price&direction=asc&page=2',
  ]);
});

test('choosing a found home counts as a visit only for a signed-in user, and a like shows in the list', async () => {
  await searchMap();
  session.store.dispatch(changeMapSelectedAdvertisementIdAction(homes()[0].id));
  expect(session.server.sent(/seen$/)).toEqual([]);

  session = await signIn(2);
  await searchMap();
  // Needs a home that is neither seen nor liked: a seen one would send no visit, and a liked one
  // could not show the change.
  const { id } = homes().find(({ is_seen, is_liked }) => !is_seen && !is_liked)!;
  session.store.dispatch(changeMapSelectedAdvertisementIdAction(id));
  // No home has this id, so the selection stays as it was and no second visit is sent.
  session.store.dispatch(changeMapSelectedAdvertisementIdAction(-1));
  await eventually(() => expect(view().isFetching).toBe(false));
  expect(session.server.sent(/seen$/)).toHaveLength(1);
  expect(view().selectedAdvertisementId).toBe(id);
  session.store.dispatch(likeTypes.success(null, { id }));
  expect(homes().find((home) => home.id === id)).toMatchObject({ is_liked: true, is_seen: false });
});

// What counts is whether the stored value narrows the search, not whether something was changed.
// Zero bedrooms and an age of 0 to 0 do so, although their values are 0. A full range, false,
// erased keywords and the area do not.
test.each([
  ['a flag', setters.createChangeIsSpecialAction(true), true],
  ['no bedrooms', setters.createChangeSetBedroomsAction([0]), true],
  ['a new building', setters.createChangeBuildingAgeAction({ min: 0, max: 0 }), true],
  ['a range from end to end', setters.createChangeBuildingAgeAction({ min: 0, max: 30 }), false],
  ['a flag taken back', setters.createChangeIsConvertibleToRentAction(false), false],
  ['erased keywords', setters.createChangeKeywordsAction(''), false],
  ['an area', setters.createChangeShapeAction(area), false],
])('whether %s is a filter', (_, change, isFilter) => {
  session.store.dispatch(change);
  expect(hasFilter(session.store.getState())).toBe(isFilter);
});
