import { createReducer } from '@reduxjs/toolkit';
import type { StoredPage } from '../../core/lists/pages';
import type { BuyerRequest } from '../types';

/** The fields of `request.view` that hold the user's own requests. */
export const ownRequestsReducers = {
  requests: createReducer({ data: [] } as StoredPage<BuyerRequest>, () => {}),
  pause_request: createReducer(null as BuyerRequest | null, () => {}),
  pause_is_fetching: createReducer(false, () => {}),
};
