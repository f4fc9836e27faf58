import type { MapPoint, MultiPolygon } from '../../../reference/places/geo';
import { createMapPolygonFormatFromGeojson } from '../../../reference/places/geometry';

/** The outer ring of each part of an area; holes are not drawn. */
export const outlinesOf = (area: MultiPolygon | null | undefined): MapPoint[][] =>
  (area?.coordinates ?? []).flatMap(([outline]) => (outline ? [createMapPolygonFormatFromGeojson(outline)] : []));
