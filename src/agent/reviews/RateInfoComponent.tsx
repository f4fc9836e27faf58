/*
 * Sums up an agent's rates: a ring with the overall average and stars below it, a bar for each
 * shown criterion, and two counts at the bottom. All values come from the agent record and nothing
 * is computed from single reviews, so the numbers change when the agent is loaded again. The
 * criteria and their order come from `shownCriteria`, which the rates of a single review use too.
 */
import { StyleSheet, View } from 'react-native';
import { RatingStarsComponent } from '../../kit/cards/RatingStarsComponent';
import { TextCells } from '../../kit/profile/TextCells';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { AgentProps } from '../actions';
import { shownCriteria } from './tables';

/** The average rates of all reviews of an agent, and the number of reviews. Without any, all rates are 0. */
export const RateInfoComponent = ({ agent }: AgentProps) => (
  <>
    <View style={styles.summary}>
      <View style={styles.average}>
        <View style={styles.ring}>
          <PersianTextMediumComponent style={styles.rate}>{agent.average_overall_rate ?? 0}</PersianTextMediumComponent>
          <PersianTextRegularComponent style={styles.outOf}>از ۵</PersianTextRegularComponent>
        </View>
        <RatingStarsComponent value={agent.average_overall_rate ?? 0} starsNumber={false} />
      </View>
      <View style={styles.criteria}>
        {shownCriteria.map(({ field, title }) => {
          // The key is built from the criterion: `rate_of_law_knowledge` reads
          // `average_rate_of_law_knowledge`. A new criterion therefore needs an average of that
          // name on the agent.
          const average = agent[`average_${field}`] ?? 0;
          // Each star is 20 percent of the track, so an average of 3.5 fills 70 percent and 5
          // fills it all. The bar has no text of its own, so the label gives the title and the
          // number to screen readers.
          return (
            <View key={field} style={styles.criterion}>
              <PersianTextRegularComponent style={styles.title}>{title}</PersianTextRegularComponent>
              <View role="img" aria-label={`${title} ${average} از ۵`} style={styles.track}>
                <View style={[styles.filled, { width: `${average * 20}%` }]} />
              </View>
            </View>
          );
        })}
      </View>
    </View>
    <TextCells
      texts={[`${agent.number_of_reviews ?? 0} نظر ثبت شده`, `${agent.number_of_deleted_reviews ?? 0} نظر پاک شده`]}
    />
  </>
);

/**
 * `alignItems: 'flex-end'` in the track makes the bar grow from the right, in the reading
 * direction. The title keeps its width of 114 while the track may shrink below 100 on a narrow
 * screen, so the titles stay aligned.
 */
const styles = StyleSheet.create({
  summary: { marginVertical: 8, flexDirection: 'row-reverse', alignItems: 'center', gap: 16 },
  average: { alignItems: 'center', gap: 8 },
  ring: {
    width: 70,
    height: 70,
    borderRadius: 35,
    borderWidth: 2,
    borderColor: colors.green,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rate: { minHeight: 28, fontSize: 20, lineHeight: 28, color: colors.green },
  outOf: { fontSize: 11, lineHeight: 16, color: colors.dark },
  criteria: { flex: 1, gap: 6 },
  criterion: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  title: { width: 114, flexShrink: 0, fontSize: 12, lineHeight: 20, textAlign: 'right', color: colors.dark },
  track: {
    width: 100,
    height: 6,
    flexShrink: 1,
    borderRadius: 3,
    overflow: 'hidden',
    alignItems: 'flex-end',
    backgroundColor: '#E0E6ED',
  },
  filled: { height: 6, borderRadius: 3, backgroundColor: colors.green },
});
