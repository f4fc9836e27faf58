/*
 * Draws shapes on the native map, under the marks, by handing their GeoJSON to `MapLayers`.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import type { ShapeLayerProps } from '../types';
import { UNDER_MARKS } from './anchors';
import { shapeLayers, shapesToGeoJson } from './layers';
import { MapLayers } from './MapLayers';

export function ShapeLayer({ shapes, onPress }: ShapeLayerProps): ReactNode {
  // Memoised, so that a render with the same shapes keeps the same data.
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  return <MapLayers data={data} looks={shapeLayers} beforeId={UNDER_MARKS} onPress={onPress} />;
}
