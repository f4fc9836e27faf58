/*
 * Serves region search, lookups by point or drawn area, the ground within reach of a point, and
 * two geocoders. The handlers turn raw input into typed values, throw `invalid` for a missing
 * point, travel mode or time, and leave the geography to the imported functions. Outlines and
 * parent names are added through `show` when the call asks for them, except that lookup by point
 * adds outlines to all its regions.
 */
import { Hono } from 'hono';
import type { Region } from '../../src/reference/places/region';
import { type Call, type Env, invalid } from '../http';
import { readArea, readPoint } from '../input/shapes';
import { body, flag, number, query } from '../input/values';
import { page } from '../lists/paging';
import { holdsWords, plain } from '../persian';
import { areaWithinReach, travelModes } from './reach';
import { regions, regionsAt, regionsTouching, withOutline, withParentName } from './regions';
import { findPlaces, mismatch } from './search';

export const placeRoutes = new Hono<Env>();

const longestTrip = 24 * 60; // minutes

const asked = (call: Call, name: string) => flag(query(call, name)) === true;

/** A region as a call asks for it: its parent's name and its outline are extras. */
function show(call: Call, region: Region): Region {
  const row = asked(call, 'with_bounds_polygon') ? withOutline(region) : region;
  return asked(call, 'parent_name') ? withParentName(row) : row;
}

/**
 * Throws instead of returning null, so handlers can use the point without a check of their own.
 */
async function pointIn(value: unknown) {
  const point = readPoint(value);
  if (!point) throw invalid({ point: 'موقعیت روی نقشه مشخص نیست.' });
  return point;
}

const order: Region['type'][] = ['CITY', 'REGION', 'COUNTY', 'PROVINCE'];
/**
 * Names are folded once with `plain`, and typed text goes through the same function, so that both
 * sides compare alike.
 */
const names = new Map(regions.map(({ id, name }) => [id, plain(name)]));

placeRoutes.get('/api/region', (call) => {
  const parent = number(query(call, 'parent_id'));
  const typed = plain(query(call, 'name') ?? '');
  // Only an explicit false narrows the list to neighbourhoods; a missing or true value leaves all
  // types in.
  const onlyNeighbourhoods = flag(query(call, 'has_children')) === false;
  // The fit counts before the type, since the type adds at most 3. A neighbourhood that starts
  // with the typed text gets 1 * 4 + 1 = 5 and comes before a city with the text at a later word,
  // 2 * 4 + 0 = 8. Equal ranks fall back to the Persian order of names.
  const rank = (region: Region) => mismatch(names.get(region.id)!, typed) * order.length + order.indexOf(region.type);
  const found = regions
    .filter(
      (region) =>
        (parent === null || region.parent_id === parent) &&
        (!onlyNeighbourhoods || region.type === 'REGION') &&
        holdsWords(names.get(region.id)!, typed),
    )
    .sort((a, b) => rank(a) - rank(b) || a.name.localeCompare(b.name, 'fa'));
  // `show` is handed over as a callback; mapping it over `found` here would build an outline for
  // every match.
  return call.json(page(call, found, (region) => show(call, region)));
});

placeRoutes.post('/api/region/find-by-point', async (call) => {
  const point = await pointIn(await body(call));
  return call.json(regionsAt(point).map(withOutline));
});

placeRoutes.post('/api/region/find-by-polygon', async (call) => {
  const area = readArea((await body(call)).shape);
  // Without a readable area the answer is all neighbourhoods, not none.
  const found = area ? regionsTouching(area) : regions.filter(({ type }) => type === 'REGION');
  return call.json({ data: found.map((region) => show(call, region)) });
});

placeRoutes.post('/api/walkscore/get-walkscore-polygons', async (call) => {
  const { point, type, time } = await body(call);
  const { coordinates } = await pointIn(point);
  // `find` turns the unknown input into a typed mode, or undefined if it is none of the four.
  const mode = travelModes.find((each) => each === type);
  const minutes = number(time);
  if (!mode) throw invalid({ type: 'نحوه رفت و آمد مشخص نیست.' });
  // Both ends are allowed: 0 and 1440 minutes pass.
  if (minutes === null || minutes < 0 || minutes > longestTrip) throw invalid({ time: 'زمان رفت و آمد مشخص نیست.' });
  const area = areaWithinReach(coordinates, mode, minutes);
  return call.json(area ? [{ bounds_polygon: area }] : []);
});

/* The two geocoders are outside services: their answers have the form of those, and nobody signs in. */

placeRoutes.get('/maps/api/geocode/json', (call) => {
  // A missing address becomes empty text, which finds nothing and so gives ZERO_RESULTS. Where
  // city and name are equal the city is blanked, and the filter then drops it, as it does the
  // empty city of a province.
  const results = findPlaces(query(call, 'address') ?? '', 20).map(({ name, city, centre: [lng, lat] }) => ({
    formatted_address: [name, city === name ? '' : city, 'ایران'].filter(Boolean).join('، '),
    geometry: { location: { lat, lng } },
  }));
  return call.json({ results, status: results.length > 0 ? 'OK' : 'ZERO_RESULTS' });
});

placeRoutes.get('/v1/geocode/cedarmaps.streets/:text{.+\\.json}', (call) => {
  const text = call.req.param('text').replace(/\.json$/, '');
  // Ten results unless the call names a limit, and never more than 30.
  const limit = Math.min(number(query(call, 'limit')) ?? 10, 30);
  const results = findPlaces(text, limit).map(({ name, kind, city, province, centre: [longitude, latitude] }) => ({
    name,
    alt_name: '',
    type: kind,
    address: '',
    components: { province, city },
    location: { center: `${latitude},${longitude}` },
  }));
  return call.json({ status: 'OK', results });
});
