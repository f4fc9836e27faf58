/*
 * Checks where a picture appears for a given position and phone attitude, and how large it is.
 * Places are measured from the middle of a view of 400 by 800 points, with y growing downwards.
 */
import { expect, test } from 'vitest';
import { attitudeFromAngles, radians, turn, type Vector } from '../sensors/attitude';
import { apparentSize, project } from './projection';

const view = { width: 400, height: 800 };
const size = { width: 100, height: 60 };
const north: Vector = [0, 0, -100];
/**
 * A second angle of 90° holds the phone upright; a larger one points it up.
 */
const upright = attitudeFromAngles(0, radians(90), 0);
const seen = (position: Vector, camera = upright) => project(position, size, camera, view);

test('a picture straight ahead is in the middle, and moves left as the phone turns right', () => {
  expect(seen(north)).toEqual({ x: expect.closeTo(0), y: expect.closeTo(0), roll: expect.closeTo(0) });
  // Half the height, 400, spans 32.5°, as a test below shows. So the picture plane is 400 / tan
  // 32.5° ≈ 628 away, and 628 × tan 10° ≈ 111.
  expect(seen(north, turn(upright, 10))?.x).toBeCloseTo(-111, 0);
  expect(seen([100, 0, 0], turn(upright, 90))?.x).toBeCloseTo(0);
});

test.each([30, 90, 180, 270])('a picture is out of sight after a turn of %i°', (angle) => {
  expect(seen(north, turn(upright, angle))).toBeNull();
});

test('a picture is shown until all of it is outside the view', () => {
  // The middle is at -628 × tan 20° ≈ -229, beyond the edge at -200, but the right side, 50
  // further, is still in view.
  expect(seen(north, turn(upright, 20))?.x).toBeLessThan(-view.width / 2);
});

test('a higher picture is drawn higher, and moves down when the phone points up', () => {
  expect(seen([0, 20, -100])?.y).toBeLessThan(0);
  expect(seen(north, attitudeFromAngles(0, radians(90 + 32.5), 0))?.y).toBeCloseTo(view.height / 2);
});

test('a picture stays level while the phone is tilted to the right', () => {
  const leaning = attitudeFromAngles(radians(-90), radians(80), radians(90));
  // Makes sure that the three angles really describe a lean to the right before the roll is
  // checked.
  expect(leaning.up[0]).toBeGreaterThan(0);
  expect(seen(north, leaning)?.roll).toBeCloseTo(radians(-10));
});

test('at twice the distance a picture is half as large, and the nearest one still fits the view', () => {
  const widthAt = (distance: number) => apparentSize([0, 0, -distance], { width: 40, height: 20 }, view).width;
  expect(widthAt(400)).toBeCloseTo(widthAt(200) / 2);
  // At distance 0 the size is limited to 320, which is 80% of the view's width, instead of growing
  // without bound.
  expect(widthAt(0)).toBe(320);
  expect(seen([0, 0, 0])?.x).toBeCloseTo(0);
});
