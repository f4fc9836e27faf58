import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { busyFlag } from '../../core/store/busy';
import type { BuyerRequestRecord } from '../types';
import { showRequestTypes } from './actions';

export const showRequestReducer = combineReducers({
  request_profile: createReducer(null as BuyerRequestRecord | null, (on) => {
    // Removed at once: after a failure, the page must not offer to call the buyer of the earlier request.
    on.addCase(showRequestTypes.request, () => null).addCase(showRequestTypes.success, (_, { data }) => data);
  }),
  is_fetching: busyFlag(showRequestTypes),
  /** The path of the last call, for a retry. */
  path: createReducer(null as string | null, (on) => {
    on.addCase(showRequestTypes.request, (_, { path }) => path);
  }),
});
