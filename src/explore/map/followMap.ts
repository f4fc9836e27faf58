import type { Dispatch, StoreState } from '../../core/store/store';
import type { MapPoint, MapRegion, Ring } from '../../reference/geo';
import { convertMapRegionToPolygon, convertPointFromGeoJSON, maxZoomLevel } from '../../reference/geometry';
import { holdsArea } from '../../rules/outlines';
import {
  createChangeCenterPointAction,
  createChangeShouldUpdateMapAction,
  createUnsetSelectedAdvertisementAction,
  type ExploreRow,
  isBanner,
  isSameRow,
} from '../actions';
import { createChangeShapeAction } from '../filters/apply';
import { sendFilterRequest } from '../list/requests';
import { changeShape } from './requests';

/** What the map shows, as it reports it. */
export type Outlook = MapRegion & { zoom: number };

interface Store {
  dispatch: Dispatch;
  getState: () => StoreState;
  subscribe: (listener: () => void) => () => void;
}

const metre = 1e-5;
const isAt = (a: MapPoint, b: MapPoint) =>
  Math.abs(a.latitude - b.latitude) < 5 * metre && Math.abs(a.longitude - b.longitude) < 5 * metre;

/**
 * Keeps the map and the search in step: where the user leaves the map is where to search, and where the store points
 * is where the map goes. It answers to each change of the store at once, also between two actions of one handler.
 */
export function followMap({ dispatch, getState, subscribe }: Store, moveTo: (region: MapRegion) => void) {
  const map = () => getState().r.map;
  const selection = () => getState().r.advertisement.meta.active_advertisement;

  /** What the user chose to look at. Cards move the camera from there, and it comes back when they close. */
  let outlook: Outlook = map().center_location;
  /** The camera was sent to another place: where it arrives is searched, even if an area is drawn elsewhere. */
  let isJumping = map().center_location.should_update_map;
  /** Where a card has sent the camera. Its arrival is no new search. */
  let cardPlace: MapPoint | null = null;
  /** A move by hand closes the cards, and the camera stays where the hand has left it. */
  let isMovedByHand = false;

  dispatch(createUnsetSelectedAdvertisementAction());
  // The map opens there, so there is nothing to move.
  if (isJumping) dispatch(createChangeShouldUpdateMapAction());
  let selected: ExploreRow | null = selection();
  let isDrawMode = map().is_draw_mode;

  const showCard = (region: MapRegion) => {
    cardPlace = region;
    moveTo(region);
  };

  const followJump = () => {
    const { center_location } = map();
    if (!center_location.should_update_map) return;
    outlook = center_location;
    isJumping = true;
    cardPlace = null;
    moveTo(center_location);
    dispatch(createChangeShouldUpdateMapAction());
  };

  const followDrawMode = () => {
    if (map().is_draw_mode === isDrawMode) return;
    isDrawMode = !isDrawMode;
    if (isDrawMode) return;
    dispatch(createChangeCenterPointAction(outlook));
    dispatch(createChangeShapeAction(convertMapRegionToPolygon(outlook)));
    // From this far the map does not search by itself, and the homes of the drawn area would stay.
    if (outlook.zoom < maxZoomLevel) dispatch(sendFilterRequest());
  };

  const followSelection = () => {
    const row = selection();
    if (row === selected || (row && selected && isSameRow(row, selected))) return;
    selected = row;
    if (!row) {
      if (!isMovedByHand) showCard(outlook);
    } else if (!isBanner(row) && row.estate.location) {
      showCard(placeAboveCard(outlook, convertPointFromGeoJSON(row.estate.location.coordinates)));
    }
  };

  const stop = subscribe(() => {
    followJump();
    followDrawMode();
    followSelection();
  });

  return {
    stop,

    /** The camera has come to rest. */
    regionChanged(region: Outlook) {
      const isArrival = cardPlace !== null && isAt(region, cardPlace);
      cardPlace = null;
      if (isArrival) return;

      outlook = region;
      isMovedByHand = true;
      dispatch(createUnsetSelectedAdvertisementAction());
      isMovedByHand = false;
      if (isDrawMode && !isJumping) {
        // The search stays with the drawn area, but whether its homes can be seen depends on the zoom on screen.
        dispatch(createChangeCenterPointAction({ ...map().center_location, zoom: region.zoom }));
        return;
      }
      isJumping = false;
      dispatch(createChangeCenterPointAction(region));
      dispatch(changeShape(convertMapRegionToPolygon(region)));
    },

    /** An area was drawn. What holds none leaves the search as it was, and the finger may try again. */
    outlineDrawn(outline: Ring) {
      if (!holdsArea(outline)) return;
      dispatch(changeShape({ type: 'polygon', coordinates: [[...outline, [...outline[0]]]] }));
    },
  };
}

/** The home comes to the middle of the height, above its card. Sideways the map only moves to a home out of sight. */
function placeAboveCard(outlook: MapRegion, { latitude, longitude }: MapPoint): MapRegion {
  const isInSight = Math.abs(longitude - outlook.longitude) < 0.45 * outlook.longitudeDelta;
  return { ...outlook, latitude, longitude: isInSight ? outlook.longitude : longitude };
}
