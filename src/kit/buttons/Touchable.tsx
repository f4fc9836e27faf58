import { type ReactNode, useEffect, useState } from 'react';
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
  /** For buttons that send something: a second tap on one would send again, or undo the change. */
  ignoresDoubleTap?: boolean;
  children?: ReactNode;
}

/** The most time, in milliseconds, and distance, in pixels, between the two taps of a double tap. */
const DOUBLE_TAP = { time: 500, distance: 60 };

interface Button {
  /** The number of the last press before this button appeared. */
  cameAfter: number;
  isGone: boolean;
}

let lastPress = { number: 0, button: null as Button | null, time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

/**
 * Records a press. Returns whether it is the second tap of a double tap, and hits either the same button, which ignores
 * it, or another that is there only since the first tap has opened or closed a page.
 */
function isStrayTap(event: GestureResponderEvent, button: Button, ignoresDoubleTap: boolean) {
  const { timestamp, pageX: x = 0, pageY: y = 0 } = event.nativeEvent ?? {};
  // On phones, `event.timeStamp` is the time when the event was handled, which is late while the app is busy.
  const time = timestamp ?? event.timeStamp;
  const before = lastPress;
  // `abs`, since the times of a screen reader's presses come from another clock.
  const isSoon = Math.abs(time - before.time) < DOUBLE_TAP.time;
  const isNear = Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance;
  const isOnNewPage = before.button?.isGone || button.cameAfter === before.number;
  const isStray = isSoon && (button === before.button ? ignoresDoubleTap : isNear && isOnNewPage);
  lastPress = isStray ? { ...before, time, x, y } : { number: before.number + 1, button, time, x, y };
  return isStray;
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
  const [button] = useState<Button>(() => ({ cameAfter: lastPress.number, isGone: false }));
  useEffect(() => {
    button.isGone = false;
    return () => {
      button.isGone = true;
    };
  }, [button]);
  const press = (event: GestureResponderEvent) => {
    if (!isStrayTap(event, button, ignoresDoubleTap)) onPress?.(event);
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
