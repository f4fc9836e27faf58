import { MAP_FONT } from '../style';

export type Maplibre = typeof import('maplibre-gl');

let library: Promise<Maplibre> | undefined;

async function load(): Promise<Maplibre> {
  // The map caches each letter that it draws, so their font has to be loaded before.
  const font = document.fonts?.load(`12px ${MAP_FONT}`).catch(() => undefined);
  const maplibre = await import('maplibre-gl');
  maplibre.setWorkerUrl('/maplibre-gl-worker.mjs');
  maplibre.setRTLTextPlugin(new URL('/map-rtl-text.mjs', location.href).href, false).catch(console.error);
  // Starts the workers that prepare the tiles before a map is created.
  maplibre.prewarm();
  await font;
  return maplibre;
}

/** Loads the map library, of about a megabyte, when the first map needs it. */
export function loadMaplibre(): Promise<Maplibre> {
  library ??= load().catch((error) => {
    library = undefined;
    throw error;
  });
  return library;
}
