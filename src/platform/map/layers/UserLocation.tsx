import { UserLocation as NativeUserLocation } from '@maplibre/maplibre-react-native';
import type { ReactNode } from 'react';

/** In metres. A phone that lies still reports a slightly different place every second. */
const LEAST_MOVE = 5;

/** The dot where the user is. It jumps from place to place: the library would glide it by rendering every frame. */
export function UserLocation(): ReactNode {
  return <NativeUserLocation animated={false} minDisplacement={LEAST_MOVE} />;
}
