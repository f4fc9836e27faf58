/*
 * Plays a user and a camera against the follower that `followMap` returns. Dispatched actions
 * stand for presses and jumps, `regionChanged` for the camera coming to rest, and `moves` collects
 * the regions to which the follower sends the camera. No camera really moves, so a test has to
 * report each arrival itself. Store, server, moves and follower are shared variables that are
 * renewed before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ON_ADVERTISEMENT_LIKE_SUCCESS } from '../../advertisement/actions';
import type { AdvertisementItem, Banner } from '../../advertisement/types';
import type { MapRegion, Ring } from '../../reference/places/geo';
import { convertMapRegionToPolygon, convertPointFromGeoJSON } from '../../reference/places/geometry';
import { eventually } from '../../testing/eventually';
import { anyCall, type Server } from '../../testing/marketplace';
import { type Store, startSession } from '../../testing/session';
import {
  createChangeCenterPointAction,
  createSetSelectedAdvertisementAction,
  createToggleIsDrawModeAction,
  createUnsetSelectedAdvertisementAction,
  isBanner,
} from '../actions';
import { sendFilterRequest } from '../list/requests';
import { followMap } from './followMap';
import { mapFilterRequest, selectAdvertisementById } from './requests';

const north = { latitude: 35.8, longitude: 51.43, latitudeDelta: 0.04, longitudeDelta: 0.026, zoom: 14 };
/**
 * 0.07 degrees from `north`, far beyond the 0.00005 within which the camera counts as having
 * arrived.
 */
const east = { ...north, longitude: 51.5 };
const mashhad = { latitude: 36.3, longitude: 59.6 };
/**
 * Left open, as a finger draws it; the stored area repeats the first point at the end.
 */
const triangle: Ring = [
  [51.42, 35.78],
  [51.44, 35.78],
  [51.43, 35.8],
];

let store: Store;
let server: Server;
let moves: MapRegion[];
let screen: ReturnType<typeof followMap>;

/**
 * Keeps the second word of each recorded call, its path.
 */
const paths = () => server.calls.map(({ call }) => call.split(' ')[1]);
const explore = () => store.getState().r;
const centre = () => explore().map.center_location;
const shape = () => explore().advertisement.filters.data.shape;
const selected = () => explore().advertisement.meta.active_advertisement;
const homes = () =>
  explore().advertisement.api.filter.data.data.filter((row): row is AdvertisementItem => !isBanner(row));

/**
 * A function, because some tests close the map and open it again.
 */
const open = () => {
  screen = followMap(store, (region) => moves.push(region));
};
/** The camera arrives at the place to which it was moved last. */
const arrive = () => screen.regionChanged({ ...moves[moves.length - 1], zoom: 14 });
/**
 * A search shows in the store as a new centre and a new filter shape. The request for homes is not
 * looked for here, since the map component sends it when its filters change.
 */
const searchesAt = (region: MapRegion) => {
  expect(centre()).toMatchObject({ latitude: region.latitude, longitude: region.longitude });
  expect(shape()).toEqual(convertMapRegionToPolygon(region));
};

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession());
  moves = [];
  // Must finish before the map opens, so that there are homes to choose. Its calls are then
  // cleared, and `paths` lists only what a test causes.
  await store.dispatch(sendFilterRequest());
  server.calls.length = 0;
  open();
});
afterEach(() => screen.stop());

test('each finished move starts one search for the homes, the agents and the regions there', () => {
  screen.regionChanged(north);
  searchesAt(north);
  expect(explore().agent.view.filters.shape).toEqual(shape());
  expect(paths()).toEqual(['/api/user/agent/filter', '/api/region/find-by-point']);
  screen.regionChanged(east);
  searchesAt(east);
  // Two requests for each of the two moves.
  expect(paths()).toHaveLength(4);
  expect(moves).toEqual([]);
});

