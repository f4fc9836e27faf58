import { newestOnly } from '../core/http/newest';
import { type ServerRequest, serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import type { Thunk } from '../core/store/store';
import { agentAdvertisementsTypes, agentReviewsTypes, type ShownAgent, viewAgent, viewAgentTypes } from './actions';
import type { Agent } from './types';

/** Puts an agent on show and opens the profile, which fetches what the record lacks. */
export const createViewAgentProfileAction =
  (agent: ShownAgent, navigate = true): Thunk =>
  (dispatch) => {
    dispatch(viewAgent(agent));
    if (navigate) dispatch(createNavigate('AgentProfile'));
  };

export const requestFetchAgentAction = (
  { id }: Pick<Agent, 'id'>,
  options: Pick<ServerRequest<Agent>, 'isQuiet' | 'page'> = {},
) => serverRequest({ ...options, method: 'get', path: `/api/user/agent/${id}`, types: viewAgentTypes, isPublic: true });

const signalOfAdvertisements = newestOnly();

/** Asks for a page of the homes that an agent offers. */
export const requestLoadAgentAdvertisements = (agentId: number, { page = 1 } = {}) =>
  serverRequest({
    method: 'get',
    path: `/api/user/agent/${agentId}/advertisement-cooperation`,
    params: { window_size: 50, page },
    types: agentAdvertisementsTypes,
    about: { of: agentId },
    signal: signalOfAdvertisements(),
    isPublic: true,
  });

const signalOfReviews = newestOnly();

/** Asks for a page of an agent's reviews. */
export const sendAgentReviewsIndexRequest = (agentId: number, { page = 1 } = {}) =>
  serverRequest({
    method: 'get',
    path: `/api/user/agent/${agentId}/review`,
    types: agentReviewsTypes,
    params: { window_size: 50, page },
    about: { of: agentId },
    signal: signalOfReviews(),
    isPublic: true,
  });
