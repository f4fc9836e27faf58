import { distance, move, type Position } from '../places/geometry';
import { type Road, roads } from '../places/roads';
import { between, pointsBetween, segments } from './lines';
import { lakes, parks } from './nature';

const CELL = 40; // metres

const cellOf = ([longitude, latitude]: Position) =>
  Math.round((longitude * 90_000) / CELL) * 1_000_000 + Math.round((latitude * 111_000) / CELL);

/** The small squares of ground that lie within some metres of roads. */
function cellsAlong(some: Road[], reach: number): Set<number> {
  const cells = new Set<number>();
  for (const [from, to] of some.flatMap(({ course }) => segments(course))) {
    for (const point of pointsBetween(from, to, CELL / 2)) {
      for (const east of [-reach, 0, reach]) {
        for (const north of [-reach, 0, reach]) cells.add(cellOf(move(point, east, north)));
      }
    }
  }
  return cells;
}

const isFast = ({ kind }: Road) => kind === 'freeway' || kind === 'expressway';
const onFastRoads = cellsAlong(roads.filter(isFast), 45);
const besideRoads = cellsAlong(roads, 15);

export const isOnFastRoad = (point: Position) => onFastRoads.has(cellOf(point));

/** Whether a short way keeps so close to a large road that it would only double it. */
export const runsBesideRoad = (from: Position, to: Position) =>
  [0.1, 0.5, 0.9].every((share) => besideRoads.has(cellOf(between(from, to, share))));

const closed = [...parks, ...lakes];

/** Parks and water around a place. */
export const groundsNear = (centre: Position, reach: number) =>
  closed.filter((ground) => distance(ground.centre, centre) < reach + ground.size);
