/*
 * Turns outlines into blue, half-transparent shapes on the map, or draws nothing if there are
 * none.
 */
import { useMemo } from 'react';
import { ShapeLayer } from '../../../platform/map/layers/ShapeLayer';
import type { MapPoint } from '../../../reference/places/geo';

export function WalkScorePolygonComponent({ outlines }: { outlines: MapPoint[][] }) {
  // The index serves as id, which is unique within one set of outlines.
  const shapes = useMemo(
    () =>
      outlines.map((points, id) => ({
        id,
        points,
        strokeColor: 'rgba(31,182,255,1)',
        strokeWidth: 2,
        fillColor: 'rgba(31,182,255,.2)',
      })),
    [outlines],
  );
  return shapes.length ? <ShapeLayer shapes={shapes} /> : null;
}
