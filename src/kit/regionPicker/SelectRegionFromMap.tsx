/*
 * Shows a map on which regions are chosen or, if `drawing` is given, an area is drawn. When the
 * map comes to rest, `settle` puts its position in the store and loads the regions there, unless
 * the map is too far out or in draw mode. The other way round, a new centre in the store moves the
 * map only if shouldUpdateMap is set. A stroke is kept here until it ends, then goes to the parent
 * through onDrawn and is expected back as `drawing.area`.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createDebounce } from '../../core/debounce';
import {
  createChangeMapCenterPointAction,
  createChangeMapCenterPointCoordinatesNoUpdateAction,
  type MapCenterPoint,
} from '../../core/store/public';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { MapView } from '../../platform/map/Map';
import type { MapCommands } from '../../platform/map/types';
import { useLatest } from '../../platform/useLatest';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { GeoPolygon, MapPoint, MapRegion } from '../../reference/places/geo';
import {
  convertMapPointFormatFromGeoJSON,
  convertMapPointFormatToGeoJSON,
  convertMapPolygonFormatToGeoJSON,
  createMapPolygonFormatFromGeojson,
  getZoomLevel,
  maxZoomLevel,
} from '../../reference/places/geometry';
import { holdsArea } from '../../rules/outlines';
import { DrawnButton } from '../map/DrawnButton';
import { MapStatusPill } from '../map/MapStatusPill';
import { OwnPositionButton } from '../map/OwnPositionButton';
import { OwnPositionDot } from '../map/OwnPositionDot';
import { DrawingOverlayComponent } from '../map/Polygon';
import { RegionLayers } from './RegionLayers';
import { createFetchRegionShape, renderPolygonByBoundsRequest } from './requests';
import type { RegionActions, RegionPickerState } from './state';
import { useQuery } from './useQuery';

export interface Drawing {
  /**
   * While true, the map can't be moved and the regions are neither shown nor loaded.
   */
  isDrawMode: boolean;
  /**
   * Null until an area is drawn. Once it is set, the map takes no more strokes and shows this
   * outline.
   */
  area: GeoPolygon | null;
  onToggle: () => void;
  onDrawn: (area: GeoPolygon) => void;
}

interface SelectRegionFromMapProps {
  actions: RegionActions;
  state: RegionPickerState;
  drawing?: Drawing;
}

const rectangleOf = ({ coordinates, latitudeDelta, longitudeDelta }: MapCenterPoint): MapRegion => ({
  ...convertMapPointFormatFromGeoJSON(coordinates),
  latitudeDelta,
  longitudeDelta,
});

