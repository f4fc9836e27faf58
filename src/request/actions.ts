import { pageOf, readRequest } from '../core/http/readers';
import { dataAction } from '../core/store/actions';
import { pageRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { BuyerRequestRecord } from './types';

export const storeRequestTypes = requestTypes<Partial<BuyerRequestRecord>>(
  'REQUEST_STORE_REQUEST_REQUEST',
  'REQUEST_STORE_REQUEST_SUCCESS',
  'REQUEST_STORE_REQUEST_FAILURE',
);
export const indexRequestsTypes = pageRequestTypes<BuyerRequestRecord>(
  pageOf(readRequest),
  'REQUEST_INDEX_REQUESTS_REQUEST',
  'REQUEST_INDEX_REQUESTS_SUCCESS',
  'REQUEST_INDEX_REQUESTS_FAILURE',
);

/** Brings a newer copy of one of the user's requests, for every place that holds it. */
export const requestRefreshed = dataAction<BuyerRequestRecord>('REQUEST_REQUEST_REFRESHED');
