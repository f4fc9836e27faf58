import { pageOf, readRequest } from '../core/http/readers';
import type { AboutTry } from '../core/http/tries';
import { dataAction } from '../core/store/actions';
import { pageRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { SentRequest } from './form/reducer';
import type { BuyerRequestRecord } from './types';

export const storeRequestTypes = requestTypes<Partial<BuyerRequestRecord>, AboutTry<SentRequest>>(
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

/** Replaces one of the user's requests by a newer copy, everywhere in the store. */
export const requestRefreshed = dataAction<BuyerRequestRecord>('REQUEST_REQUEST_REFRESHED');
/** Replaces rows in the list of the user's requests by newer copies, each in its place. */
export const requestRowsRefreshed = dataAction<BuyerRequestRecord[]>('REQUEST_REQUEST_ROWS_REFRESHED');
