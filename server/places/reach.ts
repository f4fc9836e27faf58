import type { MultiPolygon } from '../../src/reference/places/geo';
import { distance, multiPolygon, type Position } from './geometry';
import { grownRing } from './growth';
import { regionsAt } from './regions';
import { squares } from './roads';
import { towns } from './towns';

export const travelModes = ['WALK', 'DRIVE_NO_TRAFFIC', 'DRIVE_WITH_TRAFFIC', 'PUBLIC_TRANSPORT'] as const;
type TravelMode = (typeof travelModes)[number];

/** Metres a minute as the crow flies, and the minutes before one gets going. */
const pace: Record<TravelMode, { speed: number; start: number }> = {
  WALK: { speed: 62, start: 0 },
  PUBLIC_TRANSPORT: { speed: 175, start: 4 },
  DRIVE_WITH_TRAFFIC: { speed: 260, start: 1 },
  DRIVE_NO_TRAFFIC: { speed: 480, start: 1 },
};

const STREETS_END = 12_000; // metres from the middle of the nearest town

const hasStreets = (point: Position) =>
  regionsAt(point).at(-1)?.type === 'REGION' ||
  towns.some(([, , longitude, latitude]) => distance(point, [longitude, latitude]) < STREETS_END);

/** Streets run along two directions, so that ways across them are longer. */
const around = (centre: Position, reach: number) =>
  grownRing(centre, 90, 0.22, (angle) => (1.2 * reach) / (Math.abs(Math.cos(angle)) + Math.abs(Math.sin(angle))));

/** The ground within reach of a point; none where there are no streets. */
export function areaWithinReach(point: Position, mode: TravelMode, minutes: number): MultiPolygon | null {
  if (!hasStreets(point)) return null;
  const { speed, start } = pace[mode];
  const onFoot = Math.max(minutes, 1) * pace.WALK.speed;
  const reach = Math.max(onFoot, (minutes - start) * speed);
  const areas = [[around(point, reach)]];
  if (mode === 'PUBLIC_TRANSPORT') {
    // fast lines reach a few squares beyond, and from there one walks on
    for (const [, , longitude, latitude] of squares) {
      const stop: Position = [longitude, latitude];
      const away = distance(point, stop);
      const left = (reach * 1.9 - away) / speed;
      if (away > reach * 1.45 && left > 1) areas.push([around(stop, left * pace.WALK.speed + 150)]);
    }
  }
  return multiPolygon(areas);
}
