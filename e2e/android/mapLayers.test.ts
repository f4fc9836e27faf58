/*
 * Compares what the maps draw with the data of the server and the store, and checks what a press
 * on them does. A MapPicture gives the layers and marks at one moment and converts between
 * coordinates and points on the map. Tests that press many points take a new picture for each
 * point, since a press can change the marks. The expected homes and regions are worked out apart
 * from the map, from the server's state or its lookup of neighbourhoods.
 */
import { describe, expect, test } from 'vitest';
import { neighbourhoodAt } from '../../server/places/regions';
import { MapPicture } from './fakes/mapPicture';
import { drawArea, findCamera, findMap, openRequestsRegions, pressMap, seeOnMap } from './mapSteps';
import { type Phone, startPhone } from './phone';
import type { Frame, Point } from './runtime/layout';
import { MARKETPLACE } from './setup';

const placeOf = ({ server }: Phone, id: number) => server.state.advertisements.get(id)!.public_location!.coordinates;
/**
 * Gives undefined both when no card is open and when the active row has no id.
 */
function openCard({ store }: Phone) {
  const row = store.getState().r.advertisement.meta.active_advertisement;
  return row && 'id' in row ? row.id : undefined;
}

const isIn = ({ x, y }: Point, { box }: { box: Frame }) =>
  x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;

/** Points in an even grid over a map. */
function gridOver({ frame }: MapPicture, step: number): Point[] {
  // Takes the middle of each step and drops a last, incomplete one. A length of 360 with steps of
  // 19 gives 18 points, from 9.5 to 332.5.
  const along = (length: number) => Array.from({ length: length / step }, (_, index) => (index + 0.5) * step);
  return along(frame.width).flatMap((x) => along(frame.height).map((y) => ({ x, y })));
}

/** Tells the map where the user is, as its own positioning does. */
const locate = (phone: Phone, longitude: number, latitude: number) =>
  phone.emit('onUpdate', { coords: { longitude, latitude, accuracy: 10 }, timestamp: 0 });

describe("the search's map", () => {
  test.each([
    ['pins', 13, 'image'],
    ['prices', 16, 'text'],
  ])('has its %s where their homes are, and a press on each opens its own', async (_, zoom, look) => {
    const phone = await startPhone();
    const [first] = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
    const [longitude, latitude] = placeOf(phone, first.feature.properties?.id);
    // Centres the map on a home that was in sight, so at least that one should still be there
    // after zooming in.
    (await findCamera(phone)).moveByHand({ longitude, latitude, zoom });
    await phone.wait(3000);

    const picture = await seeOnMap(phone, 'symbol');
    const marks = picture.marksInSight('symbol');
    expect(marks[0].feature.properties).toHaveProperty(look);
    // The marks come from one picture, so the later presses hit their pins only if opening a card
    // doesn't move the map.
    for (const { feature, foot, head } of marks) {
      const id = feature.properties?.id;
      expect(foot).toEqual(picture.project(placeOf(phone, id)));
      await pressMap(phone, head);
      expect(openCard(phone)).toBe(id);
    }
  });

  test('shows a home as a dot only where the pin of an earlier search result is in the way', async () => {
    const phone = await startPhone();
    const { marks } = await seeOnMap(phone, 'symbol');
    const { data: rows } = phone.store.getState().r.advertisement.api.filter.data;
    // The index in the search result, where a lower number means an earlier home.
    const placeInList = ({ feature }: (typeof marks)[number]) =>
      rows.findIndex((row) => 'id' in row && row.id === feature.properties?.id);
    const pins = marks.filter(({ layer }) => layer.type === 'symbol');
    // A home can be in both the circle and the symbol layer. Only those without a visible pin
    // count as dots here.
    const dots = marks.filter(
      (mark) => mark.layer.type === 'circle' && !pins.some(({ feature }) => feature === mark.feature),
    );
    expect(dots.length).toBeGreaterThan(100);
    for (const dot of dots) {
      // Two pins of the same size overlap when their feet are no more than one width and one
      // height apart, so these are the pins that would collide with the dot's own.
      const inTheWay = pins.filter(
        ({ foot, box }) => Math.abs(foot.x - dot.foot.x) <= box.width && Math.abs(foot.y - dot.foot.y) <= box.height,
      );
      // The minimum of an empty list is Infinity, so a dot with no pin in its way fails here too.
      expect(Math.min(...inTheWay.map(placeInList))).toBeLessThan(placeInList(dot));
    }
  });

  test('opens the nearest home for a press beside dots, and closes the card for a press away from them', async () => {
    const phone = await startPhone();
    const seen = { dots: 0, ground: 0 };
    for (const finger of gridOver(await seeOnMap(phone, 'symbol'), 19)) {
      const picture = await seeOnMap(phone, 'symbol');
      // The corners of a square of 18 dp around the finger. Points where one of them touches a pin
      // are skipped, because the pin could take the press.
      const beside = [-9, 9].flatMap((x) => [-9, 9].map((y) => ({ x: finger.x + x, y: finger.y + y })));
      if (picture.marks.some((mark) => mark.layer.type === 'symbol' && beside.some((one) => isIn(one, mark)))) continue;
      const distance = ({ foot }: { foot: Point }) => Math.hypot(foot.x - finger.x, foot.y - finger.y);
      const [dot] = picture.marks
        .filter(({ layer }) => layer.type === 'circle')
        .sort((a, b) => distance(a) - distance(b));
      // Distances from 8 to 18 dp are too close to call. They give undefined, which matches
      // neither kind below, so such a point is skipped.
      const kind = distance(dot) < 8 ? 'dots' : distance(dot) > 18 ? 'ground' : undefined;
      // Presses dots and ground alternately, so that there is a card to close.
      if (kind !== (seen.dots > seen.ground ? 'ground' : 'dots')) continue;
      await pressMap(phone, finger);
      expect(openCard(phone)).toBe(kind === 'dots' ? dot.feature.properties?.id : undefined);
      // Dots come first and the kinds alternate, so the fifth press on the ground follows the
      // fifth on a dot.
      if (++seen[kind] === 5 && kind === 'ground') break;
    }
    // Also fails if the grid ran out of points before five of each were pressed.
    expect(seen).toEqual({ dots: 5, ground: 5 });
  });

  test('draws a later search area under the homes, and everything under the position of the user', async () => {
    const phone = await startPhone();
    await findCamera(phone);
    // The position is set before the area is drawn, so a later layer that was simply put on top
    // would cover it.
    await locate(phone, 51.43, 35.79);
    await seeOnMap(phone, 'symbol');
    await drawArea(phone);
    await seeOnMap(phone, 'fill');
    await phone.wait(3000);

    const { layers } = await seeOnMap(phone, 'symbol');
    const drawn = layers.filter(({ features }) => features.length);
    // Layers are listed from the bottom to the top, and those without features were left out
    // above. The user's position takes up two of them.
    expect(drawn.map(({ id, type }) => (id.includes('user-location') ? 'user' : type))).toEqual([
      'fill',
      'line',
      'circle',
      'symbol',
      'user',
      'user',
    ]);
  });

  test('keeps the chosen home over the others when the style is loaded late', async () => {
    const phone = await startPhone({ cutAnswer: { call: /style\.json$/, after: 0, connection: 'stalls' } });
    const [{ head, feature }] = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
    await pressMap(phone, head);
    phone.device.cutAnswer = null;
    await expect(phone.wait(40_000)).rejects.toThrow();

    // The map now has another style than the one under which the home was pressed, so its layers
    // must have come back in the right order.
    expect((await findMap(phone)).props.mapStyle).toContain('street-names');
    const { layers } = await seeOnMap(phone, 'symbol');
    // The last feature of the last layer is drawn on top of the others.
    expect(layers.flatMap(({ features }) => features).at(-1)!.properties).toMatchObject({
      id: feature.properties?.id,
      image: expect.stringContaining('active'),
    });
  });

  test("moves the user's dot in one step, and stops positioning while a screen covers it", async () => {
    const phone = await startPhone();
    // The app listens to this event while it follows the user, so the number of listeners tells
    // whether positioning is on.
    const isPositioning = () => phone.runtime.events.listenerCount('onUpdate') > 0;
    await findCamera(phone);
    await locate(phone, 51.43, 35.79);
    await locate(phone, 51.44, 35.8);
    const picture = await seeOnMap(phone, 'symbol');
    // Read soon after the second position arrived: a dot that glided there would still be on its
    // way from the first.
    expect(picture.layers.at(-1)!.features).toMatchObject([{ geometry: { coordinates: [51.44, 35.8] } }]);

    const [{ head, feature }] = picture.marksInSight('symbol');
    await pressMap(phone, head);
    await phone.press(new RegExp(`کد آگهی ${feature.properties?.id}`));
    await phone.press('تصویر ملک');
    await phone.wait(1000);
    // The gallery now lies over the home's page, which in turn covers the map. Two steps back
    // uncover the map again.
    expect(isPositioning()).toBe(false);
    await phone.back();
    await phone.back();
    await seeOnMap(phone, 'symbol');
    expect(isPositioning()).toBe(true);
  });
});

