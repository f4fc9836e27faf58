/*
 * Tells which fields of an advertisement exist for which estate types and kinds of advertisement.
 * The id lists at the top are passed to `rule`, whose defaults cover every estate type and four
 * kinds, and the table is built once, when the module loads. A title may stand in several rows, so
 * a lookup has to consider them all: `charge` has one row for sales and another for rents.
 */
import { EstateTypeCatalogue } from './estates/estateTypes';

/** A field exists for these estate types and advertisement types, both by their ids. */
interface AdvertisementFieldRule {
  /** The key of the field, in the wizard's record and in what is sent. It may have several rules. */
  title: string;
  /**
   * Both lists have to match within the same rule. `pet_ids` covers estate type 15 for rent (2),
   * but not for a construction contribution (4).
   */
  estate_types: number[];
  advertisement_types: number[];
}

/**
 * These are the ids of the first four rows in estates/advertisementTypes.ts and have to stay equal
 * to them. Type 5 there is in no rule.
 */
const [SALE, RENT, PRESALE, CONSTRUCTION_CONTRIBUTION] = [1, 2, 3, 4];
const anyKind = [SALE, RENT, PRESALE, CONSTRUCTION_CONTRIBUTION];

/**
 * Follows the catalogue, so a new estate type gets all rules that use this default. The lists of
 * numbers below have to be extended by hand.
 */
const anyEstate = EstateTypeCatalogue.map(({ id }) => id);
const furnishable = [1, 2, 3, 5, 7, 9, 11, 15, 16];
const withCharge = [1, 2, 3, 4, 5, 11, 13, 15];
/**
 * Heads the `estate` group, but fields in that group may reach further: `land_area` includes 7,
 * which is not in this list.
 */
const built = [1, 2, 3, 4, 5, 9, 11, 13, 14, 15, 16];
const works = [10, 12];

/**
 * An omitted list means no restriction, so to limit only the advertisement types, `anyEstate` has
 * to be passed explicitly. Rules that use a default share one array: changing it in place would
 * change them all.
 */
const rule = (title: string, estate_types = anyEstate, advertisement_types = anyKind): AdvertisementFieldRule => ({
  title,
  estate_types,
  advertisement_types,
});

// Each group begins with the rule of its part of the record, which does not limit the fields after it.
export const advertisementFieldRules = [
  rule('status'),
  rule('laddered_at'),
  rule('published_at'),
  rule('expires_at'),
  rule('is_special'),
  rule('is_location_visible'),
  rule('advertisement_completeness_percentage'),
  rule('description'),
  rule('is_empty'),
  rule('evacuation_date'),
  rule('pet_ids', [1, 2, 3, 5, 15], [SALE, RENT, PRESALE]),

  rule('sale', anyEstate, [SALE]),
  rule('total_price', anyEstate, [SALE]),
  rule('charge', withCharge, [SALE]),
  rule('is_installmentable', anyEstate, [SALE]),
  rule('payment_method', anyEstate, [SALE]),
  rule('has_loan', anyEstate, [SALE]),
  rule('loan_amount', anyEstate, [SALE]),
  rule('is_swappable', anyEstate, [SALE]),
  rule('ownership_percentage', anyEstate, [SALE]),
  rule('is_furnished', furnishable, [SALE]),

  rule('rent', anyEstate, [RENT]),
  rule('mortgage_fee', anyEstate, [RENT]),
  rule('rent_fee', anyEstate, [RENT]),
  rule('charge', withCharge, [RENT]),
  rule('is_convertible_to_rent', anyEstate, [RENT]),
  rule('is_convertible_to_mortgage', anyEstate, [RENT]),
  rule('max_number_of_residents', anyEstate, [RENT]),
  rule('is_furnished', furnishable, [RENT]),

  rule('presale', anyEstate, [PRESALE]),
  rule('total_price', anyEstate, [PRESALE]),
  rule('is_installmentable', anyEstate, [PRESALE]),
  rule('payment_method', anyEstate, [PRESALE]),
  rule('has_loan', anyEstate, [PRESALE]),
  rule('loan_amount', anyEstate, [PRESALE]),
  rule('is_swappable', anyEstate, [PRESALE]),
  rule('ownership_percentage', anyEstate, [PRESALE]),
  rule('is_furnished', furnishable, [PRESALE]),
  rule('delivery_date', built, [PRESALE]),
  rule('progress_percentage', built, [PRESALE]),

  rule('estate', built),
  rule('location'),
  rule('document_type_id'),
  rule('altitude'),
  rule('address'),
  rule('luxury_percentage'),
  rule('area'),
  rule('land_area', [2, 3, 7, 9]),
  rule('width'),
  rule('height', [4, 13, 14, 15, 16]),
  rule('street_width'),
  rule('number_of_owners'),
  rule('building_age', [1, 2, 3, 4, 5, 7, 9, 10, 11, 12, 13, 14, 15, 16]),
  rule('is_rebuilt', [1, 2, 3, 4, 5, 7, 9, 11, 15, 16]),
  rule('land_ownership_area', [1, 2, 4, 5, 7, 11, 15, 16], [SALE, PRESALE]),

  rule('residential', [1, 2, 3, 4, 5, 7, 9, 11, 13, 15, 16]),
  rule('number_of_bedrooms', [1, 2, 3, 5, 7, 9]),
  rule('number_of_beds', [1, 2, 3, 11, 15], [RENT]),
  rule('floor_number', [1, 2, 4, 5, 11, 13, 15, 16]),
  rule('number_of_floors', [1, 2, 3, 4, 5, 7, 9, 11, 13, 15, 16]),
  rule('number_of_units_per_floor', [1, 5, 7, 9, 11, 13, 15]),
  rule('property_type', [1, 2, 3, 5, 11, 15, 16]),

  rule('factory', works),
  rule('has_factory_building', works),
  rule('number_of_ceiling_areas', works),
  rule('ceiling_area', works),

  rule('commercial', [4]),
  rule('is_goodwill', [4]),
  rule('is_ownership', [4]),

  rule('garden', [8]),
  rule('has_garden_building', [8]),
];
