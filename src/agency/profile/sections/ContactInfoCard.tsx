/*
 * Draws one phone number as a button: a press dispatches `contactBy` with the mode 'normal' and
 * the number exactly as it was given. The same text is displayed and put into the accessibility
 * label, and nothing here checks or reformats it.
 */
import { StyleSheet, View } from 'react-native';
import { contactBy } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

/** A number to call, in one of two columns. */
export function ContactInfoCard({ number }: { number: string }) {
  const dispatch = useAppDispatch();
  return (
    <Touchable
      aria-label={`تماس با ${number}`}
      style={styles.card}
      onPress={() => dispatch(contactBy('normal', number))}
    >
      <PersianTextRegularComponent style={styles.number}>{number}</PersianTextRegularComponent>
      <View style={styles.ring}>
        <IconComponent name="phone" size={17} color={colors.green} />
      </View>
    </Touchable>
  );
}

/**
 * A width of 50% lets two cards fill a row of a wrapping parent, so three numbers take two rows.
 * The ring is a circle because its radius of 18 is half of its side of 36; change them together.
 */
const styles = StyleSheet.create({
  card: { width: '50%', paddingVertical: 4, flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  number: { fontSize: 12, color: colors.dark },
  ring: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
