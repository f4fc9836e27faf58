import { pageOf, readRequest, readRequestWithStatistics } from '../core/http/readers';
import { refreshRecord } from '../core/http/request';
import { tabNames } from '../core/navigation/routes';
import { findRoute } from '../core/navigation/stack';
import type { Thunk } from '../core/store/store';
import { indexRequestsTypes, requestRefreshed } from './actions';
import { loadMatches } from './matches/requests';
import { indexAgentRequests } from './matching/requests';
import type { BuyerRequestRecord } from './types';

const success =
  (newest: BuyerRequestRecord): Thunk =>
  (dispatch, getState) => {
    const { view_request: before, advertisementsCall } = getState().request.view;
    dispatch(requestRefreshed(newest));
    // The server limits a list of matches by the request's package, so a new limit needs a new list.
    const { question } = advertisementsCall;
    const isNewLimit =
      before?.id === newest.id && before.match_advertisement_limit !== newest.match_advertisement_limit;
    if (isNewLimit && question?.requestId === newest.id) {
      dispatch(loadMatches({ ...question, page: undefined }, { isQuiet: true }));
    }
  };

/** Fetches a newer copy of one of the user's requests for the list, its statistics page and its matches. */
export const refreshRequest = (requestId: number) =>
  refreshRecord(`/api/request/${requestId}`, readRequestWithStatistics, success);

/** Loads the open request tab again after a notification. A closed tab loads its list when it opens. */
export const refreshRequestTab = (): Thunk => (dispatch, getState) => {
  const { auth, request } = getState();
  const tab = findRoute(getState(), 'Home')?.index;
  if (!auth.user || tab !== tabNames.indexOf('RequestComponent')) return;
  if (auth.user.is_agent) return dispatch(indexAgentRequests({ page: 1, isQuiet: true }));
  if (auth.user.has_request) {
    dispatch(refreshRecord('/api/request?page=1', pageOf(readRequest), indexRequestsTypes.success));
  }
  const { view_request } = request.view;
  if (view_request && findRoute(getState(), 'RequestStatistics')) dispatch(refreshRequest(view_request.id));
};
