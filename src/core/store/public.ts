/*
 * Keeps the map position and the chosen region that several screens share, together with the state
 * of a report call. Screens dispatch the creators below, and the reducer either replaces a whole
 * record or changes one field of it. `shouldUpdateMap` travels with the position and separates a
 * command to move the maps from a mere note of where the user is. After a restore the reducer
 * checks both places and falls back on the initial ones, so later readers can count on a point on
 * earth at start.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { GeoPoint, MapRegion } from '../../reference/places/geo';
import { isPointOnEarth } from '../../reference/places/geometry';
import type { Region } from '../../reference/places/region';
import { dataAction, defineAction } from './actions';
import { restoreBranches } from './persistence';
import { requestTypes } from './requestTypes';
import type { Thunk } from './store';

export const CHOOSE_REGION = 'PUBLIC_CHOOSE_REGION';
export const CHANGE_REGION_CENTER_POINT = 'PUBLIC_CHANGE_REGION_CENTER_POINT';
export const CHANGE_MAP_CENTER_POINT = 'PUBLIC_CHANGE_MAP_CENTER_POINT';
export const CHANGE_MAP_CENTER_POINT_COORDINATES = 'PUBLIC_CHANGE_MAP_CENTER_POINT_COORDINATES';
export const ON_REPORT_REQUEST = 'ON_REPORT_REQUEST';
export const ON_REPORT_SUCCESS = 'ON_REPORT_SUCCESS';
export const ON_REPORT_FAILURE = 'ON_REPORT_FAILURE';
export const reportTypes = requestTypes(ON_REPORT_REQUEST, ON_REPORT_SUCCESS, ON_REPORT_FAILURE);

/** The place that the maps of the stack screens share. */
export interface MapCenterPoint extends GeoPoint {
  latitudeDelta: number;
  longitudeDelta: number;
  /** True when the maps are to move there; false when the record only follows the user. */
  shouldUpdateMap: boolean;
}
/** A region of the server, or only the place that was chosen instead of one. */
export type ChosenRegion = Partial<Region> & Pick<Region, 'center_point'>;

/**
 * Lets callers leave the flag out; the creator then fills in false.
 */
type WithoutUpdate = Omit<MapCenterPoint, 'shouldUpdateMap'> & { shouldUpdateMap?: boolean };

export const createChangeMapLocationRegionAction = defineAction(CHOOSE_REGION, (region: ChosenRegion) => ({ region }));
export const createChangeRegionCenterPointAction = dataAction<GeoPoint>(CHANGE_REGION_CENTER_POINT);
/**
 * The default stands before the spread, so a flag given by the caller wins.
 */
export const createChangeMapCenterPointAction = defineAction(CHANGE_MAP_CENTER_POINT, (record: WithoutUpdate) => ({
  data: { shouldUpdateMap: false, ...record } as MapCenterPoint,
}));
export const createChangeMapCenterPointCoordinatesAction = dataAction<GeoPoint['coordinates']>(
  CHANGE_MAP_CENTER_POINT_COORDINATES,
);

/** Stores where the user has moved a map, without moving the other maps. */
export const createChangeMapCenterPointCoordinatesNoUpdateAction =
  ({
    coordinates,
    latitudeDelta,
    longitudeDelta,
  }: Pick<MapCenterPoint, 'coordinates'> & Omit<MapRegion, 'latitude' | 'longitude'>): Thunk =>
  (dispatch, getState) => {
    // The action replaces the whole record, so the current one is spread first to keep its other
    // fields. The flag comes last: a true left by an earlier move would otherwise make the other
    // maps follow.
    dispatch(
      createChangeMapCenterPointAction({
        ...getState().public.map_center_point,
        coordinates,
        latitudeDelta,
        longitudeDelta,
        shouldUpdateMap: false,
      }),
    );
  };

/**
 * Longitude comes first: 51.43 east, 35.79 north.
 */
const tajrish: GeoPoint = { type: 'Point', coordinates: [51.430688, 35.791959] };

interface PublicBranch {
  map_center_point: MapCenterPoint;
  map_center_region: ChosenRegion;
  report_reducer: unknown;
  is_fetching: boolean;
}

/**
 * Also the fallback for a restored place that is not on earth, so it must itself hold valid
 * points.
 */
const initialState: PublicBranch = {
  map_center_point: { ...tajrish, latitudeDelta: 0.04, longitudeDelta: 0.026, shouldUpdateMap: false },
  map_center_region: {
    id: 812,
    parent_id: 460,
    name: 'تجریش',
    en_name: 'Tajrish',
    type: 'REGION',
    official_traffic_area: 'FREE_ZONE',
    has_children: 0,
    center_point: tajrish,
  },
  report_reducer: null,
  is_fetching: false,
};

export const publicReducer = createReducer(initialState, (on) => {
  on.addCase(createChangeMapLocationRegionAction, (state, { region }) => {
    // Replaces the region entirely: a choice with only a `center_point` leaves no id or name of
    // the former region behind.
    state.map_center_region = region;
  })
    .addCase(createChangeRegionCenterPointAction, (state, { data }) => {
      // Moves the centre alone; the region's id and name stay.
      state.map_center_region.center_point = { ...data };
    })
    .addCase(createChangeMapCenterPointAction, (state, { data }) => {
      state.map_center_point = data;
    })
    .addCase(createChangeMapCenterPointCoordinatesAction, (state, { data }) => {
      // The deltas and `shouldUpdateMap` keep their values.
      state.map_center_point.coordinates = data;
    })
    .addCase(restoreBranches, (state) => {
      // The two places are checked separately, so a bad one does not cost the other. The region is
      // replaced as a whole, since its name would not fit another centre.
      if (!isPointOnEarth(state.map_center_point)) state.map_center_point = initialState.map_center_point;
      if (!isPointOnEarth(state.map_center_region.center_point)) {
        state.map_center_region = initialState.map_center_region;
      }
    })
    .addCase(reportTypes.request, (state) => {
      state.is_fetching = true;
    })
    .addCase(reportTypes.success, (state, { data }) => {
      state.report_reducer = data;
      state.is_fetching = false;
    })
    .addCase(reportTypes.failure, (state) => {
      // The result of an earlier report stays in place.
      state.is_fetching = false;
    });
});
