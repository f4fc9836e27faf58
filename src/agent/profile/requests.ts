import { fetchUserDataRequest } from '../../account/requests';
import { getActiveManagingAgency } from '../../agency/cooperation';
import { refreshShownAgency } from '../../agency/requests';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { agencyCooperationTypes, type ShownAgent, suggestTypes, unSuggestTypes } from '../actions';
import { requestFetchAgentAction } from '../requests';
import type { CooperationAction } from '../types';

/** Fetches the whole record of an agent. The user's own agent is part of the user's record. */
export const fetchData =
  (agent: ShownAgent): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    getState().auth.user?.agent?.id === agent.id
      ? dispatch(fetchUserDataRequest(true, false))
      : dispatch(requestFetchAgentAction(agent, { page: 'AgentProfile' }));

/** Recommends an agent, or takes the recommendation back. */
export const requestAgentSuggest = ({ id, is_suggested }: ShownAgent) =>
  serverRequest({
    method: is_suggested ? 'delete' : 'get',
    path: `/api/user/agent/${id}/suggest`,
    types: is_suggested ? unSuggestTypes : suggestTypes,
    about: { of: id },
  });

/** Asks for, accepts or ends the cooperation of an agent with the agency that the user manages. */
export const requestAgencyCooperation =
  (agent: ShownAgent, action: CooperationAction): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const agency = getActiveManagingAgency(getState().auth.user?.agent?.manage_agencies);
    if (!agency) return;
    const path = `/api/agency/${agency.id}/agent-cooperation`;
    await dispatch(
      serverRequest({
        ...(action === 'store'
          ? { method: 'post', path, body: { agent_id: agent.id } }
          : { method: 'delete', path: `${path}/${agent.id}` }),
        types: agencyCooperationTypes[action],
        about: { of: agent.id, agencyId: agency.id },
        then: () => () => {
          dispatch(requestFetchAgentAction(agent));
          // The agency's page may be open below this one, and lists its agents and their homes.
          if (getState().agency.view.agency?.id === agency.id) dispatch(refreshShownAgency(agency.id));
        },
      }),
    );
  };
