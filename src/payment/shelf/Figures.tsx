/*
 * Lays out pairs of texts as equal columns, with `valueLine` choosing whether the upper or the
 * lower text is emphasised. If it is neither, both keep the plain style.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { tones } from '../look';
import type { CardContent } from './cards';

/** The quantities of a package, side by side. */
export function Figures({ figures = [], valueLine }: Pick<CardContent, 'figures' | 'valueLine'>) {
  // The lower text is the key, so it must differ between the figures of one card.
  return (
    <View style={styles.row}>
      {figures.map(([above, below], position) => (
        <View key={below} style={[styles.figure, position > 0 && styles.divided]}>
          <Text.Small style={valueLine === 'above' && styles.count}>{above}</Text.Small>
          <Text.Small style={valueLine === 'below' && styles.allowance}>{below}</Text.Small>
        </View>
      ))}
    </View>
  );
}

/**
 * With `row-reverse` a column's right edge faces the one before it, so the divider is a right
 * border and the first column has none.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: tones.rule },
  figure: { flex: 1 },
  divided: { borderRightWidth: 1, borderRightColor: tones.rule },
  count: { fontSize: 17 },
  allowance: { fontSize: 13, color: '#00B5FF' },
});
