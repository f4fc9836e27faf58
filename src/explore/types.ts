import type { GeoPolygon } from '../reference/places/geo';
import type { Bool, DateTime, Num, Str } from '../reference/values';

/** Both ends are included; an end that is null is open. */
export type MinMax = { min: Num; max: Num };

/** What homes are searched for. Empty lists and nulls are no conditions; the search tab sends them all the same. */
export interface FilterRecord {
  region_ids: number[];
  advertisement_type_ids: number[];
  estate_type_ids: number[];
  application_ids: number[];
  properties: string[]; // titles of features: a home has all of them, but any of the situations and building types
  published_at: { from: DateTime | null; to: DateTime | null };
  _published_at_type: Str; // the choice that gave the dates; the server ignores it
  area: MinMax;
  land_area: MinMax;
  building_age: MinMax;
  total_price: MinMax;
  rent_fee: MinMax;
  mortgage_fee: MinMax;
  set_beds: number[];
  set_bedrooms: number[]; // 0 to 5, which means five or more
  is_convertible_to_mortgage: Bool;
  is_convertible_to_rent: Bool;
  has_picture: Bool;
  is_special: Bool;
  is_swappable: Bool;
  is_empty: Bool;
  is_furnished: Bool;
  has_loan: Bool;
  is_created_by_owner: Bool;
  is_created_by_agent: Bool; // false is no condition either, as with all these flags
  keywords: Str;
  shape: GeoPolygon;
}

/** What agents are searched for, without the conditions that are not set. */
export interface AgentFilter {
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
  keywords?: string; // name or agency id
  shape?: GeoPolygon;
}
