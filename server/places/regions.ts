/*
 * Answers which regions hold a point, touch a ring or carry a given id, and joins outlines or
 * parent names to them. `inCities` is built when the module loads, while `places`, which adds the
 * country's land, is built behind `once` when a lookup calls for it. Both are maps in id order,
 * and their lookups compare boxes before the slower outline tests.
 */
import type { GeoPoint, MultiPolygon, Ring } from '../../src/reference/places/geo';
import type { Region } from '../../src/reference/places/region';
import { isInBounds } from '../../src/rules/outlines';
import { citiesAndNeighbourhoods } from './cityLand';
import { countryLand, inCountry, provincesAndCounties, withinBorders } from './country';
import { type Box, boxesMeet, boxOf, type Position, positionOf, ringsTouch } from './geometry';
import { once } from './once';

export { distance, insidePolygon } from './geometry';

/** A region beside its outline: only some answers carry outlines, and they are large. */
interface Place {
  region: Region;
  outline: MultiPolygon;
  box: Box;
}

type Places = Map<number, Place>;

const byId = (a: Region, b: Region) => a.id - b.id;
/**
 * Sorting first makes the map iterate by id, so lists drawn from it come out in id order too.
 * `flat(2)` undoes polygons and rings, which leaves the bare positions that the box is measured
 * from.
 */
const toPlaces = (land: Omit<Place, 'box'>[]): Places =>
  new Map(
    land
      .toSorted((a, b) => byId(a.region, b.region))
      .map((each) => [each.region.id, { ...each, box: boxOf(each.outline.coordinates.flat(2)) }]),
  );

const inCities = toPlaces(citiesAndNeighbourhoods);
const places = once(() => toPlaces([...countryLand(), ...citiesAndNeighbourhoods]));

/** Every region, in the order of the ids. */
export const regions: Region[] = [...provincesAndCounties, ...citiesAndNeighbourhoods.map(({ region }) => region)].sort(
  byId,
);
const known = new Map(regions.map((region) => [region.id, region]));

export const findRegion = (id: number): Region | undefined => known.get(id);

/**
 * A region without a parent looks up id 0 and ends with null when no region has that id.
 */
export const withParentName = (region: Region): Region => ({
  ...region,
  parent_name: findRegion(region.parent_id ?? 0)?.name ?? null,
});

export function withOutline(region: Region): Region {
  // An id that neither map holds throws here, so pass only regions that come from this module. The
  // result is a copy, which keeps large outlines off the shared `regions`.
  const bounds_polygon = inCities.get(region.id)?.outline ?? withinBorders(places().get(region.id)!.outline);
  return { ...region, bounds_polygon };
}

function regionsOf(some: Places, point: Position): Region[] {
  // A point as a box without width or height: [51, 35] becomes [51, 35, 51, 35].
  const spot: Box = [...point, ...point];
  return [...some.values()]
    .filter((each) => boxesMeet(each.box, spot) && isInBounds(point, each.outline))
    .map(({ region }) => region);
}

const ranks: Region['type'][] = ['PROVINCE', 'COUNTY', 'CITY', 'REGION'];
const byRank = (a: Region, b: Region) => ranks.indexOf(a.type) - ranks.indexOf(b.type);

/** All regions that hold a point, the largest first and the neighbourhood, where there is one, last. */
export function regionsAt(where: GeoPoint | Position): Region[] {
  // Points outside the country return before `places` is called. The sort is stable, so regions of
  // one type stay in id order.
  const point = positionOf(where);
  return inCountry(point) ? regionsOf(places(), point).sort(byRank) : [];
}

/**
 * Uses `inCities` alone, so the country's land isn't needed. Where outlines overlap, the lowest id
 * wins.
 */
export const neighbourhoodAt = (point: Position): Region | undefined =>
  regionsOf(inCities, point).find(({ type }) => type === 'REGION');

/** The neighbourhoods that share ground with a ring, open or closed. */
export function regionsTouching(ring: Ring): Region[] {
  if (ring.length < 3) return [];
  const box = boxOf(ring);
  return [...inCities.values()]
    .filter(
      ({ region, outline, box: own }) =>
        region.type === 'REGION' &&
        boxesMeet(own, box) &&
        outline.coordinates.some(([outer]) => ringsTouch(outer, ring)),
    )
    .map(({ region }) => region);
}
