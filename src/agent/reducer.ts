/*
 * Keeps everything the agent pages read: the agent on show, the open review, the lists and the
 * flags for loading. The same review or agent may be held in several of these, so each part reacts
 * to an action by itself, and withChangedReview applies edits and deletions alike to the agent and
 * the review list. Answers are compared by id with what is on show before they change it, and a
 * sign-out removes what belonged to the viewer.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { homeListReducer } from '../advertisement/lists/homeList';
import { storeAgencyTypes } from '../agency/form/actions';
import { ownedListReducer } from '../core/lists/ownedList';
import { signedOut, updateUserPictureTypes } from '../core/session/actions';
import { type Action, isOneOf } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import {
  agencyCooperationTypes,
  agentAdvertisementsTypes,
  agentListTypes,
  agentReviewsTypes,
  agentReviewTypes,
  deleteReviewTypes,
  type ShownAgent,
  suggestTypes,
  unSuggestTypes,
  updateReviewTypes,
  viewAgent,
  viewAgentTypes,
} from './actions';
import { agentFormReducer, storedAgentId } from './form/reducer';
import { agentFilters, agentList } from './search/reducer';
import { markSuggested, withoutSuggestions } from './suggestion';
import type { Review } from './types';

/** The reviews as they are after an edit or a deletion; the same list after any other action. */
function withChangedReview(reviews: Review[], action: Action): Review[] {
  if (deleteReviewTypes.success.match(action)) return reviews.filter(({ id }) => id !== action.deletedReview.id);
  if (!updateReviewTypes.success.match(action)) return reviews;
  // Merges the answer into the review, so fields that the answer lacks keep their values.
  return reviews.map((review) => (review.id === action.data.id ? { ...review, ...action.data } : review));
}

const changesReview = isOneOf(updateReviewTypes.success, deleteReviewTypes.success);
const bringsReview = isOneOf(agentReviewTypes.success, updateReviewTypes.success);

const agent = createReducer(null as ShownAgent | null, (on) => {
  // Redux Toolkit runs the matching case first and then the matchers. A deletion therefore
  // corrects the counts here before the last matcher takes the review out of both lists. A case
  // may change the draft or return a new state, but not both.
  on.addCase(viewAgent, (_, action) => action.agent)
    // The answer for an agent that is no longer on show is dropped.
    .addCase(viewAgentTypes.success, (shown, { data }) => (shown && shown.id !== data.id ? shown : data))
    .addCase(storeAgencyTypes.success, (_, { data }) => ({ ...data.manager }))
    .addCase(agencyCooperationTypes.store.success, (shown, { of }) => {
      if (shown?.id !== of) return;
      // The order of the spreads matters: false is a default, the known state overrides it, and
      // the agency's yes comes last. From null this gives false and true; an agent who had already
      // accepted stays accepted.
      shown.cooperation = { is_accepted_by_agent: false, ...shown.cooperation, is_accepted_by_agency: true };
    })
    .addCase(agencyCooperationTypes.delete.success, (shown, { of }) => {
      if (shown?.id === of) shown.cooperation = null;
    })
    .addCase(deleteReviewTypes.success, (shown, { deletedReview, deletingUserId }) => {
      // Unpublished reviews aren't part of the counts, so deleting one leaves the numbers alone.
      if (shown?.id !== deletedReview.agent_id || !deletedReview.published_at) return;
      // A missing count is taken as 1, which makes it 0 rather than −1.
      shown.number_of_reviews = (shown.number_of_reviews ?? 1) - 1;
      if (shown.user?.id === deletingUserId)
        shown.number_of_deleted_reviews = (shown.number_of_deleted_reviews ?? 0) + 1;
    })
    .addCase(updateUserPictureTypes.success, (shown, { userId, data }) => {
      if (shown?.user && shown.user.id === userId) shown.user.display_picture_path = data.display_picture_path;
    })
    .addCase(signedOut, (shown, { userId }) => {
      if (!shown?.user) return shown;
      // Users who sign out lose their own agent from view. Another agent stays, without the fields
      // that depend on the viewer.
      return shown.user.id === userId ? null : { ...shown, my_reviews: [], is_suggested: false, cooperation: null };
    })
    .addMatcher(isOneOf(suggestTypes.success, unSuggestTypes.success), (shown, action) => {
      // The result is not returned, so markSuggested has to change the draft itself.
      if (shown?.id === action.of) markSuggested(shown, action.type === suggestTypes.success.type);
    })
    .addMatcher(changesReview, (shown, action) => {
      if (shown?.reviews) shown.reviews = withChangedReview(shown.reviews, action);
      if (shown?.my_reviews) shown.my_reviews = withChangedReview(shown.my_reviews, action);
    });
});

/** The review that is open: only its id and its agent's, until the rest is loaded. */
function review(open: Partial<Review> = {}, action: Action): Partial<Review> {
  if (agentReviewTypes.request.match(action)) {
    // Asking for the same review again keeps its content during the load. A different id starts
    // afresh, so the previous text never appears under it.
    return open.id === action.id ? open : { id: action.id, agent_id: action.agent_id };
  }
  // An answer about a review that is no longer open is dropped.
  if (bringsReview(action)) return open.id === action.data.id ? { ...open, ...action.data } : open;
  // Its page stays open, since guests may read it too. But only its author sees a review before it is published.
  if (signedOut.match(action) && !open.published_at) return { id: open.id, agent_id: open.agent_id };
  return open;
}

const reviews = ownedListReducer([agentReviewsTypes], (list, action) => {
  // An edited review waits for approval again, and until then only its author sees it.
  if (signedOut.match(action)) return { ...list, data: list.data.filter(({ published_at }) => published_at) };
  return changesReview(action) ? { ...list, data: withChangedReview(list.data, action) } : list;
});

const agentsList = ownedListReducer([agentListTypes], (list, action) => {
  if (signedOut.match(action)) return withoutSuggestions(list);
  // The owner of this list is compared with the agency, while action.of is the agent. Ending a
  // cooperation thus removes the agent only from the list of that agency.
  return agencyCooperationTypes.delete.success.match(action) && action.agencyId === list.of
    ? { ...list, data: list.data.filter(({ id }) => id !== action.of) }
    : list;
});

/**
 * The form's state stands beside the view, so actions on the pages and on the form are handled by
 * separate reducers.
 */
export const agentReducer = combineReducers({
  create: agentFormReducer,
  storedAgentId,
  view: combineReducers({
    agent,
    agents: agentList,
    review,
    reviews,
    advertisements: homeListReducer([agentAdvertisementsTypes]),
    filters: agentFilters,
    /** Covers the agent's pages, so it leaves out what loads the content of one page only. */
    isFetching: busyFlag(
      viewAgentTypes,
      suggestTypes,
      unSuggestTypes,
      agencyCooperationTypes.store,
      agencyCooperationTypes.delete,
      updateReviewTypes,
      deleteReviewTypes,
    ),
    isFetchingReview: busyFlag(agentReviewTypes),
    agentsList,
  }),
});
