import type { Map as GlMap } from 'maplibre-gl';
import type { Camera } from '../viewport';

let spare: { map: GlMap; styleUrl: string } | undefined;

/** Adds an element for the map, which can later be moved to another page together with the map. */
export function frameIn(element: HTMLElement): HTMLElement {
  const frame = document.createElement('div');
  Object.assign(frame.style, { position: 'absolute', inset: 0 });
  element.append(frame);
  return frame;
}

/**
 * Keeps the map of a closed page for the next page with a map, since creating one takes a second on a slow phone.
 * Layers and markers remove themselves from it when they are unmounted.
 */
export function spareMap(map: GlMap, styleUrl: string) {
  map.stop();
  map.getContainer().remove();
  spare?.map.remove();
  spare = { map, styleUrl };
}

/** Moves the kept map into this element and sets its camera. Undefined if there is none, or if it no longer draws. */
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
