/*
 * Links the stored map centre to the code that moves the camera. `changeMapCenterPoint` requests a
 * move by storing a centre with `shouldUpdateMap` set, and `mapSearchOf` gives `followCamera`
 * readers of the store along with callbacks for what the map did. The one thing kept outside the
 * store is the centre that was followed last.
 */
import {
  createChangeMapCenterPointAction,
  createChangeMapCenterPointCoordinatesNoUpdateAction,
  type MapCenterPoint,
} from '../../core/store/public';
import type { AppStore } from '../../core/store/store';
import type { MapSearch } from '../../explore/map/followCamera';
import type { MapPoint, MapRegion } from '../../reference/places/geo';
import {
  convertMapRegionToPolygon,
  convertPointFromGeoJSON,
  convertPointToGeoJSON,
  getZoomLevel,
} from '../../reference/places/geometry';
import { changeMapSelectedAdvertisementIdAction, changeShape } from '../search/requests';
import { selectedHome } from '../search/selectors';

/** Moves the map to a place, zoomed in to the size of a neighbourhood. */
export const changeMapCenterPoint = (place: MapPoint) =>
  createChangeMapCenterPointAction({
    ...convertPointToGeoJSON(place),
    latitudeDelta: 0.04,
    longitudeDelta: 0.026,
    shouldUpdateMap: true,
  });

/**
 * GeoJSON puts longitude first, so `[51.43, 35.79]` becomes latitude 35.79 and longitude 51.43.
 */
export const regionOf = ({ coordinates, latitudeDelta, longitudeDelta }: MapCenterPoint): MapRegion => ({
  ...convertPointFromGeoJSON(coordinates),
  latitudeDelta,
  longitudeDelta,
});

/** The first-generation search, in the form that `followCamera` needs. */
export function mapSearchOf({ dispatch, getState, subscribe }: AppStore): MapSearch {
  // A function, so that each call sees the current state.
  const stored = () => getState().public.map_center_point;
  const isDrawMode = () => getState().advertisement.view.isDrawMode;
  // Other maps share the centre and need its `shouldUpdateMap` too. So it stays true, and `followed` is kept here.
  let followed: MapCenterPoint | undefined;

  // Leaves the searched shape alone, which is why it also serves moves over a drawing.
  const moveCenter = (region: MapRegion) =>
    dispatch(createChangeMapCenterPointCoordinatesNoUpdateAction({ ...region, ...convertPointToGeoJSON(region) }));
  const searchIn = (region: MapRegion) => dispatch(changeShape(convertMapRegionToPolygon(region)));

  return {
    subscribe,
    isDrawMode,
    // `followed` is compared by identity: a newly stored centre asks for a jump again, even at the
    // same coordinates.
    center: () => ({
      ...regionOf(stored()),
      zoom: getZoomLevel(stored()),
      should_update_map: stored().shouldUpdateMap && stored() !== followed,
    }),
    selection: () => selectedHome(getState()),
    closeCards: () => dispatch(changeMapSelectedAdvertisementIdAction(null)),
    onJump() {
      followed = stored();
    },
    // The centre is stored first, because the search that `searchIn` starts sends it as its region
    // filter. In draw mode the centre still moves, but nothing is searched.
    onMove(region) {
      moveCenter(region);
      if (!isDrawMode()) searchIn(region);
    },
    onMoveOverDrawing: moveCenter,
    onDrawModeLeft: searchIn,
  };
}
