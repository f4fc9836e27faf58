/*
 * Divides each city among its neighbourhoods while the module loads, and gives the city all their
 * land together. The middles of the neighbourhoods and invented points in the country around them
 * become the sites of `divideLand`; the invented ones only bound the outer land and get no region.
 * Borders are drawn towards nearby roads on the way.
 */
import { cities } from '../../src/reference/places/cities';
import type { MultiPolygon } from '../../src/reference/places/geo';
import type { Region } from '../../src/reference/places/region';
import { divideLand } from './cells';
import { type Box, boxesMeet, boxOf, distance, move, multiPolygon, nearestOn, type Position } from './geometry';
import { neighbourhoods } from './neighbourhoods';
import { randomFrom } from './random';
import { roads } from './roads';

/** Land this far from every neighbourhood's middle, in metres, is open country, unless the city closes it in. */
const CITY_REACH = 2700;
/**
 * Spacing in metres of the grid of country points. Each is shifted by up to 0.6 of it, 540 metres,
 * so neighbouring points stay about 360 metres apart or more.
 */
const COUNTRY_STEP = 900;

const congestionZone: Box = [51.388, 35.667, 51.443, 35.722];
const evenOrOddZone: Box = [51.36, 35.65, 51.475, 35.744];
const within = ([x, y]: Position, [west, south, east, north]: Box) => x > west && x < east && y > south && y < north;

function trafficArea(centre: Position): Region['official_traffic_area'] {
  // The congestion zone lies wholly within the other box, so it has to be asked first.
  if (within(centre, congestionZone)) return 'CONGESTION_ZONE';
  return within(centre, evenOrOddZone) ? 'EVEN_OR_ODD_ZONE' : 'FREE_ZONE';
}

/** Points in the open country around a city: they give it its outer border. */
function surroundings(centres: Position[], seed: number): Position[] {
  const random = randomFrom(seed);
  const [west, south, east, north] = boxOf(centres);
  const margin = 2 * CITY_REACH;
  const corner = move([west, south], -margin, -margin);
  // A city 10 km wide gets (10,000 + 10,800) / 900, rounded up to 24 columns. Cells are numbered
  // row by row from the south-west.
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
  // Cell 0 is a sure start: even when shifted, its point lies more than 4.8 km west and south of
  // every middle, so it is always open.
  const next = [0];
  for (let cell = next.pop(); cell !== undefined; cell = next.pop()) {
    const point = open.get(cell);
    if (!point) continue;
    // Taking the cell out marks it as visited; without this the walk would never end.
    open.delete(cell);
    // Points beyond the margin are walked through but not kept.
    if (centres.some((centre) => distance(centre, point) < margin)) reached.push(point);
    // The column checks stop a step from wrapping into another row. Steps above or below the grid
    // need none, as such cells are not in `open`.
    if (cell % columns > 0) next.push(cell - 1);
    if (cell % columns < columns - 1) next.push(cell + 1);
    next.push(cell - columns, cell + columns);
  }
  return reached;
}

/** A border that runs this near to a large road follows it, in metres. */
const ROAD_PULL = 190;

const pulling = roads.map(({ course }) => {
  const [west, south, east, north] = boxOf(course);
  const box: Box = [...move([west, south], -ROAD_PULL, -ROAD_PULL), ...move([east, north], ROAD_PULL, ROAD_PULL)];
  return { course, box };
});

/**
 * Has to give the same answer for the same point: a corner is settled once for each border that
 * meets there, and the borders would come apart otherwise.
 */
function ontoRoad(point: Position): Position {
  // Starting at the limit means that a road 190 metres away or more leaves the point where it is.
  let [nearest, away] = [point, ROAD_PULL];
  for (const { course, box } of pulling) {
    if (!boxesMeet(box, [...point, ...point])) continue;
    const onRoad = nearestOn(course, point);
    const distanceToRoad = distance(onRoad, point);
    if (distanceToRoad < away) [nearest, away] = [onRoad, distanceToRoad];
  }
  return [Number(nearest[0].toFixed(6)), Number(nearest[1].toFixed(6))];
}

function dividedCity(city: Region): { region: Region; outline: MultiPolygon }[] {
  const rows = neighbourhoods[city.id];
  const centres = rows.map(([, , , longitude, latitude]): Position => [longitude, latitude]);
  // The middles go first, so that a row's index is also its site number below.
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
    return { region, outline: multiPolygon(cells.outline([site])) };
  });
  return [{ region: city, outline: multiPolygon(cells.outline([...centres.keys()])) }, ...parts];
}

/** Cities and their neighbourhoods with the land that is theirs. */
export const citiesAndNeighbourhoods = cities.flatMap(dividedCity);
