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
  /** The camera is on its way to the centre, which must stop asking for it. */
  onJump: () => void;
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
 * Keeps the map and the search in step: where the user leaves the map is where to search, and where the store points
 * is where the map goes. It reacts to each change of the store at once, also between two actions of one handler.
 */
export function followCamera(search: MapSearch, moveTo: (region: MapRegion) => void) {
  /** What the user chose to look at. Cards move the camera from there, and it comes back when they close. */
  let outlook: Outlook = search.center();
  /** The camera was sent to another place: where it arrives is searched, even if an area is drawn elsewhere. */
  let isJumping = search.center().should_update_map;
  /** Where a card has sent the camera. Its arrival is no new search. */
  let cardPlace: MapPoint | null = null;
  /** A move by hand closes the cards, and the camera stays where the hand has left it. */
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
    stop,

    /** For a map whose cards close as soon as a finger moves it, not when it comes to rest. */
    takenByHand,

    /** The camera has come to rest. */
    regionChanged(region: Outlook) {
      const isArrival = cardPlace !== null && isAt(region, cardPlace);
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

/** The home comes to the middle of the height, above its card. Sideways the map only moves to a home out of sight. */
function placeAboveCard(outlook: MapRegion, { latitude, longitude }: MapPoint): MapRegion {
  const isInSight = Math.abs(longitude - outlook.longitude) < 0.45 * outlook.longitudeDelta;
  return { ...outlook, latitude, longitude: isInSight ? outlook.longitude : longitude };
}
