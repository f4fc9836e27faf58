/*
 * Keeps the loaded region pages and whether a load is under way. A request raises the flag, and
 * success or failure lowers it; only success touches the pages, by merging the answer into them.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { Region } from '../reference/region';
import { mergePages, type StoredPage } from './pages';
import type { Action } from './store';

export const LOAD_REGION_REQUEST = 'SEARCH_LOAD_REGION_REQUEST';
export const LOAD_REGION_SUCCESS = 'SEARCH_LOAD_REGION_SUCCESS';
export const LOAD_REGION_FAILURE = 'SEARCH_LOAD_REGION_FAILURE';

const initialState: { regions: StoredPage<Region>; isFetching: boolean } = { regions: { data: [] }, isFetching: false };

/** The pages of the region search of the stack screens. */
export const regionsReducer = createReducer(initialState, (on) => {
  // The pages stay in place during a load, so a list can go on showing them.
  on.addCase(LOAD_REGION_REQUEST, (state) => {
    state.isFetching = true;
  })
    .addCase(LOAD_REGION_SUCCESS, (state, { data }: Action) => ({
      regions: mergePages(state.regions as StoredPage<Region>, data),
      isFetching: false,
    }))
    .addCase(LOAD_REGION_FAILURE, (state) => {
      // The error itself is not kept here.
      state.isFetching = false;
    });
});
