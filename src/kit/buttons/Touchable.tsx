import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  style?: StyleProp<ViewStyle>;
  /** For one that stays down until it is pressed again, such as a like. */
  'aria-pressed'?: boolean;
  /** How opaque it is while pressed. */
  activeOpacity?: number;
  /** How far outside its edges a touch still counts. */
  hitSlop?: number;
  /**
   * Ignores the second tap of a double tap. For buttons that send something or leave the page: if the server answers
   * between the taps, the second one would send again, undo the change, or press a button of the next page.
   */
  ignoresDoubleTap?: boolean;
  children?: ReactNode;
}

/** The most time, in milliseconds, and distance, in pixels, between the two taps of a double tap. */
const DOUBLE_TAP = { time: 500, distance: 60 };

let lastPress = { time: 0, x: 0, y: 0, ignoresDoubleTap: false };

/** Records a press. Returns whether it is the second tap of a double tap whose first button had `ignoresDoubleTap`. */
function isSecondTap(event: GestureResponderEvent, ignoresDoubleTap: boolean) {
  const { timestamp, pageX: x = 0, pageY: y = 0 } = event.nativeEvent ?? {};
  // On phones, `event.timeStamp` is the time when the event was handled, which is late while the app is busy.
  const time = timestamp ?? event.timeStamp;
  const before = lastPress;
  // `abs`, since the times of a screen reader's presses come from another clock.
  const isSoon = Math.abs(time - before.time) < DOUBLE_TAP.time;
  const isIgnored = before.ignoresDoubleTap && isSoon && Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance;
  lastPress = { time, x, y, ignoresDoubleTap: isIgnored || ignoresDoubleTap };
  return isIgnored;
}

/** The base of every button of the kit. It fades while it is pressed, and has the role of a button. */
export function Touchable({
  style,
  'aria-pressed': isDown,
  activeOpacity = 0.6,
  role = 'button',
  hitSlop = 0,
  ignoresDoubleTap = false,
  onPress,
  children,
  ...rest
}: TouchableProps) {
  const press = (event: GestureResponderEvent) => {
    if (!isSecondTap(event, ignoresDoubleTap)) onPress?.(event);
  };
  return (
    <Pressable
      role={role}
      // Android ignores `aria-pressed`. With `aria-checked`, TalkBack says whether the button is on.
      {...(Platform.OS === 'web' ? { 'aria-pressed': isDown } : { 'aria-checked': isDown })}
      hitSlop={hitSlop}
      {...rest}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      {children}
      {/* A browser ignores `hitSlop`. There an invisible child that is larger than the button takes these presses. */}
      {Platform.OS === 'web' && hitSlop > 0 && (
        <View style={{ position: 'absolute', top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop }} />
      )}
    </Pressable>
  );
}
