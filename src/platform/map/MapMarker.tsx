/*
 * Puts React Native content at a coordinate of the native map, as a button for screen readers if
 * it has a handler.
 */
import { Marker } from '@maplibre/maplibre-react-native';
import { View } from 'react-native';
import type { MapMarkerProps } from './types';

export function MapMarker({ point, anchor = 'bottom', label, onPress, stopsPress = true, children }: MapMarkerProps) {
  return (
    <Marker
      lngLat={[point.longitude, point.latitude]}
      anchor={anchor}
      onPress={(event) => {
        // Without a handler of its own, the marker lets the press go on.
        if (onPress && stopsPress) event.stopPropagation();
        onPress?.();
      }}
    >
      <View accessible={Boolean(onPress)} accessibilityRole={onPress && 'button'} accessibilityLabel={label}>
        {children}
      </View>
    </Marker>
  );
}
