import type { ImageSourcePropType } from 'react-native';
import { loadMaplibre } from './browser/loadMaplibre.web';
import { preloadPicture } from './layers/pictures.web';

/**
 * Fetches the map library, and the pictures that the map will show, before the page that needs them is rendered. A
 * failure is ignored here: the map fetches again, and reports what fails then.
 */
export function preloadMap(pictures: readonly ImageSourcePropType[] = []): void {
  loadMaplibre().catch(() => undefined);
  for (const picture of pictures) preloadPicture(picture).catch(() => undefined);
}
