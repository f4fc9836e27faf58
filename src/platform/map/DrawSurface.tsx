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
  const finger = useRef({ id: '', left: 0, top: 0 });

  // Only here is a touch's location counted from the surface: later Android counts from whatever is under the finger.
  const begin = ({ nativeEvent: { identifier, pageX, pageY, locationX, locationY } }: GestureResponderEvent) => {
    finger.current = { id: identifier, left: pageX - locationX, top: pageY - locationY };
    stroke.current = [];
    onDraw?.([], false);
  };
  const draw = ({ nativeEvent }: GestureResponderEvent) => {
    const { id, left, top } = finger.current;
    const touch = nativeEvent.changedTouches.find(({ identifier }) => identifier === id);
    const point = touch && pointAt(touch.pageX - left, touch.pageY - top);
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
      onResponderGrant={begin}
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