export function SelectRegionFromMap({ actions, state, drawing }: SelectRegionFromMapProps) {
  const { regions, selectedRegions, isFetching } = state;
  const { isDrawMode = false, area = null } = drawing ?? {};
  const dispatch = useAppDispatch();
  const center = useAppSelector((store) => store.public.map_center_point);
  const map = useRef<MapCommands>(null);
  const [moving] = useState(createDebounce);
  // True until the map first comes to rest, so the regions of the first load can be shown without
  // waiting for that.
  const [isNear, setIsNear] = useState(true);
  const [stroke, setStroke] = useState<MapPoint[]>([]);
  const drawn = useMemo(() => createMapPolygonFormatFromGeojson(area?.coordinates[0] ?? []), [area]);
  const { send, hasFailed } = useQuery(regions);

  // Without arguments it loads around the centre in the store: at the start, after drawing and on
  // a retry. `settle` passes its own rectangle, because `center` in that render is still the old
  // one.
  const load = (rectangle = rectangleOf(center), isQuiet = false) =>
    send(renderPolygonByBoundsRequest(actions, createFetchRegionShape(rectangle), isQuiet));

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the map opens, and when drawing ends
  useEffect(() => {
    // Brings an area that was drawn earlier into view. An area drawn later doesn't move the map,
    // as the effect runs only when the mode changes.
    if (isDrawMode) map.current?.fitToPoints(drawn, { padding: 20 });
    else load();
  }, [isDrawMode]);

  // The centre that was handled last. It starts with the one that initialRegion already shows, so
  // the map isn't animated to where it is.
  const followed = useRef(center);
  useEffect(() => {
    if (center.shouldUpdateMap && center !== followed.current) map.current?.animateToRegion(rectangleOf(center));
    followed.current = center;
  }, [center]);

  const settle = (rectangle: MapRegion) => {
    // The limit itself counts as near. Further out, the regions are hidden and not requested, and
    // outside draw mode the pill asks the user to zoom in.
    const isNearEnough = getZoomLevel(rectangle) >= maxZoomLevel;
    setIsNear(isNearEnough);
    const { coordinates } = convertMapPointFormatToGeoJSON(rectangle);
    // The map is already here. This must not set shouldUpdateMap, or the effect above would move
    // the map once more.
    dispatch(createChangeMapCenterPointCoordinatesNoUpdateAction({ ...rectangle, coordinates }));
    if (isNearEnough && !isDrawMode) load(rectangle, true);
  };
  // `settle` runs after a delay. Through this ref it uses the isDrawMode of that moment, not the
  // one from when the map stopped.
  const latestSettle = useLatest(settle);
  // Drops a waiting `settle` when the map closes, which would otherwise still dispatch and load.
  useEffect(() => moving.cancel, [moving]);

  // Moves the map by way of the store: shouldUpdateMap makes the effect above animate it, and
  // `settle` loads the regions once the map has come to rest.
  const goTo = (position: MapPoint) => {
    // A latitude span of 0.04 degrees is about 4.4 km from north to south, at roughly 111 km per
    // degree.
    const spans = { latitudeDelta: 0.04, longitudeDelta: 0.026 };
    dispatch(
      createChangeMapCenterPointAction({
        ...convertMapPointFormatToGeoJSON(position),
        ...spans,
        shouldUpdateMap: true,
      }),
    );
  };

  // A tap or a very short stroke has no area. It is ignored, and the user can draw again.
  const draw = (points: MapPoint[], isDone: boolean) => {
    setStroke(isDone ? [] : points);
    // A finished stroke of 3 points stops here. One of 4 goes on, and is reported only if its
    // outline holds an area.
    if (!isDone || points.length <= 3) return;
    const polygon = convertMapPolygonFormatToGeoJSON(points);
    if (holdsArea(polygon.coordinates[0])) drawing?.onDrawn(polygon);
  };

  // A failed load matters only where regions would be shown, so it isn't reported far out or in
  // draw mode.
  const canRetry = hasFailed && isNear && !isDrawMode;
  // The first match wins, so draw mode hides the request to zoom in. While regions are being
  // fetched, the pill gets null instead.
  const status = () => {
    if (canRetry) return InterfaceDictionary.connection_error.fa;
    if (isDrawMode) return 'ترسیم محدوده';
    if (!isNear) return 'کمی زوم کنید';
    return regions.length ? `${regions.length} محله ` : 'انتخاب محله';
  };

  return (
    // Not collapsable: while it is opaque, the view would be flattened, which detaches the map each time.
    <View collapsable={false} style={[styles.tab, isFetching && styles.busy]}>
      <MapView
        ref={map}
        initialRegion={rectangleOf(center)}
        showsCompass
        isRotatable
        isMovable={!isDrawMode}
        isDrawMode={isDrawMode && !area}
        onDraw={draw}
        onRegionChangeComplete={(rectangle) => moving.schedule(() => latestSettle.current(rectangle))}
      >
        {isDrawMode ? (
          <DrawingOverlayComponent
            drawCoordinates={area ? drawn : stroke}
            isResponderGrant={stroke.length > 1}
            isResponderRelease={!!area}
          />
        ) : (
          isNear && <RegionLayers actions={actions} regions={regions} selectedRegions={selectedRegions} />
        )}
        <OwnPositionDot />
      </MapView>
      <MapStatusPill top={15} text={isFetching ? null : status()} onRetry={canRetry ? () => load() : undefined} />
      {drawing && (isDrawMode || getZoomLevel(center) >= maxZoomLevel) && (
        <DrawnButton isDrawMode={isDrawMode} hasHint={!area} disabled={isFetching} onPress={drawing.onToggle} />
      )}
      {!isDrawMode && <OwnPositionButton onFound={goTo} />}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, busy: { opacity: 0.8 } });
