import { type ReactNode, useId } from 'react';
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
  /** For one that sends: a quick server has answered before the second tap, which would send again or take it back. */
  ignoresDoubleTap?: boolean;
  /** Buttons that follow one another in one place count as one: the second tap meets that of the next screen. */
  tapGroup?: 'foot';
  children?: ReactNode;
}

/** In milliseconds. */
const DOUBLE_TAP = 500;

let lastPress = { button: '', time: 0 };

/** Notes a press, and tells whether it follows closely on one of the same button. */
function isRepeated(button: string, event: GestureResponderEvent) {
  // A phone's touch knows its own time; the event has that of its handling, which a busy app puts off.
  const time = event.nativeEvent?.timestamp ?? event.timeStamp;
  const before = lastPress;
  lastPress = { button, time };
  // A screen reader's press is timed by another clock.
  return button === before.button && Math.abs(time - before.time) < DOUBLE_TAP;
}

/** What every button of the kit is made of: it fades while pressed and says that it is a button. */
export function Touchable({
  style,
  'aria-pressed': isDown,
  activeOpacity = 0.6,
  role = 'button',
  hitSlop = 0,
  ignoresDoubleTap,
  tapGroup,
  onPress,
  children,
  ...rest
}: TouchableProps) {
  const id = useId();
  const press = (event: GestureResponderEvent) => {
    if (!isRepeated(tapGroup ?? id, event) || !ignoresDoubleTap) onPress?.(event);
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
