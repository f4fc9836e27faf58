/*
 * Draws shapes on the browser's map, under the marks. The work is done by `useMapLayers`, so
 * nothing is rendered here.
 */
import { useMemo } from 'react';
import type { ShapeLayerProps } from '../types';
import { UNDER_MARKS } from './anchors';
import { shapeLayers, shapesToGeoJson } from './layers';
import { useMapLayers } from './useMapLayers.web';

export function ShapeLayer({ shapes, onPress }: ShapeLayerProps) {
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  useMapLayers(data, shapeLayers, onPress, UNDER_MARKS);
  return null;
}
