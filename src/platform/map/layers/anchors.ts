import type { BackgroundLayerSpecification } from '@maplibre/maplibre-react-native';

/** Empty layers that fix the order, whatever is mounted first: base map, shapes, marks, the user's position. */
export const UNDER_SHAPES = 'under shapes';
export const UNDER_MARKS = 'under marks';
export const OVER_MARKS = 'over marks';

export const anchors = [UNDER_SHAPES, UNDER_MARKS, OVER_MARKS].map(
  (id) => ({ id, type: 'background', layout: { visibility: 'none' } }) satisfies BackgroundLayerSpecification,
);
