/*
 * Draws the small rounded text button that the tiles use for choosing, switching and dropping
 * pictures. It keeps no state: a switch gets `isOn` from its parent and reports only the press.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

interface TileButtonProps {
  text: string;
  /** For a button that switches something: filled while that is on. */
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A small button on a picture. */
export function TileButton({ text, isOn, style, onPress }: TileButtonProps) {
  // The button is 30 high; a `hitSlop` of 7 above and below makes 44 touchable. The caller's style
  // comes last and so can place the button.
  return (
    <Touchable hitSlop={7} onPress={onPress} style={[styles.button, isOn && styles.on, style]}>
      <PersianTextMediumComponent style={[styles.text, isOn && { color: colors.white }]}>
        {text}
      </PersianTextMediumComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  on: { backgroundColor: colors.blue },
  text: { fontSize: 11, color: colors.dark },
});
