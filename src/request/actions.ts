import { dataAction } from '../core/store/actions';
import { pageRequestTypes, recordRequestTypes } from '../core/store/requestTypes';
import type { BuyerRequest } from './types';

export const storeRequestTypes = recordRequestTypes<BuyerRequest>(
  'REQUEST_STORE_REQUEST_REQUEST',
  'REQUEST_STORE_REQUEST_SUCCESS',
  'REQUEST_STORE_REQUEST_FAILURE',
);
export const indexRequestsTypes = pageRequestTypes<BuyerRequest>(
  'REQUEST_INDEX_REQUESTS_REQUEST',
  'REQUEST_INDEX_REQUESTS_SUCCESS',
  'REQUEST_INDEX_REQUESTS_FAILURE',
);

/** Brings a newer copy of one of the user's requests, for every place that holds it. */
export const requestRefreshed = dataAction<BuyerRequest>('REQUEST_REQUEST_REFRESHED');
