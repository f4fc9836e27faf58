import { loadMaplibre } from './loadMaplibre.web';

/** Fetches the map library while the page that needs it is still on its way. A failure is the map's to tell. */
export function preloadMap(): void {
  loadMaplibre().catch(() => undefined);
}
