import type { ImageSourcePropType } from 'react-native';

/** Does nothing: on a phone the map library is part of the app. */
export function preloadMap(_pictures: readonly ImageSourcePropType[] = []): void {}
