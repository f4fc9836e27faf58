import type { AdvertisementItem, Banner } from '../advertisement/types';
import { listOfRows, readFoundHomes, recordWith } from '../core/http/readers';
import { dataAction, defineAction } from '../core/store/actions';
import { pageRequestTypes, recordRequestTypes } from '../core/store/requestTypes';
import type { MapPoint, MapRegion } from '../reference/places/geo';
import type { Region } from '../reference/places/region';

/** What a list of search results holds: homes, and a banner now and then. */
export type ExploreRow = AdvertisementItem | Banner;
export const isBanner = (row: ExploreRow): row is Banner => 'type' in row && row.type === 'banner';
export const keyOfRow = (row: ExploreRow) => (isBanner(row) ? null : row.id);
/** Homes are compared by id, since a like or a visit replaces their record. Banners have no id. */
export const isSameRow = (a: ExploreRow, b: ExploreRow) => a === b || (!isBanner(a) && !isBanner(b) && a.id === b.id);

export const findHome = (rows: readonly ExploreRow[], id: number | null) =>
  rows.find((row): row is AdvertisementItem => !isBanner(row) && row.id === id) ?? null;

/** The place that the search tab's map shows. */
export interface MapCenter extends MapRegion {
  zoom: number;
  /** True until the map starts to move there. */
  should_update_map: boolean;
}

export const CHANGE_CENTER_POINT = 'MAP_CHANGE_CENTER_POINT';
export const CHANGE_SHOULD_UPDATE_MAP = 'MAP_CHANGE_SHOULD_UPDATE_MAP';
export const CHANGE_DRAW_COORDINATES = 'MAP_CHANGE_DRAW_COORDINATES';
export const TOGGLE_IS_DRAW_MODE = 'MAP_TOGGLE_IS_DRAW_MODE';

export const createChangeCenterPointAction = defineAction(
  CHANGE_CENTER_POINT,
  (
    { latitude, longitude, latitudeDelta = 0.04, longitudeDelta = 0.026, zoom = 14 }: MapPoint & Partial<MapCenter>,
    shouldUpdateMap: boolean = false,
  ) => ({
    data: { latitude, longitude, latitudeDelta, longitudeDelta, zoom, should_update_map: shouldUpdateMap },
  }),
);
export const createChangeShouldUpdateMapAction = defineAction(CHANGE_SHOULD_UPDATE_MAP, (data: boolean = false) => ({
  data,
}));
export const createChangeDrawCoordinatesAction = defineAction(CHANGE_DRAW_COORDINATES, (data: MapPoint[] = []) => ({
  data,
}));
export const createToggleIsDrawModeAction = defineAction(TOGGLE_IS_DRAW_MODE);

export const SET_SELECTED_ADVERTISEMENT = 'ADVERTISEMENT_META_SET_SELECTED_ADVERTISEMENT';

/** Opens the card of a home or a banner on the map; null closes it. */
export const createSetSelectedAdvertisementAction = dataAction<ExploreRow | null>(SET_SELECTED_ADVERTISEMENT);
export const createUnsetSelectedAdvertisementAction = () => createSetSelectedAdvertisementAction(null);

// The first-generation screens handle these action types too.
export const ON_REGION_FIND_BY_POINT_REQUEST = 'ADVERTISEMENT_VIEW_ON_REGION_FIND_BY_POINT_REQUEST';
export const ON_REGION_FIND_BY_POINT_SUCCESS = 'ADVERTISEMENT_VIEW_ON_REGION_FIND_BY_POINT_SUCCESS';
export const ON_REGION_FIND_BY_POINT_FAILURE = 'ADVERTISEMENT_VIEW_ON_REGION_FIND_BY_POINT_FAILURE';
export const regionByPointTypes = recordRequestTypes<Region[]>(
  // Only the names of these regions are shown, so they need no centre.
  listOfRows(recordWith<Region>('id', 'name')),
  ON_REGION_FIND_BY_POINT_REQUEST,
  ON_REGION_FIND_BY_POINT_SUCCESS,
  ON_REGION_FIND_BY_POINT_FAILURE,
);

/** Resets the state of the search tab, because a page has thrown while it rendered that state. */
export const searchAnew = defineAction('SEARCH_ANEW');

export const CHANGE_SORTING_ORDER = 'ADVERTISEMENT_VIEW_CHANGE_SORTING';

export type AdvertisementSortingType =
  'our_suggestion' | 'price_desc' | 'price_asc' | 'published_at' | 'priority_weight';

export const createChangeSortingTypeAction = dataAction<AdvertisementSortingType>(CHANGE_SORTING_ORDER);

const FILTER_REQUEST = 'ADVERTISEMENT_API_FILTER_REQUEST';
const FILTER_SUCCESS = 'ADVERTISEMENT_API_FILTER_SUCCESS';
const FILTER_FAILURE = 'ADVERTISEMENT_API_FILTER_FAILURE';
export const filterTypes = pageRequestTypes<ExploreRow, { page?: number }>(
  readFoundHomes,
  FILTER_REQUEST,
  FILTER_SUCCESS,
  FILTER_FAILURE,
);

export const {
  request: createFilterRequestAction,
  success: createFilterSuccessAction,
  failure: createFilterFailureAction,
} = filterTypes;
