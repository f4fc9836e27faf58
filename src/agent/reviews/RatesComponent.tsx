/*
 * Shows one row of stars and a title for each entry of `shownCriteria`, in the order of that
 * table. It takes any object with the rate fields, so a whole review can be passed as it is, and
 * the overall rate is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { RatingStarsComponent } from '../../kit/cards/RatingStarsComponent';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { type Rates, shownCriteria } from './tables';

/** The rate for each criterion in one review. */
export const RatesComponent = ({ rates }: { rates: Rates }) => (
  <View style={styles.rates}>
    {shownCriteria.map(({ field, title }) => (
      <View key={field} style={styles.row}>
        <RatingStarsComponent value={rates[field]} />
        <PersianTextRegularComponent style={styles.title}>{title}</PersianTextRegularComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rates: { marginTop: 14, paddingTop: 14, gap: 8, borderTopWidth: 1, borderTopColor: '#E0E6ED' },
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 12 },
  title: { fontSize: 12, color: colors.dark },
});
