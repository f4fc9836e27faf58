/*
 * Shows two counters of an advertisement in one bar: matching requests and visits. Both are drawn
 * by the same helper and come straight from the advertisement, so the bar changes when a newer
 * copy of it is passed in.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent, type IconName } from '../../../kit/pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { SectionProps } from './sections';

/**
 * One side of the bar. The count is printed as it is, so 0 appears as a number and doesn't hide
 * the half. The spaces around the word are part of the text passed in.
 */
function Half({ icon, count, word }: { icon: IconName; count: number; word: string }) {
  return (
    <View style={styles.half}>
      <IconComponent name={icon} size={18} color={colors.dark} style={styles.icon} />
      <PersianTextMediumComponent style={styles.count}>{count}</PersianTextMediumComponent>
      <PersianTextRegularComponent style={styles.word}>{word}</PersianTextRegularComponent>
    </View>
  );
}

/** How many people looked at the home, and how many are looking for one like it. */
export const VisitRateBoxComponent = ({ advertisement }: SectionProps) => (
  <View style={styles.bar}>
    <Half icon="matching" count={advertisement.matched_request_count} word=" درخواست " />
    <PersianTextRegularComponent style={styles.separator}> | </PersianTextRegularComponent>
    <Half icon="chart" count={advertisement.visited_count} word=" بازدید" />
  </View>
);

/**
 * Both halves have flex 1, which keeps the separator in the middle even if one count has more
 * digits than the other.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    marginHorizontal: 15,
    marginBottom: 10,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  half: { flex: 1, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center' },
  icon: { marginLeft: 8 },
  count: { fontSize: 13, color: '#2E3440' },
  word: { fontSize: 12, color: colors.dark },
  separator: { color: colors.lightGray },
});