test('a chosen home is centred vertically, closing its card moves the camera back, and neither starts a search', () => {
  screen.regionChanged(north);
  const [first, second] = homes();
  store.dispatch(selectAdvertisementById(first.id));
  const { latitude } = convertPointFromGeoJSON(first.estate.location!.coordinates);
  // The longitude is left out because it depends on the home: the map keeps its own while the home
  // is less than 0.45 × 0.026 = 0.0117 degrees away from it.
  expect(moves).toMatchObject([{ latitude, latitudeDelta: north.latitudeDelta }]);
  arrive();
  store.dispatch(createSetSelectedAdvertisementAction(second));
  arrive();
  expect(selected()).toEqual(second);

  // A like changes the record of the selected home, but it is still the same row, so the camera
  // stays.
  store.dispatch({ type: ON_ADVERTISEMENT_LIKE_SUCCESS, id: second.id, data: { id: second.id } });
  expect(moves).toHaveLength(2);

  // NaN matches no home and therefore closes the card, like a press beside the homes.
  store.dispatch(selectAdvertisementById(Number.NaN));
  expect(moves[2]).toMatchObject(north);
  arrive();
  searchesAt(north);
  // Still the two requests of the first move: arriving at a card, or back from it, adds none.
  expect(paths()).toHaveLength(2);

  screen.regionChanged(east);
  searchesAt(east);
});

test('a move by hand closes the card and the camera stays there, even if it was still moving to the home', () => {
  screen.regionChanged(north);
  store.dispatch(selectAdvertisementById(homes()[0].id));
  // There is no arrival before this, so the follower still expects the home's place. `east` is not
  // that place and counts as a move by hand.
  screen.regionChanged(east);
  expect(selected()).toBeNull();
  expect(moves).toHaveLength(1);
  searchesAt(east);
});

test('a banner does not move the camera, and the next move by hand starts a search', () => {
  screen.regionChanged(north);
  store.dispatch(createSetSelectedAdvertisementAction({ type: 'banner', link: '', files: [] } as object as Banner));
  expect(moves).toEqual([]);
  screen.regionChanged(east);
  searchesAt(east);
});

test('an unknown id chooses nothing', () => {
  store.dispatch(selectAdvertisementById(homes()[0].id));
  store.dispatch(selectAdvertisementById(-1));
  expect(selected()).toBeNull();
});

test('a jump to another city starts a search there, even with an open card and a drawn area', () => {
  screen.regionChanged(north);
  store.dispatch(selectAdvertisementById(homes()[0].id));
  store.dispatch(createToggleIsDrawModeAction());
  screen.outlineDrawn(triangle);
  store.dispatch(createChangeCenterPointAction(mashhad, true));
  // One move to the home and one to the city; draw mode and the outline cause none.
  expect(moves).toHaveLength(2);
  // Reset as soon as the jump starts, not on arrival.
  expect(centre().should_update_map).toBe(false);
  arrive();
  expect(selected()).toBeNull();
  searchesAt(moves[1]);
});

test('a jump is searched after the card of a home that was chosen on the way is closed', () => {
  store.dispatch(createChangeCenterPointAction(mashhad, true));
  store.dispatch(selectAdvertisementById(homes()[0].id));
  // The camera rests at the home, not in the city. With a card open this counts as the card's
  // arrival, and the jump stays pending.
  arrive();
  expect(paths()).toEqual([]);
  store.dispatch(createUnsetSelectedAdvertisementAction());
  // Closing the card sent the camera back to the city, and this first arrival there is searched.
  arrive();
  searchesAt({ ...north, ...mashhad });
});

test('a jump is left to the list if the map is closed on the way, but not once it was searched', () => {
  store.dispatch(createChangeCenterPointAction(mashhad, true));
  screen.stop();
  // Set again on closing, so the map that opens next takes the jump up once more.
  expect(centre().should_update_map).toBe(true);
  open();
  screen.regionChanged({ ...north, ...mashhad });
  screen.stop();
  expect(centre().should_update_map).toBe(false);
});

