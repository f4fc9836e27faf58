import type { Contact } from '../account/types';
import type { AgentItem } from '../agent/types';
import type { GeoPoint, MultiPolygon } from '../reference/places/geo';
import type { Region } from '../reference/places/region';
import type { Bool, DateTime, Day, Num, Str, Tier, Titled, Toman } from '../reference/values';

export interface AdvertisementItem {
  id: number;
  status: 'DRAFT' | 'REVIEW' | 'DISAPPROVE' | 'LIVE' | 'EXPIRED';
  advertisement_type: Titled; // 1 sale, 2 rent, 3 presale, 4 construction_contribution, 5 investment_advice
  // Only the terms that the type names are there, if any.
  sale: SaleTerms | null;
  rent: RentTerms | null;
  presale: PresaleTerms | null;
  estate: EstateItem;
  package_title: Tier | null;
  is_special: boolean;
  is_liked: boolean;
  is_seen: boolean; // by the caller; false for guests
  liked_count: number;
  visited_count: number;
  created_at: DateTime;
  published_at: DateTime | null;
  laddered_at: DateTime | null; // last move to the top
}

export interface Advertisement extends AdvertisementItem {
  estate: Estate;
  owner: Contact | null; // null: withheld from the caller, never from the owner
  agents: (AgentItem & { user: Contact; pivot: { is_accepted_by_agent: boolean; is_accepted_by_owner: boolean } })[];
  description: Str;
  banner: Banner | null;
  is_location_visible: boolean; // false: to others the place is a few streets off
  is_empty: Bool;
  evacuation_date: Day | null;
  allowed_pets: Titled[]; // 1 bird, 2 dog, 3 cat
  number_of_pictures: number; // the most it may carry
  matched_request_count: number;
  expires_at: DateTime | null;
  update_credits: number; // moves to the top that are left
  admin_message: Str; // for the owner, like statistics; null for others
  statistics: Record<
    'visited_today' | 'visited_this_week' | 'visited_total' | 'matched_count' | 'liked_count' | 'searched_count',
    number
  > | null;
}

export interface SaleTerms {
  total_price: Toman;
  is_installmentable: Bool;
  payment_method: Str;
  has_loan: Bool;
  loan_amount: Toman;
  is_swappable: Bool;
  is_furnished: Bool;
  ownership_percentage: Num; // sixths of the whole, 0.5 to 6
  charge: Toman; // a month
}

export interface PresaleTerms extends Omit<SaleTerms, 'charge'> {
  delivery_date: Day | null;
  progress_percentage: Num;
}

export interface RentTerms {
  mortgage_fee: Toman; // the deposit
  rent_fee: Toman; // a month
  charge: Toman; // a month
  is_convertible_to_rent: Bool;
  is_convertible_to_mortgage: Bool;
  is_furnished: Bool;
  has_resident_owner: Bool;
  max_number_of_residents: Num;
}

export interface EstateItem {
  id: number;
  estate_type: Titled; // 1 apartment to 16 hall
  applications: Titled[];
  region: Region | null;
  location: GeoPoint | null;
  area: number; // m2
  building_age: Num; // years; 0 is new
  elevation: Num; // m above the sea
  main_picture: FileRecord | null;
  main_picture_id: Num;
  residential: {
    number_of_bedrooms: Num;
    number_of_beds: Num;
    number_of_floors: Num;
    number_of_units_per_floor: Num;
    floor_number: Num; // below 0: basement
    property_type: 'TRIPLEX' | 'DUPLEX' | 'FLAT' | null;
  } | null;
}

export interface Estate extends EstateItem {
  document_type: Titled | null;
  address: Str;
  files: FileRecord[]; // in display order, the main picture first
  land_area: Num; // m2
  land_ownership_area: Num; // m2
  width: Num; // m, like the next two
  height: Num; // of the ceiling
  street_width: Num;
  number_of_owners: Num;
  is_rebuilt: Bool;
  has_build_allowance: Bool;
  is_usable: Bool;
  commercial: { is_goodwill: Bool; is_ownership: Bool } | null;
  factory: { has_factory_building: Bool; number_of_ceiling_areas: Num; ceiling_area: Num } | null; // the area in m2
  garden: { has_garden_building: Bool } | null;
  properties: (Titled & {
    category: string;
    data_type: 'NONE' | 'NUMBER' | 'ACCESS';
    pivot: { number: Num; access: 'PRIVATE' | 'SHARED' | null };
  })[];
}

export type FileRecord = { id: number; path: string };

/** An entry between the homes of a list. It has no id. */
export interface Banner {
  type: 'banner';
  link: string; // http or https
  files: { path: string }[];
}

/** The area within reach of the advertisement on show. The last one stays when the next cannot be had. */
export interface WalkScore {
  bounds_polygon: MultiPolygon;
}

/** Whose homes a list holds: the user's own, those that the user likes, or those of the agent or agency with this id. */
export type HomesOf = 'user' | 'likes' | number;

export type AboutHomes = { of: HomesOf };
