/*
 * Gives full-width buttons a common look: a blue pill with centred text, which grows beyond 46 if
 * the text wraps.
 */
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';

interface WideButtonProps extends TouchableProps {
  text: string;
  textColor?: string;
}

/**
 * `style` is taken out of `rest` and put last in the list, so a caller can replace single values,
 * such as the background, and keep the others.
 */
export const WideButton = ({ text, textColor = colors.white, style, ...rest }: WideButtonProps) => (
  <Touchable {...rest} style={[styles.button, style]}>
    <PersianTextMediumComponent style={[styles.text, { color: textColor }]}>{text}</PersianTextMediumComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    paddingVertical: 4,
    paddingHorizontal: 20,
    marginHorizontal: 15,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: colors.blue,
  },
  text: { fontSize: 13, textAlign: 'center' },
});
