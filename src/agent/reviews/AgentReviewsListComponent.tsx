/*
 * Lists an agent's reviews page by page below the average rates, with a button for adding one. The
 * list comes from a single place in the store that is shared by all agents, so it is matched with
 * the agent's id before it is shown. `PagedList` asks for further pages through `load`, and the
 * page itself loads again when it comes back on top and finds another agent's reviews there.
 * Adding and editing are left to two hooks, whose dialogs are rendered after the list.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { listOf } from '../../core/lists/ownedList';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AddTitleBar } from '../../kit/layout/AddTitleBar';
import { PagedList } from '../../kit/lists/PagedList';
import { Indicator } from '../../kit/loading/Indicator';
import type { AgentProps } from '../actions';
import { sendAgentReviewsIndexRequest } from '../requests';
import { ShownAgentPage } from '../ShownAgentPage';
import type { Review } from '../types';
import { RateInfoComponent } from './RateInfoComponent';
import { ReviewCardComponent } from './ReviewCardComponent';
import { REVIEWS_TITLE } from './tables';
import { ADD_REVIEW, useAddReview } from './useAddReview';
import { useEditReview } from './useEditReview';

/** All reviews of the agent on show. They are first requested by the button that opens the page. */
export default function AgentReviewsListComponent() {
  // `Reviews` is a component of its own because its hooks need an agent from the first render on.
  return <ShownAgentPage Page={Reviews} />;
}

function Reviews({ agent }: AgentProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // `of` is the id of the agent whose reviews are stored. It is taken out here for the check
  // below, and what remains in `page` goes to the list.
  const { of, isLoading, hasFailed, ...page } = useAppSelector((state) => listOf(state.agent.view.reviews, agent.id));
  const isFetching = useAppSelector((state) => state.agent.view.isFetching);
  const { add, dialogs } = useAddReview(agent);
  const { edit, editor } = useEditReview(agent);

  // Called without a number, it sends `page: undefined` and so names no page.
  const load = (number?: number) => dispatch(sendAgentReviewsIndexRequest(agent.id, { page: number }));
  // Say this list belongs to agent 2 and the list of agent 1 was opened above it: on return `of`
  // is 1, so the reviews of agent 2 are requested again. If `of` is still 2, nothing is sent and
  // the loaded page stays.
  useOnTopAgain(() => {
    if (of !== agent.id) load();
  });
  // The function stays the same as long as `edit` does, so a render of the page alone gives the
  // list no new `renderItem`.
  const renderCard = useCallback((review: Review) => <ReviewCardComponent review={review} onEdit={edit} />, [edit]);

  return (
    <>
      <AddTitleBar
        titleText={REVIEWS_TITLE}
        iconName="arrow-left"
        iconPlace="left"
        onIconClicked={() => dispatch(createNavigationGoBack())}
        addLabel={ADD_REVIEW}
        onAdd={add}
      />
      <View style={styles.page}>
        <PagedList
          label={REVIEWS_TITLE}
          page={page}
          isLoading={isLoading}
          hasFailed={hasFailed}
          emptyText="هنوز نظری ثبت نشده است"
          onLoadPage={load}
          header={
            <View style={styles.summary}>
              <RateInfoComponent agent={agent} />
            </View>
          }
          renderItem={renderCard}
          gap={12}
          contentStyle={[styles.rows, { paddingBottom: bottom }]}
        />
        {/* Not while the reviews load: then the list itself shows a loader. */}
        <Indicator isActive={isFetching && !isLoading} />
      </View>
      {dialogs}
      {editor}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: 20 },
  summary: { paddingVertical: 12 },
});
