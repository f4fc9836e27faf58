import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import type { FeatureCollection } from 'geojson';
import type { LayerLook } from './layers';

interface MapLayersProps {
  data: FeatureCollection;
  looks: readonly LayerLook[];
  onPress?: (id: number | string) => void;
}

/** Draws one source in the given looks. */
export function MapLayers({ data, looks, onPress }: MapLayersProps) {
  return (
    <GeoJSONSource
      data={data}
      onPress={
        onPress &&
        ((event) => {
          event.stopPropagation();
          const id = event.nativeEvent.features[0]?.properties?.id;
          if (id !== undefined) onPress(id);
        })
      }
    >
      {looks.map((look, index) => (
        <Layer key={index} {...look} />
      ))}
    </GeoJSONSource>
  );
}
