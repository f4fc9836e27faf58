import { MAP_FONT } from '../style';

export type Maplibre = typeof import('maplibre-gl');

let library: Promise<Maplibre> | undefined;

/** Fetches the worker's file here, since the library loads it only once, and the map stays empty if that fails. */
async function loadWorker(): Promise<string> {
  const answer = await fetch('/maplibre-gl-worker.mjs');
  if (!answer.ok) throw new Error(`The map's worker could not be loaded: ${answer.status}`);
  return URL.createObjectURL(await answer.blob());
}

async function load(): Promise<Maplibre> {
  // The map caches each letter that it draws, so their font has to be loaded before.
  const font = document.fonts?.load(`12px ${MAP_FONT}`).catch(() => undefined);
  const [maplibre, worker] = await Promise.all([import('maplibre-gl'), loadWorker()]);
  maplibre.setWorkerUrl(worker);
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
