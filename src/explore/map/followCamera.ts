import type { MapPoint, MapRegion } from '../../reference/places/geo';
import { convertPointFromGeoJSON } from '../../reference/places/geometry';
import { type ExploreRow, isBanner, isSameRow, type MapCenter } from '../actions';

/** What the map shows, as it reports it. */
export type Outlook = MapRegion & { zoom: number };

/** How a map's camera reads and changes the search that it belongs to. */
export interface MapSearch {
  subscribe: (listener: () => void) => () => void;
  center: () => MapCenter;
  isDrawMode: () => boolean;
  selection: () => ExploreRow | null;
  closeCards: () => void;
  /** The camera starts to move to the centre, so `should_update_map` has to be reset. */
  onJump: () => void;
  /** The map was closed before that area was searched, so `should_update_map` has to be set again if it was reset. */
  onJumpMissed?: () => void;
  /** The user has chosen to look at another area. */
  onMove: (outlook: Outlook) => void;
  /** The user has moved the map in draw mode. */
  onMoveOverDrawing: (outlook: Outlook) => void;
  onDrawModeLeft: (outlook: Outlook) => void;
}

const metre = 1e-5;
const isAt = (a: MapPoint, b: MapPoint) =>
  Math.abs(a.latitude - b.latitude) < 5 * metre && Math.abs(a.longitude - b.longitude) < 5 * metre;

/**
 * Keeps the map and the search in step: the area to which the user moves the map is searched, and the map moves to a
 * new centre in the store. It reacts to each change of the store at once, also between two actions of one handler.
 */
export function followCamera(search: MapSearch, moveTo: (region: MapRegion) => void) {
  /** The view that the user has chosen. Opening a card moves the camera, and closing it moves the camera back here. */
  let outlook: Outlook = search.center();
  /** The camera moves to a new centre from the store. It searches there, even if an area is drawn elsewhere. */
  let isJumping = search.center().should_update_map;
  /** The place to which a card moves the camera. Its arrival there starts no search. */
  let cardPlace: MapPoint | null = null;
  /** True while a move by hand closes the cards: in this case the camera does not move back. */
  let isMovedByHand = false;

  search.closeCards();
  // The map opens there, so there is nothing to move.
  if (isJumping) search.onJump();
  let selected: ExploreRow | null = search.selection();
  let isDrawMode = search.isDrawMode();

  const showCard = (region: MapRegion) => {
    cardPlace = region;
    moveTo(region);
  };

  const followJump = () => {
    const center = search.center();
    if (!center.should_update_map) return;
    outlook = center;
    isJumping = true;
    cardPlace = null;
    moveTo(center);
    search.onJump();
  };

  const followDrawMode = () => {
    if (search.isDrawMode() === isDrawMode) return;
    isDrawMode = !isDrawMode;
    if (!isDrawMode) search.onDrawModeLeft(outlook);
  };

  const followSelection = () => {
    const row = search.selection();
    if (row === selected || (row && selected && isSameRow(row, selected))) return;
    selected = row;
    if (!row) {
      if (!isMovedByHand) showCard(outlook);
    } else if (!isBanner(row) && row.estate.location) {
      showCard(placeAboveCard(outlook, convertPointFromGeoJSON(row.estate.location.coordinates)));
    }
  };

  const takenByHand = () => {
    cardPlace = null;
    isMovedByHand = true;
    search.closeCards();
    isMovedByHand = false;
  };

  const stop = search.subscribe(() => {
    followJump();
    followDrawMode();
    followSelection();
  });

  return {
    stop() {
      stop();
      if (isJumping) search.onJumpMissed?.();
    },

    /** For a map whose cards close as soon as a finger moves it, not when it comes to rest. */
    takenByHand,

    /** The camera has come to rest. */
    regionChanged(region: Outlook) {
      // If a card was opened during a jump, the move back from it is the first arrival there, and searches.
      const isFirstArrival = isJumping && !selected;
      const isArrival = cardPlace !== null && isAt(region, cardPlace) && !isFirstArrival;
      cardPlace = null;
      if (isArrival) return;

      outlook = region;
      takenByHand();
      const isOverDrawing = isDrawMode && !isJumping;
      isJumping = false;
      if (isOverDrawing) search.onMoveOverDrawing(region);
      else search.onMove(region);
    },
  };
}

/** Centres the home vertically, above its card. Horizontally the map only moves if the home is out of sight. */
function placeAboveCard(outlook: MapRegion, { latitude, longitude }: MapPoint): MapRegion {
  const isInSight = Math.abs(longitude - outlook.longitude) < 0.45 * outlook.longitudeDelta;
  return { ...outlook, latitude, longitude: isInSight ? outlook.longitude : longitude };
}
