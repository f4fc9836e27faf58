/*
 * Keeps the list of requests in step with what the server answers: fetched pages are merged in, a
 * saved request moves to the front, a deleted one is dropped, and refreshed or switched ones
 * change in place. Rows are matched by id throughout. Beside the list stand the request being
 * paused or resumed and the flags for running and failed calls.
 */
import { createReducer } from '@reduxjs/toolkit';
import { readRequest } from '../../core/http/readers';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { isOneOf } from '../../core/store/actions';
import { busyFlag, failedFlag } from '../../core/store/busy';
import { indexRequestsTypes, requestRefreshed, requestRowsRefreshed, storeRequestTypes } from '../actions';
import { updateRequestTypes } from '../form/actions';
import type { BuyerRequestRecord } from '../types';
import { deleteRequestTypes, pauseRequestTypes as pause, unPauseRequestTypes as unPause } from './actions';

const requests = createReducer<StoredPage<BuyerRequestRecord>>({ data: [] }, (on) => {
  on.addCase(indexRequestsTypes.success, (list, { data }) => mergePages(list, data))
    // The list is also loaded again after a save or a delete, but that may fail.
    .addCase(storeRequestTypes.success, (list, { data }) => {
      const request = readRequest(data) as BuyerRequestRecord | null;
      // The old row is taken out before the saved one goes in front, so saving id 7 in [3, 7, 5]
      // gives [7, 3, 5] without a duplicate. If the answer reads as null, the list stays as it is.
      if (request) list.data = [request, ...list.data.filter(({ id }) => id !== request.id)];
    })
    .addCase(deleteRequestTypes.success, (list, { data }) => {
      // Here `data` is the bare id of the deleted request, not a record.
      list.data = list.data.filter(({ id }) => id !== data);
    })
    .addCase(requestRowsRefreshed, (list, { data: newest }) => {
      // Rows are replaced whole and keep their order. A refreshed row that isn't in the list is
      // not added.
      list.data = list.data.map((request) => newest.find(({ id }) => id === request.id) ?? request);
    })
    .addMatcher(
      isOneOf(pause.success, unPause.success, updateRequestTypes.success, requestRefreshed),
      (list, { data }) => {
        // The answer is laid over the stored row, so fields that it lacks keep their values.
        list.data = list.data.map((request) => (request.id === data.id ? { ...request, ...data } : request));
      },
    );
});

/** The fields of `request.view` that hold the user's own requests. */
export const ownRequestsReducers = {
  requests,
  is_fetching: busyFlag(indexRequestsTypes),
  hasIndexFailed: failedFlag(indexRequestsTypes),
  /** The request that is being paused or resumed, for as long as the call runs. */
  pause_request: createReducer(null as BuyerRequestRecord | null, (on) => {
    on.addMatcher(isOneOf(pause.request, unPause.request), (_, { data }) => data);
    // Success and failure both clear the field, or a failed call would leave the request marked as
    // being switched.
    on.addMatcher(isOneOf(pause.success, pause.failure, unPause.success, unPause.failure), () => null);
  }),
  pause_is_fetching: busyFlag(pause, unPause),
};
