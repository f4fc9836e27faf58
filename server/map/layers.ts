/*
 * Describes the layers of the map: a name, a range of zoom levels and a function that makes the
 * GeoJSON features. These functions run only when called, and tiles.ts keeps what it builds from
 * them, while the helper values above the table are computed on import. Layer names and the
 * properties `kind`, `home` and `rank` are what the style selects by, so a change here needs the
 * same change there. Streets and alleys are absent because tiles.ts adds them tile by tile.
 */
import { cities } from '../../src/reference/places/cities';
import { countries, countryLand, inCountry } from '../places/country';
import { boxesMeet, boxOf, insidePolygon, type Position } from '../places/geometry';
import { grownRing } from '../places/growth';
import { regions, withOutline } from '../places/regions';
import { roads, squares } from '../places/roads';
import { towns } from '../places/towns';
import { highways, railLines } from './highways';
import { joined, openParts, segments, sharedBorders } from './lines';
import { abroad, lakes, parks, rivers, seas } from './nature';
import { avenues, type Street } from './streets';

type Tags = Record<string, string | number>;

const line = (course: Position[], tags: Tags = {}): GeoJSON.Feature => ({
  type: 'Feature',
  properties: tags,
  geometry: { type: 'LineString', coordinates: course },
});
const area = (polygons: Position[][][], tags: Tags = {}): GeoJSON.Feature => ({
  type: 'Feature',
  properties: tags,
  geometry: { type: 'MultiPolygon', coordinates: polygons },
});
/**
 * Marks of writing direction are taken out of the name. The rank becomes the sort key of the text,
 * where a lower number is placed first.
 */
const label = (kind: string, name: string, centre: Position, rank = 1): GeoJSON.Feature => ({
  type: 'Feature',
  properties: { kind, name: name.replace(/[\u200e\u200f]/g, ''), rank },
  geometry: { type: 'Point', coordinates: centre },
});

export const streetLine = ({ name, course }: Street) => line(course, { name });

const outlineOf = (region: (typeof regions)[number]) => withOutline(region).bounds_polygon!;
const provinces = regions.filter(({ type }) => type === 'PROVINCE');
const neighbourhoods = regions.filter(({ type }) => type === 'REGION');

/** The wider a neighbourhood, the earlier its name shows. */
function spread(region: (typeof regions)[number]): number {
  // Flattening by two levels removes polygons and rings and leaves a plain list of positions.
  const [west, south, east, north] = boxOf(outlineOf(region).coordinates.flat(2));
  // The narrower side of the box counts, in degrees, and the minus sign puts wide ones first: 0.05
  // by 0.03 degrees gives -300, which comes before -100 for a narrower side of 0.01.
  return Math.round(-1e4 * Math.min(east - west, north - south));
}

const circle = ([, , longitude, latitude]: (typeof squares)[number], radius: number) =>
  grownRing([longitude, latitude], 24, 0, () => radius);

/**
 * Towns that are also in the list of cities get no grown ring, since their real outline is drawn
 * already.
 */
const cityNames = new Set(cities.map(({ name }) => name));
const townReach = { 1: 4500, 2: 2400, 3: 1300 };

/**
 * Only the outer ring of each polygon is kept, so a hole in a city counts as city. The box is
 * stored with it to spare most of the polygon tests.
 */
const cityLand = cities
  .flatMap((city) => outlineOf(city).coordinates.map(([outline]) => outline))
  .map((outline) => ({ outline, box: boxOf(outline) }));
/**
 * Writing the point twice makes a box without size, so the quick box test can run before the exact
 * one.
 */
const isOutsideCities = (point: Position) =>
  !cityLand.some(({ outline, box }) => boxesMeet(box, [...point, ...point]) && insidePolygon(point, outline));

/** Long roads and railways end where the streets of a city take over. */
const outsideCities = (course: Position[]) =>
  joined(segments(course).flatMap(([from, to]) => openParts(from, to, 1500, isOutsideCities)));

/**
 * Borders shared by two provinces are cut to the parts inside the country, looking at points at
 * most 5000 metres apart. The outer border comes from the 'land' layer instead.
 */
