import type { Outcome } from '../../core/http/chain';
import { httpRequest } from '../../core/http/exploreLayer';
import type { CallOptions } from '../../core/http/types';
import { newestOnly } from '../../core/newest';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import { clean } from '../../kit/records';
import { urls } from '../../reference/explorePaths';
import { VIEW_AGENTS_FAILURE, VIEW_AGENTS_REQUEST, VIEW_AGENTS_SUCCESS } from './actions';

const signalOfSearch = newestOnly();

/** Asks for a page of the agents that match the agent filters. The map asks quietly, after each of its moves. */
export const sendAgentFilterRequest =
  ({ page, order } = { page: 1, order: 'our_suggestion' }, options: CallOptions = {}): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest({
        method: 'post',
        path: urls.api.user.agent.filter._post,
        params: { page, order },
        body: clean(getState().r.agent.view.filters),
        types: [VIEW_AGENTS_REQUEST, VIEW_AGENTS_SUCCESS, VIEW_AGENTS_FAILURE],
        via: httpRequest,
        signal: signalOfSearch(),
        ...options,
      }),
    );
