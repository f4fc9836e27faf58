import type { GeoPolygon } from '../reference/geo';
import type { Bool, DateTime, Num, Str } from '../reference/values';

export type MinMax = { min: Num; max: Num }; // both ends included

export interface FilterRecord {
  // all 27 keys; the camera view sends shape alone
  region_ids: number[];
  advertisement_type_ids: number[];
  estate_type_ids: number[];
  application_ids: number[];
  properties: string[]; // feature titles: all wanted, but of situations and of building types any*
  published_at: { from: DateTime | null; to: DateTime | null };
  _published_at_type: Str; // ignore the type
  area: MinMax;
  land_area: MinMax;
  building_age: MinMax;
  total_price: MinMax;
  rent_fee: MinMax;
  mortgage_fee: MinMax;
  set_beds: number[];
  set_bedrooms: number[]; // bedrooms 0 to 5; 5: five or more
  is_convertible_to_mortgage: Bool;
  is_convertible_to_rent: Bool;
  has_picture: Bool;
  is_special: Bool;
  is_swappable: Bool;
  is_empty: Bool;
  is_furnished: Bool;
  has_loan: Bool;
  is_created_by_owner: Bool;
  is_created_by_agent: Bool; // of these ten only true narrows
  keywords: Str;
  shape: GeoPolygon;
}

export interface AgentFilter {
  // null keys are left out
  keywords?: string; // name, surname or agent id
  is_union_member?: boolean; // false: only those who are not
  is_premium: boolean; // true: only Pro and Gold
  is_verified?: boolean;
  language_ids: number[];
  region_ids: number[];
  shape?: GeoPolygon;
  expertise: { application_ids: number[]; advertisement_type_ids: number[] };
}

export interface AgencyFilter {
  keywords?: string;
  shape?: GeoPolygon;
} // name or agency id
