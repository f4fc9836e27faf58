/*
 * Draws a circled word between two short lines.
 */
import { StyleSheet, View } from 'react-native';
import { withRoomForText } from '../../kit/text/fontScale';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { LoginDictionary } from './texts';

/** The line with "or" between two ways to sign in. */
export function OrDivider() {
  // One size serves as width and height, so the ring stays a circle when it is enlarged for bigger
  // text. The radius of 20 is enough for a size up to 40.
  const size = withRoomForText(30);
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <PersianTextRegularComponent style={[styles.or, { width: size, height: size }]}>
        {LoginDictionary.or}
      </PersianTextRegularComponent>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The line height of 28 is the base size of 30 less the two borders, which centres the word
 * vertically.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  line: { width: 60, height: 1, backgroundColor: colors.lightGray },
  or: {
    lineHeight: 28,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 20,
    fontSize: 12,
    textAlign: 'center',
    color: colors.dark,
  },
});
