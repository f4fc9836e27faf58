/*
 * Builds the calls that fetch, delete, pause and resume the user's requests; the reducers take in
 * the answers by action type. Pausing and resuming share one factory that differs only in the last
 * part of the address and in the types.
 */
import { newestOnly } from '../../core/http/newest';
import { mayHaveArrived, serverRequest } from '../../core/http/request';
import type { StoreState, Thunk } from '../../core/store/store';
import { indexRequestsTypes } from '../actions';
import { deleteRequestTypes, pauseRequestTypes, unPauseRequestTypes } from './actions';

/**
 * Made once for the module, so that all fetches of the list draw their signals from the same
 * source.
 */
const signalOfList = newestOnly();

/**
 * Searches the loaded pages only, so null doesn't mean that the request doesn't exist.
 */
export const findListedRequest = ({ request }: StoreState, requestId: number) =>
  request.view.requests.data.find(({ id }) => id === requestId) ?? null;

/** Fetches a page of the user's requests. */
export const indexRequest = (page = 1, { isQuiet = false } = {}) =>
  serverRequest({
    method: 'get',
    path: '/api/request',
    params: { page },
    types: indexRequestsTypes,
    signal: signalOfList(),
    isQuiet,
  });

export const requestDeleteRequest = (requestId: number) =>
  serverRequest({
    method: 'delete',
    path: `/api/request/${requestId}`,
    types: deleteRequestTypes,
    about: { data: requestId },
    then: () => indexRequest(),
    // After a failure that may still have reached the server, the row could be gone there, so page
    // 1 is loaded again quietly. Other failures leave the list alone.
    onFailure: (...failure) => (mayHaveArrived(...failure) ? indexRequest(1, { isQuiet: true }) : undefined),
  });

/**
 * The record is looked up when the thunk runs, not when it is made, so it is the one stored at the
 * time of the press.
 */
const switchRequest =
  (operation: 'pause' | 'un-pause', types: typeof pauseRequestTypes) =>
  (requestId: number): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest({
        method: 'put',
        path: `/api/request/${requestId}/${operation}`,
        types,
        about: { data: findListedRequest(getState(), requestId) },
      }),
    );

export const pauseRequest = switchRequest('pause', pauseRequestTypes);
export const unPauseRequest = switchRequest('un-pause', unPauseRequestTypes);
