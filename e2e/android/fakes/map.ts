import type { FeatureCollection } from 'geojson';
import type { View } from '../runtime/fabric';
import { emitters, type Fake, ignored } from './fake';
import { camera, mapView } from './mapCamera';

export const mapModules: Record<string, Fake> = {
  MLRNCameraModule: camera,
  MLRNGeoJSONSourceModule: () => ({}),
  MLRNLocationModule: (runtime) => ({ ...ignored('start', 'stop'), ...emitters(runtime, 'onUpdate') }),
  MLRNLogModule: (runtime) => emitters(runtime, 'onLog'),
  MLRNMapViewModule: mapView,
  MLRNNetworkModule: () => ({}),
  MLRNOfflineModule: () => ({}),
  MLRNStaticMapModule: () => ({}),
  MLRNTransformRequestModule: () => ({}),
  MLRNVectorSourceModule: () => ({}),
};

/** The marks and shapes on the maps among the views, each with the source that a press on it goes to. */
export const featuresOnMap = (views: View[]) =>
  views
    .filter(({ name }) => name === 'MLRNGeoJSONSource')
    .flatMap((source) => {
      const { features }: FeatureCollection = JSON.parse(String(source.props.data));
      return features.map((feature) => ({ source, feature }));
    });
