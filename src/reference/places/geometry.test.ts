/*
 * Checks the conversions between the map views' named coordinates and the longitude-first pairs of
 * rings, and the two roundings that comparison and zoom level rest on.
 */
import { expect, test } from 'vitest';
import {
  checkIfTwoPointsAreEqual,
  convertMapPolygonFormatToGeoJSON,
  convertMapRegionToPolygon,
  createMapPolygonFormatFromGeojson,
  getZoomLevel,
} from './geometry';

test('drawn points become an open ring of longitudes and latitudes, and come back', () => {
  const points = [
    { latitude: 35.7, longitude: 51.4 },
    { latitude: 35.8, longitude: 51.5 },
    { latitude: 35.6, longitude: 51.6 },
  ];
  // One drawn shape gives one ring, with three pairs for three points: the first is not repeated
  // at the end.
  const { coordinates } = convertMapPolygonFormatToGeoJSON(points);
  expect(coordinates).toEqual([
    [
      [51.4, 35.7],
      [51.5, 35.8],
      [51.6, 35.6],
    ],
  ]);
  expect(createMapPolygonFormatFromGeojson(coordinates[0])).toEqual(points);
});

test('a visible rectangle becomes a closed ring from its north-west corner', () => {
  const [ring] = convertMapRegionToPolygon({
    latitude: 35,
    longitude: 51,
    latitudeDelta: 0.2,
    longitudeDelta: 0.4,
  }).coordinates;
  // Longitude and latitude alternate: 51 minus and plus 0.2, 35 plus and minus 0.1. The fifth pair
  // repeats the first.
  const corners = [50.8, 35.1, 50.8, 34.9, 51.2, 34.9, 51.2, 35.1, 50.8, 35.1];
  // Halving and adding leave small binary errors, so exact equality could fail.
  for (const [at, number] of ring.flat().entries()) expect(number).toBeCloseTo(corners[at]);
});

test('records are compared to three decimals, with all their fields', () => {
  const centre = { coordinates: [51.4001, 35.7], shouldUpdateMap: true };
  // 51.4001 and 51.4004 both round to 51.4, while 51.402 below keeps its third decimal.
  expect(checkIfTwoPointsAreEqual(centre, { ...centre, coordinates: [51.4004, 35.7] })).toBe(true);
  expect(checkIfTwoPointsAreEqual(centre, { ...centre, coordinates: [51.402, 35.7] })).toBe(false);
  expect(checkIfTwoPointsAreEqual(centre, { ...centre, shouldUpdateMap: false })).toBe(false);
});

// The first two rows straddle a rounding edge: log2(360 / 0.0621) is just above 12.5 and log2(360
// / 0.0622) just below it.
test.each([
  [0.0621, 13],
  [0.0622, 12],
  [0.026, 14],
  [1, 8],
  [360, 0],
])('a span of %d degrees is zoom level %d', (longitudeDelta, zoom) => {
  expect(getZoomLevel(longitudeDelta)).toBe(zoom);
  expect(getZoomLevel({ longitudeDelta })).toBe(zoom);
});
