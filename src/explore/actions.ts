import type { AdvertisementItem, Banner } from '../advertisement/types';
import type { RequestTypes } from '../core/busy';
import type { Page } from '../core/types';
import type { MapPoint, MapRegion } from '../reference/geo';

/** What a list of search results holds: homes, and a banner now and then. */
export type ExploreRow = AdvertisementItem | Banner;
export const isBanner = (row: ExploreRow): row is Banner => 'type' in row && row.type === 'banner';
/** A home stays the same when it is liked or seen. Banners have no id: each is only itself. */
export const isSameRow = (a: ExploreRow, b: ExploreRow) => a === b || (!isBanner(a) && !isBanner(b) && a.id === b.id);

/** Where the map of the search tab stands. */
export interface MapCenter extends MapRegion {
  zoom: number;
  /** Asks the map to move there. */
  should_update_map: boolean;
}

export const CHANGE_CENTER_POINT = 'MAP_CHANGE_CENTER_POINT';
export const CHANGE_SHOULD_UPDATE_MAP = 'MAP_CHANGE_SHOULD_UPDATE_MAP';
export const CHANGE_DRAW_COORDINATES = 'MAP_CHANGE_DRAW_COORDINATES';
export const TOGGLE_IS_DRAW_MODE = 'MAP_TOGGLE_IS_DRAW_MODE';

export const createChangeCenterPointAction = (
  { latitude, longitude, latitudeDelta = 0.04, longitudeDelta = 0.026, zoom = 14 }: MapPoint & Partial<MapCenter>,
  shouldUpdateMap = false,
) =>
  ({
    type: CHANGE_CENTER_POINT,
    data: { latitude, longitude, latitudeDelta, longitudeDelta, zoom, should_update_map: shouldUpdateMap },
  }) as const;
export const createChangeShouldUpdateMapAction = (data = false) => ({ type: CHANGE_SHOULD_UPDATE_MAP, data }) as const;
export const createChangeDrawCoordinatesAction = (data: MapPoint[] = []) =>
  ({ type: CHANGE_DRAW_COORDINATES, data }) as const;
export const createToggleIsDrawModeAction = () => ({ type: TOGGLE_IS_DRAW_MODE }) as const;

export const SET_SELECTED_ADVERTISEMENT = 'ADVERTISEMENT_META_SET_SELECTED_ADVERTISEMENT';

/** What the map shows the card of: a home, or a banner between the homes. */
export const createSetSelectedAdvertisementAction = (data: ExploreRow | null) =>
  ({ type: SET_SELECTED_ADVERTISEMENT, data }) as const;
export const createUnsetSelectedAdvertisementAction = () => createSetSelectedAdvertisementAction(null);

// The view of the older screens follows these texts too.
export const ON_REGION_FIND_BY_POINT_SUCCESS = 'ADVERTISEMENT_VIEW_ON_REGION_FIND_BY_POINT_SUCCESS';
export const ON_REGION_FIND_BY_POINT_FAILURE = 'ADVERTISEMENT_VIEW_ON_REGION_FIND_BY_POINT_FAILURE';
export const CHANGE_SORTING_ORDER = 'ADVERTISEMENT_VIEW_CHANGE_SORTING';

export type AdvertisementSortingType =
  'our_suggestion' | 'price_desc' | 'price_asc' | 'published_at' | 'priority_weight';

export const createChangeSortingTypeAction = (data: AdvertisementSortingType) =>
  ({ type: CHANGE_SORTING_ORDER, data }) as const;

export const FILTER_REQUEST = 'ADVERTISEMENT_API_FILTER_REQUEST';
export const FILTER_SUCCESS = 'ADVERTISEMENT_API_FILTER_SUCCESS';
export const FILTER_FAILURE = 'ADVERTISEMENT_API_FILTER_FAILURE';
export const filterTypes: RequestTypes = [FILTER_REQUEST, FILTER_SUCCESS, FILTER_FAILURE];

export const createFilterRequestAction = () => ({ type: FILTER_REQUEST }) as const;
export const createFilterSuccessAction = (data: Page<ExploreRow>) => ({ type: FILTER_SUCCESS, data }) as const;
export const createFilterFailureAction = (error: unknown) => ({ type: FILTER_FAILURE, error }) as const;
