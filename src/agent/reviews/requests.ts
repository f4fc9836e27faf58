import { fetchUserDataRequest } from '../../account/requests';
import { newestOnly } from '../../core/http/newest';
import { readReview } from '../../core/http/readers';
import { refreshRecord, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import type { Thunk } from '../../core/store/store';
import type { Num, Str } from '../../reference/values';
import { agentReviewTypes, deleteReviewTypes, storeReviewTypes, updateReviewTypes } from '../actions';
import { requestFetchAgentAction } from '../requests';
import type { Review } from '../types';
import type { Rates } from './tables';

export type ReviewBody = { provided_service_id: Num } & Rates & { description: Str };

/** What is sent for a stored review. A new one begins with three stars for each criterion. */
export const bodyOf = (review?: Review): ReviewBody => ({
  provided_service_id: review?.provided_service.id ?? null,
  rate_of_responsiveness: review?.rate_of_responsiveness ?? 3,
  rate_of_region_cognition: review?.rate_of_region_cognition ?? 3,
  rate_of_negotiation_skill: review?.rate_of_negotiation_skill ?? 3,
  rate_of_law_knowledge: review?.rate_of_law_knowledge ?? 3,
  description: review?.description ?? null,
});

const pathOf = (agentId: number, reviewId?: number) =>
  `/api/user/agent/${agentId}/review${reviewId === undefined ? '' : `/${reviewId}`}`;

const signalOfReview = newestOnly();

export const sendAgentReviewShowRequest = (agentId: number, reviewId: number) =>
  serverRequest({
    method: 'get',
    path: pathOf(agentId, reviewId),
    types: agentReviewTypes,
    about: { id: reviewId, agent_id: agentId },
    page: 'AgentReviewShow',
    signal: signalOfReview(),
    isPublic: true,
  });

/** Runs after a change of a review, which also changes the agent's averages, counts and `my_reviews`. */
const refetchAgent = (id: number) => requestFetchAgentAction({ id });

/** Runs after a failure, since the server may have saved or deleted the review in this call or in an earlier one. */
const readAgain = (agentId: number) => requestFetchAgentAction({ id: agentId }, { isQuiet: true });

/** Shared by creating and updating a review. If the connection was lost, `onSaved` is called only after the retry. */
const saving = (agentId: number, body: ReviewBody, onSaved?: () => void) => ({
  body,
  then: () => {
    onSaved?.();
    return refetchAgent(agentId);
  },
});

export const requestStoreAgentReview = (agentId: number, body: ReviewBody, onSaved?: () => void) =>
  serverRequest({
    ...saving(agentId, body, onSaved),
    method: 'post',
    path: pathOf(agentId),
    types: storeReviewTypes,
    staysOnScreen: true,
    onFailure: () => readAgain(agentId),
  });

/** Saves the fields that the user has changed, and leaves the others as the server has them. */
export function requestUpdateAgentReview(
  agentId: number,
  reviewId: number,
  changes: Partial<ReviewBody>,
  onSaved?: () => void,
) {
  const path = pathOf(agentId, reviewId);
  return saveOnNewest(path, readReview, updateReviewTypes, (newest: Review) =>
    serverRequest({
      ...saving(agentId, { ...bodyOf(newest), ...changes }, onSaved),
      method: 'put',
      path,
      types: updateReviewTypes,
      staysOnScreen: true,
      onFailure: () => (dispatch) => {
        dispatch(readAgain(agentId));
        dispatch(refreshRecord(path, readReview, updateReviewTypes.success));
      },
    }),
  );
}

export const requestDeleteAgentReview =
  (review: Review): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { user } = getState().auth;
    return dispatch(
      serverRequest({
        method: 'delete',
        path: pathOf(review.agent_id, review.id),
        types: deleteReviewTypes,
        about: { deletedReview: review, deletingUserId: user?.id },
        then: () => () => {
          dispatch(refetchAgent(review.agent_id));
          // The profile tab shows the copy of the agent in the user's record, which still has the review.
          if (user?.agent?.id === review.agent_id) dispatch(fetchUserDataRequest(false, false, { isQuiet: true }));
        },
        onFailure: () => readAgain(review.agent_id),
      }),
    );
  };
