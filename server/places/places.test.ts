/*
 * Tests regions, geocoders and walk scores on the real place data, partly through the region
 * functions and partly through `placeRoutes`, which is called directly without a listening server.
 * Requests go through `call`, which insists on status 200 before it hands back the JSON. Most
 * expectations are fixed ids and names, so a change to the place data can break them as well as a
 * change to the code.
 */
import { describe, expect, test } from 'vitest';
import type { MultiPolygon } from '../../src/reference/places/geo';
import type { Region } from '../../src/reference/places/region';
import { boxOf, insidePolygon, type Position } from './geometry';
import { randomFrom } from './random';
import { findRegion, regions, regionsAt, regionsTouching, withOutline } from './regions';
import { placeRoutes } from './routes';

/**
 * Longitude first, as in every `Position`. The tests expect it in neighbourhood 812 of city 460,
 * in province 23.
 */
const tajrish: Position = [51.430688, 35.791959];

async function call<Answer>(path: string, body?: object): Promise<Answer> {
  // Without a body the second argument is undefined, which makes the request a GET.
  const answer = await placeRoutes.request(path, body && { method: 'POST', body: JSON.stringify(body) });
  expect(answer.status).toBe(200);
  return answer.json();
}

describe('regions', () => {
  test('every point of a city lies in exactly one of its neighbourhoods, and no point outside does', () => {
    // The fixed seed repeats the same points in each run, so a failure can be reproduced.
    const random = randomFrom('points');
    for (const city of regions.filter(({ type }) => type === 'CITY')) {
      const outline = withOutline(city).bounds_polygon!.coordinates;
      const [west, south, east, north] = boxOf(outline.flat(2));
      // Collected rather than checked one by one, so that a failure shows all the stray points of
      // a city.
      const wrong: Position[] = [];
      for (let i = 0; i < 1500; i++) {
        const point: Position = [west + random() * (east - west), south + random() * (north - south)];
        // Only outer rings are asked. A hole in a city would therefore fail the test, as its
        // points count as city but have no neighbourhood.
        const inCity = outline.some(([ring]) => insidePolygon(point, ring));
        // `regionsAt` also returns the province and the city itself, which are not children of the
        // city.
        const own = regionsAt(point).filter(({ parent_id }) => parent_id === city.id);
        if (own.length !== (inCity ? 1 : 0)) wrong.push(point);
      }
      expect(wrong, city.en_name).toEqual([]);
    }
  });

  test('cities, neighbourhoods and provinces hold their own middle', () => {
    const astray = regions.filter(
      (region) => region.type !== 'COUNTY' && !regionsAt(region.center_point).some(({ id }) => id === region.id),
    );
    expect(astray.map(({ en_name }) => en_name)).toEqual([]);
  });

  test('a point is found from the province down to the neighbourhood', () => {
    // The order counts too: province, city, neighbourhood.
    expect(regionsAt(tajrish).map(({ id }) => id)).toEqual([23, 460, 812]);
    expect(regionsAt([51.5, 39.5])).toEqual([]); // in the sea
    expect(regionsAt([44.4, 33.3])).toEqual([]); // in another country
  });

  test('an area is touched by what it crosses, what it holds and what holds it', () => {
    // `half` is in degrees: 0.0001 is about 11 metres from north to south, and 1 makes a square
    // over 200 km high. The ring is left open, without its first point repeated.
    const square = ([x, y]: Position, half: number): Position[] => [
      [x - half, y - half],
      [x + half, y - half],
      [x + half, y + half],
      [x - half, y + half],
    ];
    // The city and the province hold this square as well, yet only the neighbourhood is expected.
    expect(regionsTouching(square(tajrish, 0.0001)).map(({ id }) => id)).toEqual([812]);
    expect(regionsTouching(square(tajrish, 1)).length).toBeGreaterThan(100);
    // Open country inside the border: its province is not reported, so the answer is empty.
    expect(regionsTouching(square([54, 33], 0.1))).toEqual([]);
  });

  test('all three traffic areas exist', () => {
    // Needs at least one neighbourhood of city 460 with its middle in each of the two restricted
    // boxes; the free zone is what the others get.
    expect(new Set(regions.map((region) => region.official_traffic_area)).size).toBe(3);
  });
});

