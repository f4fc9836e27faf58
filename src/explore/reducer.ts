import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { isMark, mark } from '../advertisement/marks';
import { augmentedReducer } from '../ar/reducer';
import { busyFlag } from '../core/busy';
import { exploreHttpReducer } from '../core/http/record';
import { mergePages, paginated_list, type StoredPage } from '../core/pages';
import type { Action } from '../core/store';
import type { Region } from '../reference/region';
import { authReducer, userReducer } from './account';
import {
  CHANGE_CENTER_POINT,
  CHANGE_DRAW_COORDINATES,
  CHANGE_SHOULD_UPDATE_MAP,
  type ExploreRow,
  FILTER_FAILURE,
  FILTER_REQUEST,
  FILTER_SUCCESS,
  filterTypes,
  isBanner,
  type MapCenter,
  ON_REGION_FIND_BY_POINT_SUCCESS,
  SET_SELECTED_ADVERTISEMENT,
  TOGGLE_IS_DRAW_MODE,
} from './actions';
import { agencyReducer } from './agencies/reducer';
import { agentReducer } from './agents/reducer';
import { filtersReducer } from './filters/reducer';
import { searchCityAndRegionReducer } from './places/reducer';
import { mergeRegions } from './regions';

const markRow = (row: ExploreRow, action: Action) => (isBanner(row) ? row : mark(row, action));

interface SearchResults {
  is_fetching: boolean;
  data: StoredPage<ExploreRow>;
  error: unknown;
}
const noResults: SearchResults = { is_fetching: false, data: paginated_list, error: null };

function filter(state: SearchResults = noResults, action: Action): SearchResults {
  switch (action.type) {
    case FILTER_REQUEST:
      return { ...state, is_fetching: true };
    case FILTER_SUCCESS:
      return { is_fetching: false, data: mergePages(state.data, action.data), error: null };
    case FILTER_FAILURE:
      // The map's own searches fail without an answer, and must not look like an empty result.
      // A later page that failed can be asked for again, below the rows that are there.
      return { is_fetching: false, data: action.page > 1 ? state.data : paginated_list, error: action.error ?? {} };
    default: {
      if (!isMark(action)) return state;
      const rows = state.data.data.map((row) => markRow(row, action));
      return { ...state, data: { ...state.data, data: rows } };
    }
  }
}

interface Selection {
  active_advertisement: ExploreRow | null;
}

function meta(state: Selection = { active_advertisement: null }, action: Action): Selection {
  const { active_advertisement: row } = state;
  if (action.type === SET_SELECTED_ADVERTISEMENT) return { active_advertisement: action.data };
  return row && isMark(action) ? { active_advertisement: markRow(row, action) } : state;
}

/** They are saved between runs, so those found longest ago give way. */
const regionsKept = 20;
const regions = (stored: Region[] = [], { type, data }: Action) =>
  type === ON_REGION_FIND_BY_POINT_SUCCESS ? mergeRegions(stored, data).slice(0, regionsKept) : stored;

interface MapBranch {
  center_location: MapCenter;
  is_draw_mode: boolean;
  draw_coordinates: { latitude: number; longitude: number }[];
}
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
  on.addCase(CHANGE_CENTER_POINT, (state, { data }: Action) => {
    Object.assign(state.center_location, data);
  })
    .addCase(CHANGE_SHOULD_UPDATE_MAP, (state, { data }: Action) => {
      state.center_location.should_update_map = data;
    })
    .addCase(TOGGLE_IS_DRAW_MODE, (state) => {
      state.is_draw_mode = !state.is_draw_mode;
    })
    .addCase(CHANGE_DRAW_COORDINATES, (state, { data }: Action) => {
      state.draw_coordinates = data;
    });
});

/** All state of the search tab. */
export const exploreReducer = combineReducers({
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
