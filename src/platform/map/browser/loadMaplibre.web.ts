import { MAP_FONT } from '../style';

export type Maplibre = typeof import('maplibre-gl');

let library: Promise<Maplibre> | undefined;

async function load(): Promise<Maplibre> {
  // Letters are drawn once and kept, so their font has to be there before the first of them.
  const font = document.fonts?.load(`12px ${MAP_FONT}`).catch(() => undefined);
  const maplibre = await import('maplibre-gl');
  maplibre.setWorkerUrl('/maplibre-gl-worker.mjs');
  maplibre.setRTLTextPlugin(new URL('/map-rtl-text.mjs', location.href).href, false).catch(console.error);
  // The threads that prepare the map's tiles start before there is a map.
  maplibre.prewarm();
  await font;
  return maplibre;
}

/** The map library, a megabyte that comes with the first map. */
export function loadMaplibre(): Promise<Maplibre> {
  library ??= load().catch((error) => {
    library = undefined;
    throw error;
  });
  return library;
}
