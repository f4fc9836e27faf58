import { type Attitude, dot, radians, type Vector } from '../sensors/attitude';

export interface Size {
  width: number;
  height: number;
}

/** Where a picture is drawn: its middle, in points right of and below the middle of the view. */
export interface Placement {
  x: number;
  y: number;
  /** The rotation in radians, clockwise, which keeps the picture level when the phone is tilted. */
  roll: number;
}

/** The usual angle of a phone's main camera along the long side of its 4:3 picture. Neither platform reports it. */
const FIELD_OF_VIEW = radians(65);
/** The largest width of a picture, as a share of the view's width, however near it is. */
const WIDEST = 0.8;

/** In points, for a camera picture that covers the view. */
function focalLength({ width, height }: Size) {
  const longSide = Math.max(width, height, (Math.min(width, height) * 4) / 3);
  return longSide / 2 / Math.tan(FIELD_OF_VIEW / 2);
}

/** The size on the screen, in points, of a picture with this size in metres. It doesn't depend on the direction. */
export function apparentSize(position: Vector, { width, height }: Size, view: Size): Size {
  const scale = Math.min(focalLength(view) / Math.hypot(...position), (view.width * WIDEST) / width);
  return { width: width * scale, height: height * scale };
}

/** Places a picture of this apparent size for a camera at the origin; null when none of it is in sight. */
export function project(position: Vector, size: Size, camera: Attitude, view: Size): Placement | null {
  // A picture at exactly the viewer's position has no direction. It is shown straight ahead.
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
