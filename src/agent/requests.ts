import { createNavigate } from '../core/navigation';
import { serverRequest } from '../core/request';
import type { Thunk } from '../core/store';
import { type ShownAgent, viewAgent, viewAgentTypes } from './actions';
import type { Agent } from './types';

/** Puts an agent on show and opens the profile, which fetches what the record lacks. */
export const createViewAgentProfileAction =
  (agent: ShownAgent, navigate = true): Thunk =>
  (dispatch) => {
    dispatch(viewAgent(agent));
    if (navigate) dispatch(createNavigate('AgentProfile'));
  };

export const requestFetchAgentAction = ({ id }: Pick<Agent, 'id'>) =>
  serverRequest<Agent>({ method: 'get', path: `/api/user/agent/${id}`, types: viewAgentTypes });
