import type { ReactNode } from 'react';
import { useMemo } from 'react';
import type { ShapeLayerProps } from '../types';
import { shapeLayers, shapesToGeoJson } from './layers';
import { MapLayers } from './MapLayers';

export function ShapeLayer({ shapes, onPress }: ShapeLayerProps): ReactNode {
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  return <MapLayers data={data} looks={shapeLayers} onPress={onPress} />;
}
