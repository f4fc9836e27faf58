import type { GeoPoint, MultiPolygon, Ring } from '../../src/reference/geo';
import type { Region } from '../../src/reference/region';
import { type Cells, divideLand } from './cells';
import { type Box, boxesMeet, boxOf, insidePolygon, move, type Position, positionOf, ringsTouch } from './geometry';
import { neighbourhoods } from './neighbourhoods';
import { randomFrom } from './random';

export { distance, insidePolygon } from './geometry';

/** A region beside its outline: only some answers carry outlines, and they are large. */
interface Place {
  region: Region;
  outline: MultiPolygon;
  box: Box;
}

const cities: Region[] = (
  [
    [191, 7, 'قم', 'Qom', 50.8764, 34.6401],
    [297, 24, 'کرج', 'Karaj', 50.976673, 35.837735],
    [304, 19, 'تبریز', 'Tabriz', 46.2738013, 38.096239],
    [341, 12, 'شیراز', 'Shiraz', 52.532674, 29.6130192],
    [369, 14, 'رشت', 'Rasht', 49.5903415, 37.282213],
    [395, 28, 'اهواز', 'Ahvaz', 48.6822509, 31.3247276],
    [457, 9, 'مشهد', 'Mashhad', 59.6048042, 36.298192],
    [460, 23, 'تهران', 'Tehran', 51.3889736, 35.6891975],
    [461, 4, 'اصفهان', 'Isfahan', 51.6651161, 32.6705341],
  ] as const
).map(([id, parent_id, name, en_name, longitude, latitude]) => ({
  id,
  name,
  en_name,
  parent_id,
  type: 'CITY',
  center_point: { type: 'Point', coordinates: [longitude, latitude] },
  has_children: 1,
  official_traffic_area: 'FREE_ZONE',
}));

/** How far a city reaches beyond the middles of its outer neighbourhoods, in metres. */
const CITY_MARGIN = 1100;

const congestionZone: Box = [51.388, 35.667, 51.443, 35.722];
const evenOrOddZone: Box = [51.36, 35.65, 51.475, 35.744];
const within = ([x, y]: Position, [west, south, east, north]: Box) => x > west && x < east && y > south && y < north;

function trafficArea(centre: Position): Region['official_traffic_area'] {
  if (within(centre, congestionZone)) return 'CONGESTION_ZONE';
  return within(centre, evenOrOddZone) ? 'EVEN_OR_ODD_ZONE' : 'FREE_ZONE';
}

const multiPolygon = (cells: Cells, sites: number[]): MultiPolygon => ({
  type: 'MultiPolygon',
  coordinates: cells.outline(sites),
});

/** Places around a city whose land is not the city's: they give it its outer border. */
function surroundings(centres: Position[], seed: number): Position[] {
  const random = randomFrom(seed);
  const [west, south, east, north] = boxOf(centres);
  const reach = 2 * CITY_MARGIN;
  const steps = 72;
  const around: Position[] = [];
  for (let step = 0; step < steps; step++) {
    const angle = (step / steps) * 2 * Math.PI;
    const direction: Position = [Math.cos(angle), Math.sin(angle)];
    // the outermost centre in this direction, and from there outwards
    const outermost = centres.reduce((best, centre) => {
      const ahead = (p: Position) => p[0] * 0.82 * direction[0] + p[1] * direction[1];
      return ahead(centre) > ahead(best) ? centre : best;
    });
    around.push(move(outermost, direction[0] * reach * (0.9 + random() * 0.2), direction[1] * reach));
  }
  const [width, height] = [east - west + 0.1, north - south + 0.1];
  for (const [x, y] of [
    [-1, -1],
    [0, -1],
    [1, -1],
    [1, 0],
    [1, 1],
    [0, 1],
    [-1, 1],
    [-1, 0],
  ]) {
    around.push([(west + east) / 2 + x * width, (south + north) / 2 + y * height]);
  }
  return around;
}

const place = (region: Region, outline: MultiPolygon): Place => ({
  region,
  outline,
  box: boxOf(outline.coordinates.flat(2)),
});

function cityPlaces(city: Region): Place[] {
  const rows = neighbourhoods[city.id];
  const centres = rows.map(([, , , longitude, latitude]): Position => [longitude, latitude]);
  const cells = divideLand([...centres, ...surroundings(centres, city.id)]);
  const parts = rows.map(([id, name, en_name], site) => {
    const region: Region = {
      id,
      name,
      en_name,
      parent_id: city.id,
      type: 'REGION',
      center_point: { type: 'Point', coordinates: centres[site] },
      has_children: 0,
      official_traffic_area: city.id === 460 ? trafficArea(centres[site]) : 'FREE_ZONE',
    };
    return place(region, multiPolygon(cells, [site]));
  });
  return [place(city, multiPolygon(cells, [...centres.keys()])), ...parts];
}

const places = new Map(
  cities
    .flatMap(cityPlaces)
    .sort((a, b) => a.region.id - b.region.id)
    .map((each) => [each.region.id, each]),
);

/** Every region, in the order of the ids. */
export const regions: Region[] = [...places.values()].map(({ region }) => region);

export const findRegion = (id: number): Region | undefined => places.get(id)?.region;

export const withOutline = (region: Region): Region => ({
  ...region,
  bounds_polygon: places.get(region.id)?.outline,
});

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
