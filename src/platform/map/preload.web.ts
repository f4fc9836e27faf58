import type { ImageSourcePropType } from 'react-native';
import { loadMaplibre } from './browser/loadMaplibre.web';
import { preloadPicture } from './layers/pictures.web';

/**
 * Fetches the map library, and the pictures that the map will show, while the page that needs them is still on its way.
 * A failure is the map's to tell.
 */
export function preloadMap(pictures: readonly ImageSourcePropType[] = []): void {
  loadMaplibre().catch(() => undefined);
  for (const picture of pictures) preloadPicture(picture).catch(() => undefined);
}
