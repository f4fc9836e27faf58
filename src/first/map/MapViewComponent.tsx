/*
 * Shows the map with its markers, the user's own position and the drawn area, and passes the
 * gestures on it to the store. Camera events go to the follower made by `followCamera`, which sees
 * the store through `mapSearchOf` and moves the map through the ref. The drawing is kept here as
 * local state: `draw` receives its points and sends a finished one to `changeShape`. It is dropped
 * as soon as draw mode ends.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { createChangeDrawPolygonAction } from '../../advertisement/actions';
import { useAppSelector, useAppStore } from '../../core/store/store';
import { drawnOutline } from '../../explore/map/drawnOutline';
import { followCamera } from '../../explore/map/followCamera';
import { levelOf } from '../../explore/map/markers';
import { OwnPositionDot } from '../../kit/map/OwnPositionDot';
import { DrawingOverlayComponent } from '../../kit/map/Polygon';
import { MapView } from '../../platform/map/Map';
import type { MapCommands } from '../../platform/map/types';
import type { MapPoint } from '../../reference/places/geo';
import {
  convertMapPolygonFormatToGeoJSON,
  createMapPolygonFormatFromGeojson,
  getZoomLevel,
} from '../../reference/places/geometry';
import { changeMapSelectedAdvertisementIdAction, changeShape } from '../search/requests';
import { zoomOf } from '../search/selectors';
import { mapSearchOf, regionOf } from './camera';
import { MapMarkerComponent } from './MapMarkerComponent';

interface Drawing {
  points: MapPoint[];
  isDone: boolean;
}
/**
 * One shared object, because "nothing drawn" is tested by identity. An equal copy would count as a
 * drawing, and the reset during render would repeat without end.
 */
const noDrawing: Drawing = { points: [], isDone: false };
/**
 * A finished drawing of three points is shown but not searched; one of four is searched.
 */
const leastPoints = 4;

/** The map itself. It searches its area each time it stops moving or, in draw mode, the area that the user draws. */
export function MapViewComponent() {
  const store = useAppStore();
  const { dispatch } = store;
  const isDrawMode = useAppSelector(({ advertisement }) => advertisement.view.isDrawMode);
  const level = useAppSelector((state) => levelOf(zoomOf(state)));
  // Read once, at mount. Later camera moves reach the map through the ref.
  const [initialRegion] = useState(() => regionOf(store.getState().public.map_center_point));
  // An area that was drawn before the list was opened is still the search area, so it is shown again.
  const [drawing, setDrawing] = useState(() => {
    const outline = drawnOutline(store.getState().advertisement.view.filters.shape);
    return outline ? { points: createMapPolygonFormatFromGeojson(outline), isDone: true } : noDrawing;
  });
  // Set during render, so React starts again with the empty drawing before the old one is painted.
  if (!isDrawMode && drawing !== noDrawing) setDrawing(noDrawing);

  const view = useRef<MapCommands>(null);
  const camera = useRef<ReturnType<typeof followCamera>>(undefined);
  // `stop` comes before `closeCards`, because closing changes the selection that the follower
  // reads.
  useLayoutEffect(() => {
    const search = mapSearchOf(store);
    const follower = followCamera(search, (region) => view.current?.animateToRegion(region));
    camera.current = follower;
    return () => {
      follower.stop();
      // Nothing is searched while a card is open, so the list could neither sort nor load more.
      search.closeCards();
    };
  }, [store]);

  const draw = (points: MapPoint[], isDone: boolean) => {
    // A tap draws no points.
    if (!points.length) return;
    // Sent with the first points only; once the drawing is stored, more points do not repeat it.
    if (drawing === noDrawing) dispatch(createChangeDrawPolygonAction(false));
    setDrawing({ points, isDone });
    if (isDone && points.length >= leastPoints) dispatch(changeShape(convertMapPolygonFormatToGeoJSON(points)));
  };

  // After a finished drawing the map is neither drawable nor movable, so a second drawing has to
  // wait until draw mode is left and entered again.
  return (
    <MapView
      ref={view}
      initialRegion={initialRegion}
      isMovable={!isDrawMode}
      isDrawMode={isDrawMode && !drawing.isDone}
      onDraw={draw}
      onDrag={() => camera.current?.takenByHand()}
      onPress={() => dispatch(changeMapSelectedAdvertisementIdAction(null))}
      onRegionChangeComplete={(region) => camera.current?.regionChanged({ ...region, zoom: getZoomLevel(region) })}
    >
      {level !== 'none' && (
        <DrawingOverlayComponent
          drawCoordinates={drawing.points}
          isResponderGrant={drawing.points.length > 0}
          isResponderRelease={drawing.isDone}
        />
      )}
      <MapMarkerComponent level={level} />
      <OwnPositionDot />
    </MapView>
  );
}
