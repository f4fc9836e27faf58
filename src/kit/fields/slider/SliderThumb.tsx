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
  /** With the distance from where it was grabbed. */
  onDrag: (distance: number) => void;
  onDrop: () => void;
  /** The finger turned out to scroll the page. */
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
      // A finger that goes up or down scrolls the page. A browser finds that out by itself, and a mouse that is fast
      // has left the thumb at its first move.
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
        // It holds the touch until that has a direction. With the keyboard open the page would take it for good.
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
