import { Animated, Pressable, StyleSheet, View } from 'react-native';

interface CompassProps {
  /** The bearing of the map's camera. */
  bearing: Animated.Value;
  onPress: () => void;
}

/** Floats in the upper right corner of a map. Its red end points north, and a press turns the map north up. */
export function Compass({ bearing, onPress }: CompassProps) {
  const rotate = bearing.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '-360deg'] });
  return (
    <Pressable role="button" aria-label="چرخاندن نقشه به سمت شمال" onPress={onPress} style={styles.dial}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <View style={[styles.needle, styles.north]} />
        <View style={[styles.needle, styles.south]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dial: {
    position: 'absolute',
    top: 15,
    right: 15,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: '#D3DBE5',
    backgroundColor: '#FFFFFF',
  },
  needle: { width: 10, borderLeftWidth: 5, borderRightWidth: 5, borderColor: 'transparent' },
  north: { borderBottomWidth: 13, borderBottomColor: '#FF3366' },
  south: { borderTopWidth: 13, borderTopColor: '#A2AABB' },
});
