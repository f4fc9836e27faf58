import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { isStrayTap } from '../../platform/strayTap';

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

function tapOf(event: GestureResponderEvent) {
  const { timestamp, pageX = 0, pageY = 0 } = event.nativeEvent ?? {};
  // A browser reports a press by keyboard as a click with this detail. It has no place, so it isn't near any other.
  const isByKey = (event as { detail?: number }).detail === 0;
  // On phones, `event.timeStamp` is the time when the event was handled, which is late while the app is busy.
  return { time: timestamp ?? event.timeStamp, x: isByKey ? Number.NaN : pageX, y: pageY };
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
  const [button] = useState(() => ({}));
  const press = (event: GestureResponderEvent) => {
    if (!isStrayTap(tapOf(event), button, ignoresDoubleTap)) onPress?.(event);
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
