import { useMemo } from 'react';
import { Polygon } from '../../kit/map/Polygon';
import type { GeoPolygon, MapPoint, Ring } from '../../reference/geo';
import { createMapPolygonFormatFromGeojson } from '../../reference/geometry';

/** What the map shows is searched as a rectangle with north up. No finger draws one. */
const isWholeMap = ([first, second, third, fourth, ...rest]: Ring) =>
  rest.length === 1 &&
  first[0] === second[0] &&
  second[1] === third[1] &&
  third[0] === fourth[0] &&
  fourth[1] === first[1];

interface SearchAreaProps {
  shape: GeoPolygon;
  /** What a finger is drawing. */
  stroke: MapPoint[];
}

/** The line under a finger or, when there is none, the area that was drawn. */
export function SearchArea({ shape, stroke }: SearchAreaProps) {
  const [outline] = shape.coordinates;
  const drawn = useMemo(
    () => (outline.length === 0 || isWholeMap(outline) ? [] : createMapPolygonFormatFromGeojson(outline)),
    [outline],
  );
  return stroke.length ? (
    <Polygon drawCoordinates={stroke} isPolygon={false} isPolyline />
  ) : (
    <Polygon drawCoordinates={drawn} />
  );
}
