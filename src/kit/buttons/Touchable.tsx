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
  /** How far beside it a finger still meets it. */
  hitSlop?: number;
  /**
   * For one that sends or leaves the page: a quick server has answered before the second tap of a double one, which
   * would send again, take it back, or press what lies in its place on the next page.
   */
  ignoresDoubleTap?: boolean;
  children?: ReactNode;
}

/** How soon a second tap follows the first, in milliseconds, and how near to it, in pixels. */
const DOUBLE_TAP = { time: 500, distance: 60 };

let lastPress = { time: 0, x: 0, y: 0, ignoresDoubleTap: false };

/** Notes a press, and tells whether it is the second tap on a button that ignores it, whichever lies there by now. */
function isSecondTap(event: GestureResponderEvent, ignoresDoubleTap: boolean) {
  const { timestamp, pageX: x = 0, pageY: y = 0 } = event.nativeEvent ?? {};
  // A phone's touch knows its own time; the event has that of its handling, which a busy app puts off.
  const time = timestamp ?? event.timeStamp;
  const before = lastPress;
  // A screen reader's press is timed by another clock.
  const isSoon = Math.abs(time - before.time) < DOUBLE_TAP.time;
  const isIgnored = before.ignoresDoubleTap && isSoon && Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance;
  lastPress = { time, x, y, ignoresDoubleTap: isIgnored || ignoresDoubleTap };
  return isIgnored;
}

/** What every button of the kit is made of: it fades while pressed and says that it is a button. */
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
      // Android ignores `aria-pressed`. By `aria-checked` TalkBack says whether the button is on.
      {...(Platform.OS === 'web' ? { 'aria-pressed': isDown } : { 'aria-checked': isDown })}
      hitSlop={hitSlop}
      {...rest}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      {children}
      {/* The browser knows no such margin: there a child that nobody sees stands out over the edges. */}
      {Platform.OS === 'web' && hitSlop > 0 && (
        <View style={{ position: 'absolute', top: -hitSlop, right: -hitSlop, bottom: -hitSlop, left: -hitSlop }} />
      )}
    </Pressable>
  );
}
