import { viewAgentsTypes } from '../../agent/search/actions';
import type { Outcome } from '../../core/http/chain';
import { exploreLayer } from '../../core/http/exploreLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { CallOptions } from '../../core/http/types';
import type { Thunk } from '../../core/store/store';
import { urls } from '../../reference/explorePaths';
import { clean } from '../../rules/records';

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
        via: exploreLayer,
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
