import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MapPoint } from '../../reference/places/geo';
import type { MapProps } from './types';

interface DrawSurfaceProps {
  pointAt: (x: number, y: number) => MapPoint | undefined;
  onDraw: MapProps['onDraw'];
}

/** Lies over a map in draw mode and turns the way of a finger into places. */
export function DrawSurface({ pointAt, onDraw }: DrawSurfaceProps) {
  const stroke = useRef<MapPoint[]>([]);

  const draw = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    const point = pointAt(locationX, locationY);
    if (!point) return;
    stroke.current = [...stroke.current, point];
    onDraw?.(stroke.current, false);
  };
  const finish = () => onDraw?.(stroke.current, true);

  return (
    <View
      testID="draw-surface"
      style={styles.surface}
      onStartShouldSetResponder={() => true}
      onResponderGrant={() => {
        stroke.current = [];
        onDraw?.([], false);
      }}
      onResponderMove={draw}
      onResponderRelease={finish}
      onResponderTerminate={finish}
      onResponderTerminationRequest={() => false}
    />
  );
}

// A browser would scroll the page with the finger.
const web = { touchAction: 'none', cursor: 'crosshair' } as object as ViewStyle;

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, ...web },
});
