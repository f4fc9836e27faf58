/*
 * Turns shapes into GeoJSON and hands them to `MapLayers` with their looks.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import { shapeLayers, shapesToGeoJson } from './layers';
import { MapLayers } from './MapLayers';
import type { ShapeLayerProps } from './types';

export function ShapeLayer({ shapes, onPress, stopsPress = true }: ShapeLayerProps): ReactNode {
  // Compares the array by identity, so shapes changed in place aren't noticed.
  const data = useMemo(() => shapesToGeoJson(shapes), [shapes]);
  return <MapLayers data={data} looks={shapeLayers} onPress={onPress} stopsPress={stopsPress} />;
}
