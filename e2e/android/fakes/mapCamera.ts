import { withDescendants } from '../runtime/fabric';
import type { Fake } from './fake';

const MAP = 'MLRNMapView';

type Stop = { center: [number, number]; zoom: number; duration?: number };

export const camera: Fake = ({ fabric, clock }) => {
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

export const mapView: Fake = ({ fabric }) => {
  fabric.onMount(MAP, (map) => fabric.send(map, 'DidFinishLoadingMap'));
  return {};
};
