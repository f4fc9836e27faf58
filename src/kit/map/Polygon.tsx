import { useMemo } from 'react';
import { ShapeLayer } from '../../platform/map/layers/ShapeLayer';
import type { MapShape } from '../../platform/map/types';
import type { MapPoint } from '../../reference/places/geo';
import { colors } from '../theme/colors';

interface PolygonProps {
  drawCoordinates: MapPoint[];
  isPolygon?: boolean;
  isPolyline?: boolean;
  onPress?: () => void;
}

interface DrawingOverlayProps {
  /** The points drawn so far. */
  drawCoordinates: MapPoint[];
  /** A finger is drawing. */
  isResponderGrant: boolean;
  /** The finger has been lifted. */
  isResponderRelease: boolean;
  onPress?: () => void;
}

function Drawing({ points, kind, onPress }: { points: MapPoint[]; kind: MapShape['kind']; onPress?: () => void }) {
  const shapes = useMemo(
    () => [{ id: 0, points, kind, strokeColor: colors.blue, fillColor: colors.transparentBlue }],
    [points, kind],
  );
  return <ShapeLayer shapes={shapes} onPress={onPress} />;
}

/** An area of at least three points, or else, with `isPolyline`, the line through them. */
export function Polygon({ drawCoordinates, isPolygon = true, isPolyline = false, onPress }: PolygonProps) {
  const isArea = isPolygon && drawCoordinates.length >= 3;
  if (!isArea && !isPolyline) return null;
  return <Drawing points={drawCoordinates} kind={isArea ? 'area' : 'line'} onPress={onPress} />;
}

/** What a finger draws: a line while it moves, an area once it is lifted. */
export function DrawingOverlayComponent(props: DrawingOverlayProps) {
  const { drawCoordinates, isResponderGrant, isResponderRelease, onPress } = props;
  const isLine = isResponderGrant && !isResponderRelease;
  if (!isLine && !(isResponderRelease && drawCoordinates.length)) return null;
  return <Drawing points={drawCoordinates} kind={isLine ? 'line' : 'area'} onPress={onPress} />;
}
