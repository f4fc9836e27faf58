/*
 * Draws a small round map in the bottom right corner, centred on the first known position of the
 * device, with a caption that follows the mode. The dots lie inside the map and move with its
 * projection, while the cone of `Compass` is laid over it. Nothing is shown until there is a
 * position.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { MapView } from '../../platform/map/Map';
import { values } from '../../rules/limits';
import { useAr } from '../generation';
import { Compass } from './Compass';
import { MapMarkersComponent } from './MapMarkersComponent';

const { circleSize } = values.ar;
/**
 * 0.01 degrees of latitude are about 1.1 kilometres, which leaves room for 500 metres on either
 * side of the centre.
 */
const SPAN = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/**
 * The keys must match the values of `status.mode`, which picks the caption.
 */
const captions = { advertisements: 'املاک تا شعاع ۵۰۰ متری شما', agencies: 'مشاورین تا شعاع ۵۰۰ متری شما' };

function FooterTextComponent() {
  const mode = useAr((ar) => ar.status.mode);
  return (
    <View style={styles.caption}>
      <Text.ExtraSmall color={colors.white}>{captions[mode]}</Text.ExtraSmall>
    </View>
  );
}

/** The surroundings from above, north at the top, with a cone where the camera looks. */
export function ArMiniMapComponent() {
  const device = useAr((ar) => ar.status.initial_position);
  if (!device) return null;
  return (
    <View style={styles.column}>
      <View aria-hidden style={styles.circle}>
        <MapView
          initialRegion={{ latitude: device.latitude, longitude: device.longitude, ...SPAN }}
          isMovable={false}
          isClipped
        >
          <MapMarkersComponent />
        </MapView>
        <Compass />
      </View>
      <FooterTextComponent />
    </View>
  );
}

/**
 * Touches pass through the whole column to what lies behind it. Half the size as the radius, with
 * the overflow hidden, cuts the map and the cone to a circle.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', right: 15, bottom: 15, alignItems: 'center', gap: 6, pointerEvents: 'none' },
  circle: { width: circleSize, height: circleSize, borderRadius: circleSize / 2, overflow: 'hidden' },
  caption: { borderRadius: 10, paddingHorizontal: 6, backgroundColor: colors.transparentGray },
});
