import { useMemo } from 'react';
import { UNDER_MARKS } from '../browser/browserMap.web';
import type { ShapeLayerProps } from '../types';
import { shapeLayers, shapesToGeoJson } from './layers';
import { useMapLayers } from './useMapLayers.web';

export function ShapeLayer({ shapes, onPress }: ShapeLayerProps) {
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  useMapLayers(data, shapeLayers, onPress, UNDER_MARKS);
  return null;
}
