import type { Estate, PresaleTerms, RentTerms, SaleTerms } from '../../advertisement/types';
import type { Bool, Day, Num, Str } from '../../reference/values';

/** A price record in the wizard: like the server's, except for the fields in `Own`. */
type Draft<Terms, Own> = Omit<Terms, keyof Own> & Own;
/** A number that is kept, and sent, as the text that was typed. */
export type TypedNumber = string | Num;
type Selling = { price_per_meter: Num; loan_amount: TypedNumber };

// An edit copies only those fields of a stored advertisement that these default records have.
const defaultAdvertisement = {
  advertisement_type_id: null as Num,
  /** The name of the part with the prices. After a refill it is the type's title, for which there may be no part. */
  advertisement_type: 'sale',
  is_location_visible: true,
  status: 'REVIEW',
  description: null as Str,
  is_empty: null as Bool,
  evacuation_date: null as Day | null,
  pet_ids: [] as number[],
  id: null as Num,
  max_number_of_pictures: 25,
};

const defaultSale: Draft<SaleTerms, Selling> = {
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

const defaultRent: RentTerms = {
  mortgage_fee: null,
  rent_fee: null,
  charge: null,
  is_convertible_to_rent: null,
  is_convertible_to_mortgage: null,
  has_resident_owner: null,
  max_number_of_residents: null,
  is_furnished: null,
};

const defaultPresale: Draft<PresaleTerms, Selling> = {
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

const defaultEstate = {
  estate_type_id: null as Num,
  document_type_id: null as Num,
  application_ids: [] as { id: number }[],
  location: null as { latitude: number; longitude: number } | null,
  address: null as Str,
  area: null as Num,
  land_area: null as TypedNumber,
  width: null as Num,
  height: null as Num,
  street_width: null as Num,
  number_of_owners: null as Num,
  building_age: null as Num,
  is_rebuilt: null as Bool,
  land_ownership_area: null as TypedNumber,
  has_build_allowance: null as Bool,
  is_usable: null as Bool,
};

const defaultResidential = {
  number_of_bedrooms: null as Num,
  number_of_beds: null as Num,
  floor_number: null as Num,
  number_of_floors: null as Num,
  number_of_units_per_floor: null as Num,
  property_type: null as 'TRIPLEX' | 'DUPLEX' | 'FLAT' | null,
};

const defaultFactory = {
  has_factory_building: null as Bool,
  number_of_ceiling_areas: null as Num,
  ceiling_area: null as TypedNumber,
};

const defaultGarden = { has_garden_building: null as Bool };

const defaultCommercial = { is_goodwill: null as Bool, is_ownership: null as Bool };

/** The option that was chosen. Only its id counts. */
type Option = { id: Str } | null;

const defaultProperties = {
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
  property_special_amenity_bathroom: null as Num,
  property_special_amenity_elevator: null as Num,
  property_special_amenity_kitchen: null as Num,
  property_special_amenity_master_room: null as Num,
  property_special_amenity_normal_bath: null as Num,
  property_special_amenity_persian_bath: null as Num,
  property_special_amenity_parking: null as Num,
  property_special_amenity_city_gas: null as Option,
  property_special_amenity_city_water: null as Option,
  property_special_amenity_telephone_line: null as Num,
  property_special_amenity_electricity_data: null as Option,
  property_special_amenity_electricity_type: null as Option,
  /** The features of an edited home as they came. They may have details for which there is no field above. */
  stored: [] as Estate['properties'],
};

export const defaultParts = {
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
};

/** The parts of the record that the wizard's fields fill. */
export type Parts = typeof defaultParts;
export type PartName = keyof Parts;

/** The parts alone, without the rest of the wizard's record. */
export const partsIn = (record: Parts) =>
  Object.fromEntries(Object.keys(defaultParts).map((name) => [name, record[name as PartName]])) as Parts;

/** The part that holds the prices of the record's kind. */
const dealName = ({ advertisement: { advertisement_type: kind } }: Parts) =>
  kind === 'rent' || kind === 'presale' ? kind : 'sale';

/** The prices and terms of the record's kind. */
export const dealOf = (record: Parts): Partial<Parts['sale'] & Parts['rent'] & Parts['presale']> =>
  record[dealName(record)];

/** The price record that goes with each advertisement type. A construction contribution has none. */
export const dealsByKind: Partial<Record<number, 'sale' | 'rent' | 'presale'>> = { 1: 'sale', 2: 'rent', 3: 'presale' };

export const estateParts = ['residential', 'factory', 'garden', 'commercial'] as const;
