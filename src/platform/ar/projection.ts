import { type Attitude, dot, radians, type Vector } from '../sensors/attitude';

export interface Size {
  width: number;
  height: number;
}

/** Where a picture is drawn: its middle, in points right of and below the middle of the view. */
export interface Placement {
  x: number;
  y: number;
  /** In radians, clockwise: it keeps the picture level when the phone is not. */
  roll: number;
}

/** What a phone's main camera sees along the long side of its 4:3 picture. Neither platform tells the real angle. */
const FIELD_OF_VIEW = radians(65);
/** The share of the view's width that a picture takes at most, however near it hangs. */
const WIDEST = 0.8;

/** In points, for a camera picture that covers the view. */
function focalLength({ width, height }: Size) {
  const longSide = Math.max(width, height, (Math.min(width, height) * 4) / 3);
  return longSide / 2 / Math.tan(FIELD_OF_VIEW / 2);
}

/** How large, in points, something of this size in metres looks. It faces the viewer, so turning changes nothing. */
export function apparentSize(position: Vector, { width, height }: Size, view: Size): Size {
  const scale = Math.min(focalLength(view) / Math.hypot(...position), (view.width * WIDEST) / width);
  return { width: width * scale, height: height * scale };
}

/** Places a picture of this apparent size for a camera at the origin; null when none of it is in sight. */
export function project(position: Vector, size: Size, camera: Attitude, view: Size): Placement | null {
  // What hangs exactly where the viewer stands has no direction: it is shown straight ahead.
  const target: Vector = position.some(Boolean) ? position : [0, 0, -1];
  const depth = dot(target, camera.forward);
  if (depth <= 0) return null;
  const scale = focalLength(view) / depth;
  const x = dot(target, camera.right) * scale;
  const y = -dot(target, camera.up) * scale;
  const reach = Math.hypot(size.width, size.height) / 2;
  if (Math.abs(x) > view.width / 2 + reach || Math.abs(y) > view.height / 2 + reach) return null;
  return { x, y, roll: Math.atan2(camera.right[1], camera.up[1]) };
}
