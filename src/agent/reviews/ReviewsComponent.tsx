/*
 * Builds the reviews section of an agent's profile: average rates, a carousel of cards, and a link
 * to the full list. The cards come from the agent record itself, so the section sends no request
 * until the link is pressed. One `edit` function serves all cards, and the dialogs for adding and
 * editing are rendered once at the end of the section.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { LinkButton } from '../../kit/buttons/LinkButton';
import { SectionCard } from '../../kit/layout/SectionCard';
import { CardCarousel } from '../../kit/lists/CardCarousel';
import type { AgentProps } from '../actions';
import { sendAgentReviewsIndexRequest } from '../requests';
import { RateInfoComponent } from './RateInfoComponent';
import { ReviewCardComponent } from './ReviewCardComponent';
import { REVIEWS_TITLE } from './tables';
import { ADD_REVIEW, useAddReview } from './useAddReview';
import { useEditReview } from './useEditReview';

/** The agent's rates and newest reviews on the profile, the viewer's own first. */
export function ReviewsComponent({ agent }: AgentProps) {
  const dispatch = useAppDispatch();
  const { add, dialogs } = useAddReview(agent);
  const { edit, editor } = useEditReview(agent);
  // The first page is requested here because the list page loads by itself only when it comes back
  // on top.
  const goToAgentReviewsList = () => {
    dispatch(sendAgentReviewsIndexRequest(agent.id));
    dispatch(createNavigate('AgentReviewList'));
  };
  // At most one of the viewer's own reviews is put first: `my_reviews` [a, b] and `reviews` [c, d]
  // give a, c, d. Either field may be missing and then adds nothing. Without an `add` function
  // there is no button.
  return (
    <SectionCard title={`${REVIEWS_TITLE}:`} aside={add && <LinkButton text={ADD_REVIEW} sign="+" onPress={add} />}>
      <RateInfoComponent agent={agent} />
      <CardCarousel
        label={REVIEWS_TITLE}
        items={[...(agent.my_reviews?.slice(0, 1) ?? []), ...(agent.reviews ?? [])]}
        minHeight={146}
        renderItem={(review) => <ReviewCardComponent review={review} onEdit={edit} style={fill} />}
      />
      <LinkButton text="مشاهده همه نظرات" onPress={goToAgentReviewsList} />
      {dialogs}
      {editor}
    </SectionCard>
  );
}

/**
 * Kept outside the component, so each render passes the same object. It lets a card fill the
 * height that its place in the carousel offers.
 */
const fill = { flex: 1 };