test('a press between the names of regions chooses the region that holds it', async () => {
  const phone = await startPhone();
  await phone.signIn(3);
  await openRequestsRegions(phone);
  const chosen = () => phone.store.getState().request.store.selectedRegions.map(({ id }) => id);
  const expected = new Set<number>();
  let presses = 0;
  for (const finger of gridOver(await seeOnMap(phone, 'fill'), 45)) {
    const picture = await seeOnMap(phone, 'fill');
    // The point is turned into coordinates and looked up in the server's regions, which gives the
    // expected answer without asking the map's layers.
    const [longitude, latitude] = picture.unproject(finger);
    const region = neighbourhoodAt([longitude, latitude]);
    // Skips points outside the known regions and points on a name, where the press would go to the
    // name instead.
    if (!region || picture.marks.some((mark) => isIn(finger, mark))) continue;
    await pressMap(phone, finger);
    presses++;
    // A second press on a region takes it out again: delete returns false for an id that isn't in
    // the set, and just then it is added.
    if (!expected.delete(region.id)) expected.add(region.id);
    expect(new Set(chosen())).toEqual(expected);
  }
  // Keeps the test from passing when nearly all points were skipped.
  expect(presses).toBeGreaterThan(20);
});

test("the pin on a home's page points to the home", async () => {
  const phone = await startPhone();
  const home = [...phone.server.state.advertisements.values()].find(
    ({ status, is_location_visible }) => status === 'LIVE' && is_location_visible,
  )!;
  await phone.restart(`${MARKETPLACE}/fa/listing/${home.id}`);
  await phone.see(new RegExp(home.estate.address!));
  await findCamera(phone);

  const picture = new MapPicture(phone.runtime, await findMap(phone));
  const { x, y } = picture.project(home.estate.location!.coordinates);
  // The pin is 40 dp wide and high, and the middle of its lower edge is on the home. For a home at
  // 180, 100 the box starts at 160, 60.
  expect(picture.markers).toMatchObject([{ box: { x: x - 20, y: y - 40, width: 40, height: 40 } }]);
});
