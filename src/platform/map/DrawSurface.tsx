import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MapPoint } from '../../reference/places/geo';
import type { MapProps } from './types';

interface DrawSurfaceProps {
  pointAt: (x: number, y: number) => MapPoint | undefined;
  onDraw: MapProps['onDraw'];
}

/** Covers a map in draw mode, and converts the path of a finger into coordinates. */
export function DrawSurface({ pointAt, onDraw }: DrawSurfaceProps) {
  const stroke = useRef<MapPoint[]>([]);
  const finger = useRef({ id: '', left: 0, top: 0 });

  // `locationX` is relative to this view only at the start of a touch. Later, Android measures from the view under the
  // finger.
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

// Otherwise a browser would scroll the page.
const web = { touchAction: 'none', cursor: 'crosshair' } as object as ViewStyle;

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, ...web },
});
