import { createReducer } from '@reduxjs/toolkit';
import { newestOnly } from '../../core/http/newest';
import { dataOf, pageOf, readOutlinedRegion, readRegion } from '../../core/http/readers';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { dataAction, defineAction } from '../../core/store/actions';
import { busyFlag } from '../../core/store/busy';
import { type AnyRequestTypes, pageRequestTypes, requestTypesWith } from '../../core/store/requestTypes';
import type { Region } from '../../reference/places/region';

/** The fields of a store branch that has a region picker. */
export interface RegionPickerState {
  /** The regions on the map. */
  regions: Region[];
  /** The pages of the list. */
  regionChildren: StoredPage<Region>;
  /** In the order in which they were chosen. */
  selectedRegions: Region[];
  searchText: string;
  isFetching: boolean;
}

/** The actions of one picker. The prefix makes their types different from those of the other pickers. */
export const createRegionActions = (prefix = '') => ({
  selectRegion: dataAction<Region>(`${prefix}SELECT_REGION`),
  deselectRegion: dataAction<Region>(`${prefix}DESELECT_REGION`),
  createSetSelectedRegions: dataAction<Region[] | undefined>(`${prefix}SET_SELECTED_REGIONS`),
  changeText: defineAction(`${prefix}REGION_LIST_SEARCH_TEXT_CHANGED`, (text: string) => ({ text })),
  mapTypes: {
    ...requestTypesWith(
      ({ data }: { data: Region[] }) => ({ data }),
      `${prefix}RENDER_POLYGON_BY_BOUNDS_REQUEST`,
      `${prefix}RENDER_POLYGON_BY_BOUNDS_SUCCESS`,
      `${prefix}RENDER_POLYGON_BY_BOUNDS_FAILURE`,
    ),
    read: dataOf(readOutlinedRegion),
  },
  listTypes: pageRequestTypes<Region>(
    pageOf(readRegion),
    `${prefix}LOAD_REGION_CHILDREN_REQUEST`,
    `${prefix}LOAD_REGION_CHILDREN_SUCCESS`,
    `${prefix}LOAD_REGION_CHILDREN_FAILURE`,
  ),
  // Each picker aborts only its own calls. An aborted call doesn't clear `isFetching`: the call after it does.
  signalOfMap: newestOnly(),
  signalOfList: newestOnly(),
});
export type RegionActions = ReturnType<typeof createRegionActions>;

interface OwnerActions {
  /** The branch's other calls, which share `isFetching`. */
  saves?: AnyRequestTypes[];
  /** The actions that empty the selection. */
  resets?: { type: string }[];
}

/** The reducers of `RegionPickerState`, to be combined with those of the branch's other fields. */
export const createRegionReducers = (actions: RegionActions, { saves = [], resets = [] }: OwnerActions = {}) => ({
  regions: createReducer([] as Region[], (on) => on.addCase(actions.mapTypes.success, (_, { data }) => data)),
  regionChildren: createReducer({ data: [] } as StoredPage<Region>, (on) =>
    on.addCase(actions.listTypes.success, (pages, { data }) => mergePages<StoredPage<Region>>(pages, data)),
  ),
  selectedRegions: createReducer([] as Region[], (on) => {
    on.addCase(actions.selectRegion, (regions, { data }) => [...regions, data])
      .addCase(actions.deselectRegion, (regions, { data }) => regions.filter(({ id }) => id !== data.id))
      .addCase(actions.createSetSelectedRegions, (_, { data }) => [...(data ?? [])]);
    for (const { type } of resets) on.addCase(type, () => []);
  }),
  searchText: createReducer('', (on) => on.addCase(actions.changeText, (_, { text }) => text)),
  isFetching: busyFlag(actions.mapTypes, actions.listTypes, ...saves),
});