describe('region calls', () => {
  test('search by name, in a city, and of neighbourhoods only', async () => {
    type Answer = { data: Region[]; total: number };
    const search = async (query: string) => call<Answer>(`/api/region?parent_name=true&window_size=100&${query}`);

    const [first] = (await search(`name=${encodeURIComponent('تجر')}`)).data;
    expect(first).toMatchObject({ id: 812, parent_name: 'تهران' });
    // The city has to come first among all that match this name.
    expect((await search(`name=${encodeURIComponent('تهران')}`)).data[0].id).toBe(460);

    const inTehran = await search('parent_id=460&name=');
    // Also keeps the next check from passing on an empty list, for which `every` is true.
    expect(inTehran.total).toBeGreaterThan(100);
    expect(inTehran.data.every(({ parent_id }) => parent_id === 460)).toBe(true);

    const neighbourhoods = await search('has_children=0&name=');
    expect(neighbourhoods.data.every(({ type }) => type === 'REGION')).toBe(true);
  });

  test('by point and by polygon, with outlines', async () => {
    const [longitude, latitude] = tajrish;
    const atPoint = await call<Region[]>('/api/region/find-by-point', { type: 'Point', coordinates: tajrish });
    // The answer includes the regions above the neighbourhood, which have children and are
    // filtered out here.
    expect(atPoint.filter(({ has_children }) => !has_children).map(({ id }) => id)).toEqual([812]);
    expect(atPoint.every(({ bounds_polygon }) => bounds_polygon!.coordinates.length > 0)).toBe(true);

    // A triangle with sides of about 90 metres to the east and 111 to the north, small enough to
    // stay within one neighbourhood.
    const ring = [tajrish, [longitude + 0.001, latitude], [longitude, latitude + 0.001]];
    const shape = { type: 'polygon', coordinates: [ring] };
    const path = '/api/region/find-by-polygon?with_bounds_polygon=1&parent_name=true';
    const { data } = await call<{ data: Region[] }>(path, { shape, has_children: false });
    // Compares the whole region, outline included, so the route has to return the same outline as
    // `withOutline`, with the parent's name added.
    expect(data).toEqual([{ ...withOutline(findRegion(812)!), parent_name: 'تهران' }]);
  });
});

describe('geocoders', () => {
  // Gives undefined when there are no results, which the test of nonsense and blanks relies on.
  const firstOf = async (text: string) => {
    const path = `/maps/api/geocode/json?key=k&address=${encodeURIComponent(text)}&region=ir&language=fa`;
    const { results } = await call<{ results: { formatted_address: string }[] }>(path);
    return results[0]?.formatted_address;
  };

  test.each([
    ['ولیع', 'ولیعصر'],
    ['وليعصر', 'ولیعصر'], // Arabic yeh
    ['كرج', 'کرج'], // Arabic kaf
    ['تجریش', 'تجریش، تهران، ایران'],
    ['خیابان شریعتی تهران', 'خیابان شریعتی، تهران، ایران'],
    ['جلفا اصفهان', 'جلفا، اصفهان، ایران'],
    ['شیراز', 'شیراز، ایران'],
  ])('%s finds %s', async (text, expected) => {
    // The expected text may be just a part of the address, so a row can leave out what follows the
    // name.
    expect(await firstOf(text)).toContain(expected);
  });

  test('nonsense and blanks find nothing', async () => {
    expect(await firstOf('قصطنطنیه')).toBeUndefined();
    expect(await firstOf(' ')).toBeUndefined();
  });

  test('the street service names kind, city and place', async () => {
    const path = `/v1/geocode/cedarmaps.streets/${encodeURIComponent('بزرگراه همت')}.json?limit=30&access_token=t`;
    const { results } = await call<{ results: object[] }>(path);
    // The centre is a text with latitude first, the reverse of a `Position`.
    expect(results[0]).toMatchObject({
      name: 'بزرگراه شهید همت',
      type: 'expressway',
      components: { province: 'تهران', city: 'تهران' },
      location: { center: expect.stringMatching(/^35\.\d+,51\.\d+$/) },
    });
  });
});

describe('walk score', () => {
  // Measures the first polygon's outer ring from west to east in degrees. Widths can be compared
  // because the calls that are compared share one place, and with it one latitude.
  const width = async (type: string, time: number, coordinates = tajrish) => {
    const body = { point: { type: 'Point', coordinates }, type, time, isMapReady: false };
    const path = '/api/walkscore/get-walkscore-polygons';
    const [first] = await call<{ bounds_polygon: MultiPolygon }[]>(path, body);
    // An empty answer becomes 0, which the last test takes to mean that nothing is known there.
    if (!first) return 0;
    const [west, , east] = boxOf(first.bounds_polygon.coordinates[0][0]);
    return east - west;
  };

  test('one gets further with more time, and by car further than on foot', async () => {
    const [walk, longWalk, bus] = [
      await width('WALK', 20),
      await width('WALK', 40),
      await width('PUBLIC_TRANSPORT', 20),
    ];
    const [traffic, car] = [await width('DRIVE_WITH_TRAFFIC', 20), await width('DRIVE_NO_TRAFFIC', 20)];
    expect(walk).toBeGreaterThan(0);
    expect(longWalk).toBeGreaterThan(walk);
    // A list that sorting leaves unchanged is already in rising order, though equal neighbours
    // would pass too. The comparator is needed because the default sort compares numbers as text.
    expect([walk, bus, traffic, car].toSorted((a, b) => a - b)).toEqual([walk, bus, traffic, car]);
  });

  test('nothing is known far from any town', async () => expect(await width('WALK', 20, [55.3, 34.5])).toBe(0));
});
