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

/** The agent's averages, counts and `my_reviews` follow a change of a review. */
const refetchAgent = (id: number) => requestFetchAgentAction({ id });

/** After a failure the server may have saved or deleted the review all the same, at this try or at an earlier one. */
const readAgain = (agentId: number) => () => requestFetchAgentAction({ id: agentId }, { isQuiet: true });

/** What the two ways to save share. `onSaved` may be called long after the press, when a lost connection is back. */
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
          // The profile tab returns to the agent inside the user, which would still hold the review.
          if (user?.agent?.id === review.agent_id) dispatch(fetchUserDataRequest(false, false, { isQuiet: true }));
        },
        onFailure: readAgain(review.agent_id),
      }),
    );
  };
