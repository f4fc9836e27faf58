/*
 * Moves the map's camera by hand, by button and by touch, and compares it with the place or area
 * that the app keeps in its store. The tests reach a map through the app's own steps, wait until
 * its style has loaded, and then act on the camera. Moves and animations need time to reach the
 * store and the screen, so waits come before the checks.
 */
import { describe, expect, test } from 'vitest';
import { beginDrawing, findCamera, findMap, openHomesPlace, openRequestsRegions } from './mapSteps';
import { type Phone, startPhone } from './phone';

type Place = { longitude: number; latitude: number };

/** Within a metre. */
const at = ({ longitude, latitude }: Place) => ({
  longitude: expect.closeTo(longitude, 5),
  latitude: expect.closeTo(latitude, 5),
});
/**
 * Coordinates are in GeoJSON order, with the longitude first.
 */
const placeOf = ([longitude, latitude]: number[]) => ({ longitude, latitude });

const MY_POSITION = 'موقعیت فعلی من';
const COMPASS = 'چرخاندن نقشه به سمت شمال';

describe('the place of a new home', () => {
  async function open() {
    const phone = await startPhone();
    await phone.signIn(2);
    await openHomesPlace(phone);
    // Waits for the map but not for its style, so a test can still act before the map has loaded.
    await findMap(phone);
    return phone;
  }
  async function chosen(phone: Phone) {
    // Leaves time for an animation to end and for the store to take over the new place. The result
    // is null as long as no place has been chosen.
    await phone.wait(2000);
    return phone.store.getState().advertisement.store.estate.location;
  }

  test('is not where the map opens, but where the user moves it', async () => {
    const phone = await open();
    const camera = await findCamera(phone);
    const region = phone.store.getState().public.map_center_region;
    expect(camera.position).toMatchObject(at(placeOf(region.center_point!.coordinates)));
    // Turning the map leaves its centre where it is, so this must not count as a choice.
    camera.moveByHand({ bearing: 90 });
    expect(await chosen(phone)).toBeNull();

    const place = { longitude: 51.42, latitude: 35.74 };
    camera.moveByHand(place);
    expect(await chosen(phone)).toMatchObject(at(place));
  });

  test('is where the user is, also when they ask before the map has loaded', async () => {
    const phone = await open();
    await phone.press(MY_POSITION);
    // This waits for the style, so it has to come after the press; otherwise the press would no
    // longer be an early one.
    const camera = await findCamera(phone);
    expect(await chosen(phone)).toMatchObject(at(phone.device.position));
    expect(camera.position).toMatchObject(at(phone.device.position));
  });

  test('is under the pin when a tap has stopped the animation to the user', async () => {
    const phone = await open();
    const camera = await findCamera(phone);
    await phone.press(MY_POSITION);
    // Short enough to catch the camera on its way. The finger then stops it between the start and
    // the user, and the stored place must be the one where it stopped.
    await phone.wait(150);
    camera.touchDown();
    await phone.wait(100);
    camera.tapUp();
    expect(await chosen(phone)).toMatchObject(at(camera.position));
    expect(camera.position).not.toMatchObject(at(phone.device.position));
  });
});

