import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { loadRequestProfile } from '../profile/requests';
import { type AgentMark, indexAgentRequestsTypes, type MatchingQuestion, markCalls } from './actions';

/** Sends a call with a path below the signed-in agent's requests. For other users it does nothing. */
const asAgent =
  (call: (path: string) => Thunk<Promise<unknown>>): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const agent = getState().auth.user?.agent;
    if (agent) await dispatch(call(`/api/user/agent/${agent.id}/request`));
  };

const signalOfList = newestOnly();

export function loadAgentRequests(question: MatchingQuestion, { isQuiet = false } = {}) {
  const { status, region_ids, types, order, direction } = question.filter;
  return asAgent((path) =>
    serverRequest({
      method: 'get',
      path,
      params: { page: question.page, status, region_ids: region_ids.join(), types: types.join(), order, direction },
      types: indexAgentRequestsTypes,
      about: { question },
      signal: signalOfList(),
      isQuiet,
    }),
  );
}

/** Requests a page of the agent's list with the current filter. */
export const indexAgentRequests =
  ({ page, isQuiet }: { page: number | null; isQuiet?: boolean } = { page: 1 }): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(loadAgentRequests({ page, filter: getState().request.agent_requests.filter }, { isQuiet }));

/** Fetches a matching request for its profile; the buyer then sees that this agent has opened it. */
export const showAgentRequest = (requestId: number) => asAgent((path) => loadRequestProfile(`${path}/${requestId}`));

const markRequest = (call: keyof typeof markCalls, status: AgentMark) => (id: number) =>
  asAgent((path) =>
    serverRequest({
      method: 'get',
      path: `${path}/${id}/${call}`,
      types: markCalls[call],
      about: { data: { id, status } },
    }),
  );

export const likeAgentRequest = markRequest('like', 'liked');
export const dislikeAgentRequest = markRequest('dislike', 'disliked');
export const removeAgentRequestStatus = markRequest('remove-status', null);
