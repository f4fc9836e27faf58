import type { GeoPoint, MultiPolygon, Ring } from '../../src/reference/places/geo';
import { isInRing } from '../../src/rules/outlines';

export type Position = [number, number]; // longitude, latitude
export type Box = [west: number, south: number, east: number, north: number];

export const multiPolygon = (coordinates: Ring[][]): MultiPolygon => ({ type: 'MultiPolygon', coordinates });

const METRES_PER_DEGREE = 111_320;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const positionOf = (point: GeoPoint | Position): Position => (Array.isArray(point) ? point : point.coordinates);

/** Metres between two places; good for the distances within a country. */
export function distance(from: GeoPoint | Position, to: GeoPoint | Position): number {
  const [a, b] = [positionOf(from), positionOf(to)];
  const east = (b[0] - a[0]) * Math.cos(radians((a[1] + b[1]) / 2));
  return Math.hypot(east, b[1] - a[1]) * METRES_PER_DEGREE;
}

/** The place that lies so many metres east and north of another. */
export function move([longitude, latitude]: Position, east: number, north: number): Position {
  return [longitude + east / (METRES_PER_DEGREE * Math.cos(radians(latitude))), latitude + north / METRES_PER_DEGREE];
}

/** Whether a ring, open or closed, holds a point. */
export const insidePolygon = (point: GeoPoint | Position, ring: Ring) => isInRing(positionOf(point), ring);

export function boxOf(points: Position[]): Box {
  const box: Box = [Infinity, Infinity, -Infinity, -Infinity];
  for (const [x, y] of points) {
    box[0] = Math.min(box[0], x);
    box[1] = Math.min(box[1], y);
    box[2] = Math.max(box[2], x);
    box[3] = Math.max(box[3], y);
  }
  return box;
}

export const boxesMeet = (a: Box, b: Box) => a[0] <= b[2] && b[0] <= a[2] && a[1] <= b[3] && b[1] <= a[3];

const turn = (a: Position, b: Position, c: Position) =>
  Math.sign((b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]));

const segmentsCross = (a: Position, b: Position, c: Position, d: Position) =>
  turn(a, b, c) !== turn(a, b, d) && turn(c, d, a) !== turn(c, d, b);

/** Whether two rings, open or closed, share any ground. */
export function ringsTouch(one: Ring, other: Ring): boolean {
  if (insidePolygon(one[0], other) || insidePolygon(other[0], one)) return true;
  return one.some((a, i) => {
    const b = one[(i + 1) % one.length];
    return other.some((c, j) => segmentsCross(a, b, c, other[(j + 1) % other.length]));
  });
}

/** Rounds the corners of a line that still passes through all its points, so that crossings stay where they are. */
export function smooth(line: Position[], steps = 5): Position[] {
  return line.flatMap((from, i) => {
    const to = line[i + 1];
    if (!to) return [from];
    const [before, after] = [line[i - 1] ?? from, line[i + 2] ?? to];
    return Array.from({ length: steps }, (_, step): Position => {
      const t = step / steps;
      const along = (axis: 0 | 1) =>
        from[axis] +
        0.5 *
          t *
          (to[axis] -
            before[axis] +
            t *
              (2 * before[axis] -
                5 * from[axis] +
                4 * to[axis] -
                after[axis] +
                t * (3 * (from[axis] - to[axis]) + after[axis] - before[axis])));
      return [along(0), along(1)];
    });
  });
}

/** The point of a line that is nearest to another. */
export function nearestOn(line: Position[], [x, y]: Position): Position {
  const stretch = Math.cos(radians(y)) ** 2;
  let nearest = line[0];
  let least = Infinity;
  for (let i = 1; i < line.length; i++) {
    const [[ax, ay], [bx, by]] = [line[i - 1], line[i]];
    const [dx, dy] = [bx - ax, by - ay];
    const along = ((x - ax) * dx * stretch + (y - ay) * dy) / (dx * dx * stretch + dy * dy || 1);
    const share = Math.min(1, Math.max(0, along));
    const point: Position = [ax + dx * share, ay + dy * share];
    const away = (point[0] - x) ** 2 * stretch + (point[1] - y) ** 2;
    if (away < least) [nearest, least] = [point, away];
  }
  return nearest;
}
