import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import type { FeatureCollection } from 'geojson';
import { useId, useMemo } from 'react';
import { usePressTarget } from './LayerHost';
import type { LayerLook } from './layers';
import type { PressTarget } from './presses';

interface MapLayersProps {
  data: FeatureCollection;
  looks: readonly LayerLook[];
  beforeId: string;
  onPress: PressTarget['onPress'];
}

/** Draws one source in the given looks, under the layer `beforeId`. */
export function MapLayers({ data, looks, beforeId, onPress }: MapLayersProps) {
  const source = useId();
  const layers = useMemo(() => looks.map((look, index) => ({ ...look, id: `${source} ${index}` })), [source, looks]);
  usePressTarget({ layers, onPress });
  // Memoised, since new children make the source render, and it serialises all of its data each time.
  const children = useMemo(
    () => layers.map((layer) => <Layer key={layer.id} {...layer} beforeId={beforeId} />),
    [layers, beforeId],
  );
  return <GeoJSONSource data={data}>{children}</GeoJSONSource>;
}
