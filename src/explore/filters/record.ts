import type { FilterRecord } from '../types';

const anyRange = { min: null, max: null };

/** The search without conditions. The order of its keys is that of the request's body. */
export const initialState: FilterRecord = {
  region_ids: [],
  advertisement_type_ids: [],
  estate_type_ids: [],
  application_ids: [],
  properties: [],
  published_at: { from: null, to: null },
  _published_at_type: null,
  area: anyRange,
  land_area: anyRange,
  total_price: anyRange,
  building_age: anyRange,
  rent_fee: anyRange,
  mortgage_fee: anyRange,
  set_beds: [],
  set_bedrooms: [],
  is_convertible_to_mortgage: null,
  is_convertible_to_rent: null,
  has_picture: null,
  is_special: null,
  is_swappable: null,
  is_empty: null,
  is_furnished: null,
  has_loan: null,
  is_created_by_owner: null,
  is_created_by_agent: null,
  keywords: null,
  shape: { type: 'polygon', coordinates: [[]] },
};

const { properties: _, shape: __, ...common } = initialState;

/** The draft that the filters page edits, with the features in one list for each section. */
export const initialTemporaryFilters = {
  ...common,
  advertisement_properties: [] as string[],
  appliance_properties: [] as string[],
  building_type_properties: [] as string[],
  special_amenities_properties: [] as string[],
  situation_type_properties: [] as string[],
};
export type TemporaryFilterRecord = typeof initialTemporaryFilters;
