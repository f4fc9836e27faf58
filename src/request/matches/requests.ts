import { newestOnly } from '../../core/http/newest';
import { readRequestWithStatistics } from '../../core/http/readers';
import { refreshRecord, serverRequest } from '../../core/http/request';
import type { Thunk } from '../../core/store/store';
import { requestRefreshed } from '../actions';
import type { BuyerStatus, MatchType } from '../types';
import {
  agentsListTypes,
  createChangeIndexAdvertisementStatus,
  indexAdvertisementsTypes,
  type MatchesQuestion,
  updateStatusTypes,
  viewRequestTypes,
} from './actions';

const signalOfStatistics = newestOnly();
const signalOfMatches = newestOnly();
const signalOfAgents = newestOnly();

/** Fetches one of the user's requests with its statistics. */
export const requestStatistic = (requestId: number) =>
  serverRequest({
    method: 'get',
    path: `/api/request/${requestId}`,
    types: viewRequestTypes,
    about: { question: requestId },
    page: 'RequestStatistics',
    signal: signalOfStatistics(),
  });

export const loadMatches =
  (question: MatchesQuestion, { isQuiet = false } = {}): Thunk<Promise<unknown>> =>
  (dispatch) => {
    const { requestId, matchType, status, page } = question;
    dispatch(createChangeIndexAdvertisementStatus(status));
    return dispatch(
      serverRequest({
        method: 'get',
        path: `/api/request/${requestId}/advertisements/${matchType ?? `status/${status}`}`,
        params: { page, status: matchType && status },
        types: indexAdvertisementsTypes,
        about: { question },
        signal: signalOfMatches(),
        isQuiet,
      }),
    );
  };

/** With page 1 the list is emptied at once. Without a page the old list stays until the first page is loaded. */
export const indexAdvertisements = (
  requestId: number,
  matchType: MatchType,
  { page, status = null }: { page?: number; status?: BuyerStatus | null } = { page: 1 },
) => loadMatches({ requestId, matchType, status, page });

export const indexAdvertisementsByStatus = (requestId: number, status: BuyerStatus, { page = 1 } = {}) =>
  loadMatches({ requestId, matchType: null, status, page });

export const refreshStatistics =
  (requestId: number): Thunk =>
  (dispatch, getState) => {
    // The user may have opened another request in the meantime.
    if (getState().request.view.view_request?.id === requestId) dispatch(requestStatistic(requestId));
  };

/** Records what the buyer thinks of a matched home. */
export const updateRequestStatusAction = (
  requestId: number,
  advertisementId: number,
  body: { status: BuyerStatus; type: MatchType },
) =>
  serverRequest({
    method: 'put',
    path: `/api/request/${requestId}/advertisements/${advertisementId}`,
    body,
    types: updateStatusTypes,
    about: { data: { id: advertisementId, status: body.status, request_id: requestId } },
    // Quietly, since the buyer may be back at the statistics by then.
    then: () => refreshRecord(`/api/request/${requestId}`, readRequestWithStatistics, requestRefreshed),
  });

/** Asks for a page of the agents who have seen a request, or only of those who like it. */
export const agentsListRequest = (requestId: number, isLiked: true | '' = '', page = 1) =>
  serverRequest({
    method: 'get',
    path: `/api/request/${requestId}/agents`,
    params: { is_liked: isLiked, page },
    types: agentsListTypes,
    about: { page },
    signal: signalOfAgents(),
  });
