import type { Outcome } from '../../core/http/chain';
import { httpRequest } from '../../core/http/exploreLayer';
import type { CallOptions } from '../../core/http/types';
import { newestOnly } from '../../core/newest';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import { clean } from '../../kit/records';
import { urls } from '../../reference/explorePaths';
import { viewAgentsTypes } from './actions';

const signalOfSearch = newestOnly();

/** Asks for a page of the agents that match the agent filters. The map asks quietly, after each of its moves. */
export const sendAgentFilterRequest =
  ({ page, order } = { page: 1, order: 'our_suggestion' }, options: CallOptions = {}): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const { filters } = getState().r.agent.view;
    return dispatch(
      serverRequest({
        method: 'post',
        path: urls.api.user.agent.filter._post,
        params: { page, order },
        body: clean(filters),
        types: viewAgentsTypes,
        about: { search: { order, filters } },
        via: httpRequest,
        signal: signalOfSearch(),
        ...options,
      }),
    );
  };

/** Asks anew for agents that were last asked for in another order than the one that lists open in. */
export const restoreOrder = (): Thunk => (dispatch, getState) => {
  const { asked } = getState().r.agent.view;
  if (asked && asked.order !== 'our_suggestion') dispatch(sendAgentFilterRequest());
};
