import type {
  CircleLayerSpecification,
  FillLayerSpecification,
  FilterSpecification,
  LineLayerSpecification,
  SymbolLayerSpecification,
} from '@maplibre/maplibre-react-native';
import type { Feature, FeatureCollection, LineString, Polygon } from 'geojson';
import type { MapPoint } from '../../../reference/places/geo';
import { MAP_FONT } from '../style';
import type { MapMark, MapShape } from '../types';
import { BUBBLE_PADDING, BUBBLE_TEXT } from './bubbles/sizes';

type Drawn<T> = T extends unknown ? Omit<T, 'id' | 'source'> : never;
export type LayerLook = Drawn<
  CircleLayerSpecification | FillLayerSpecification | LineLayerSpecification | SymbolLayerSpecification
>;

const collection = (features: Feature[]): FeatureCollection => ({ type: 'FeatureCollection', features });

/** The names under which a map knows its pictures. */
export interface PictureNames {
  image(name: string): string;
  bubble(text: string): string;
}

/**
 * Marks with a dot are placed where there is room, the highest rank first. The others are drawn over each other, the
 * highest rank last.
 */
const sortKeyOf = ({ look, rank = 0 }: MapMark) => (look.dot ? -rank : rank);

/** Sorts the marks by their key. Of marks with the same one, those further south are drawn over the others. */
export function marksToGeoJson(marks: readonly MapMark[], names: PictureNames): FeatureCollection {
  const inOrder = marks
    .map((mark) => ({ ...mark, sortKey: sortKeyOf(mark) }))
    .sort((a, b) => a.sortKey - b.sortKey || b.point.latitude - a.point.latitude);
  return collection(
    inOrder.map(({ id, point, look, sortKey }) => ({
      type: 'Feature',
      properties: {
        id,
        sortKey,
        ...look,
        ...('image' in look && { image: names.image(look.image) }),
        ...('text' in look && { bubble: names.bubble(look.text) }),
      },
      geometry: { type: 'Point', coordinates: [point.longitude, point.latitude] },
    })),
  );
}

const pathOf = (points: readonly MapPoint[]) => points.map(({ longitude, latitude }) => [longitude, latitude]);
const ringOf = (points: readonly MapPoint[]) => pathOf([...points, ...points.slice(0, 1)]);

const enclosesArea = (points: readonly MapPoint[]) => points.length >= 3;
const isDrawable = ({ kind, points }: MapShape) => (kind === 'line' ? points.length >= 2 : enclosesArea(points));

const geometryOf = ({ kind, points, holes = [] }: MapShape): LineString | Polygon =>
  kind === 'line'
    ? { type: 'LineString', coordinates: pathOf(points) }
    : { type: 'Polygon', coordinates: [points, ...holes.filter(enclosesArea)].map(ringOf) };

/** Leaves out shapes with too few points: after one of these, a source on Android accepts no more data. */
export function shapesToGeoJson(shapes: readonly MapShape[]): FeatureCollection {
  return collection(
    shapes.filter(isDrawable).map((shape) => {
      const { id, strokeColor, strokeWidth = 2, fillColor } = shape;
      return {
        type: 'Feature',
        properties: { id, strokeColor, strokeWidth, ...(fillColor && { fillColor }) },
        geometry: geometryOf(shape),
      };
    }),
  );
}

/** How wide the picture of a mark is on the map. */
export const IMAGE_WIDTH = 40;

/** How far from a mark or a line a press still counts for it. */
export const FINGER = 8;

type SymbolLayout = SymbolLayerSpecification['layout'];

/** The order of the source. Near the border of two tiles, a mark may take the room of one with a higher rank. */
const inSourceOrder: SymbolLayout = { 'symbol-z-order': 'source' };
/**
 * The same order, but also across the borders of tiles. Not for the native map: it needs a draw call for every distinct
 * key, and reverses the order of marks with equal keys.
 */
export const inOrderOfSortKeys: SymbolLayout = { 'symbol-sort-key': ['get', 'sortKey'] };

const always: SymbolLayout = {
  'icon-allow-overlap': true,
  'icon-ignore-placement': true,
  'text-allow-overlap': true,
  'text-ignore-placement': true,
};
/** Marks are left out where earlier ones already take the room. */
const whereThereIsRoom: SymbolLayout = {
  // Android needs a list here. It crashes on a single number, although the types allow that.
  'icon-padding': [8, 8, 8, 8],
  'text-padding': 0,
};

/** The layers that draw a source of marks. */
export function markLayers(imageScale = 1, order = inSourceOrder): LayerLook[] {
  const picture: SymbolLayout = {
    ...order,
    'icon-image': ['get', 'image'],
    'icon-size': imageScale,
    'icon-anchor': 'bottom',
  };
  const bubble: SymbolLayout = {
    ...order,
    'icon-image': ['get', 'bubble'],
    'icon-text-fit': 'both',
    'icon-text-fit-padding': BUBBLE_PADDING,
    'text-field': ['get', 'text'],
    'text-font': [MAP_FONT],
    'text-size': BUBBLE_TEXT,
    'text-max-width': 30,
    'text-anchor': 'bottom',
    'text-offset': [0, -17 / BUBBLE_TEXT],
  };
  const bubblePaint: SymbolLayerSpecification['paint'] = {
    'icon-color': ['get', 'color'],
    'icon-halo-color': '#FFF',
    'icon-halo-width': 2,
    'text-color': ['coalesce', ['get', 'textColor'], '#FFF'],
  };
  return [
    {
      type: 'circle',
      filter: ['has', 'dot'],
      // Paler when zoomed out: then there are hundreds of dots, and the other marks have to stand out.
      paint: {
        'circle-color': ['get', 'dot'],
        'circle-opacity': ['interpolate', ['linear'], ['zoom'], 13, 0.45, 16, 1],
        'circle-radius': ['interpolate', ['linear'], ['zoom'], 13, 2.5, 16, 4],
        'circle-stroke-color': '#FFF',
        'circle-stroke-width': ['interpolate', ['linear'], ['zoom'], 13, 0.5, 16, 1],
      },
    },
    ...[whereThereIsRoom, always].flatMap((room): LayerLook[] => {
      const hasDot = ['==', ['has', 'dot'], room === whereThereIsRoom] satisfies FilterSpecification;
      return [
        { type: 'symbol', filter: ['all', ['has', 'image'], hasDot], layout: { ...room, ...picture } },
        {
          type: 'symbol',
          filter: ['all', ['has', 'text'], hasDot],
          layout: { ...room, ...bubble },
          paint: bubblePaint,
        },
      ];
    }),
  ];
}

const isArea = ['==', ['geometry-type'], 'Polygon'] satisfies FilterSpecification;

export const shapeLayers: LayerLook[] = [
  // Areas without a colour can be pressed too. With opacity 0 they aren't drawn, unlike with a transparent colour.
  { type: 'fill', filter: ['all', isArea, ['!', ['has', 'fillColor']]], paint: { 'fill-opacity': 0 } },
  { type: 'fill', filter: ['all', isArea, ['has', 'fillColor']], paint: { 'fill-color': ['get', 'fillColor'] } },
  {
    type: 'line',
    layout: { 'line-cap': 'square', 'line-join': 'bevel' },
    paint: { 'line-color': ['get', 'strokeColor'], 'line-width': ['get', 'strokeWidth'] },
  },
];
