import { useMemo } from 'react';
import { Polygon } from '../../kit/map/Polygon';
import type { MapPoint, Ring } from '../../reference/places/geo';
import { createMapPolygonFormatFromGeojson } from '../../reference/places/geometry';

interface SearchAreaProps {
  /** What a finger is drawing. */
  stroke: MapPoint[];
  /** The area that was drawn. */
  outline: Ring | null;
}

/** The line under a finger or, when there is none, the area that was drawn. */
export function SearchArea({ stroke, outline }: SearchAreaProps) {
  const drawn = useMemo(() => (outline ? createMapPolygonFormatFromGeojson(outline) : []), [outline]);
  return stroke.length ? (
    <Polygon drawCoordinates={stroke} isPolygon={false} isPolyline />
  ) : (
    <Polygon drawCoordinates={drawn} />
  );
}
