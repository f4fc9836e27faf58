/*
 * Defines the actions that edit the draft of the filters, nearly all of them through `changeOf`.
 * That helper also notes in `changedFields` which field an action type writes, and the reducer
 * looks the field up there instead of having a case for each action. The map is filled while this
 * module loads, so it is complete before the first dispatch. Ranges are normalised when the action
 * is created, so the reducer stores the payload as it comes.
 */
import { defineAction } from '../../core/store/actions';
import { AdvertisementLimits as limits, openBounds } from '../../rules/limits';
import type { MinMax } from '../types';
import type { TemporaryFilterRecord } from './record';

/**
 * Each type is a key of `changedFields` and must be unique. If two were equal, the later
 * `changeOf` would replace the field of the earlier one, and both actions would write the same
 * field.
 */
export const CHANGE_REGION_IDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_REGION_IDS';
export const CHANGE_ADVERTISEMENT_TYPE_IDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_ADVERTISEMENT_TYPE_IDS';
export const CHANGE_ESTATE_TYPE_IDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_ESTATE_TYPE_IDS';
export const CHANGE_APPLICATION_IDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_APPLICATION_IDS';
export const CHANGE_ADVERTISEMENT_PROPERTIES = 'EXPLORE_FILTER_TEMPORARY_CHANGE_ADVERTISEMENT_PROPERTIES';
export const CHANGE_APPLIANCE_PROPERTIES = 'EXPLORE_FILTER_TEMPORARY_CHANGE_APPLIANCE_PROPERTIES';
export const CHANGE_BUILDING_TYPE_PROPERTIES = 'EXPLORE_FILTER_TEMPORARY_CHANGE_BUILDING_TYPE_PROPERTIES';
export const CHANGE_SPECIAL_AMENITIES_PROPERTIES = 'EXPLORE_FILTER_TEMPORARY_CHANGE_SPECIAL_AMENITIES_PROPERTIES';
export const CHANGE_SITUATION_TYPE_PROPERTIES = 'EXPLORE_FILTER_TEMPORARY_CHANGE_SITUATION_TYPE_PROPERTIES';
export const CHANGE_PUBLISHED_AT = 'EXPLORE_FILTER_TEMPORARY_CHANGE_PUBLISHED_AT';
export const CHANGE_PUBLISHED_AT_TYPE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_PUBLISHED_AT_TYPE';
export const CHANGE_AREA = 'EXPLORE_FILTER_TEMPORARY_CHANGE_AREA';
export const CHANGE_LAND_AREA = 'EXPLORE_FILTER_TEMPORARY_CHANGE_LAND_AREA';
export const CHANGE_TOTAL_PRICE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_TOTAL_PRICE';
export const CHANGE_BUILDING_AGE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_BUILDING_AGE';
export const CHANGE_RENT_FEE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_RENT_FEE';
export const CHANGE_MORTGAGE_FEE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_MORTGAGE_FEE';
export const CHANGE_SET_BEDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_SET_BEDS';
export const CHANGE_SET_BEDROOMS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_SET_BEDROOMS';
export const CHANGE_IS_CONVERTIBLE_TO_MORTGAGE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_CONVERTIBLE_TO_MORTGAGE';
export const CHANGE_IS_CONVERTIBLE_TO_RENT = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_CONVERTIBLE_TO_RENT';
export const CHANGE_HAS_PICTURE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_HAS_PICTURE';
export const CHANGE_IS_SPECIAL = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_SPECIAL';
export const CHANGE_IS_SWAPPABLE = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_SWAPPABLE';
export const CHANGE_IS_EMPTY = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_EMPTY';
export const CHANGE_IS_FURNISHED = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_FURNISHED';
export const CHANGE_HAS_LOAN = 'EXPLORE_FILTER_TEMPORARY_CHANGE_HAS_LOAN';
export const CHANGE_IS_CREATED_BY_OWNER = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_CREATED_BY_OWNER';
export const CHANGE_IS_CREATED_BY_AGENT = 'EXPLORE_FILTER_TEMPORARY_CHANGE_IS_CREATED_BY_AGENT';
export const CHANGE_KEYWORDS = 'EXPLORE_FILTER_TEMPORARY_CHANGE_KEYWORDS';
export const RESET_FILTERS = 'EXPLORE_FILTER_TEMPORARY_RESET_FILTERS';

/**
 * Ties each creator to a real key of the draft, so a misspelt field does not compile.
 */
type Field = keyof TemporaryFilterRecord;

/** The field that each change writes. */
export const changedFields = new Map<string, Field>();

/**
 * Registers the type and returns its creator. `Name` is inferred from `field`, so the creator
 * accepts just the kind of value that this field holds. `bound` may change the value before it
 * enters the action; left out, the value passes unchanged. The calls below run while the module
 * loads, so `changedFields` has to be declared above them.
 */
function changeOf<Name extends Field>(field: Name, type: string, bound = (data: TemporaryFilterRecord[Name]) => data) {
  changedFields.set(type, field);
  return defineAction(type, (data: TemporaryFilterRecord[Name]) => ({ data: bound(data) }));
}

