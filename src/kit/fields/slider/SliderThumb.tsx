import { useState } from 'react';
import { type AccessibilityActionEvent, Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { useLatest } from '../../../platform/useLatest';
import { colors } from '../../theme/colors';

export const TOUCH_SIZE = 44;

interface SliderThumbProps {
  /** Distance of its middle from the left end of the track. */
  x: Animated.Value;
  label: string;
  min: number;
  max: number;
  value: number;
  valueText: string;
  onGrab: () => void;
  /** Gets the distance from where the drag began. */
  onDrag: (distance: number) => void;
  onDrop: () => void;
  /** The drag is cancelled, since the finger scrolls the page. */
  onLose: () => void;
  /** Moves it by so many options; `Infinity` goes to the end. */
  onStep: (options: number) => void;
}

const stepOfKey: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

export function SliderThumb(props: SliderThumbProps) {
  const { x, label, min, max, value, valueText, onStep } = props;
  const latest = useLatest(props);

  const [responder] = useState(() =>
    PanResponder.create({
      // A finger that moves up or down scrolls the page. A browser detects that by itself. There the thumb takes the
      // touch at its start, since a fast mouse has already left it at the first move.
      onStartShouldSetPanResponder: () => Platform.OS === 'web',
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 2 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: (_, { dx, dy }) => Math.abs(dy) >= Math.abs(dx),
      onPanResponderGrant: () => latest.current.onGrab(),
      onPanResponderMove: (_, { dx }) => latest.current.onDrag(dx),
      onPanResponderRelease: () => latest.current.onDrop(),
      onPanResponderTerminate: () => latest.current.onLose(),
    }),
  );

  const keyboard = {
    onKeyDown(event: { key: string; preventDefault: () => void }) {
      const step = stepOfKey[event.key];
      if (!step) return;
      event.preventDefault();
      onStep(step);
    },
  };

  return (
    <Animated.View {...responder.panHandlers} style={[styles.place, { transform: [{ translateX: x }] }]}>
      <View
        // It takes the touch until the direction is known. Otherwise, with the keyboard open, the page would keep it.
        onStartShouldSetResponder={() => Platform.OS !== 'web'}
        {...keyboard}
        accessible
        tabIndex={0}
        role="slider"
        aria-label={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        style={styles.touch}
      >
        <View style={styles.circle} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: -TOUCH_SIZE / 2, top: 0 },
  touch: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    borderRadius: TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    userSelect: 'none',
    cursor: 'pointer',
    ...Platform.select({ web: { touchAction: 'pan-y' } }),
  },
  circle: {
    width: 25,
    height: 25,
    borderRadius: 12.5,
    borderWidth: 1,
    borderColor: colors.blue,
    backgroundColor: colors.lightBlue,
  },
});
