/*
 * Builds the MapLibre style that draws the tiles. Small helpers make fill, line and text layers,
 * and createStyle stacks them from the bottom up: ground, areas, borders and rails, road edges,
 * road surfaces, then names. Each one reads a single tile layer by name and may filter it by
 * properties, so both must match what layers.ts and tiles.ts send. A layer can show nothing below
 * the zoom level at which its data is first sent.
 */
import type { ExpressionSpecification, LayerSpecification, StyleSpecification } from 'maplibre-gl';

/*
 * A quiet ground for purple, blue and red markers: cool greys, white streets, and little more colour than it
 * takes to tell parks, water and fast roads apart.
 */
const colours = {
  sea: '#cddfea',
  land: '#f2f4f7',
  abroad: '#e9ecf0',
  built: '#e7eaee',
  park: '#d5e8d3',
  border: '#bcc4d0',
  provinceBorder: '#d0d6df',
  rail: '#c6ccd6',
  street: '#ffffff',
  streetEdge: '#d6dbe3',
  fast: '#fbe7bd',
  fastEdge: '#e6cb91',
  text: '#5d6778',
  faintText: '#929cad',
  strongText: '#3f4858',
  waterText: '#6d93ad',
  parkText: '#6a9168',
  halo: '#ffffff',
};

/** Beyond this zoom level the map enlarges what it has. */
export const LAST_ZOOM = 14;

const FONT = ['IRANSansMobileFaNum'];

/** A value that grows with the zoom level: zoom, value, zoom, value ... */
const growing = (...stops: number[]): ExpressionSpecification => [
  'interpolate',
  ['exponential', 1.5],
  ['zoom'],
  ...stops,
];

/**
 * `from` is included and `to` is not, unlike `to` in layers.ts, which still sends its level.
 * Borders sent up to 11 are therefore drawn until 12, as tiles of level 11 serve every zoom from
 * 11 to just under 12.
 */
type Source = { layer: string; from?: number; to?: number; only?: ExpressionSpecification };

/**
 * Settings that are not given are left out altogether. Comparing with undefined keeps a zoom level
 * of 0 as a real limit.
 */
const base = (id: string, { layer, from, to, only }: Source) => ({
  id,
  source: 'map',
  'source-layer': layer,
  ...(from !== undefined && { minzoom: from }),
  ...(to !== undefined && { maxzoom: to }),
  ...(only && { filter: only }),
});

const fill = (id: string, source: Source, colour: string): LayerSpecification => ({
  ...base(id, source),
  type: 'fill',
  paint: { 'fill-color': colour },
});

/**
 * Dashes are measured in line widths, and they get flat ends because round ones would reach into
 * the gaps.
 */
const stroke = (
  id: string,
  source: Source,
  colour: string,
  width: ExpressionSpecification | number,
  dashes?: number[],
): LayerSpecification => ({
  ...base(id, source),
  type: 'line',
  layout: { 'line-cap': dashes ? 'butt' : 'round', 'line-join': 'round' },
  paint: { 'line-color': colour, 'line-width': width, ...(dashes && { 'line-dasharray': dashes }) },
});

/**
 * `spacing` has an effect only together with `along`.
 */
interface Writing {
  size: ExpressionSpecification | number;
  colour?: string;
  along?: boolean; // follows its line
  spacing?: number;
}

/**
 * Names along a line repeat at intervals and are dropped where the line bends too sharply. Names
 * at a point are sorted by rank instead, so that where two collide the lower rank is placed first
 * and stays.
 */
const text = (id: string, source: Source, { size, colour = colours.text, along, spacing }: Writing) =>
  ({
    ...base(id, source),
    type: 'symbol',
    layout: {
      'text-field': ['get', 'name'],
      'text-font': FONT,
      'text-size': size,
      'text-max-width': 7,
      'text-padding': along ? 12 : 6,
      ...(along
        ? { 'symbol-placement': 'line', 'symbol-spacing': spacing ?? 320, 'text-max-angle': 30 }
        : { 'symbol-sort-key': ['get', 'rank'] }),
    },
    paint: { 'text-color': colour, 'text-halo-color': colours.halo, 'text-halo-width': 1.4 },
  }) satisfies LayerSpecification;

/**
 * Without 'literal' the list of values would be read as an expression of its own.
 */
const is = (key: string, ...values: (string | number)[]): ExpressionSpecification => [
  'in',
  ['get', key],
  ['literal', values],
];
/**
 * Together with `ordinary` this divides the 'roads' layer by kind; a road of some other kind would
 * be drawn by neither.
 */
const fast = is('kind', 'freeway', 'expressway');
const ordinary = is('kind', 'street', 'boulevard');

/** Only roads wide enough to have one show an edge. */
const edgeOf = (width: number) => (width < 2 ? width : width + Math.min(2, width * 0.35));

/** A road is a wide line with a narrower, lighter one on top. */
const road = (id: string, source: Source, [edge, surface]: [string, string], stops: number[]) => ({
  edge: stroke(`${id}-edge`, source, edge, growing(...stops.map((value, i) => (i % 2 === 0 ? value : edgeOf(value))))),
  surface: stroke(id, source, surface, growing(...stops)),
});

/**
 * Pairs of edge and surface colour, in the order that `road` expects.
 */
const calm: [string, string] = [colours.streetEdge, colours.street];
const busy: [string, string] = [colours.fastEdge, colours.fast];