const provinceBorders = () =>
  sharedBorders(
    countryLand()
      .filter(({ region }) => region.type === 'PROVINCE')
      .map(({ outline }) => outline),
  )
    .flatMap((border) => joined(segments(border).flatMap(([from, to]) => openParts(from, to, 5000, inCountry))))
    .map((course) => line(course));

/**
 * The ring reaches a little beyond the latitude of about 85.05 degrees where Web Mercator ends,
 * and it repeats its first corner to close itself.
 */
const world: Position[] = [
  [-180, -86],
  [180, -86],
  [180, 86],
  [-180, 86],
  [-180, -86],
];

/** What the map shows, layer by layer, and the zoom levels at which each is sent. */
export const layers: { name: string; from: number; to?: number; features: () => GeoJSON.Feature[] }[] = [
  { name: 'sea', from: 0, features: () => [area([[world]])] },
  {
    name: 'land',
    from: 0,
    // The new `properties` replace those of the country, so only `home` goes into the tiles.
    features: () =>
      countries().map((country) => ({ ...country, properties: { home: country.properties.name === 'Iran' ? 1 : 0 } })),
  },
  {
    name: 'built',
    from: 7,
    features: () => [
      ...cities.map((city) => area(outlineOf(city).coordinates)),
      ...towns
        .filter(([name]) => !cityNames.has(name))
        .map(([, , longitude, latitude, rank]) =>
          area([[grownRing([longitude, latitude], 40, 0.25, () => townReach[rank])]]),
        ),
    ],
  },
  { name: 'parks', from: 10, features: () => parks.map(({ outline }) => area([[outline]])) },
  { name: 'islands', from: 13, features: () => squares.map((square) => area([[circle(square, 22)]])) },
  { name: 'lakes', from: 4, features: () => lakes.map(({ outline }) => area([[outline]])) },
  { name: 'rivers', from: 7, features: () => rivers.map(({ course, name }) => line(course, { name })) },
  { name: 'borders', from: 3, to: 11, features: provinceBorders },
  { name: 'rail', from: 8, features: () => railLines.flatMap(outsideCities).map((course) => line(course)) },
  {
    name: 'highways',
    from: 5,
    // A road that passes through a city becomes several features, and each part needs its own
    // `kind`.
    features: () => highways.flatMap(({ course, kind }) => outsideCities(course).map((part) => line(part, { kind }))),
  },
  { name: 'avenues', from: 12, features: () => avenues.map(streetLine) },
  {
    name: 'roads',
    from: 7,
    // The ring around a square is tagged as a street so that the style draws it like one. Its
    // radius of 34 leaves room for the island of 22 inside it.
    features: () => [
      ...squares.map((square) => line(circle(square, 34), { kind: 'street' })),
      ...roads.map(({ course, kind, name }) => line(course, { kind, name })),
    ],
  },
  {
    name: 'labels',
    from: 3,
    // Every town is sent from the first level on; the style decides by rank when each name
    // appears.
    features: () => [
      ...seas.map(({ name, centre }) => label('sea', name, centre)),
      ...abroad.map(({ name, centre }) => label('country', name, centre)),
      ...provinces.map(({ name, center_point }) => label('province', name, center_point.coordinates)),
      ...towns.map(([name, , longitude, latitude, rank]) => label('town', name, [longitude, latitude], rank)),
    ],
  },
  {
    name: 'places',
    from: 10,
    // Sizes are negated so that larger parks and lakes come first. Ranks of different kinds are on
    // different scales, which works because each text layer of the style shows a single kind.
    features: () => [
      ...neighbourhoods.map((region) =>
        label('neighbourhood', region.name, region.center_point.coordinates, spread(region)),
      ),
      ...parks.map(({ name, centre, size }) => label('park', name, centre, -size)),
      ...lakes.map(({ name, centre, size }) => label('lake', name, centre, -size)),
      ...squares.map(([name, , longitude, latitude]) => label('square', name, [longitude, latitude])),
    ],
  },
];
