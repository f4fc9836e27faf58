export type Vector = readonly [x: number, y: number, z: number];

/**
 * How the phone is held: where its right edge, its top edge and its back camera point. The world's x runs east, its
 * y up and its z south, so north is negative z.
 */
export interface Attitude {
  right: Vector;
  up: Vector;
  forward: Vector;
}

export const radians = (angle: number) => (angle * Math.PI) / 180;
export const degrees = (angle: number) => (angle * 180) / Math.PI;

export const dot = (a: Vector, b: Vector) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];

function unit([x, y, z]: Vector): Vector {
  const length = Math.hypot(x, y, z);
  return [x / length, y / length, z / length];
}

/** The attitude from the directions east, north and up, each given in the phone's own axes. */
function fromDirections(east: Vector, north: Vector, sky: Vector): Attitude {
  return {
    right: [east[0], sky[0], -north[0]],
    up: [east[1], sky[1], -north[1]],
    forward: [-east[2], -sky[2], north[2]],
  };
}

/** The attitude from Euler angles (Z, X', Y'', in radians), in which both Android and browsers report a rotation. */
export function attitudeFromAngles(alpha: number, beta: number, gamma: number): Attitude {
  const [sinA, sinB, sinG] = [alpha, beta, gamma].map(Math.sin);
  const [cosA, cosB, cosG] = [alpha, beta, gamma].map(Math.cos);
  return fromDirections(
    [cosA * cosG - sinA * sinB * sinG, -sinA * cosB, cosA * sinG + sinA * sinB * cosG],
    [sinA * cosG + cosA * sinB * sinG, cosA * cosB, sinA * sinG - cosA * sinB * cosG],
    [-cosB * sinG, sinB, cosB * cosG],
  );
}

/** The attitude from the accelerometer, whose reading points up while the phone is at rest, and the magnetometer. */
export function attitudeFromCompass(acceleration: Vector, magneticField: Vector): Attitude {
  const sky = unit(acceleration);
  const east = unit(cross(magneticField, sky));
  return fromDirections(east, cross(sky, east), sky);
}

/** The attitude after turning on the spot, by degrees clockwise. */
export function turn({ right, up, forward }: Attitude, angle: number): Attitude {
  const [sin, cos] = [Math.sin(radians(angle)), Math.cos(radians(angle))];
  const turned = ([x, y, z]: Vector): Vector => [x * cos - z * sin, y, x * sin + z * cos];
  return { right: turned(right), up: turned(up), forward: turned(forward) };
}

/** The sine of the pitch above which the camera points at the ground or the sky, and gives no heading. */
const STEEP = Math.sin(radians(75));

/**
 * The direction in which the user faces, in degrees clockwise from north: that of the camera, or of the top edge when
 * the phone is flat. No single Euler angle gives this: on an upright phone, a small roll changes two of them by 90°.
 */
export function headingOf({ up, forward }: Attitude): number {
  const pitch = forward[1];
  const [x, , z] = Math.abs(pitch) < STEEP ? forward : up.map((part) => part * -Math.sign(pitch));
  return (degrees(Math.atan2(x, -z)) + 360) % 360;
}
