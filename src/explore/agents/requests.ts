import { type AgentFilterRecord, viewAgentsTypes } from '../../agent/search/actions';
import { createDebounce } from '../../core/debounce';
import type { Outcome } from '../../core/http/chain';
import { exploreLayer } from '../../core/http/exploreLayer';
import type { mainLayer } from '../../core/http/mainLayer';
import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import type { CallOptions } from '../../core/http/types';
import type { PageQuestion } from '../../core/lists/search';
import type { StoreState, Thunk } from '../../core/store/store';
import { urls } from '../../reference/explorePaths';
import { clean } from '../../rules/records';

// Shared by both generations, so that a search of one also aborts that of the other.
export const signalOfAgentSearch = newestOnly();

/** Delays the search while the user types. */
export const agentSearchDebounce = createDebounce();

/** Makes the thunk that asks for a page of the agents that match the agent filters. */
export const createAgentSearch =
  (via: typeof mainLayer, filtersOf: (state: StoreState) => AgentFilterRecord) =>
  (
    { page, order }: PageQuestion = { page: 1, order: 'our_suggestion' },
    options: CallOptions = {},
  ): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const filters = filtersOf(getState());
    return dispatch(
      serverRequest({
        method: 'post',
        path: urls.api.user.agent.filter._post,
        params: { page, order },
        body: clean(filters),
        types: viewAgentsTypes,
        about: { search: { order, filters } },
        via,
        signal: signalOfAgentSearch(),
        isPublic: true,
        ...options,
      }),
    );
  };

/** The map also calls it after each move, with `isQuiet`. */
export const sendAgentFilterRequest = createAgentSearch(exploreLayer, ({ r }) => r.agent.view.filters);

/** Searches again in the default order if the last search was in another one. */
export const restoreOrder =
  (search: typeof sendAgentFilterRequest): Thunk =>
  (dispatch, getState) => {
    const { asked } = getState().r.agent.view;
    if (asked && asked.order !== 'our_suggestion') dispatch(search());
  };
