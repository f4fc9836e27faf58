import { createRequire } from 'node:module';
import polygonClipping from 'polygon-clipping';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { MultiPolygon, Ring } from '../../src/reference/places/geo';
import { RegionCatalogue } from '../../src/reference/places/regions';
import { divideLand } from './cells';
import { distance, insidePolygon, multiPolygon, type Position } from './geometry';
import { once } from './once';
import { towns } from './towns';

/** All countries of the world. The rest is sea. */
export const countries = once(() => {
  const atlas: Topology<{ countries: GeometryCollection<{ name: string }> }> = createRequire(import.meta.url)(
    'world-atlas/countries-50m.json',
  );
  return feature(atlas, atlas.objects.countries).features;
});

const homeland = once(() => {
  const home = countries().find(({ properties }) => properties.name === 'Iran')!;
  return (home.geometry as GeoJSON.MultiPolygon).coordinates as Ring[][];
});

export const inCountry = (point: Position) => homeland().some(([shore]) => insidePolygon(point, shore));

/** Land without what lies in the sea or beyond the border. */
export const withinBorders = (outline: MultiPolygon): MultiPolygon => ({
  type: 'MultiPolygon',
  coordinates: polygonClipping.intersection(outline.coordinates, homeland()) as Ring[][],
});

interface Site {
  centre: Position;
  province: number;
  county: number | null;
}

/** The land around each town and county seat: a province is the land of its towns. */
function makeSites() {
  const sites: Site[] = RegionCatalogue.filter(({ type }) => type === 'COUNTY').map((county) => ({
    centre: county.center_point.coordinates,
    province: county.parent_id!,
    county: county.id,
  }));
  for (const [, province, longitude, latitude] of towns) {
    const centre: Position = [longitude, latitude];
    if (sites.every((site) => distance(site.centre, centre) > 6000)) sites.push({ centre, province, county: null });
  }
  return sites;
}

const farAway: Position[] = [
  [30, 20],
  [54, 8],
  [78, 20],
  [82, 33],
  [78, 46],
  [54, 56],
  [30, 46],
  [26, 33],
];

export const provincesAndCounties = RegionCatalogue.filter(({ type }) => type === 'PROVINCE' || type === 'COUNTY');

/** Provinces and counties with their land, which at the edge of the country still reaches beyond it. */
export const countryLand = once(() => {
  const sites = makeSites();
  const land = divideLand([...sites.map(({ centre }) => centre), ...farAway], 5);
  return provincesAndCounties.map((region) => {
    const key = region.type === 'PROVINCE' ? 'province' : 'county';
    const members = [...sites.keys()].filter((index) => sites[index][key] === region.id);
    return { region, outline: multiPolygon(land.outline(members)) };
  });
});
