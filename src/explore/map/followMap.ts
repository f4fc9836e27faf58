import type { AppStore } from '../../core/store/store';
import type { MapRegion, Ring } from '../../reference/places/geo';
import { convertMapRegionToPolygon, maxZoomLevel } from '../../reference/places/geometry';
import { holdsArea } from '../../rules/outlines';
import {
  createChangeCenterPointAction,
  createChangeShouldUpdateMapAction,
  createUnsetSelectedAdvertisementAction,
} from '../actions';
import { createChangeShapeAction } from '../filters/apply';
import { sendFilterRequest } from '../list/requests';
import { followCamera, type MapSearch } from './followCamera';
import { changeShape } from './requests';

/** Connects the camera and the drawing of the search tab's map with its search. */
export function followMap({ dispatch, getState, subscribe }: AppStore, moveTo: (region: MapRegion) => void) {
  const center = () => getState().r.map.center_location;
  const search: MapSearch = {
    subscribe,
    center,
    isDrawMode: () => getState().r.map.is_draw_mode,
    selection: () => getState().r.advertisement.meta.active_advertisement,
    closeCards: () => dispatch(createUnsetSelectedAdvertisementAction()),
    onJump: () => dispatch(createChangeShouldUpdateMapAction()),
    onJumpMissed: () => dispatch(createChangeShouldUpdateMapAction(true)),
    onMove(outlook) {
      dispatch(createChangeCenterPointAction(outlook));
      dispatch(changeShape(convertMapRegionToPolygon(outlook)));
    },
    // The search stays with the drawn area, but whether its homes can be seen depends on the zoom on screen.
    onMoveOverDrawing: ({ zoom }) => dispatch(createChangeCenterPointAction({ ...center(), zoom })),
    onDrawModeLeft(outlook) {
      dispatch(createChangeCenterPointAction(outlook));
      dispatch(createChangeShapeAction(convertMapRegionToPolygon(outlook)));
      // Zoomed out this far, the map does not search by itself, and the homes of the drawn area would stay.
      if (outlook.zoom < maxZoomLevel) dispatch(sendFilterRequest());
    },
  };

  return {
    ...followCamera(search, moveTo),

    /** An outline was drawn. One that holds no area, such as a line, changes nothing, and another can be drawn. */
    outlineDrawn(outline: Ring) {
      if (!holdsArea(outline)) return;
      dispatch(changeShape({ type: 'polygon', coordinates: [[...outline, [...outline[0]]]] }));
    },
  };
}
