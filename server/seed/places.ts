import type { Region } from '../../src/reference/places/region';
import type { Chance } from '../chance';
import { distance, insidePolygon, neighbourhoodAt, regions, withOutline } from '../places/regions';

/** Where the map opens. */
const middle: [number, number] = [51.43068, 35.79195];

/** How much happens in a neighbourhood: most near where the map opens, less in the other cities. */
function liveliness({ parent_id, center_point }: Region) {
  if (parent_id !== 460) return 0.34;
  return 0.55 + 2.4 * Math.exp(-((distance(center_point, middle) / 2800) ** 2));
}

const neighbourhoods = regions
  .filter((region) => region.type === 'REGION')
  .map((region) => [region, liveliness(region)] as const);

export const someNeighbourhood = (chance: Chance): Region => chance.weighted(neighbourhoods);

export const nearest = (region: Region, count: number): Region[] =>
  neighbourhoods
    .filter(([other]) => other.parent_id === region.parent_id)
    .map(([other]) => ({ other, metres: distance(other.center_point, region.center_point) }))
    .sort((a, b) => a.metres - b.metres)
    .slice(0, count)
    .map(({ other }) => other);

/** A place in or just beside a neighbourhood. */
export function somePlace({ center_point }: Region, chance: Chance): [number, number] {
  const [longitude, latitude] = center_point.coordinates;
  const place = [longitude + chance.spread() * 0.0075, latitude + chance.spread() * 0.006];
  return place.map((value) => Math.round(value * 1e6) / 1e6) as [number, number];
}

/** The neighbourhood that holds a place. The `likely` one, for which the place was drawn, is tried first. */
export function regionOf(place: [number, number], likely: Region): Region {
  const outline = withOutline(likely).bounds_polygon!.coordinates;
  if (outline.some(([ring]) => insidePolygon(place, ring))) return likely;
  return neighbourhoodAt(place) ?? likely;
}
