/*
 * Lays out the text of a review for both the card in a list and the page of its own. The writer's
 * name and the date come first, then the service with the overall stars, then the comment if there
 * is one. The optional props shorten the text and make room for a menu button that the parent
 * draws over it.
 */
import { StyleSheet, View } from 'react-native';
import { RatingStarsComponent } from '../../kit/cards/RatingStarsComponent';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { toJalali } from '../../rules/dates';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { fullName } from '../../rules/names';
import type { Review } from '../types';
import { ProvidedServiceCatalogue } from './tables';

/**
 * `lines` also limits the service: with 3, the comment gets three lines and the service two. Left
 * out, it is undefined for both, and neither is cut.
 */
interface BodyProps {
  /**
   * A description that is null or empty leaves no row. `!!` turns an empty string into false,
   * since React Native can't render a bare string outside a text component.
   */
  review: Review;
  /** The most lines that the comment may take. */
  lines?: number;
  /** Leaves the lower left corner to a button. */
  hasCorner?: boolean;
}

/** Who wrote a review, when, about what, and what they said. */
export const BodyComponent = ({ review, lines, hasCorner }: BodyProps) => (
  <>
    <View style={styles.row}>
      <PersianTextMediumComponent numberOfLines={1} style={styles.name}>
        {fullName(review.user)}
      </PersianTextMediumComponent>
      <PersianTextRegularComponent style={styles.date}>{toJalali(review.published_at)}</PersianTextRegularComponent>
    </View>
    <View style={styles.row}>
      <PersianTextRegularComponent numberOfLines={lines && 2} style={styles.service}>
        {`به من در ${readFromObjectDictionary(review.provided_service.title, ProvidedServiceCatalogue)} کمک کرد`}
      </PersianTextRegularComponent>
      <RatingStarsComponent value={review.overall_rate} />
    </View>
    {!!review.description && (
      <PersianTextRegularComponent numberOfLines={lines} style={[styles.comment, hasCorner && styles.besideCorner]}>
        {review.description}
      </PersianTextRegularComponent>
    )}
  </>
);

/**
 * In a card with a padding of 12, `besideCorner` starts the comment 12 + 28 = 40 from the left
 * edge. The menu icon, 16 wide in the middle of a 44 wide button, ends at 30.
 */
const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 13, textAlign: 'right', color: '#2E3440' },
  date: { fontSize: 11, color: colors.dark },
  service: { flex: 1, fontSize: 11, lineHeight: 17, textAlign: 'right', color: colors.blue },
  comment: {
    marginTop: 4,
    fontSize: 12,
    lineHeight: 21,
    textAlign: 'right',
    writingDirection: 'rtl',
    color: colors.dark,
  },
  besideCorner: { marginLeft: 28 },
});
