import { StyleSheet, View } from 'react-native';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { ACCENT } from './looks';
import { TypeBadge } from './TypeBadge';

interface KindRowProps {
  badge: string;
  color: string;
  /** The estate types and applications. */
  kinds: string;
  /** At the left end. */
  note?: string;
  /** The texts that a screen reader says for the red dots, one for each thing that the user has not seen yet. */
  dots?: (string | false)[];
}

/** The first row on the white half of a card. */
export const KindRow = ({ badge, color, kinds, note, dots = [] }: KindRowProps) => (
  <View style={styles.row}>
    <View style={styles.dots}>
      {dots.map((label) => (label ? <View key={label} role="img" aria-label={label} style={styles.dot} /> : null))}
    </View>
    <TypeBadge badge={badge} color={color} />
    <PersianTextRegularComponent numberOfLines={1} style={[styles.text, styles.kinds]}>
      {kinds}
    </PersianTextRegularComponent>
    {!!note && <PersianTextRegularComponent style={styles.text}>{note}</PersianTextRegularComponent>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  dots: { position: 'absolute', right: -11, gap: 3 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: ACCENT },
  text: { fontSize: 12, color: colors.dark },
  kinds: { flex: 1, textAlign: 'right' },
});
