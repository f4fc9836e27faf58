/*
 * Lays out texts in cells of equal width, from right to left. A line comes before each cell but
 * the first, so three texts get two lines. The text itself is the key, so the texts of one row
 * have to differ.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** A few figures side by side, from the right, with a line between them. */
export const TextCells = ({ texts }: { texts: string[] }) => (
  <View style={styles.row}>
    {texts.map((text, place) => (
      <Fragment key={text}>
        {place > 0 && <View style={styles.line} />}
        <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', marginVertical: 8, flexDirection: 'row-reverse', alignItems: 'center' },
  line: { width: 1, height: 20, backgroundColor: '#E0E6ED' },
  text: { flex: 1, fontSize: 12, textAlign: 'center', writingDirection: 'rtl', color: colors.dark },
});
