/*
 * Hands shapes to the browser's map as GeoJSON and renders nothing itself.
 */
import { useMemo } from 'react';
import { UNDER_MARKS } from './browserMap.web';
import { shapeLayers, shapesToGeoJson } from './layers';
import type { ShapeLayerProps } from './types';
import { useMapLayers } from './useMapLayers.web';

export function ShapeLayer({ shapes, onPress, stopsPress = true }: ShapeLayerProps) {
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  // Unlike the marks, shapes are given a position among the layers.
  useMapLayers(data, shapeLayers, { onPress, stopsPress }, UNDER_MARKS);
  return null;
}
