/*
 * Checks the conversions between regions, cameras and pixels against each other, so that few
 * expected values have to be written out. Regions become cameras, and these are turned back into
 * regions or into the coordinates of the corner pixels.
 */
import { expect, test } from 'vitest';
import { cameraFor, cameraForPoints, pointAt, regionFor } from './viewport';

const phone = { width: 390, height: 700 };
const tehran = { latitude: 35.7, longitude: 51.4, latitudeDelta: 0.04, longitudeDelta: 0.026 };

test('a region is shown whole, and showing the reported region gives the same camera', () => {
  // The height limits the zoom in both sizes: to about 13.3 at 700 pixels and 11.5 at 200.
  for (const size of [phone, { width: 390, height: 200 }]) {
    const camera = cameraFor(tehran, size);
    const visible = regionFor(camera, size);
    // `cameraFor` halves the region in degrees, but `regionFor` measures equal halves in map
    // height, so the two can differ by a tiny amount.
    expect(visible.latitudeDelta).toBeGreaterThanOrEqual(0.04 - 1e-6);
    expect(visible.longitudeDelta).toBeGreaterThanOrEqual(0.026 - 1e-6);
    expect(cameraFor(visible, size).zoom).toBeCloseTo(camera.zoom, 5);
  }
});

test('the pixels of the corners are the corners of the region', () => {
  const camera = cameraFor(tehran, phone);
  const { latitudeDelta, longitudeDelta } = regionFor(camera, phone);
  const northWest = pointAt(camera, phone, 0, 0);
  const southEast = pointAt(camera, phone, phone.width, phone.height);
  expect(northWest.latitude - southEast.latitude).toBeCloseTo(latitudeDelta, 9);
  expect(southEast.longitude - northWest.longitude).toBeCloseTo(longitudeDelta, 9);
  // Pixel 195, 350 is the middle of the 390 by 700 screen.
  expect(pointAt(camera, phone, 195, 350).latitude).toBeCloseTo(35.7, 9);
});

// `regionFor` calculates two corners and takes absolute values for the opposite ones; here all
// four are compared, with angles that swap the sides or change the signs.
test.each([30, 90, 200])('the region of a map turned by %i degrees is just large enough for its corners', (bearing) => {
  const camera = { ...cameraFor(tehran, phone), bearing };
  const { latitudeDelta, longitudeDelta } = regionFor(camera, phone);
  const corners = [0, phone.width].flatMap((x) => [0, phone.height].map((y) => pointAt(camera, phone, x, y)));
  const spread = (values: number[]) => Math.max(...values) - Math.min(...values);
  expect(spread(corners.map(({ latitude }) => latitude))).toBeCloseTo(latitudeDelta, 9);
  expect(spread(corners.map(({ longitude }) => longitude))).toBeCloseTo(longitudeDelta, 9);
});

test('points are fitted inside the padding, and the zoom for a single point is limited', () => {
  const points = [
    { latitude: 35.6, longitude: 51.3 },
    { latitude: 35.8, longitude: 51.5 },
  ];
  const { longitudeDelta } = regionFor(cameraForPoints(points, phone, 40), phone);
  // The padding leaves 390 - 2 * 40 = 310 pixels for the 0.2 degrees, and the width is the limit
  // here, so the full width shows about 0.252 degrees.
  expect(longitudeDelta).toBeCloseTo((0.2 * 390) / 310, 6);
  // A single point has no extent, so the calculated zoom is infinite; it is cut to 20 and then to
  // 16.
  expect(cameraForPoints(points.slice(0, 1), phone, 0)).toEqual({ ...points[0], zoom: 16, bearing: 0 });
});
