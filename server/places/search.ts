/*
 * Finds places by typed words among towns, regions, squares and roads. All sources are brought
 * into one form in `rows` at load, and `index` keeps their folded texts beside them, so a search
 * only compares strings. `findPlaces` ranks its hits with `mismatch`, which the region list also
 * uses for its own order.
 */
import { cities } from '../../src/reference/places/cities';
import { RegionCatalogue } from '../../src/reference/places/regions';
import { holdsWords, plain } from '../persian';
import type { Position } from './geometry';
import { regions } from './regions';
import { roads, squares } from './roads';
import { towns } from './towns';

type PlaceKind = 'state' | 'city' | 'locality' | 'roundabout' | 'freeway' | 'expressway' | 'boulevard' | 'street';

interface FoundPlace {
  name: string;
  kind: PlaceKind;
  city: string; // empty for a province
  province: string;
  centre: Position;
}

/**
 * Removes the invisible left-to-right and right-to-left marks, which would otherwise end up inside
 * joined names.
 */
const withoutMarks = (name: string) => name.replace(/[\u200e\u200f]/g, '');

const provinceNames = new Map(RegionCatalogue.map(({ id, name }) => [id, withoutMarks(name)]));
const cityNames = new Map(
  cities.map(({ id, name, parent_id }) => [id, { city: name, province: provinceNames.get(parent_id!)! }]),
);

/**
 * The order of the sources matters: the later sort is stable, so among equal fits towns come
 * first, then regions, squares and roads.
 */
const rows: FoundPlace[] = [
  ...towns.map(([name, province, ...place]): FoundPlace => {
    const centre: Position = [place[0], place[1]];
    return { name, kind: 'city', city: name, province: provinceNames.get(province)!, centre };
  }),
  ...regions.flatMap(({ type, name, parent_id, center_point: { coordinates: centre } }): FoundPlace[] => {
    const clean = withoutMarks(name);
    if (type === 'PROVINCE') return [{ name: `استان ${clean}`, kind: 'state', city: '', province: clean, centre }];
    if (type === 'COUNTY') {
      const province = provinceNames.get(parent_id!)!;
      // A county that shares its name with a town of the same province is left out, because the
      // town already has a row.
      const isTown = towns.some(([town, id]) => id === parent_id && plain(town) === plain(clean));
      return isTown ? [] : [{ name: clean, kind: 'city', city: clean, province, centre }];
    }
    // Neighbourhoods take city and province from their parent; regions of type CITY give no row
    // here.
    return type === 'REGION' ? [{ name, kind: 'locality', ...cityNames.get(parent_id!)!, centre }] : [];
  }),
  ...squares.map(([name, city, longitude, latitude]): FoundPlace => {
    return { name, kind: 'roundabout', ...cityNames.get(city)!, centre: [longitude, latitude] };
  }),
  ...roads.map(({ name, kind, city, course }): FoundPlace => {
    // A road is placed at the middle point of its course: index 2 of five points.
    return { name, kind, ...cityNames.get(city)!, centre: course[Math.floor(course.length / 2)] };
  }),
];

/**
 * `all` lets a query name the city or province as well, while `name` alone decides the rank.
 */
const index = rows.map((place) => ({
  place,
  name: plain(place.name),
  all: plain(`${place.name} ${place.city} ${place.province} ایران`),
}));

/** How well a name fits what was typed; the smaller the better. */
export function mismatch(name: string, typed: string): number {
  if (name === typed) return 0;
  if (name.startsWith(typed)) return 1;
  return name.includes(` ${typed}`) ? 2 : 3;
}

/** Places whose name, together with where they are, holds all typed words; the best fit first. */
export function findPlaces(text: string, limit: number): FoundPlace[] {
  const typed = plain(text);
  if (typed === '') return [];
  const [first] = typed.split(/[\s,،]+/);
  // One typed word must be in the name itself, or a city's name would bring up everything in that
  // city. The whole text weighs four times the first word, which so only settles ties: for "a b",
  // the name "a" scores 4 * 3 + 0 = 12 and "x a" scores 4 * 3 + 2 = 14.
  return index
    .filter(({ name, all }) => holdsWords(all, typed) && typed.split(/[\s,،]+/).some((word) => name.includes(word)))
    .map((row) => ({ ...row, mismatch: 4 * mismatch(row.name, typed) + mismatch(row.name, first) }))
    .sort((a, b) => a.mismatch - b.mismatch)
    .slice(0, limit)
    .map(({ place }) => place);
}
