/*
 * Shows one review from the store with its text, its rates and, once the agent is there too, its
 * options menu. Agent and review are read through `useRecordOnShow`, and what they hold decides
 * between the card, a notice with a retry, and just the loading indicator. Edits run through
 * `useEditReview`, whose `editor` element is rendered beside the page rather than inside the
 * scrolled content.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { type RecordOnShow, useRecordOnShow } from '../../core/navigation/recordOnShow';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { ListNotice } from '../../kit/lists/ListNotice';
import { ScrollView } from '../../kit/lists/ScrollView';
import { Indicator } from '../../kit/loading/Indicator';
import { InterfaceDictionary } from '../../reference/dictionary';
import { agentOnShow } from '../onShow';
import type { Review } from '../types';
import { BodyComponent } from './BodyComponent';
import { OptionsButtonComponent } from './OptionsButtonComponent';
import { RatesComponent } from './RatesComponent';
import { sendAgentReviewShowRequest } from './requests';
import { REVIEWS_TITLE } from './tables';
import { useEditReview } from './useEditReview';

/** Only the ids of the review and its agent, until the rest is loaded. */
type OpenReview = Review | Pick<Review, 'id' | 'agent_id'>;

/**
 * Needs just the two ids, so it serves both a review that is fully loaded and one of which no more
 * than the ids are known.
 */
const fetchReview = ({ agent_id, id }: OpenReview) => sendAgentReviewShowRequest(agent_id, id);

const reviewOnShow: RecordOnShow<OpenReview> = {
  // An undefined id stands for no review at all and gives null. The cast checks nothing else, so
  // `agent_id` has to be in the store whenever `id` is.
  read: ({ agent: { view } }) => (view.review.id === undefined ? null : (view.review as OpenReview)),
  putBack: fetchReview,
};

/** The page of one review. The review is requested by the action that opens the page. */
export default function AgentReviewShowComponent() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const agent = useRecordOnShow(agentOnShow);
  const review = useRecordOnShow(reviewOnShow);
  const { edit, editor } = useEditReview(agent);
  // Either flag holds back the notice below, so the connection error doesn't appear while an
  // answer is still awaited.
  const isFetching = useAppSelector(({ agent: { view } }) => view.isFetching || view.isFetchingReview);
  const goBack = () => dispatch(createNavigationGoBack());
  // `'user' in review` tells a loaded review from bare ids: `{ id: 7, agent_id: 2 }` has no user,
  // so it leads to the notice, or to nothing while fetching. Without a review there are no ids to
  // request, so the notice gets no retry.
  return (
    <>
      <TitleBarComponent titleText={REVIEWS_TITLE} iconName="arrow-left" iconPlace="left" onIconClicked={goBack} />
      <View style={styles.page}>
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          {review && 'user' in review ? (
            <View style={styles.card}>
              <BodyComponent review={review} />
              <RatesComponent rates={review} />
              {agent && <OptionsButtonComponent review={review} onEdit={edit} onDelete={goBack} />}
            </View>
          ) : (
            !isFetching && (
              <ListNotice
                text={InterfaceDictionary.connection_error.fa}
                onRetry={review ? () => dispatch(fetchReview(review)) : undefined}
              />
            )
          )}
        </ScrollView>
        <Indicator isActive={isFetching} />
      </View>
      {editor}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { margin: 20, padding: 16, borderRadius: 8, backgroundColor: '#F2F5FB' },
});
