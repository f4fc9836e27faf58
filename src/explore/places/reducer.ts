/*
 * Holds the state of the place search: the progress of the last request, its answer, the chosen
 * region and the settings for what follows a choice. A request raises `isFetching` and wipes an
 * earlier failure; success, failure or a stop then lowers it. Only success and clearing replace
 * `regions`, so a failed or stopped search leaves the earlier answer in place.
 */
import { createReducer } from '@reduxjs/toolkit';
import { defaultRegion, type Region } from '../../reference/places/region';
import * as types from './actions';

interface PlaceSearch {
  shouldGoBack: boolean;
  shouldSetCenterPoint: boolean;
  /** A page of the search tab to go on to after a choice. */
  navigateTo: string | null;
  /**
   * A stop lowers this without setting `hasFailed`, so a search that was broken off does not count
   * as an error.
   */
  isFetching: boolean;
  /** The last search has failed. */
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
  on.addCase(types.setShouldGoBack, (state, { data }) => ({ ...state, shouldGoBack: data }))
    .addCase(types.setShouldSetCenterPoint, (state, { data }) => ({
      ...state,
      shouldSetCenterPoint: data,
    }))
    .addCase(types.setNagivateTo, (state, { data }) => ({ ...state, navigateTo: data }))
    .addCase(types.setSelectedRegion, (state, { data }) => ({ ...state, selected_region: data }))
    .addCase(types.request, (state) => ({ ...state, isFetching: true, hasFailed: false }))
    .addCase(types.success, (state, { data }) => ({ ...state, isFetching: false, regions: data }))
    .addCase(types.failure, (state) => ({ ...state, isFetching: false, hasFailed: true }))
    .addCase(types.stopped, (state) => ({ ...state, isFetching: false, hasFailed: false }))
    .addCase(types.clearRegions, (state) => ({ ...state, regions: {} }));
});
