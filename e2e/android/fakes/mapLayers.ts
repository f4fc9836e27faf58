import { createExpression, type StyleExpression, type StyleSpecification } from '@maplibre/maplibre-gl-style-spec';
import type { Feature, GeoJSON, Geometry, Position } from 'geojson';
import { type View, withDescendants } from '../runtime/fabric';
import type { Runtime } from '../runtime/runtime';
import { cameraOf, isMap } from './mapCamera';
import { propFaults } from './mapProps';
import { nativeStyleOf, partsOf } from './mapStyle';
import { isExpression, styleFaults, styleOf } from './mapStyleValues';

export function featuresOf(source: View): Feature[] {
  const data: GeoJSON = JSON.parse(String(source.props.data));
  if (data.type === 'FeatureCollection') return data.features;
  return [data.type === 'Feature' ? data : { type: 'Feature', geometry: data, properties: {} }];
}

const expressions = new Map<string, StyleExpression>();

/** The result of a filter or a style value for one feature. */
export function evaluate(value: unknown, { geometry, properties }: Feature, zoom: number): unknown {
  if (!isExpression(value)) return value;
  const text = JSON.stringify(value);
  if (!expressions.has(text)) {
    const parsed = createExpression(JSON.parse(text), 'a layer');
    if (parsed.result === 'error') throw new Error(`${text}: ${parsed.value[0].message}`);
    expressions.set(text, parsed.value);
  }
  const type = geometry.type as 'Point' | 'LineString' | 'Polygon';
  return expressions.get(text)!.evaluateWithoutErrorHandling({ zoom }, { type, properties: properties ?? {} });
}

/** The ids of a map's layers, the lowest first. Like `MLRNLayer.kt`, it inserts each when its source is added. */
function stackOf(runtime: Runtime, map: View): string[] {
  const { layers }: StyleSpecification = JSON.parse(String(map.props.mapStyle));
  const stack = layers.map(({ id }) => id);
  const sources = nativeStyleOf(runtime, map.tag).inOrder(partsOf(map, 'MLRNGeoJSONSource'));
  for (const { props } of sources.flatMap(({ children }) => children)) {
    const place = props.beforeId ? stack.indexOf(String(props.beforeId)) : stack.length;
    if (place >= 0) stack.splice(place, 0, String(props.id));
  }
  return stack;
}

/** The app's layers on a map, the lowest first, each with the features that pass its filter. */
export function layersOf(runtime: Runtime, map: View) {
  const { zoom } = cameraOf(runtime, map.tag).position;
  const stack = stackOf(runtime, map);
  const layers = partsOf(map, 'MLRNGeoJSONSource').flatMap((source) => {
    const all = featuresOf(source);
    return source.children.map((layer) => ({
      id: String(layer.props.id),
      type: String(layer.props.layerType),
      source,
      style: styleOf(layer),
      features: all.filter((feature) => evaluate(layer.props.filter, feature, zoom)),
    }));
  });
  return stack.flatMap((id) => layers.filter((layer) => layer.id === id));
}

const isPlace = (place: Position) => place.length >= 2 && place.every(Number.isFinite) && Math.abs(place[1]) <= 90;
const isPath = (least: number) => (path: Position[]) => path.length >= least && path.every(isPlace);

/** One unsound geometry makes the SDK reject all data of the source, and all its later data too. */
const isSound = (geometry: Geometry) =>
  (geometry.type === 'Point' && isPlace(geometry.coordinates)) ||
  (geometry.type === 'LineString' && isPath(2)(geometry.coordinates)) ||
  (geometry.type === 'Polygon' && geometry.coordinates.every(isPath(4)));

function geometriesOf(view: View): Geometry[] {
  if (view.name === 'MLRNMarkerView') return [{ type: 'Point', coordinates: view.props.lngLat as Position }];
  return view.name === 'MLRNGeoJSONSource' ? featuresOf(view).map(({ geometry }) => geometry) : [];
}

/** Because of its open issues 2428 and 2727, the SDK may fail to read these colours, and then draws black. */
const HEX_WITH_ALPHA = /"#(?:[\da-f]{4}){1,2}"/gi;

const colourFaults = ({ props }: View) =>
  (String(props.data).match(HEX_WITH_ALPHA) ?? []).map((colour) => `The map needs rgba() for ${colour}.`);

/** The SDK's `SymbolLayout` starts a segment for every key, and puts each feature before others with the same key. */
const orderFaults = (layer: View) =>
  styleOf(layer).symbolSortKey
    ? ['The map draws every distinct symbol-sort-key by itself, and equal ones in reverse: order the source instead.']
    : [];

const viewFaults = (view: View) => [
  ...propFaults(view),
  ...(view.name === 'MLRNLayer' ? [...styleFaults(view), ...orderFaults(view)] : []),
  ...(view.name === 'MLRNGeoJSONSource' ? colourFaults(view) : []),
  ...geometriesOf(view)
    .filter((geometry) => !isSound(geometry))
    .map((geometry) => `The map rejects ${JSON.stringify(geometry)}.`),
];

function anchorFaults(runtime: Runtime, map: View) {
  const stack = stackOf(runtime, map);
  return partsOf(map, 'MLRNLayer')
    .filter(({ props }) => !stack.includes(String(props.id)))
    .map(({ props }) => `A layer waits for ever for the layer "${props.beforeId}".`);
}

function imageFaults(runtime: Runtime, map: View) {
  const { zoom } = cameraOf(runtime, map.tag).position;
  return layersOf(runtime, map)
    .flatMap(({ style, features }) =>
      style.iconImage ? features.map((one) => evaluate(style.iconImage, one, zoom)) : [],
    )
    .filter((name) => !nativeStyleOf(runtime, map.tag).images.has(String(name)))
    .map((name) => `A layer draws the image "${name}", which its map doesn't have.`);
}

/** Fails the test when a map gets something that its native side would crash on, ignore or not find. */
export function checkMaps(runtime: Runtime) {
  const checked = new WeakSet<View>();
  runtime.fabric.onCommit(() => {
    for (const map of runtime.fabric.views.filter((view) => isMap(view) && !checked.has(view))) {
      const changed = withDescendants([map], (view) => !checked.has(view));
      for (const view of changed) checked.add(view);
      nativeStyleOf(runtime, map.tag).follow(map);
      const faults = [...changed.flatMap(viewFaults), ...anchorFaults(runtime, map), ...imageFaults(runtime, map)];
      for (const fault of faults) runtime.fault(fault);
    }
  });
}
