/*
 * Draws single tiles as encoded vector data. The country-wide layers are cut from an index that is
 * built at first use, while streets and alleys come from the plans of just those regions that the
 * tile touches. Indexes and finished tiles stay in memory as long as the process runs, so changed
 * data shows only after a restart.
 */
import { GeoJSONVT, type GeoJSONVTTile, geoJSONToTile } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';
import type { Position } from '../places/geometry';
import { regionsTouching } from '../places/regions';
import { layers, streetLine } from './layers';
import { streetsOf } from './streets';
import { LAST_ZOOM } from './style';

const STREETS_FROM = 13;
const ALLEYS_FROM = 14;

const collection = (features: GeoJSON.Feature[]): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features,
});

const indexes = new Map<string, GeoJSONVT>();

function indexOf({ name, features }: (typeof layers)[number]): GeoJSONVT {
  let index = indexes.get(name);
  if (!index) {
    // Only levels up to 4 are cut in advance; deeper tiles are cut when asked for.
    index = new GeoJSONVT(collection(features()), { maxZoom: LAST_ZOOM, indexMaxZoom: 4 });
    indexes.set(name, index);
  }
  return index;
}

/** The corner where a tile begins, in the north-west. */
function cornerOf(zoom: number, x: number, y: number): Position {
  const across = 2 ** zoom;
  // The inverse of the Web Mercator projection: at zoom 0, row 0 gives about 85.05 degrees, and
  // the middle of the map gives 0.
  const latitude = Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / across)));
  return [(x / across) * 360 - 180, (latitude * 180) / Math.PI];
}

function streetLayers(zoom: number, x: number, y: number): Record<string, GeoJSONVTTile> {
  if (zoom < STREETS_FROM) return {};
  const [west, north] = cornerOf(zoom, x, y);
  // The south-east corner is where the next tile diagonally begins.
  const [east, south] = cornerOf(zoom, x + 1, y + 1);
  const plans = regionsTouching([
    [west, north],
    [west, south],
    [east, south],
    [east, north],
  ]).map(streetsOf);
  const cut = (kind: 'streets' | 'alleys') =>
    geoJSONToTile(collection(plans.flatMap((plan) => plan[kind]).map(streetLine)), zoom, x, y, {
      maxZoom: LAST_ZOOM,
      clip: true,
    });
  // Level 13 gets streets alone.
  return zoom < ALLEYS_FROM ? { streets: cut('streets') } : { streets: cut('streets'), alleys: cut('alleys') };
}

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

/** One square of the map in the form that map libraries read. */
export function drawTile(zoom: number, x: number, y: number): Uint8Array<ArrayBuffer> {
  const key = `${zoom}/${x}/${y}`;
  let tile = drawn.get(key);
  if (!tile) {
    const parts: Record<string, GeoJSONVTTile> = streetLayers(zoom, x, y);
    for (const layer of layers) {
      // Both ends count, so a layer with `to: 11` is still sent at 11.
      const isShown = zoom >= layer.from && zoom <= (layer.to ?? LAST_ZOOM);
      // A layer with nothing in this square gives no part and is left out of the tile.
      const part = isShown && indexOf(layer).getTile(zoom, x, y);
      if (part) parts[layer.name] = part;
    }
    tile = new Uint8Array(fromGeojsonVt(parts, { version: 2, extent: 4096 }));
    drawn.set(key, tile);
  }
  return tile;
}
