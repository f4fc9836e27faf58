import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** How opaque it is while pressed. */
  activeOpacity?: number;
}

/** What every button of the kit is made of: it fades while pressed and says that it is a button. */
export function Touchable({ style, activeOpacity = 0.6, role = 'button', ...rest }: TouchableProps) {
  return <Pressable role={role} {...rest} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />;
}
