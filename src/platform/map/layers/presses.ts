import type { MapRef, PixelPoint } from '@maplibre/maplibre-react-native';
import type { Feature } from 'geojson';
import { FINGER, IMAGE_WIDTH, type LayerLook } from './layers';

/** The layers of one source, and the handler for presses on them. */
export interface PressTarget {
  layers: readonly { id: string; type: LayerLook['type'] }[];
  onPress?: (id: number | string) => void;
}

/**
 * The searches for what was pressed, in order, until one finds something: first under the finger, then near it. Pins
 * and bubbles come before dots. For an area, the press has to be inside.
 */
const searches: { type: LayerLook['type']; reach: number }[] = [
  { type: 'symbol', reach: 0 },
  { type: 'circle', reach: 0 },
  { type: 'fill', reach: 0 },
  { type: 'symbol', reach: FINGER },
  { type: 'circle', reach: FINGER },
  { type: 'line', reach: FINGER },
];

async function featuresAt(map: MapRef, layers: string[], [x, y]: PixelPoint, reach: number): Promise<Feature[]> {
  // An empty list would search all layers.
  if (!layers.length) return [];
  if (!reach) return map.queryRenderedFeatures([x, y], { layers });
  const corner = (side: number): PixelPoint => [x + side * reach, y + side * reach];
  const features = await map.queryRenderedFeatures([corner(-1), corner(1)], { layers });
  return features.filter(({ geometry }) => !geometry.type.endsWith('Polygon'));
}

/** The distance to the middle of a mark. Pins and bubbles are above their points. */
async function distanceTo(map: MapRef, { geometry }: Feature, type: LayerLook['type'], [x, y]: PixelPoint) {
  if (geometry.type !== 'Point') return 0;
  const [footX, footY] = await map.project([geometry.coordinates[0], geometry.coordinates[1]]);
  return Math.hypot(footX - x, footY - (type === 'symbol' ? IMAGE_WIDTH / 2 : 0) - y);
}

/**
 * Finds the mark or shape under a press on the phone's map, and returns a function that calls its `onPress`. The
 * library's own `onPress` is not exact enough: it reports everything within 22 dp of the press, unsorted, and only from
 * the topmost source.
 */
export async function pressedAt(map: MapRef, targets: readonly PressTarget[], finger: PixelPoint) {
  for (const { type, reach } of searches) {
    const hits = [];
    for (const { layers, onPress } of targets) {
      if (!onPress) continue;
      const ids = layers.filter((layer) => layer.type === type).map(({ id }) => id);
      for (const feature of await featuresAt(map, ids, finger, reach)) {
        hits.push({ feature, press: () => onPress(feature.properties?.id) });
      }
    }
    if (!hits.length) continue;
    const distances = await Promise.all(hits.map(({ feature }) => distanceTo(map, feature, type, finger)));
    return hits[distances.indexOf(Math.min(...distances))].press;
  }
}
