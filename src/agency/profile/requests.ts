import { refetchUser } from '../../account/requests';
import type { CooperationAction } from '../../agent/types';
import { serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { cooperationTypes, suggestTypes, unSuggestTypes } from '../actions';
import { refetchIfShown } from '../requests';
import type { Agency } from '../types';

/** Recommends an agency, or takes the recommendation back. */
export const requestAgencySuggest = ({ id, is_suggested }: Agency) =>
  serverRequest({
    method: is_suggested ? 'delete' : 'get',
    path: `/api/agency/${id}/suggest`,
    types: is_suggested ? unSuggestTypes : suggestTypes,
    about: { id },
  });

/** Asks for, accepts or ends the cooperation of the user's own agent with an agency. */
export const requestAgentCooperation =
  ({ id }: Agency, action: CooperationAction): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const agent = getState().auth.user?.agent;
    if (!agent) return;
    const path = `/api/user/agent/${agent.id}/agency-cooperation`;
    const call =
      action === 'store'
        ? ({ method: 'post', path, body: { agency_id: id } } as const)
        : ({ method: 'delete', path: `${path}/${id}` } as const);
    await dispatch(
      serverRequest({
        ...call,
        types: cooperationTypes[action],
        about: { id },
        then: () => () => {
          dispatch(refetchIfShown(id));
          // The user's own profile lists the agencies where they work.
          dispatch(refetchUser());
        },
      }),
    );
  };
