/*
 * Draws a switch whose knob slides along a thin bar. `useOwnValue` holds the state: a press sets
 * it and reports it through `onChange`, and whenever it changes, the effect slides the knob to its
 * new place.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { colors } from '../theme/colors';
import { type Follow, useOwnValue } from './useOwnValue';

/**
 * The track's width less the knob's: 35 - 16 = 19.
 */
const TRAVEL = 19;

interface ToggleSwitchProps {
  isActive?: boolean;
  /**
   * How the parent's `isActive` and the user's choice are reconciled. `Switch` passes 'differs'
   * when it has a flag and 'changed' when it has none.
   */
  follow: Follow;
  /** The name for screen readers. `children` show it on the screen. */
  label?: string;
  onChange?: (isActive: boolean) => void;
  ignoresDoubleTap?: boolean;
  children?: ReactNode;
}

/** The animated switch of both designs, its label at the right of the bar. */
export function ToggleSwitch(props: ToggleSwitchProps) {
  const { isActive = false, follow, label, onChange, ignoresDoubleTap, children } = props;
  const [isOn, setIsOn] = useOwnValue(props, isActive, follow);
  // The knob rests at the right edge, so 0 is on and -19 is off. Starting at the resting place
  // avoids a slide at the first render.
  const offset = useRef(new Animated.Value(isOn ? 0 : -TRAVEL)).current;

  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isOn ? 0 : -TRAVEL,
      duration: 100,
      easing: (time) => time,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    // Ends a slide that is still running when the state flips again, so that two don't drive the
    // same offset.
    return () => slide.stop();
  }, [isOn, offset]);

  const toggle = () => {
    setIsOn(!isOn);
    // `isOn` keeps its old value within this call, so it is negated here as well.
    onChange?.(!isOn);
  };
  const color = isOn ? colors.blue : colors.gray;

  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={label}
      hitSlop={7}
      activeOpacity={1}
      ignoresDoubleTap={ignoresDoubleTap}
      onPress={toggle}
      style={styles.touch}
    >
      {children}
      <View style={styles.track}>
        <View style={[styles.bar, { backgroundColor: color }]} />
        <Animated.View style={[styles.knob, { borderColor: color, transform: [{ translateX: offset }] }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 30, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  track: { width: 35, height: 16, justifyContent: 'center' },
  bar: { height: 3, borderRadius: 1.5 },
  knob: {
    position: 'absolute',
    right: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    backgroundColor: colors.white,
  },
});
