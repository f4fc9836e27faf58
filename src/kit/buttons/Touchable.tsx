import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  style?: StyleProp<ViewStyle>;
  /** How opaque it is while pressed. */
  activeOpacity?: number;
  /** How far beside it a finger still meets it. */
  hitSlop?: number;
  children?: ReactNode;
}

/** What every button of the kit is made of: it fades while pressed and says that it is a button. */
export function Touchable({
  style,
  activeOpacity = 0.6,
  role = 'button',
  hitSlop = 0,
  children,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      role={role}
      hitSlop={hitSlop}
      {...rest}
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
