/*
 * Shows a shortened review as a card that opens the review's own page when pressed. The options
 * menu lies over the card's corner, and edits go to the parent through `onEdit`. No `onDelete` is
 * passed, since a card has no page to leave after a deletion.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { canDeleteReview } from '../rights';
import type { Review } from '../types';
import { BodyComponent } from './BodyComponent';
import { OptionsButtonComponent } from './OptionsButtonComponent';
import { sendAgentReviewShowRequest } from './requests';

interface ReviewCardProps {
  review: Review;
  onEdit: (review: Review) => void;
  style?: StyleProp<ViewStyle>;
}

export function ReviewCardComponent({ review, onEdit, style }: ReviewCardProps) {
  const dispatch = useAppDispatch();
  // Tells the body to keep its text out of the corner where the menu button lies.
  const hasOptions = useAppSelector(({ auth }) => canDeleteReview(review, auth.user));
  // Passes both ids from the review, since the path of the request is built from the agent and the
  // review.
  const goToSingleReview = () => {
    dispatch(createNavigate('AgentReviewShow'));
    dispatch(sendAgentReviewShowRequest(review.agent_id, review.id));
  };
  // The menu is a sibling of the touchable card, not its child, so pressing it doesn't open the
  // review. It comes second in order to lie on top.
  return (
    <View style={style}>
      <Touchable activeOpacity={0.8} style={styles.card} onPress={goToSingleReview}>
        <BodyComponent review={review} lines={3} hasCorner={hasOptions} />
      </Touchable>
      <OptionsButtonComponent review={review} onEdit={onEdit} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 100, padding: 12, borderRadius: 8, backgroundColor: '#F2F5FB' },
});
