/*
 * Tests the map through its routes, called directly without a running server: the style and its
 * tiles must fit together, the first view must stay light, and addresses outside the map must give
 * 404.
 */
import { gzipSync } from 'node:zlib';
import type { StyleSpecification } from 'maplibre-gl';
import { expect, test } from 'vitest';
import { mapRoutes } from './routes';

const tile = async (path: string) => Buffer.from(await (await mapRoutes.request(path)).arrayBuffer());

test('every layer of the style finds its data in the tiles of its address', async () => {
  const style: StyleSpecification = await (await mapRoutes.request('http://shop.test/map/style.json')).json();
  const source = style.sources.map as { tiles: string[]; maxzoom: number };
  const path = (zoom: number, x: number, y: number) =>
    source.tiles[0].replace('{z}', `${zoom}`).replace('{x}', `${x}`).replace('{y}', `${y}`);
  // The host comes from the request, so the tiles are asked from wherever the style was.
  expect(path(5, 20, 12)).toBe('http://shop.test/map/tiles/5/20/12.pbf');

  // Tehran from near and from afar, and the river of Isfahan
  const tiles = [path(14, 10532, 6444), path(9, 329, 201), path(10, 658, 402), path(5, 20, 12), path(8, 164, 103)];
  // Vector tiles hold layer names as plain text, so a search in the joined bytes finds them
  // without decoding. A layer needs to occur in just one of the five.
  const data = Buffer.concat(await Promise.all(tiles.map(tile)));
  const missing = style.layers.filter((layer) => 'source-layer' in layer && !data.includes(layer['source-layer']!));
  expect(missing.map(({ id }) => id)).toEqual([]);
});

test('the map that opens first weighs little', async () => {
  const around = [6443, 6444, 6445, 6446].flatMap((y) =>
    [10531, 10532, 10533].map((x) => `/map/tiles/14/${x}/${y}.pbf`),
  );
  // The lower bound keeps empty tiles from passing as light ones.
  const sizes = (await Promise.all(around.map(tile))).map((data) => gzipSync(data).length);
  expect(Math.min(...sizes)).toBeGreaterThan(1000);
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(300_000);
});

// Zoom level 3 has columns 0 to 7, and level 15 lies past LAST_ZOOM.
test('there is nothing beyond the edge of the map', async () => {
  expect((await mapRoutes.request('/map/tiles/3/8/0.pbf')).status).toBe(404);
  expect((await mapRoutes.request('/map/tiles/15/0/0.pbf')).status).toBe(404);
});
