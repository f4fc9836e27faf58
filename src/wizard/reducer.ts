import type { PresaleTerms, RentTerms, SaleTerms } from '../advertisement/types';
import type { Bool, Day, Num, Str } from '../reference/values';

/** What the wizard's fields hold of a record: all may be unset, and a few names are its own. */
type Draft<Terms, Own = unknown> = { [Key in keyof (Terms & Own)]: (Terms & Own)[Key] | null };
type PricePerMeter = { price_per_meter: Num };

// The default records are the field lists of the editing of an advertisement too: a field that is missing here is lost.
export const defaultAdvertisement = {
  advertisement_type_id: null as Num,
  advertisement_type: 'sale' as 'sale' | 'rent' | 'presale',
  is_location_visible: true,
  status: 'REVIEW',
  description: null as Str,
  is_empty: null as Bool,
  evacuation_date: null as Day | null,
  pet_ids: [] as number[],
  id: null as Num,
  max_number_of_pictures: 25,
};

export const defaultSale: Draft<SaleTerms, PricePerMeter> = {
  price_per_meter: null,
  total_price: null,
  charge: null,
  is_installmentable: null,
  payment_method: null,
  has_loan: null,
  loan_amount: null,
  is_swappable: null,
  ownership_percentage: null,
  is_furnished: null,
};

export const defaultRent: Draft<RentTerms> = {
  mortgage_fee: null,
  rent_fee: null,
  charge: null,
  is_convertible_to_rent: null,
  is_convertible_to_mortgage: null,
  has_resident_owner: null,
  max_number_of_residents: null,
  is_furnished: null,
};

export const defaultPresale: Draft<PresaleTerms, PricePerMeter> = {
  price_per_meter: null,
  total_price: null,
  is_installmentable: null,
  payment_method: null,
  has_loan: null,
  loan_amount: null,
  is_swappable: null,
  ownership_percentage: null,
  is_furnished: null,
  delivery_date: null,
  progress_percentage: null,
};

export const defaultEstate = {
  estate_type_id: null as Num,
  document_type_id: null as Num,
  application_ids: [] as { id: number }[],
  location: null as { latitude: number; longitude: number } | null,
  address: null as Str,
  area: null as Num,
  land_area: null as Num,
  width: null as Num,
  height: null as Num,
  street_width: null as Num,
  number_of_owners: null as Num,
  building_age: null as Num,
  is_rebuilt: null as Bool,
  land_ownership_area: null as Num,
  has_build_allowance: null as Bool,
  is_usable: null as Bool,
};

export const defaultResidential = {
  number_of_bedrooms: null as Num,
  number_of_beds: null as Num,
  floor_number: null as Num,
  number_of_floors: null as Num,
  number_of_units_per_floor: null as Num,
  property_type: null as 'TRIPLEX' | 'DUPLEX' | 'FLAT' | null,
};

export const defaultFactory = {
  has_factory_building: null as Bool,
  number_of_ceiling_areas: null as Num,
  ceiling_area: null as Num,
};

export const defaultGarden = { has_garden_building: null as Bool };

export const defaultCommercial = { is_goodwill: null as Bool, is_ownership: null as Bool };

/** A count, or the option that was chosen. */
type SpecialAmenity = number | { id: string | number } | null;

export const defaultProperties = {
  properties_situation_types: [] as string[],
  properties_luxury_types: [] as string[],
  properties_geographical_directions: [] as string[],
  properties_structure_types: [] as string[],
  properties_light_catching_directions: [] as string[],
  properties_flooring_types: [] as string[],
  properties_cooling_and_heating_systems: [] as string[],
  properties_building_face_types: [] as string[],
  properties_cabinet_types: [] as string[],
  properties_windows_types: [] as string[],
  properties_building_types: [] as string[],
  properties_view_types: [] as string[],
  properties_room_types: [] as string[],
  properties_furnished_amenities: [] as string[],
  property_general_amenity_wall_plugs: [] as string[],
  property_general_amenities_partial: [] as string[],
  property_special_amenity_bathroom: null as SpecialAmenity,
  property_special_amenity_elevator: null as SpecialAmenity,
  property_special_amenity_kitchen: null as SpecialAmenity,
  property_special_amenity_master_room: null as SpecialAmenity,
  property_special_amenity_normal_bath: null as SpecialAmenity,
  property_special_amenity_persian_bath: null as SpecialAmenity,
  property_special_amenity_parking: null as SpecialAmenity,
  property_special_amenity_city_gas: null as SpecialAmenity,
  property_special_amenity_city_water: null as SpecialAmenity,
  property_special_amenity_telephone_line: null as SpecialAmenity,
  property_special_amenity_electricity_data: null as SpecialAmenity,
  property_special_amenity_electricity_type: null as SpecialAmenity,
};

export interface AdvertisementImageEntry {
  size?: number;
  key?: string;
  uri: string;
  type?: string;
  name?: string;
  status: 'upload' | 'done' | 'fail' | 'remove';
  id?: number;
}

/** A picked picture, as the picker returns it. */
export interface PickedImage {
  path: string;
  size: number;
}

const emptyRecord = {
  advertisement: defaultAdvertisement,
  sale: defaultSale,
  rent: defaultRent,
  presale: defaultPresale,
  estate: defaultEstate,
  residential: defaultResidential,
  factory: defaultFactory,
  garden: defaultGarden,
  commercial: defaultCommercial,
  properties: defaultProperties,
  images: { images: [] as PickedImage[] },
  newImages: { images: [] as AdvertisementImageEntry[], imageSequenceIsFetching: false },
  isFetching: false,
};
export type WizardRecord = typeof emptyRecord;

/** The home that is being written. It stays when the user signs out. */
export const wizardReducer = (record: WizardRecord = emptyRecord): WizardRecord => record;
