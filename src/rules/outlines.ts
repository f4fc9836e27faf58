import type { Ring } from '../reference/geo';

/** How wide an outline must be, by its length. */
const LEAST_WIDTH = 0.03;

/** Whether an outline was meant as one: a finger that slips leaves little more than a line, where no home can lie. */
export function holdsArea(outline: Ring): boolean {
  const [[startX, startY]] = outline.length ? outline : [[0, 0]];
  const ways = outline.map(([x, y]) => ({ x: x - startX, y: y - startY }));
  const length = Math.max(...ways.map(({ x, y }) => Math.hypot(x, y)));
  const farthest = ways.find(({ x, y }) => Math.hypot(x, y) === length);
  if (!farthest) return false;
  const width = Math.max(...ways.map(({ x, y }) => Math.abs(x * farthest.y - y * farthest.x))) / length;
  return width > LEAST_WIDTH * length;
}
