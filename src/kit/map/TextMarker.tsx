import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapMarker } from '../../platform/map/MapMarker';
import type { MapPoint } from '../../reference/places/geo';
import { colors, getColorByAdvertisementType } from '../theme/colors';

interface TextMarkerProps {
  coordinates: MapPoint;
  type: { title: string };
  /** The content of the bubble. */
  text?: ReactNode;
  onPress?: () => void;
}

/** A bubble in the colour of an advertisement's type. A press on it also counts as a press on the map. */
export function TextMarker({ coordinates, type, text, onPress = () => {} }: TextMarkerProps) {
  return (
    <MapMarker point={coordinates} onPress={onPress} stopsPress={false}>
      <View style={styles.marker}>
        <View style={[styles.bubble, { backgroundColor: getColorByAdvertisementType(type) }]}>{text}</View>
        <View style={styles.pointer} />
      </View>
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  bubble: {
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 100,
  },
  pointer: {
    width: 0,
    height: 0,
    borderTopWidth: 10,
    borderTopColor: colors.white,
    borderLeftWidth: 10,
    borderLeftColor: colors.transparent,
    borderRightWidth: 10,
    borderRightColor: colors.transparent,
  },
});
