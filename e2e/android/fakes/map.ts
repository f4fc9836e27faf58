import type { FeatureCollection } from 'geojson';
import { type View, withDescendants } from '../runtime/fabric';
import { emitters, type Fake, ignored } from './fake';

const MAP = 'MLRNMapView';

type Stop = { center: [number, number]; zoom: number; duration?: number };

const camera: Fake = ({ fabric, clock }) => {
  const mapOf = (tag: number) =>
    fabric.views.find((view) => view.name === MAP && withDescendants([view]).some((part) => part.tag === tag));
  return {
    async setStop(tag: number, { center, zoom, duration = 0 }: Stop) {
      clock.after(duration, () => {
        const map = mapOf(tag);
        if (map) fabric.send(map, 'RegionDidChange', { center, zoom, userInteraction: false });
      });
    },
  };
};

const mapView: Fake = ({ fabric }) => {
  fabric.onMount(MAP, (map) => fabric.send(map, 'DidFinishLoadingMap'));
  return {};
};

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
