/*
 * Defines the shape of a region and expands compact rows into it, so that long tables of places
 * need not repeat the fields that are equal or can be derived.
 */
import type { Num, Str } from '../values';
import type { GeoPoint, MultiPolygon } from './geo';

export interface Region {
  id: number;
  name: string;
  en_name: string;
  parent_id: Num; // null for a province; the city for a neighbourhood
  type: 'PROVINCE' | 'COUNTY' | 'CITY' | 'REGION';
  center_point: GeoPoint;
  has_children: 0 | 1;
  official_traffic_area: 'FREE_ZONE' | 'CONGESTION_ZONE' | 'EVEN_OR_ODD_ZONE';
  parent_name?: Str; // with parent_name=true
  bounds_polygon?: MultiPolygon; // from find-by-point and find-by-polygon
}

// Where maps open before anyone has chosen a place.
export const defaultRegion: Region = {
  id: 812,
  parent_id: 460,
  name: 'تجریش',
  en_name: 'Tajrish',
  type: 'REGION',
  center_point: { type: 'Point', coordinates: [51.430688, 35.791959] },
  official_traffic_area: 'FREE_ZONE',
  has_children: 0,
};

/**
 * Longitude comes before latitude, as in GeoJSON and unlike MapPoint; swapped numbers would still
 * pass the type check.
 */
type Row = [id: number, name: string, en_name: string, longitude: number, latitude: number, parent?: number];

/**
 * A row without a parent gets null. Whether a region has children follows from its type, not from
 * a search of the rows: 1 for provinces and cities, 0 for counties and neighbourhoods.
 */
export const regionsOfType = (type: Region['type'], rows: Row[]) =>
  rows.map(
    ([id, name, en_name, longitude, latitude, parent_id = null]): Region => ({
      id,
      parent_id,
      name,
      en_name,
      type,
      center_point: { type: 'Point', coordinates: [longitude, latitude] },
      official_traffic_area: 'FREE_ZONE',
      has_children: type === 'PROVINCE' || type === 'CITY' ? 1 : 0,
    }),
  );
