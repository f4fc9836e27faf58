/*
 * Collects the pages of a region search in one stored list and tracks whether a request is
 * running. Each successful answer is merged into the pages held so far, while a start or a failure
 * touches only the flag.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { Region } from '../../reference/places/region';
import { pageOf, readRegion } from '../http/readers';
import { mergePages, type StoredPage } from '../lists/pages';
import { pageRequestTypes } from './requestTypes';

export const LOAD_REGION_REQUEST = 'SEARCH_LOAD_REGION_REQUEST';
export const LOAD_REGION_SUCCESS = 'SEARCH_LOAD_REGION_SUCCESS';
export const LOAD_REGION_FAILURE = 'SEARCH_LOAD_REGION_FAILURE';
/**
 * The reader checks the page and its regions, so an unreadable answer ends as a failure and never
 * reaches the merge.
 */
export const loadRegionTypes = pageRequestTypes<Region>(
  pageOf(readRegion),
  LOAD_REGION_REQUEST,
  LOAD_REGION_SUCCESS,
  LOAD_REGION_FAILURE,
);

/**
 * An empty `data` array gives the first merge a list to start from.
 */
const initialState: { regions: StoredPage<Region>; isFetching: boolean } = { regions: { data: [] }, isFetching: false };

/** The pages of the region search of the stack screens. */
export const regionsReducer = createReducer(initialState, (on) => {
  on.addCase(loadRegionTypes.request, (state) => {
    state.isFetching = true;
  })
    .addCase(loadRegionTypes.success, (state, { data }) => ({
      regions: mergePages(state.regions as StoredPage<Region>, data),
      isFetching: false,
    }))
    .addCase(loadRegionTypes.failure, (state) => {
      // Pages that were already loaded remain available.
      state.isFetching = false;
    });
});
