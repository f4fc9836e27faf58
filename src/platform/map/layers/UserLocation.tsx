import { UserLocation as NativeUserLocation } from '@maplibre/maplibre-react-native';
import type { ReactNode } from 'react';

/** In metres. Smaller moves are ignored, since even a resting phone reports a slightly different place every second. */
const LEAST_MOVE = 5;

/** The dot at the user's position. Not animated, since the library would render it again in every frame. */
export function UserLocation(): ReactNode {
  return <NativeUserLocation animated={false} minDisplacement={LEAST_MOVE} />;
}