describe('the map of regions', () => {
  async function open() {
    const phone = await startPhone();
    await phone.signIn(3);
    await openRequestsRegions(phone);
    return { phone, camera: await findCamera(phone) };
  }

  test('is rotated by two fingers, and back to north by its compass', async () => {
    const { phone, camera } = await open();
    const start = camera.position;
    camera.moveByHand({ bearing: 90 });
    await phone.wait(1000);
    const [needle] = (await phone.find(COMPASS, 'button')).children;
    // The needle turns against the map: with the map at a bearing of 90, north is a quarter turn
    // to the left.
    expect(needle.props.transform).toEqual([{ rotate: '-90deg' }]);
    await phone.press(COMPASS);
    await phone.wait(1000);
    // The whole position is compared, so the compass must turn the map without moving or zooming
    // it.
    expect(camera.position).toEqual(start);
  });

  test('draws a line where the finger moved, on a rotated map and across a button', async () => {
    const { phone, camera } = await open();
    camera.moveByHand({ bearing: 90, zoom: 15 });
    await phone.wait(1000);
    const surface = await beginDrawing(phone);
    const { x, y, width, height } = phone.boxOf(surface);
    const fromMiddle = (right: number, down: number) => ({ x: x + width / 2 + right, y: y + height / 2 + down });
    // Sends a move whose page coordinates are right but whose location stays at 5, 5, as if
    // measured from a small view under the finger. A line drawn from the location would jump to a
    // corner here.
    const moveOverButton = ({ x, y }: { x: number; y: number }) => {
      const touch = {
        identifier: 0,
        target: surface.tag,
        pageX: x,
        pageY: y,
        locationX: 5,
        locationY: 5,
        timestamp: 1,
      };
      return phone.send(surface, 'TouchMove', { ...touch, touches: [touch], changedTouches: [touch] });
    };
    // The touch begins 5 dp off the middle, while the expected ring begins at the middle itself,
    // so the first corner comes from the first move.
    await phone.touch(surface, 'TouchStart', fromMiddle(5, 5));
    await phone.touch(surface, 'TouchMove', fromMiddle(0, 0));
    await moveOverButton(fromMiddle(0, -100));
    await phone.touch(surface, 'TouchMove', fromMiddle(100, -100));
    await phone.touch(surface, 'TouchMove', fromMiddle(100, 0));
    await phone.touch(surface, 'TouchEnd', fromMiddle(100, 0));

    // East is up, and south to the right. At this zoom 100 dp are so many degrees.
    const { longitude, latitude } = camera.position;
    // The world is 512 * 2^15 dp wide at zoom 15, so 100 dp are 360 * 100 / 16777216 = 0.002146
    // degrees of longitude.
    const east = longitude + 0.002146;
    // On a Mercator map a dp covers fewer degrees of latitude, by the cosine of the latitude. Near
    // 35.7 degrees that makes about 0.00174.
    const south = latitude - 0.002146 * Math.cos((latitude * Math.PI) / 180);
    const [ring] = phone.store.getState().request.store.request.drawn_polygon!.coordinates;
    const corners = [
      [longitude, latitude],
      [east, latitude],
      [east, south],
      [longitude, south],
    ];
    // Compares the four corners in the order they were drawn, and leaves out what follows them in
    // the ring.
    expect(ring.slice(0, 4).map(placeOf)).toEqual(corners.map(placeOf).map(at));
  });
});

test("a request's map shows the area that was drawn with a scale in metres, and turns without a compass", async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  const request = [...phone.server.state.requests.values()].find(({ account_id }) => account_id === 2)!;
  const ring: [number, number][] = [
    [51.3, 35.7],
    [51.32, 35.7],
    [51.32, 35.702],
    [51.3, 35.702],
  ];
  // Changes the request on the server before the tab with the requests is opened, so the app loads
  // it with this area.
  request.drawn_polygon = { type: 'polygon', coordinates: [ring] };
  await phone.press(/^درخواست/, 'tab');
  await phone.press('گزینه های درخواست');
  await phone.press('مشاهده درخواست');
  const camera = await findCamera(phone);
  await phone.wait(1000);
  camera.moveByHand({ bearing: 45 });
  // 51.31 and 35.701 are the middle of the ring, so the map opened centred on the area, and
  // turning it kept that centre.
  expect(camera.position).toMatchObject({ ...at(placeOf([51.31, 35.701])), bearing: 45 });
  expect(phone.hasButton(COMPASS)).toBe(false);

  // At zoom 14 a dp is 3.87 metres there, and each step out doubles that.
  for (const [zoom, scale, width] of [
    [14, '300 متر', 77],
    [11, '2 کیلومتر', 65],
  ] as const) {
    camera.moveByHand({ zoom });
    await phone.see(scale);
    const bar = phone.views.find(({ props }) => props.testID === 'scale-bar')!;
    // 300 / 3.87 is about 77 dp. Zoom 11 is three steps out, so a dp is 8 * 3.87 = 30.96 metres,
    // and 2000 metres take about 65 dp. The bar may differ by less than half a dp.
    expect(phone.boxOf(bar).width).toBeCloseTo(width, 0);
  }
});
