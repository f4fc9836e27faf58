import { cities } from '../../src/reference/cities';
import type { GeoPoint, MultiPolygon, Ring } from '../../src/reference/geo';
import type { Region } from '../../src/reference/region';
import { divideLand } from './cells';
import { inCountry, provincesAndCounties, withinBorders } from './country';
import {
  type Box,
  boxesMeet,
  boxOf,
  distance,
  insidePolygon,
  move,
  multiPolygon,
  nearestOn,
  type Position,
  positionOf,
  ringsTouch,
} from './geometry';
import { neighbourhoods } from './neighbourhoods';
import { randomFrom } from './random';
import { roads } from './roads';

export { distance, insidePolygon } from './geometry';

/** A region beside its outline: only some answers carry outlines, and they are large. */
interface Place {
  region: Region;
  outline: MultiPolygon;
  box: Box;
}

/** Land this far from every neighbourhood's middle, in metres, is open country, unless the city closes it in. */
const CITY_REACH = 2700;
const COUNTRY_STEP = 900;

const congestionZone: Box = [51.388, 35.667, 51.443, 35.722];
const evenOrOddZone: Box = [51.36, 35.65, 51.475, 35.744];
const within = ([x, y]: Position, [west, south, east, north]: Box) => x > west && x < east && y > south && y < north;

function trafficArea(centre: Position): Region['official_traffic_area'] {
  if (within(centre, congestionZone)) return 'CONGESTION_ZONE';
  return within(centre, evenOrOddZone) ? 'EVEN_OR_ODD_ZONE' : 'FREE_ZONE';
}

/** Points in the open country around a city: they give it its outer border. */
function surroundings(centres: Position[], seed: number): Position[] {
  const random = randomFrom(seed);
  const [west, south, east, north] = boxOf(centres);
  const margin = 2 * CITY_REACH;
  const corner = move([west, south], -margin, -margin);
  const columns = Math.ceil((distance([west, south], [east, south]) + 2 * margin) / COUNTRY_STEP);
  const rows = Math.ceil((distance([west, south], [west, north]) + 2 * margin) / COUNTRY_STEP);

  const open = new Map<number, Position>();
  for (let cell = 0; cell < columns * rows; cell++) {
    const [column, row] = [cell % columns, Math.floor(cell / columns)];
    const point = move(corner, (column + random() * 0.6) * COUNTRY_STEP, (row + random() * 0.6) * COUNTRY_STEP);
    if (centres.every((centre) => distance(centre, point) > CITY_REACH)) open.set(cell, point);
  }
  // what cannot be reached from the corner lies within the city
  const reached: Position[] = [];
  const next = [0];
  for (let cell = next.pop(); cell !== undefined; cell = next.pop()) {
    const point = open.get(cell);
    if (!point) continue;
    open.delete(cell);
    if (centres.some((centre) => distance(centre, point) < margin)) reached.push(point);
    if (cell % columns > 0) next.push(cell - 1);
    if (cell % columns < columns - 1) next.push(cell + 1);
    next.push(cell - columns, cell + columns);
  }
  return reached;
}

const place = (region: Region, outline: MultiPolygon): Place => ({
  region,
  outline,
  box: boxOf(outline.coordinates.flat(2)),
});

/** A border that runs this near to a large road follows it, in metres. */
const ROAD_PULL = 190;

const pulling = roads.map(({ course }) => {
  const [west, south, east, north] = boxOf(course);
  const box: Box = [...move([west, south], -ROAD_PULL, -ROAD_PULL), ...move([east, north], ROAD_PULL, ROAD_PULL)];
  return { course, box };
});

function ontoRoad(point: Position): Position {
  let [nearest, away] = [point, ROAD_PULL];
  for (const { course, box } of pulling) {
    if (!boxesMeet(box, [...point, ...point])) continue;
    const onRoad = nearestOn(course, point);
    const distanceToRoad = distance(onRoad, point);
    if (distanceToRoad < away) [nearest, away] = [onRoad, distanceToRoad];
  }
  return [Number(nearest[0].toFixed(6)), Number(nearest[1].toFixed(6))];
}

function cityPlaces(city: Region): Place[] {
  const rows = neighbourhoods[city.id];
  const centres = rows.map(([, , , longitude, latitude]): Position => [longitude, latitude]);
  const cells = divideLand([...centres, ...surroundings(centres, city.id)], 3, ontoRoad);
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
    return place(region, multiPolygon(cells.outline([site])));
  });
  return [place(city, multiPolygon(cells.outline([...centres.keys()]))), ...parts];
}

const places = new Map(
  [...provincesAndCounties.map(({ region, outline }) => place(region, outline)), ...cities.flatMap(cityPlaces)]
    .sort((a, b) => a.region.id - b.region.id)
    .map((each) => [each.region.id, each]),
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
