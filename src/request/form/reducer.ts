import { createReducer } from '@reduxjs/toolkit';
import type { StoredPage } from '../../core/lists/pages';
import type { GeoPolygon } from '../../reference/geo';
import type { Region } from '../../reference/region';
import type { Bool, Num, Str } from '../../reference/values';
import type { BuyerRequest } from '../types';

/** The request of the wizard before anything is chosen; the payload is built from its fields. */
export const defaultRequest = {
  type: null as BuyerRequest['type'] | null,
  description: null as Str,
  is_visible_to_agents: true,
  region_ids: [] as number[],
  area_min: null as Num,
  area_max: null as Num,
  price_min: null as Num,
  price_max: null as Num,
  mortgage_fee_min: null as Num,
  mortgage_fee_max: null as Num,
  rent_fee_min: null as Num,
  rent_fee_max: null as Num,
  building_age_min: null as Num,
  building_age_max: null as Num,
  is_furnished: null as Bool,
  number_of_residents: null as Num,
  number_of_bedrooms_set: [] as number[],
  number_of_beds_set: [] as number[],
  floor_number_set: [] as number[],
  number_of_units_per_floor: null as Num,
  property_type_set: [] as string[],
  is_goodwill: null as Bool,
  is_ownership: null as Bool,
  is_swappable: null as Bool,
  has_loan: null as Bool,
  is_convertible_to_mortgage: false as Bool,
  is_convertible_to_rent: false as Bool,
  estate_type_ids: [] as number[],
  application_ids: [] as number[],
  document_type_ids: [] as number[],
  drawn_polygon: null as GeoPolygon | null,
  properties: {} as Record<string, unknown>,
  allowed_pet_ids: [] as number[],
};
/** A listed request that is being edited brings its other fields with it, its id above all. */
export type RequestDraft = typeof defaultRequest & { id?: number };

/** The wished features, as titles of the catalogue. */
export const defaultProperties = {
  properties_situation_types: [] as string[],
  properties_special_amenities: [] as string[],
  properties_general_amenities: [] as string[],
  properties_geographical_directions: [] as string[],
  properties_appliance: [] as string[],
  properties_flooring_types: [] as string[],
  properties_heating_and_cooling_system: [] as string[],
  properties_luxury_types: [] as string[],
  properties_cabinet_types: [] as string[],
  properties_windows_types: [] as string[],
  properties_building_types: [] as string[],
  properties_view_types: [] as string[],
  properties_room_types: [] as string[],
};

const initialStore = {
  regions: [] as Region[],
  isFetching: false,
  regionChildren: { data: [] } as StoredPage<Region>,
  selectedRegions: [] as Region[],
  searchText: '',
  request: defaultRequest as RequestDraft,
  isDrawMode: false,
  properties: defaultProperties,
};

/** The request that is being written. It stays when the user signs out, unlike the rest. */
export const requestFormReducer = createReducer(initialStore, () => {});
