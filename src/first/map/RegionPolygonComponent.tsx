/*
 * Turns the stored outline of the region at the map's centre into shapes for a `ShapeLayer`; a
 * press on them closes the open card.
 */
import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { colors } from '../../kit/theme/colors';
import { ShapeLayer } from '../../platform/map/layers/ShapeLayer';
import { createMapPolygonFormatFromGeojson } from '../../reference/places/geometry';
import { changeMapSelectedAdvertisementIdAction } from '../search/requests';
import { regionAt } from '../search/selectors';

/** A child of a map that outlines the region at its centre, unless this region is divided into smaller ones. */
export function RegionPolygonComponent() {
  const dispatch = useAppDispatch();
  const region = useAppSelector((state) => regionAt(state, state.public.map_center_point));
  // Undefined for a divided region, an unknown one and one without an outline. Nothing is drawn
  // then.
  const areas = region?.has_children ? undefined : region?.bounds_polygon?.coordinates;
  // The shapes keep their identity as long as `areas` is the same object.
  const shapes = useMemo(
    () =>
      areas?.map((rings, id) => {
        // As in GeoJSON, the first ring is the outer edge and the others are holes.
        const [points, ...holes] = rings.map(createMapPolygonFormatFromGeojson);
        return { id, points, holes, strokeColor: colors.blue, strokeWidth: 3 };
      }),
    [areas],
  );
  return shapes ? (
    <ShapeLayer shapes={shapes} onPress={() => dispatch(changeMapSelectedAdvertisementIdAction(null))} />
  ) : null;
}
