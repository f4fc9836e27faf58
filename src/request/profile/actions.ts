import { readRequest } from '../../core/http/readers';
import { recordRequestTypes } from '../../core/store/requestTypes';
import type { BuyerRequestRecord } from '../types';

/** Buyers and agents each have their own path to a request. */
export const showRequestTypes = recordRequestTypes<BuyerRequestRecord, { path: string }>(
  readRequest,
  'REQUEST_SHOW_MATCH_REQUEST_REQUEST',
  'REQUEST_SHOW_MATCH_REQUEST_SUCCESS',
  'REQUEST_SHOW_MATCH_REQUEST_FAILURE',
);
