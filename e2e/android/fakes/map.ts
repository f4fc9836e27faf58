/*
 * Lists the map library's native modules by name. Those that return an empty object can be loaded,
 * but reading a member of them faults through `strict`.
 */
import { emitters, type Fake, ignored } from './fake';
import { camera, mapView } from './mapCamera';
import { checkMaps } from './mapLayers';
import { pictureQueries } from './mapPicture';

export const mapModules: Record<string, Fake> = {
  MLRNCameraModule: camera,
  MLRNGeoJSONSourceModule: () => ({}),
  MLRNLocationModule: (runtime) => ({
    ...ignored('start', 'stop', 'setMinDisplacement'),
    ...emitters(runtime, 'onUpdate'),
  }),
  MLRNLogModule: (runtime) => emitters(runtime, 'onLog'),
  MLRNMapViewModule: (runtime) => {
    // The checks hook into commits when this module is created, so they cover maps that are
    // committed afterwards.
    checkMaps(runtime);
    return { ...mapView(runtime), ...pictureQueries(runtime) };
  },
  MLRNNetworkModule: () => ({}),
  MLRNOfflineModule: () => ({}),
  MLRNStaticMapModule: () => ({}),
  MLRNTransformRequestModule: () => ({}),
  MLRNVectorSourceModule: () => ({}),
};