/**
 * The numbers alternate between zoom level and width, and only widths are changed for the edge: a
 * street of 0.6 keeps 0.6, one of 3 gets 4.05 and one of 18 gets 20. Later roads lie over earlier
 * ones, so fast roads cover the streets they cross.
 */
const streets = [
  road('alleys', { layer: 'alleys', from: 14.5 }, calm, [14, 0.6, 16, 3, 18, 11]),
  road('streets', { layer: 'streets', from: 13 }, calm, [13, 0.6, 15, 3, 18, 18]),
  road('avenues', { layer: 'avenues', from: 12 }, calm, [12, 0.8, 15, 5, 18, 24]),
  road(
    'highways',
    { layer: 'highways', from: 7, only: is('kind', 'highway') },
    calm,
    [6, 1, 8, 2, 11, 3, 14, 6, 18, 24],
  ),
  road('main-roads', { layer: 'roads', from: 11, only: ordinary }, calm, [11, 1, 13, 2.6, 15, 7, 18, 32]),
  road('freeways', { layer: 'highways', only: is('kind', 'freeway') }, busy, [5, 0.6, 10, 2.2, 14, 7, 18, 34]),
  road('fast-roads', { layer: 'roads', only: fast }, busy, [7, 0.7, 9, 1, 12, 2.6, 14, 6, 18, 38]),
];

/**
 * Splitting towns by rank gives each its own zoom range, with large ones named long before small
 * ones.
 */
const town = (rank: number): Source['only'] => ['all', is('kind', 'town'), is('rank', rank)];

/**
 * The order of the layers carries meaning. All road edges come before all surfaces, so that
 * crossing roads flow into each other instead of being cut by an edge. The islands follow the
 * surfaces and so lie on top of the roads around them. MapLibre places names from the last layer
 * to the first, so seas, countries and cities win over street names where they collide. The
 * `maxzoom` of the source makes the map enlarge tiles of that level rather than ask for deeper
 * ones.
 */
export const createStyle = (tiles: string): StyleSpecification => ({
  version: 8,
  name: 'نقشه',
  center: [51.430688, 35.791959],
  zoom: 13,
  sources: { map: { type: 'vector', tiles: [tiles], maxzoom: LAST_ZOOM } },
  layers: [
    // It has the colour of land, not of the sea, since it shows until a tile has loaded.
    { id: 'ground', type: 'background', paint: { 'background-color': colours.built } },
    fill('sea', { layer: 'sea' }, colours.sea),
    fill('abroad', { layer: 'land', only: is('home', 0) }, colours.abroad),
    fill('land', { layer: 'land', only: is('home', 1) }, colours.land),
    fill('built', { layer: 'built' }, colours.built),
    fill('parks', { layer: 'parks' }, colours.park),
    fill('lakes', { layer: 'lakes' }, colours.sea),
    stroke('rivers', { layer: 'rivers' }, colours.sea, growing(7, 0.8, 12, 3, 16, 26)),
    stroke('province-borders', { layer: 'borders', to: 12 }, colours.provinceBorder, growing(4, 0.7, 9, 1.6)),
    stroke('country-border', { layer: 'land', only: is('home', 1), to: 12 }, colours.border, growing(4, 1.1, 9, 2.2)),
    stroke('rail', { layer: 'rail' }, colours.rail, growing(8, 0.8, 14, 2), [5, 3]),
    ...streets.map(({ edge }) => edge),
    ...streets.map(({ surface }) => surface),
    fill('islands', { layer: 'islands' }, colours.park),

    text('alley-names', { layer: 'alleys', from: 16.5 }, { size: 11, along: true }),
    text('street-names', { layer: 'streets', from: 15.5 }, { size: 11, along: true }),
    text('avenue-names', { layer: 'avenues', from: 14.5 }, { size: 12, along: true }),
    text('main-road-names', { layer: 'roads', from: 13, only: ordinary }, { size: 12, along: true }),
    text('fast-road-names', { layer: 'roads', from: 12, only: fast }, { size: 12, along: true, spacing: 420 }),
    text('square-names', { layer: 'places', from: 14, only: is('kind', 'square') }, { size: 12 }),
    text('park-names', { layer: 'places', from: 13, only: is('kind', 'park') }, { size: 12, colour: colours.parkText }),
    text(
      'lake-names',
      { layer: 'places', from: 10, only: is('kind', 'lake') },
      { size: 12, colour: colours.waterText },
    ),
    text(
      'neighbourhood-names',
      { layer: 'places', from: 11.5, to: 17, only: is('kind', 'neighbourhood') },
      { size: growing(11, 11, 16, 17), colour: colours.strongText },
    ),
    text(
      'province-names',
      { layer: 'labels', from: 5.5, to: 9, only: is('kind', 'province') },
      { size: growing(5, 11, 9, 16), colour: colours.faintText },
    ),
    text('small-town-names', { layer: 'labels', from: 8.5, only: town(3) }, { size: 12 }),
    text('town-names', { layer: 'labels', from: 6.5, only: town(2) }, { size: growing(6, 11, 12, 15) }),
    text(
      'city-names',
      { layer: 'labels', from: 3.5, to: 12, only: town(1) },
      { size: growing(4, 11, 10, 18), colour: colours.strongText },
    ),
    text('country-names', { layer: 'labels', to: 8, only: is('kind', 'country') }, { size: 13 }),
    text('sea-names', { layer: 'labels', to: 9, only: is('kind', 'sea') }, { size: 14, colour: colours.waterText }),
  ],
});
