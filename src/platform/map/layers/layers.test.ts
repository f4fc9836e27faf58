/*
 * Checks the GeoJSON made from shapes and marks: which shapes have enough points to be kept, and
 * in which order the marks end up.
 */
import { expect, test } from 'vitest';
import type { MapShape } from '../types';
import { marksToGeoJson, shapesToGeoJson } from './layers';

const points = (count: number) => Array.from({ length: count }, (_, at) => ({ latitude: 35 + at, longitude: 51 }));
/**
 * The coordinates expected for `points`, with the longitude first as in GeoJSON. `path(0, 1, 2,
 * 0)` is a closed ring, which ends at its first point.
 */
const path = (...steps: number[]) => steps.map((at) => [51, 35 + at]);

test.each<[string, Pick<MapShape, 'kind' | 'points' | 'holes'>, unknown[]]>([
  ['a line of one point is left out', { kind: 'line', points: points(1) }, []],
  ['a line of two is drawn', { kind: 'line', points: points(2) }, [path(0, 1)]],
  ['an area of two points is left out', { points: points(2) }, []],
  ['an area of three is closed', { points: points(3) }, [[path(0, 1, 2, 0)]]],
  ['a hole of two points is left out of its area', { points: points(3), holes: [points(2)] }, [[path(0, 1, 2, 0)]]],
])('%s', (_, shape, drawn) => {
  const { features } = shapesToGeoJson([{ id: 1, strokeColor: '#000', ...shape }]);
  // Arrays have to match in length too, so an empty `drawn` means that the shape was left out.
  expect(features).toMatchObject(drawn.map((coordinates) => ({ geometry: { coordinates } })));
});

test.each([
  ['marks that need room are sorted by rank, the highest first', '#000', ['high', 'north', 'south']],
  ['marks that may overlap are sorted by rank, the highest last', undefined, ['north', 'south', 'high']],
])('%s', (_, dot, order) => {
  const mark = (id: string, latitude: number, rank?: number) => ({
    id,
    rank,
    point: { latitude, longitude: 51 },
    look: { image: 'pin', dot },
  });
  // South comes before north here, so the expected order only results if equal ranks are sorted by
  // latitude. With a dot, the key of `high` is -1 and it comes first. Without one it is 1, and it
  // comes last.
  const marks = [mark('south', 35), mark('high', 36, 1), mark('north', 37)];
  const { features } = marksToGeoJson(marks, { image: String, bubble: String });
  expect(features.map(({ properties }) => properties?.id)).toEqual(order);
});
