import type { ImageSourcePropType } from 'react-native';

/** A phone has its map library at hand. */
export function preloadMap(_pictures: readonly ImageSourcePropType[] = []): void {}
