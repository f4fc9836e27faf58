import type { GeoPoint, MultiPolygon, Ring } from '../reference/places/geo';

/** The least width of an outline, as a part of its length. */
const LEAST_WIDTH = 0.03;

/** Whether an outline encloses an area. An accidental touch draws little more than a line, where no home can be. */
export function holdsArea(outline: Ring): boolean {
  const [[startX, startY]] = outline.length ? outline : [[0, 0]];
  const ways = outline.map(([x, y]) => ({ x: x - startX, y: y - startY }));
  const length = Math.max(...ways.map(({ x, y }) => Math.hypot(x, y)));
  const farthest = ways.find(({ x, y }) => Math.hypot(x, y) === length);
  if (!farthest) return false;
  const width = Math.max(...ways.map(({ x, y }) => Math.abs(x * farthest.y - y * farthest.x))) / length;
  return width > LEAST_WIDTH * length;
}

type Position = GeoPoint['coordinates'];

/** Whether a ring, open or closed, holds a point. Its edges count as straight lines, even on the round earth. */
export function isInRing([x, y]: Position, ring: Ring): boolean {
  let inside = false;
  for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
    const from = ring[i];
    const to = ring[j];
    if (from[1] > y !== to[1] > y && x < ((to[0] - from[0]) * (y - from[1])) / (to[1] - from[1]) + from[0]) {
      inside = !inside;
    }
  }
  return inside;
}

/** Whether one of the areas holds a point outside its holes. */
export const isInBounds = (point: Position, bounds: MultiPolygon | undefined) =>
  !!bounds?.coordinates.some(
    ([ring, ...holes]) => isInRing(point, ring) && !holes.some((hole) => isInRing(point, hole)),
  );