/**
 * Makes the `bound` of a range. An end that excludes nothing becomes null: with a limit of
 * 100,000, a range from 0 to 100,000 turns into null and null, while 5 to 99,999 stays as it is. A
 * full range thus equals the default and does not count as a condition.
 */
const within =
  (limit: number) =>
  ({ min, max }: MinMax) =>
    openBounds(min, max, limit);

export const createChangeRegionIdsAction = changeOf('region_ids', CHANGE_REGION_IDS);
/**
 * The payload replaces the whole list, as with the other lists. Sale is sent as 1 and 3 together,
 * which `chooseAdvertisementType` takes care of after it has reset the draft.
 */
export const createChangeAdvertisementTypeIdsAction = changeOf('advertisement_type_ids', CHANGE_ADVERTISEMENT_TYPE_IDS);
export const createChangeEstateTypeIdsAction = changeOf('estate_type_ids', CHANGE_ESTATE_TYPE_IDS);
export const createChangeApplicationIdsAction = changeOf('application_ids', CHANGE_APPLICATION_IDS);
export const createChangeAdvertisementPropertiesAction = changeOf(
  'advertisement_properties',
  CHANGE_ADVERTISEMENT_PROPERTIES,
);
export const createChangeAppliancePropertiesAction = changeOf('appliance_properties', CHANGE_APPLIANCE_PROPERTIES);
export const createChangeBuildingTypePropertiesAction = changeOf(
  'building_type_properties',
  CHANGE_BUILDING_TYPE_PROPERTIES,
);
export const createChangeSpecialAmenitiesPropertiesAction = changeOf(
  'special_amenities_properties',
  CHANGE_SPECIAL_AMENITIES_PROPERTIES,
);
export const createChangeSituationTypePropertiesAction = changeOf(
  'situation_type_properties',
  CHANGE_SITUATION_TYPE_PROPERTIES,
);
/**
 * Holds the calculated start of the period. It is sent together with the next action, which holds
 * the name of the period, because the page cannot tell from a date which option was chosen.
 */
export const createChangePublishedAtAction = changeOf('published_at', CHANGE_PUBLISHED_AT);
export const createChangePublishedAtTypeAction = changeOf('_published_at_type', CHANGE_PUBLISHED_AT_TYPE);
/**
 * The limit belongs to the field, not to the slider, so a range from any caller is normalised in
 * the same way.
 */
export const createChangeAreaAction = changeOf('area', CHANGE_AREA, within(limits.max_area));
export const createChangeLandAreaAction = changeOf('land_area', CHANGE_LAND_AREA, within(limits.max_land_area));
export const createChangeTotalPriceAction = changeOf('total_price', CHANGE_TOTAL_PRICE, within(limits.max_total_price));
/**
 * With a limit of 30, a highest age of 30 means no upper bound, and 29 is the largest that is
 * kept.
 */
export const createChangeBuildingAgeAction = changeOf(
  'building_age',
  CHANGE_BUILDING_AGE,
  within(limits.max_building_age),
);
export const createChangeRentFeeAction = changeOf('rent_fee', CHANGE_RENT_FEE, within(limits.max_rent_fee));
export const createChangeMortgageFeeAction = changeOf(
  'mortgage_fee',
  CHANGE_MORTGAGE_FEE,
  within(limits.max_mortgage_fee),
);
export const createChangeSetBedsAction = changeOf('set_beds', CHANGE_SET_BEDS);
export const createChangeSetBedroomsAction = changeOf('set_bedrooms', CHANGE_SET_BEDROOMS);
/**
 * The sections send true or null for this flag and those below it, down to `has_loan`. Null is the
 * default, so a flag that is taken back leaves no trace in the draft.
 */
export const createChangeIsConvertibleToMortgageAction = changeOf(
  'is_convertible_to_mortgage',
  CHANGE_IS_CONVERTIBLE_TO_MORTGAGE,
);
export const createChangeIsConvertibleToRentAction = changeOf('is_convertible_to_rent', CHANGE_IS_CONVERTIBLE_TO_RENT);
export const createChangeHasPictureAction = changeOf('has_picture', CHANGE_HAS_PICTURE);
export const createChangeIsSpecialAction = changeOf('is_special', CHANGE_IS_SPECIAL);
export const createChangeIsSwappableAction = changeOf('is_swappable', CHANGE_IS_SWAPPABLE);
export const createChangeIsEmptyAction = changeOf('is_empty', CHANGE_IS_EMPTY);
export const createChangeIsFurnishedAction = changeOf('is_furnished', CHANGE_IS_FURNISHED);
export const createChangeHasLoanAction = changeOf('has_loan', CHANGE_HAS_LOAN);
/**
 * Unlike the flags above, this one and the next are sent as true or false, and both at once, so
 * that choosing one takes back the other.
 */
export const createChangeIsCreatedByOwnerAction = changeOf('is_created_by_owner', CHANGE_IS_CREATED_BY_OWNER);
export const createChangeIsCreatedByAgentAction = changeOf('is_created_by_agent', CHANGE_IS_CREATED_BY_AGENT);
export const createChangeKeywordsAction = changeOf('keywords', CHANGE_KEYWORDS);

/** Empties the page's copy; what the search uses stays until it is applied. */
export const createResetFiltersActions = defineAction(RESET_FILTERS);
