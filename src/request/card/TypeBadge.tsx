import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';

/** The type of a request or of a home as a pill; without a colour it is outlined, for a coloured ground. */
export const TypeBadge = ({ badge, color }: { badge: string; color?: string }) => (
  <View style={[styles.pill, color ? { backgroundColor: color } : styles.outlined]}>
    <PersianTextMediumComponent style={styles.text}>{badge}</PersianTextMediumComponent>
  </View>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, borderRadius: 12 },
  outlined: { borderWidth: 1, borderColor: colors.white },
  text: { fontSize: 11, lineHeight: 22, color: colors.white },
});
