import { Image, StyleSheet } from 'react-native';
import { MapMarker } from '../../platform/map/MapMarker';
import type { MapPoint } from '../../reference/places/geo';
import { type PinLook, pinPicture } from './pins';

interface MarkerProps extends PinLook {
  coordinates: MapPoint;
  onPress?: () => void;
}

/** The pin of one advertisement. A press on it doesn't count as a press on the map. */
export function Marker({ coordinates, onPress = () => {}, ...look }: MarkerProps) {
  return (
    <MapMarker point={coordinates} onPress={onPress} label="آگهی">
      <Image source={pinPicture(look)} style={styles.pin} />
    </MapMarker>
  );
}

const styles = StyleSheet.create({ pin: { width: 40, height: 40 } });