test('a page that opens after a jump starts there, without a move and without the card of the last visit', () => {
  screen.stop();
  // No follower is listening between `stop` and `open`, so the card and the jump wait in the store
  // until the map opens.
  store.dispatch(selectAdvertisementById(homes()[0].id));
  store.dispatch(createChangeCenterPointAction(mashhad, true));
  moves = [];
  open();
  expect(selected()).toBeNull();
  expect(centre()).toMatchObject({ ...mashhad, should_update_map: false });
  expect(moves).toEqual([]);
});

test('a drawn area is searched until draw mode ends, and then the area that the map shows', () => {
  screen.regionChanged(north);
  store.dispatch(createToggleIsDrawModeAction());
  const [[x, y]] = triangle;
  // A nearly flat stroke that turns back on itself: x runs 0, 0.01, 0.02, 0.03, 0.02 while y
  // differs by at most 0.0001.
  const slip = [0, 1, 2, 3, 2].map((step): [number, number] => [x + step / 100, y + (step % 2) / 10_000]);
  // Fewer than three points, or a stroke like `slip`, leave the search area as it was.
  for (const nothing of [[], triangle.slice(0, 1), triangle.slice(0, 2), slip]) screen.outlineDrawn(nothing);
  searchesAt(north);

  screen.outlineDrawn(triangle);
  const area = { type: 'polygon', coordinates: [[...triangle, triangle[0]]] };
  expect(shape()).toEqual(area);
  expect(explore().agent.view.filters.shape).toEqual(area);
  screen.regionChanged(east);
  expect(shape()).toEqual(area);
  // The move over the drawing is not written to the centre. The follower remembers it and searches
  // there when draw mode ends.
  expect(centre()).toMatchObject({ longitude: north.longitude });

  server.calls.length = 0;
  store.dispatch(createToggleIsDrawModeAction());
  searchesAt(east);
  expect(moves).toEqual([]);
  // The map itself searches for homes as soon as its filters change.
  expect(paths()).toEqual([]);
});

test('when draw mode ends on a map that is zoomed out far, the homes of the drawn area are still replaced', () => {
  store.dispatch(createToggleIsDrawModeAction());
  screen.outlineDrawn(triangle);
  screen.regionChanged({ ...north, zoom: 11 });
  server.calls.length = 0;
  store.dispatch(createToggleIsDrawModeAction());
  // Below its zoom limit the map component starts no search, so this request has to come from the
  // follower.
  expect(paths()).toEqual(['/api/advertisement/filter']);
});

test('the known regions stay when the request for new ones fails', async () => {
  screen.regionChanged(north);
  // Waits for the first regions; otherwise the comparison at the end could be between two empty
  // lists.
  await eventually(() => expect(explore().advertisement.regions).not.toEqual([]));
  const known = explore().advertisement.regions;
  server.fail(anyCall, 'offline');
  screen.regionChanged(east);
  store.dispatch(createUnsetSelectedAdvertisementAction());
  await eventually(() => expect(explore().agent.view.is_fetching).toBe(false));
  expect(explore().advertisement.regions).toEqual(known);
  expect(explore().map.center_location.longitude).toBe(east.longitude);
});

test('one call can load all that the map shows, but is not sent while a card is open', async () => {
  screen.regionChanged(north);
  store.dispatch(selectAdvertisementById(homes()[0].id));
  // An open card makes the call return null instead of a promise.
  expect(store.dispatch(mapFilterRequest())).toBeNull();
  store.dispatch(createUnsetSelectedAdvertisementAction());
  await store.dispatch(mapFilterRequest());
  expect(homes()).not.toEqual([]);
  expect(explore().agent.view.agents.data).not.toEqual([]);
  expect(explore().advertisement.regions[0]).toMatchObject({ type: 'REGION' });
});
