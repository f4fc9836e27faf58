/*
 * Checks the searched ring, the place of a point relative to the viewer and the size of a card,
 * with distances and headings that can be followed by hand.
 */
import { expect, test } from 'vitest';
import { calculatePOI, circleAround, getDistance, sizeInSpace } from './geometry';

test('the searched circle is a closed ring of 500 metres that starts due north and runs west', () => {
  const { type, coordinates } = circleAround({ latitude: 35.7, longitude: 51.4 });
  const [ring] = coordinates;
  expect([type, ring.length, ring[0][0]]).toEqual(['Polygon', 31, 51.4]);
  expect(ring[30]).toEqual(ring[0]);
  expect(ring[0][1]).toBeGreaterThan(35.7);
  expect(ring[1][0]).toBeLessThan(51.4);
  for (const [longitude, latitude] of ring) expect(getDistance(35.7, 51.4, latitude, longitude)).toBeCloseTo(500, 1);
});

/**
 * The degrees that 100 metres span, about 0.0009, on the same earth radius as `getDistance`. The
 * cases below start at latitude 0, where this holds for longitude too.
 */
const step = (100 / 6_378_100) * (180 / Math.PI);

// Ahead is negative `z` and right is positive `x`, so north lies at `x` -100 for somebody who
// faces east. At no distance the angle is the heading alone: 40 + 90 = 130.
test.each([
  ['north', [0, step], 0, 0, -100, 0],
  ['east', [step, 0], 0, 100, 0, -90],
  ['south', [0, -step], 0, 0, 100, 180],
  ['east', [step, 0], 90, 0, -100, 0],
  ['north', [0, step], 90, -100, 0, 90],
  ['nowhere', [0, 0], 40, 0, 0, 130],
] as const)('100 metres %s, at %j, facing %i°', (_, [longitude, latitude], heading, x, z, rotation) => {
  expect(calculatePOI([longitude, latitude], 0, 0, heading)).toEqual({
    x: expect.closeTo(x),
    z: expect.closeTo(z),
    rotation: expect.closeTo(rotation),
  });
});

// The upper bounds belong to the nearer step: 50 is divided by 30, but 50.1 by 3.5. Beyond 400 the
// divisor is 1.
test.each([
  [50, 4.67],
  [50.1, 40],
  [200, 46.67],
  [300, 56],
  [400, 70],
  [401, 140],
])('a card of 140 points at %d metres is %d metres wide', (distance, width) => {
  expect(sizeInSpace({ width: 140, height: 100 }, distance).width).toBeCloseTo(width);
});
