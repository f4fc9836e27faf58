import type { MultiPolygon } from '../../src/reference/places/geo';
import { distance, type Position } from '../places/geometry';

export const between = (a: Position, b: Position, share: number): Position => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

export const segments = (line: Position[]): [Position, Position][] => line.slice(1).map((end, i) => [line[i], end]);

/** Both ends, and points between them that are at most `step` metres apart. */
export function pointsBetween(from: Position, to: Position, step: number): Position[] {
  const count = Math.max(1, Math.ceil(distance(from, to) / step));
  return [from, ...Array.from({ length: count - 1 }, (_, i) => between(from, to, (i + 1) / count)), to];
}

/** The parts of a straight way that lie on open ground. */
export function openParts(
  from: Position,
  to: Position,
  step: number,
  isOpen: (point: Position) => boolean,
): Position[][] {
  const parts: Position[][] = [];
  let start: Position | null = null;
  let last = from;
  for (const point of pointsBetween(from, to, step)) {
    const open = isOpen(point);
    if (open && !start) start = point === from ? from : edge(point, last, isOpen);
    if (!open && start) {
      parts.push([start, edge(last, point, isOpen)]);
      start = null;
    }
    last = point;
  }
  if (start) parts.push([start, to]);
  return parts;
}

/** Where open ground ends between an open and a closed point. */
function edge(open: Position, closed: Position, isOpen: (point: Position) => boolean): Position {
  let [near, far] = [open, closed];
  for (let i = 0; i < 5; i++) {
    const middle = between(near, far, 0.5);
    if (isOpen(middle)) near = middle;
    else far = middle;
  }
  return near;
}

/** Joins pieces that follow each other into lines. */
export function joined(pieces: Position[][]): Position[][] {
  const lines: Position[][] = [];
  for (const [from, ...rest] of pieces) {
    const line = lines.at(-1);
    const end = line?.at(-1);
    if (line && end && end[0] === from[0] && end[1] === from[1]) line.push(...rest);
    else lines.push([from, ...rest]);
  }
  return lines;
}

/** The borders between neighbours, each once; the outer ones are left out. */
export function sharedBorders(outlines: MultiPolygon[]): Position[][] {
  const sides = outlines.map(({ coordinates }) => coordinates.flat().flatMap(segments));
  const keyOf = (side: Position[]) => side.map(String).sort().join(' ');
  const owners = new Map<string, number>();
  for (const side of sides.flat()) owners.set(keyOf(side), (owners.get(keyOf(side)) ?? 0) + 1);

  return sides.flatMap((own) =>
    joined(
      own.filter((side) => {
        const isShared = owners.get(keyOf(side)) === 2;
        owners.delete(keyOf(side));
        return isShared;
      }),
    ),
  );
}
