/*
 * Draws the requested area with the visitor's own position and moves the map to fit the area once
 * it is ready. Until then the map stands at the centre point from the store.
 */
import { useMemo, useRef } from 'react';
import { useAppSelector } from '../../core/store/store';
import { OwnPositionDot } from '../../kit/map/OwnPositionDot';
import { Polygon } from '../../kit/map/Polygon';
import { MapView } from '../../platform/map/Map';
import type { MapCommands } from '../../platform/map/types';
import type { GeoPolygon } from '../../reference/places/geo';
import { convertMapPointFormatFromGeoJSON, createMapPolygonFormatFromGeojson } from '../../reference/places/geometry';

/** The area that the buyer drew, on a map that the visitor may move and turn. */
export default function MapComponent({ area }: { area: GeoPolygon }) {
  const map = useRef<MapCommands>(null);
  const centre = useAppSelector((state) => state.public.map_center_point);
  // The first ring of a GeoJSON polygon is its outer border; further rings, which would be holes,
  // are not drawn. A missing ring gives no points.
  const points = useMemo(() => createMapPolygonFormatFromGeojson(area.coordinates[0] ?? []), [area]);
  const fit = () => {
    // Without points there is nothing to fit, so the map stays on its initial region.
    if (points.length) map.current?.fitToPoints(points, { padding: 12 });
  };
  return (
    <MapView
      ref={map}
      initialRegion={{
        ...convertMapPointFormatFromGeoJSON(centre.coordinates),
        latitudeDelta: 0.02,
        longitudeDelta: 0.013,
      }}
      isRotatable
      isClipped
      showsScale
      onReady={fit}
    >
      <Polygon drawCoordinates={points} />
      <OwnPositionDot />
    </MapView>
  );
}
