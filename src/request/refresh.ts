import { pageOf, readRequest, readRequestWithStatistics } from '../core/http/readers';
import { refreshRecord } from '../core/http/request';
import { createNavigateToTab } from '../core/navigation/actions';
import { tabNames } from '../core/navigation/routes';
import { findRoute } from '../core/navigation/stack';
import type { StoreState, Thunk } from '../core/store/store';
import type { Page } from '../core/types';
import { indexRequestsTypes, requestRefreshed, requestRowsRefreshed } from './actions';
import { isCut } from './matches/limits';
import { loadMatches } from './matches/requests';
import { indexAgentRequests } from './matching/requests';
import type { BuyerRequestRecord } from './types';

const success =
  (newest: BuyerRequestRecord): Thunk =>
  (dispatch, getState) => {
    const { view_request: before, advertisementsCall } = getState().request.view;
    dispatch(requestRefreshed(newest));
    // A list that the server cuts by the request's package is loaded again when that has a new limit.
    const { question } = advertisementsCall;
    const isNewLimit =
      before?.id === newest.id && before.match_advertisement_limit !== newest.match_advertisement_limit;
    if (isNewLimit && question?.requestId === newest.id && isCut(question)) {
      dispatch(loadMatches({ ...question, page: undefined }, { isQuiet: true }));
    }
  };

/** Fetches a newer copy of one of the user's requests for the list, its statistics page and its matches. */
export const refreshRequest = (requestId: number) =>
  refreshRecord(`/api/request/${requestId}`, readRequestWithStatistics, success);

const countPages = ({ request }: StoreState) => Number(request.view.requests.current_page) || 1;

/** Only a list of one page is replaced: the buyer may be reading a card of a later one. */
const pageRefreshed =
  (page: Page<BuyerRequestRecord>): Thunk =>
  (dispatch, getState) =>
    dispatch(countPages(getState()) > 1 ? requestRowsRefreshed(page.data) : indexRequestsTypes.success(page));

const isTabOpen = (state: StoreState) => findRoute(state, 'Home')?.index === tabNames.indexOf('RequestComponent');

/**
 * Loads the open request tab again after a notification. A closed tab loads its list when it opens. An agent's cards
 * stay as they are once a later page was requested: a new first page would replace that one.
 */
export const refreshRequestTab = (): Thunk => (dispatch, getState) => {
  const { auth, request } = getState();
  if (!auth.user || !isTabOpen(getState())) return;
  if (auth.user.is_agent) {
    const { question } = request.agent_requests.listCall;
    return (question?.page ?? 1) > 1 ? undefined : dispatch(indexAgentRequests({ page: 1, isQuiet: true }));
  }
  if (auth.user.has_request) {
    for (let page = 1; page <= countPages(getState()); page++) {
      dispatch(refreshRecord(`/api/request?page=${page}`, pageOf(readRequest), pageRefreshed));
    }
  }
  const { view_request } = request.view;
  if (view_request && findRoute(getState(), 'RequestStatistics')) dispatch(refreshRequest(view_request.id));
};

/**
 * Opens the request tab for a link. If it is open already, an agent's newest requests are loaded as if it opened now.
 * While a form is open, nothing happens: the tab would close it, and what is written there would be lost.
 */
export const openRequestTab = (): Thunk => (dispatch, getState) => {
  if (getState().nav.routes.some(({ draft }) => draft)) return;
  const wasOpen = isTabOpen(getState());
  dispatch(createNavigateToTab('RequestComponent'));
  if (wasOpen && getState().auth.user?.is_agent) dispatch(indexAgentRequests());
};
