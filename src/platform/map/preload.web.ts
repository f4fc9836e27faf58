import type { ImageSourcePropType } from 'react-native';
import { loadMaplibre } from './browser/loadMaplibre.web';
import { preloadPicture } from './layers/pictures.web';

/**
 * Loads the map library, and the pictures that the map will show, before the page that needs them is rendered. Failures
 * are ignored here, since the map loads them again and then reports what fails.
 */
export function preloadMap(pictures: readonly ImageSourcePropType[] = []): void {
  loadMaplibre().catch(() => undefined);
  for (const picture of pictures) preloadPicture(picture).catch(() => undefined);
}
