import { fetchUserDataRequest } from '../../account/requests';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import type { Num, Str } from '../../reference/values';
import { agentReviewTypes, deleteReviewTypes, storeReviewTypes, updateReviewTypes } from '../actions';
import { requestFetchAgentAction } from '../requests';
import type { Review } from '../types';
import type { Rates } from './tables';

export type ReviewBody = { provided_service_id: Num } & Rates & { description: Str };

const pathOf = (agentId: number, reviewId?: number) =>
  `/api/user/agent/${agentId}/review${reviewId === undefined ? '' : `/${reviewId}`}`;

export const sendAgentReviewShowRequest = (agentId: number, reviewId: number) =>
  serverRequest({
    method: 'get',
    path: pathOf(agentId, reviewId),
    types: agentReviewTypes,
    about: { id: reviewId, agent_id: agentId },
    page: 'AgentReviewShow',
    isPublic: true,
  });

/** Runs after a change of a review, which also changes the agent's averages, counts and `my_reviews`. */
const refetchAgent = (id: number) => requestFetchAgentAction({ id });

/** Runs after a failure, since the server may have saved or deleted the review in this call or in an earlier one. */
const readAgain = (agentId: number) => () => requestFetchAgentAction({ id: agentId }, { isQuiet: true });

/** Shared by creating and updating a review. If the connection was lost, `onSaved` is called only after the retry. */
const saving = (agentId: number, body: ReviewBody, onSaved?: () => void) =>
  ({
    body,
    then: () => {
      onSaved?.();
      return refetchAgent(agentId);
    },
    onFailure: readAgain(agentId),
  }) as const;

export const requestStoreAgentReview = (agentId: number, body: ReviewBody, onSaved?: () => void) =>
  serverRequest({
    ...saving(agentId, body, onSaved),
    method: 'post',
    path: pathOf(agentId),
    types: storeReviewTypes,
  });

export const requestUpdateAgentReview = (agentId: number, reviewId: number, body: ReviewBody, onSaved?: () => void) =>
  serverRequest({
    ...saving(agentId, body, onSaved),
    method: 'put',
    path: pathOf(agentId, reviewId),
    types: updateReviewTypes,
  });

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
        onFailure: readAgain(review.agent_id),
      }),
    );
  };
