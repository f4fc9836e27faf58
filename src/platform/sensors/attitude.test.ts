/*
 * Checks the headings that follow from Euler angles, from raw sensor readings and from a turn,
 * mostly for positions in which single angles mislead.
 */
import { expect, test } from 'vitest';
import { attitudeFromAngles, attitudeFromCompass, headingOf, radians, turn } from './attitude';

const held = (alpha: number, beta: number, gamma: number) =>
  attitudeFromAngles(radians(alpha), radians(beta), radians(gamma));
/**
 * The smaller angle between two headings, across north too: for 359 and 1, 898 % 360 is 178, which
 * is 2 away from 180.
 */
const offBy = (a: number, b: number) => Math.abs(((a - b + 540) % 360) - 180);

test.each([
  ['upright, facing north', 0, 90, 0, 0],
  ['upright, facing east', 270, 90, 0, 90],
  ['upright, facing north with 5° of roll', 90, 85, -90, 0],
  ['upright, facing north with 5° of roll the other way', 270, 85, 90, 0],
  ['on its side, facing north', 90, 0, -90, 0],
  ['looking down the street to the west', 90, 60, 0, 270],
  ['looking up a tower to the west', 90, 130, 0, 270],
  ['looking at the sky over the west', 90, 175, 0, 270],
  ['flat on the hand, its top to the south', 180, 0, 0, 180],
])('the heading of a phone %s', (_, alpha, beta, gamma, heading) => {
  expect(offBy(headingOf(held(alpha, beta, gamma)), heading)).toBeCloseTo(0);
});

// The fields are in the phone's axes, where z points out of the screen, so a camera facing north
// sees the horizontal part as -28.
test.each([
  ['north', [0, -36, -28], 0],
  ['east', [-28, -36, 0], 90],
  ['south', [0, -36, 28], 180],
] as const)(
  'the accelerometer and a magnetic field that points into the ground give the heading %s of an upright phone',
  (_, field, heading) => {
    const attitude = attitudeFromCompass([0, 1, 0], field);
    expect(offBy(headingOf(attitude), heading)).toBeCloseTo(0);
    expect(attitude.up[1]).toBeCloseTo(1);
  },
);

test('a turn adds to the heading', () => {
  // An alpha of 30 is a heading of 330, since alpha grows anticlockwise, and 330 + 50 passes north
  // to 20.
  expect(headingOf(turn(held(30, 70, 0), 50))).toBeCloseTo(20);
});
