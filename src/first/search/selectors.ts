import type { StoreState } from '../../core/store/store';
import { findHome } from '../../explore/actions';
import type { GeoPoint } from '../../reference/places/geo';
import { getZoomLevel, maxZoomLevel } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import { isInBounds } from '../../rules/outlines';

export const zoomOf = (state: StoreState) => getZoomLevel(state.public.map_center_point);

export const isNear = (state: StoreState) => zoomOf(state) >= maxZoomLevel;

export const hasSelection = ({ advertisement }: StoreState) => advertisement.view.selectedAdvertisementId !== null;

/** Nothing is searched while the map is zoomed out too far or a card is open. */
export const canSearch = (state: StoreState) => isNear(state) && !hasSelection(state);

export const selectedHome = ({ advertisement: { view } }: StoreState) =>
  findHome(view.advertisements.data, view.selectedAdvertisementId);

/** The first of the known regions that holds the point and passes the test. */
export const regionAt = (state: StoreState, point: GeoPoint, isWanted: (region: Region) => boolean = () => true) =>
  state.advertisement.view.regions.find(
    (region) => isWanted(region) && isInBounds(point.coordinates, region.bounds_polygon),
  );

/** 0 is a condition ("no bedrooms"); null, false and what is empty are none. */
function isCondition(value: unknown): boolean {
  if (typeof value === 'object' && value !== null) return Object.values(value).some(isCondition);
  return value === 0 || !!value;
}

/** Whether the search has any condition beside its area. */
export const hasFilter = ({ advertisement }: StoreState) => isCondition({ ...advertisement.view.filters, shape: null });
