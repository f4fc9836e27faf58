import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { Touchable, type TouchableProps } from '../../kit/Touchable';
import { PersianTextMediumComponent } from '../../kit/texts';

export const WideButton = ({ text, style, ...rest }: TouchableProps & { text: string }) => (
  <Touchable {...rest} style={[styles.button, style]}>
    <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    height: 46,
    marginHorizontal: 15,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: colors.blue,
  },
  text: { fontSize: 13, color: colors.white },
});
