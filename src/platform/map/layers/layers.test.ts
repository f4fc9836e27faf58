import { expect, test } from 'vitest';
import type { MapShape } from '../types';
import { shapesToGeoJson } from './layers';

const points = (count: number) => Array.from({ length: count }, (_, at) => ({ latitude: 35 + at, longitude: 51 }));
const path = (...steps: number[]) => steps.map((at) => [51, 35 + at]);

test.each<[string, Pick<MapShape, 'kind' | 'points' | 'holes'>, unknown[]]>([
  ['a line of one point is left out', { kind: 'line', points: points(1) }, []],
  ['a line of two is drawn', { kind: 'line', points: points(2) }, [path(0, 1)]],
  ['an area of two points is left out', { points: points(2) }, []],
  ['an area of three is closed', { points: points(3) }, [[path(0, 1, 2, 0)]]],
  ['a hole of two points is left out of its area', { points: points(3), holes: [points(2)] }, [[path(0, 1, 2, 0)]]],
])('%s', (_, shape, drawn) => {
  const { features } = shapesToGeoJson([{ id: 1, strokeColor: '#000', ...shape }]);
  expect(features).toMatchObject(drawn.map((coordinates) => ({ geometry: { coordinates } })));
});
