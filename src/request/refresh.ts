import { readRequestWithStatistics } from '../core/http/readers';
import { refreshRecord } from '../core/http/request';
import type { Thunk } from '../core/store/store';
import { requestRefreshed } from './actions';
import { loadMatches } from './matches/requests';
import type { BuyerRequestRecord } from './types';

const success =
  (newest: BuyerRequestRecord): Thunk =>
  (dispatch, getState) => {
    const { view_request: before, advertisementsCall } = getState().request.view;
    dispatch(requestRefreshed(newest));
    // The server cuts a list of matches at the limit of the request's package.
    const { question } = advertisementsCall;
    const isNewLimit =
      before?.id === newest.id && before.match_advertisement_limit !== newest.match_advertisement_limit;
    if (isNewLimit && question?.requestId === newest.id) {
      dispatch(loadMatches({ ...question, page: undefined }, { isQuiet: true }));
    }
  };

/** Quietly brings one of the user's requests up to date: in the list, on its statistics page and in its matches. */
export const refreshRequest = (requestId: number) =>
  refreshRecord(`/api/request/${requestId}`, readRequestWithStatistics, success);
