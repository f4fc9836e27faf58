/*
 * Builds the whole state of the search tab from its branches, with the results, the selected home,
 * the found regions and the map defined here. A home can stand both in the results and in the
 * selection, so marks are applied to both. After `restoreBranches` the branches here check the
 * state they hold and fall back to their defaults where it does not pass. `searchAnew` resets
 * everything at once.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { isMark, markRow } from '../advertisement/marks';
import { augmentedReducer } from '../ar/reducer';
import { exploreHttpReducer } from '../core/http/record';
import { mergePages, paginated_list, type StoredPage } from '../core/lists/pages';
import type { Action } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import { restoreBranches } from '../core/store/persistence';
import type { RequestTypes } from '../core/store/requestTypes';
import { isOnEarth } from '../reference/places/geometry';
import type { Region } from '../reference/places/region';
import { authReducer, userReducer } from './account';
import {
  createChangeCenterPointAction,
  createChangeDrawCoordinatesAction,
  createChangeShouldUpdateMapAction,
  createSetSelectedAdvertisementAction,
  createToggleIsDrawModeAction,
  type ExploreRow,
  filterTypes,
  type MapCenter,
  regionByPointTypes,
  searchAnew,
} from './actions';
import { agencyReducer } from './agencies/reducer';
import { agentReducer } from './agents/reducer';
import { filtersReducer } from './filters/reducer';
import { searchCityAndRegionReducer } from './places/reducer';
import { mergeRegions } from './regions';

/** Validates saved state like an answer of the server, since another version of the app may have saved it. */
const readSaved = <Answer extends object>({ read }: Pick<RequestTypes, 'read'>, saved: Answer) =>
  (read?.(saved) ?? null) as Answer | null;

/**
 * `error` is null unless the last search has failed, and a failure never leaves it null.
 */
interface SearchResults {
  is_fetching: boolean;
  data: StoredPage<ExploreRow>;
  error: unknown;
}
const noResults: SearchResults = { is_fetching: false, data: paginated_list, error: null };

function filter(state: SearchResults = noResults, action: Action): SearchResults {
  if (filterTypes.success.match(action)) {
    return { is_fetching: false, data: mergePages(state.data, action.data), error: null };
  }
  // A failure without a page number counts as one of page 1 and empties the list, while a failed
  // page 3 keeps the rows loaded so far.
  if (filterTypes.failure.match(action)) {
    // The map's own searches fail without an `error`. They get an empty one, so as not to look like an empty result.
    // When a later page has failed, the loaded rows stay, and the list offers a retry below them.
    const data = (action.page ?? 1) > 1 ? state.data : paginated_list;
    return { is_fetching: false, data, error: action.error ?? {} };
  }
  // The old rows and an earlier error stay until the answer comes.
  if (action.type === filterTypes.request.type) return { ...state, is_fetching: true };
  // The check gives null for unusable rows, and also if the request types have no reader; both
  // lead to an empty list.
  if (restoreBranches.match(action)) return { ...state, data: readSaved(filterTypes, state.data) ?? paginated_list };
  // Other actions must return the same object, or everything that selects this state would render
  // again.
  if (!isMark(action)) return state;
  const rows = state.data.data.map((row) => markRow(row, action));
  return { ...state, data: { ...state.data, data: rows } };
}

interface Selection {
  active_advertisement: ExploreRow | null;
}

function meta(state: Selection = { active_advertisement: null }, action: Action): Selection {
  const { active_advertisement: row } = state;
  if (createSetSelectedAdvertisementAction.match(action)) return { active_advertisement: action.data };
  // The selected home is held apart from the list, so a mark has to be applied here as well.
  return row && isMark(action) ? { active_advertisement: markRow(row, action) } : state;
}

/** The regions are saved between runs, so only the newest are kept. */
const regionsKept = 20;
function regions(stored: Region[] = [], action: Action): Region[] {
  if (restoreBranches.match(action)) return readSaved(regionByPointTypes, stored) ?? [];
  // The cut comes after the merge and takes from the end. With 20 regions stored, a new childless
  // one in front pushes out the last, and a new city behind them is dropped at once.
  return regionByPointTypes.success.match(action) ? mergeRegions(stored, action.data).slice(0, regionsKept) : stored;
}

interface MapBranch {
  center_location: MapCenter;
  is_draw_mode: boolean;
  draw_coordinates: { latitude: number; longitude: number }[];
}
/**
 * Also the state to return to when a restored centre is impossible; draw mode and the drawn points
 * are then reset with it.
 */
const initialMap: MapBranch = {
  center_location: {
    latitude: 35.79195,
    longitude: 51.43068,
    latitudeDelta: 0.04,
    longitudeDelta: 0.026,
    should_update_map: false,
    zoom: 14,
  },
  is_draw_mode: false,
  draw_coordinates: [],
};

const map = createReducer(initialMap, (on) => {
  on.addCase(createChangeCenterPointAction, (state, { data }) => {
    // Immer allows this change in place. Fields that `data` lacks, such as the zoom, keep their
    // values.
    Object.assign(state.center_location, data);
  })
    .addCase(createChangeShouldUpdateMapAction, (state, { data }) => {
      state.center_location.should_update_map = data;
    })
    .addCase(createToggleIsDrawModeAction, (state) => {
      state.is_draw_mode = !state.is_draw_mode;
    })
    .addCase(createChangeDrawCoordinatesAction, (state, { data }) => {
      state.draw_coordinates = data;
    })
    .addCase(restoreBranches, (state) => (isOnEarth(state.center_location) ? state : initialMap));
});

/**
 * When the reducer below passes undefined, each branch starts from its initial state and still
 * receives the action.
 */
const branches = combineReducers({
  http: exploreHttpReducer,
  advertisement: combineReducers({
    filters: filtersReducer,
    api: combineReducers({ filter }),
    meta,
    regions,
    is_fetching: busyFlag(filterTypes),
  }),
  map,
  auth: authReducer,
  user: userReducer,
  agent: agentReducer,
  agency: agencyReducer,
  ar: augmentedReducer,
  search_city_and_region: searchCityAndRegionReducer,
});

/** All state of the search tab. */
export const exploreReducer = (state: ReturnType<typeof branches> | undefined, action: Action) =>
  branches(searchAnew.match(action) ? undefined : state, action);
