import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { busyFlag } from '../../core/store/busy';
import type { BuyerRequestRecord } from '../types';
import { showRequestTypes } from './actions';

export const showRequestReducer = combineReducers({
  request_profile: createReducer(null as BuyerRequestRecord | null, (on) => {
    // After a failure the page must not offer to call whoever was on it before.
    on.addCase(showRequestTypes.request, () => null).addCase(showRequestTypes.success, (_, { data }) => data);
  }),
  is_fetching: busyFlag(showRequestTypes),
  /** Where the request was asked for, to try again. */
  path: createReducer(null as string | null, (on) => {
    on.addCase(showRequestTypes.request, (_, { path }) => path);
  }),
});
