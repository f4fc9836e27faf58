/*
 * Describes a buyer's request in its two directions, as a record that is read and as a body that
 * is sent, and the links between requests, agents and homes. Both directions build on the same
 * wishes: the record has all of them, the body any part. What hangs on a link, such as an answer
 * or a viewed mark, sits in a pivot beside the linked item.
 */
import type { Contact } from '../account/types';
import type { AdvertisementItem } from '../advertisement/types';
import type { AgentItem } from '../agent/types';
import type { GeoPolygon } from '../reference/places/geo';
import type { Region } from '../reference/places/region';
import type { Bool, DateTime, Num, Str, Titled } from '../reference/values';

/**
 * Shares the type field of the statistics rows with BuyerStatus. The two have no value in common,
 * so one lookup by type serves both.
 */
export type MatchType =
  | 'TYPE_EXACT_MATCH'
  | 'TYPE_GIVE_UP_LUXURIES'
  | 'TYPE_EXACT_PRICE'
  | 'TYPE_FURTHER_MATCH'
  | 'TYPE_HIGHER_PRICE'
  | 'TYPE_EXCLUDE_PRICE'
  | 'TYPE_OTHER_REGIONS'
  | 'TYPE_SYNONYMS';

export type BuyerStatus = 'STATUS_INTERESTED' | 'STATUS_NOT_INTERESTED' | 'STATUS_MAYBE';

/**
 * Each name combines with both endings, so five names make ten fields, from area_min to
 * rent_fee_max. A name added here becomes a pair of bounds in the record and in the body.
 */
type Bounds = Record<`${'area' | 'building_age' | 'price' | 'mortgage_fee' | 'rent_fee'}_${'min' | 'max'}`, Num>; // m2, years, toman; null is open

export interface Wishes extends Bounds {
  number_of_units_per_floor: Num; // 1, 2, or 3 for more
  number_of_residents: Num;
  is_furnished: Bool;
  is_swappable: Bool;
  has_loan: Bool;
  is_goodwill: Bool;
  is_ownership: Bool;
  is_convertible_to_mortgage: Bool;
  is_convertible_to_rent: Bool;
  description: Str;
  drawn_polygon: GeoPolygon | null;
  is_visible_to_agents: boolean;
}

interface RequestStatisticEntry {
  type: MatchType | BuyerStatus;
  count: number;
  new_count: number;
}

export interface BuyerRequestRecord extends Wishes {
  id: number;
  type: 'PURCHASE' | 'RENT' | 'PREPURCHASE';
  created_at: DateTime;
  paused_at: DateTime | null;
  expires_at: DateTime | null;
  estate_types: Titled[];
  applications: Titled[];
  document_types: Titled[];
  allowed_pets: Titled[];
  regions: Region[]; // empty with a drawn_polygon
  /**
   * The sets are read as one text but sent as lists: "0,2,5" here is [0, 2, 5] in BuyerRequest.
   */
  number_of_bedrooms_set: Str;
  number_of_beds_set: Str;
  floor_number_set: Str;
  property_type_set: Str; // "0,2,5", "FLAT,DUPLEX"
  properties: { title: string; category: string }[];
  match_advertisement_limit: number; // rows shown of one match type; below 0: all
  number_of_matched_advertisements: number;
  number_of_new_matched_advertisements: number;
  visited_agents: AgentItem[];
  visited_agents_count: number; // who opened it
  user: Contact; // the buyer
  /**
   * A record without them is valid, so read them through getRequestStatisticValue with a fallback.
   */
  statistics?: RequestStatisticEntry[]; // from GET /api/request/{id}
}

export interface AgentRequestPivot {
  request_id: number;
  /**
   * Not the words of BuyerStatus: comparing this with 'STATUS_INTERESTED' can't match.
   */
  status: 'liked' | 'disliked' | null;
}

export interface AgentRequest extends BuyerRequestRecord {
  // in the agent's list
  is_visited: boolean;
  pivot: AgentRequestPivot;
}

interface RequestAdvertisementPivot {
  request_id: number;
  type: MatchType;
  status: BuyerStatus | null;
  /**
   * A number, not a boolean, so a comparison with true fails even for 1.
   */
  is_card_viewed: 0 | 1;
  is_profile_viewed: 0 | 1;
}

export interface MatchedAdvertisement extends AdvertisementItem {
  pivot: RequestAdvertisementPivot;
}

/**
 * Linked rows are named by id here, where the record holds them whole: estate_types becomes
 * estate_type_ids. Only properties is required, so a request without such wishes still needs an
 * empty object.
 */
export interface BuyerRequest extends Partial<Wishes> {
  // only what applies to the kind of request
  type?: BuyerRequestRecord['type'];
  estate_type_ids?: number[];
  application_ids?: number[]; // these on create only
  region_ids?: number[] | null; // null with a drawn_polygon
  document_type_ids?: number[];
  allowed_pet_ids?: number[];
  number_of_bedrooms_set?: number[];
  number_of_beds_set?: number[];
  floor_number_set?: number[];
  property_type_set?: string[];
  properties: Record<string, object>; // by feature title: the whole wish list
}
