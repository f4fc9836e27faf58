import { readRequest } from '../../core/http/readers';
import { recordRequestTypes } from '../../core/store/requestTypes';
import type { BuyerRequestRecord } from '../types';

/** `path` differs between the buyer's own requests and those that an agent sees. */
export const showRequestTypes = recordRequestTypes<BuyerRequestRecord, { path: string }>(
  readRequest,
  'REQUEST_SHOW_MATCH_REQUEST_REQUEST',
  'REQUEST_SHOW_MATCH_REQUEST_SUCCESS',
  'REQUEST_SHOW_MATCH_REQUEST_FAILURE',
);
