import { createReducer } from '@reduxjs/toolkit';
import type { Action } from '../../core/store';
import { defaultRegion, type Region } from '../../reference/region';
import * as types from './actions';

interface PlaceSearch {
  shouldGoBack: boolean;
  shouldSetCenterPoint: boolean;
  /** A page of the search tab to go on to after a choice. */
  navigateTo: string | null;
  isFetching: boolean;
  /** The last search has brought no answer. */
  hasFailed: boolean;
  /** The last answer, as the search provider understands it. */
  regions: unknown;
  selected_region: Region;
}

const initialState: PlaceSearch = {
  shouldGoBack: true,
  shouldSetCenterPoint: true,
  navigateTo: null,
  isFetching: false,
  hasFailed: false,
  regions: {},
  selected_region: defaultRegion,
};

export const searchCityAndRegionReducer = createReducer(initialState, (on) => {
  on.addCase(types.CHANGE_SHOULD_GO_BACK, (state, { data }: Action) => ({ ...state, shouldGoBack: data }))
    .addCase(types.CHANGE_SHOULD_SET_CENTER_POINT, (state, { data }: Action) => ({
      ...state,
      shouldSetCenterPoint: data,
    }))
    .addCase(types.CHANGE_NAVIGATE_TO, (state, { data }: Action) => ({ ...state, navigateTo: data }))
    .addCase(types.CHANGE_SELECTED_REGION, (state, { data }: Action) => ({ ...state, selected_region: data }))
    .addCase(types.REQUEST_REGIONS, (state) => ({ ...state, isFetching: true, hasFailed: false }))
    .addCase(types.SUCCESS_REGIONS, (state, { data }: Action) => ({ ...state, isFetching: false, regions: data }))
    .addCase(types.FAIL_REGIONS, (state) => ({ ...state, isFetching: false, hasFailed: true }))
    .addCase(types.STOP_REGIONS, (state) => ({ ...state, isFetching: false, hasFailed: false }))
    .addCase(types.CLEAR_REGIONS, (state) => ({ ...state, regions: {} }));
});
