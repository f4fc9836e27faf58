import type { GeoPoint, MultiPolygon, Ring } from '../../src/reference/geo';
import type { Region } from '../../src/reference/region';
import { citiesAndNeighbourhoods } from './cityLand';
import { inCountry, provincesAndCounties, withinBorders } from './country';
import { type Box, boxesMeet, boxOf, insidePolygon, type Position, positionOf, ringsTouch } from './geometry';

export { distance, insidePolygon } from './geometry';

/** A region beside its outline: only some answers carry outlines, and they are large. */
interface Place {
  region: Region;
  outline: MultiPolygon;
  box: Box;
}

const places = new Map(
  [...provincesAndCounties, ...citiesAndNeighbourhoods]
    .sort((a, b) => a.region.id - b.region.id)
    .map(({ region, outline }): [number, Place] => {
      return [region.id, { region, outline, box: boxOf(outline.coordinates.flat(2)) }];
    }),
);

/** Every region, in the order of the ids. */
export const regions: Region[] = [...places.values()].map(({ region }) => region);

export const findRegion = (id: number): Region | undefined => places.get(id)?.region;

const isInCity = ({ type }: Region) => type === 'CITY' || type === 'REGION';

export function withOutline(region: Region): Region {
  const outline = places.get(region.id)!.outline;
  return { ...region, bounds_polygon: isInCity(region) ? outline : withinBorders(outline) };
}

const holds = ({ outline }: Place, point: Position) =>
  outline.coordinates.some(
    ([ring, ...holes]) => insidePolygon(point, ring) && !holes.some((hole) => insidePolygon(point, hole)),
  );

const ranks: Region['type'][] = ['PROVINCE', 'COUNTY', 'CITY', 'REGION'];
const byRank = (a: Region, b: Region) => ranks.indexOf(a.type) - ranks.indexOf(b.type);

/** All regions that hold a point, the largest first and the neighbourhood, where there is one, last. */
export function regionsAt(where: GeoPoint | Position): Region[] {
  const point = positionOf(where);
  const spot: Box = [...point, ...point];
  if (!inCountry(point)) return [];
  return [...places.values()]
    .filter((each) => boxesMeet(each.box, spot) && holds(each, point))
    .map(({ region }) => region)
    .sort(byRank);
}

/** The neighbourhoods that share ground with a ring, open or closed. */
export function regionsTouching(ring: Ring): Region[] {
  if (ring.length < 3) return [];
  const box = boxOf(ring);
  return [...places.values()]
    .filter(
      ({ region, outline, box: own }) =>
        region.type === 'REGION' &&
        boxesMeet(own, box) &&
        outline.coordinates.some(([outer]) => ringsTouch(outer, ring)),
    )
    .map(({ region }) => region);
}
