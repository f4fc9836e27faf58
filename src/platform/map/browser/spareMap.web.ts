import type { Map as GlMap } from 'maplibre-gl';
import type { Camera } from '../viewport';

let spare: { map: GlMap; styleUrl: string } | undefined;

/** An element of the map's own, so that it can stand in one page after another. */
export function frameIn(element: HTMLElement): HTMLElement {
  const frame = document.createElement('div');
  Object.assign(frame.style, { position: 'absolute', inset: 0 });
  element.append(frame);
  return frame;
}

/**
 * Keeps the map of a page that was closed for the next page with a map, since making one takes a second on a slow
 * phone. Layers and markers remove themselves from it when they are unmounted.
 */
export function spareMap(map: GlMap, styleUrl: string) {
  map.stop();
  map.getContainer().remove();
  spare?.map.remove();
  spare = { map, styleUrl };
}

/** The map that was kept, if it still draws, now in this element and looking there. */
export function reuseMap(styleUrl: string, element: HTMLElement, { longitude, latitude, zoom, bearing }: Camera) {
  if (spare?.styleUrl !== styleUrl) return;
  const { map } = spare;
  spare = undefined;
  if (map.getCanvas().getContext('webgl2')?.isContextLost() !== false) {
    map.remove();
    return;
  }
  element.append(map.getContainer());
  map.resize();
  map.jumpTo({ center: [longitude, latitude], zoom, bearing });
  return map;
}
