/*
 * Draws a line of blue text that can be pressed, with an optional plus or minus sign, on top of
 * Touchable.
 */
import { StyleSheet } from 'react-native';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { Touchable } from './Touchable';

interface LinkButtonProps {
  /**
   * This is also what a screen reader gets, as the sign is hidden from it.
   */
  text: string;
  /** Shown before the text. */
  sign?: '+' | '−';
  onPress: () => void;
}

/** A button that looks like a link, for example to show more of a text. */
export const LinkButton = ({ text, sign, onPress }: LinkButtonProps) => (
  <Touchable hitSlop={6} style={styles.link} onPress={onPress}>
    {sign && (
      <PersianTextRegularComponent aria-hidden style={styles.sign}>
        {sign}
      </PersianTextRegularComponent>
    )}
    <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
  </Touchable>
);

/**
 * `row-reverse` puts the sign to the right of the text, where right-to-left reading starts. The
 * height of 32 and a `hitSlop` of 6 above and below give at least 44 to touch.
 */
const styles = StyleSheet.create({
  link: { minHeight: 32, alignSelf: 'center', flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  sign: { fontSize: 20, lineHeight: 26, color: colors.blue },
  text: { flexShrink: 1, fontSize: 12, textAlign: 'center', color: colors.blue },
});
