/*
 * Shows six counts of a home in two rows of three. The table `rows` decides which count stands
 * where and under which label, and the component only walks through it, so a new count needs just
 * a new entry there. The dash depends on the whole `statistics` object: when it is missing, all
 * cells show a dash, but a count of 0 is shown as 0.
 */
import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { SectionProps } from '../profile/sections/sections';
import type { Advertisement } from '../types';

/**
 * The record may lack its statistics, and `keyof` needs the type without that case to yield the
 * names of the counts. A misspelt name in the table then fails to compile.
 */
type Statistics = NonNullable<Advertisement['statistics']>;

/** From the right. */
const rows: [count: keyof Statistics, label: string][][] = [
  [
    ['visited_today', 'امروز'],
    ['visited_this_week', 'هفته گذشته'],
    ['visited_total', 'کل بازدیدها'],
  ],
  [
    ['matched_count', 'پیشنهاد شده'],
    ['liked_count', 'نشان شده'],
    ['searched_count', 'جستجو شده'],
  ],
];

/** How often a home was seen, found and liked. */
export const ManageAdvertisementSeenAverageComponent = ({ advertisement: { statistics } }: SectionProps) => (
  <View style={styles.section}>
    <PersianTextMediumComponent role="heading" style={styles.title}>
      آمار بازدید و جستجو
    </PersianTextMediumComponent>
    {rows.map((row) => (
      <View key={row[0][0]} style={styles.row}>
        {row.map(([count, label], place) => (
          <View key={count} style={[styles.cell, place > 0 && styles.divided]}>
            <PersianTextMediumComponent numberOfLines={1} style={styles.value}>
              {statistics ? statistics[count] : '-'}
            </PersianTextMediumComponent>
            <PersianTextRegularComponent numberOfLines={1} style={styles.label}>
              {label}
            </PersianTextRegularComponent>
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Cells after the first get a line on their right edge, so three cells have two lines between them
 * and none on the outside.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: 15 },
  title: { marginVertical: 8, fontSize: 13, textAlign: 'right', color: colors.dark },
  row: {
    marginBottom: 10,
    paddingVertical: 12,
    flexDirection: 'row-reverse',
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  cell: { flex: 1, paddingHorizontal: 6, alignItems: 'center', gap: 4 },
  divided: { borderRightWidth: 1, borderRightColor: colors.lightGray },
  value: { fontSize: 16, color: '#2E3440' },
  label: { fontSize: 11, color: colors.dark },
});
