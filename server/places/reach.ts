import type { MultiPolygon, Ring } from '../../src/reference/geo';
import { distance, move, multiPolygon, type Position } from './geometry';
import { randomFrom } from './random';
import { regionsAt } from './regions';
import { squares } from './roads';
import { towns } from './towns';

export const travelModes = ['WALK', 'DRIVE_NO_TRAFFIC', 'DRIVE_WITH_TRAFFIC', 'PUBLIC_TRANSPORT'] as const;
export type TravelMode = (typeof travelModes)[number];

/** Metres a minute as the crow flies, and the minutes before one gets going. */
const pace: Record<TravelMode, { speed: number; start: number }> = {
  WALK: { speed: 62, start: 0 },
  PUBLIC_TRANSPORT: { speed: 175, start: 4 },
  DRIVE_WITH_TRAFFIC: { speed: 260, start: 1 },
  DRIVE_NO_TRAFFIC: { speed: 480, start: 1 },
};

const STREETS_END = 12_000; // metres from the middle of the nearest town
const CORNERS = 90;

const hasStreets = (point: Position) =>
  regionsAt(point).at(-1)?.type === 'REGION' ||
  towns.some(([, , longitude, latitude]) => distance(point, [longitude, latitude]) < STREETS_END);

/** Streets run along two directions: ways across them are longer, and some lead further than others. */
function around(centre: Position, reach: number): Ring {
  const random = randomFrom(centre.join());
  const grid = random() * 0.4 - 0.2;
  const waves = [3, 5, 8, 13, 21].map((count) => ({ count, height: 0.22 / Math.sqrt(count), shift: random() * 7 }));
  const ring = Array.from({ length: CORNERS }, (_, corner): Position => {
    const angle = (corner / CORNERS) * 2 * Math.PI;
    const detour = Math.abs(Math.cos(angle - grid)) + Math.abs(Math.sin(angle - grid));
    const winding = waves.reduce((sum, { count, height, shift }) => sum + height * Math.sin(count * angle + shift), 1);
    const far = (reach * 1.2 * winding) / detour;
    const [longitude, latitude] = move(centre, Math.cos(angle) * far, Math.sin(angle) * far);
    return [Number(longitude.toFixed(6)), Number(latitude.toFixed(6))];
  });
  return [...ring, ring[0]];
}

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
