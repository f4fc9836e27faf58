import { AdvertisementLimits } from '../../kit/limits';
import type { MinMax } from '../types';
import type { TemporaryFilterRecord } from './record';

type Field = keyof TemporaryFilterRecord;

const prefix = 'EXPLORE_FILTER_TEMPORARY_';
export const RESET_FILTERS = `${prefix}RESET_FILTERS`;

/** Which field the text of a change action names: "..._CHANGE_AREA" is `area`. */
export const changedFields = new Map<string, Field>();

function changeOf<Name extends Field>(field: Name, bound = (data: TemporaryFilterRecord[Name]) => data) {
  const type = `${prefix}CHANGE_${field.replace(/^_/, '').toUpperCase()}`;
  changedFields.set(type, field);
  return (data: TemporaryFilterRecord[Name]) => ({ type, data: bound(data) });
}

/** An end at its limit leaves the range open there. */
const within =
  (limit: number) =>
  ({ min, max }: MinMax): MinMax => ({
    min: min !== null && min <= 0 ? null : min,
    max: max !== null && max >= limit ? null : max,
  });

export const createChangeRegionIdsAction = changeOf('region_ids');
export const createChangeAdvertisementTypeIdsAction = changeOf('advertisement_type_ids');
export const createChangeEstateTypeIdsAction = changeOf('estate_type_ids');
export const createChangeApplicationIdsAction = changeOf('application_ids');
export const createChangeAdvertisementPropertiesAction = changeOf('advertisement_properties');
export const createChangeAppliancePropertiesAction = changeOf('appliance_properties');
export const createChangeBuildingTypePropertiesAction = changeOf('building_type_properties');
export const createChangeSpecialAmenitiesPropertiesAction = changeOf('special_amenities_properties');
export const createChangeSituationTypePropertiesAction = changeOf('situation_type_properties');
export const createChangePublishedAtAction = changeOf('published_at');
export const createChangePublishedAtTypeAction = changeOf('_published_at_type');
export const createChangeAreaAction = changeOf('area', within(AdvertisementLimits.max_area));
export const createChangeLandAreaAction = changeOf('land_area', within(AdvertisementLimits.max_land_area));
export const createChangeTotalPriceAction = changeOf('total_price', within(AdvertisementLimits.max_total_price));
export const createChangeBuildingAgeAction = changeOf('building_age', within(AdvertisementLimits.max_building_age));
export const createChangeRentFeeAction = changeOf('rent_fee', within(AdvertisementLimits.max_rent_fee));
export const createChangeMortgageFeeAction = changeOf('mortgage_fee', within(AdvertisementLimits.max_mortgage_fee));
export const createChangeSetBedsAction = changeOf('set_beds');
export const createChangeSetBedroomsAction = changeOf('set_bedrooms');
export const createChangeIsConvertibleToMortgageAction = changeOf('is_convertible_to_mortgage');
export const createChangeIsConvertibleToRentAction = changeOf('is_convertible_to_rent');
export const createChangeHasPictureAction = changeOf('has_picture');
export const createChangeIsSpecialAction = changeOf('is_special');
export const createChangeIsSwappableAction = changeOf('is_swappable');
export const createChangeIsEmptyAction = changeOf('is_empty');
export const createChangeIsFurnishedAction = changeOf('is_furnished');
export const createChangeHasLoanAction = changeOf('has_loan');
export const createChangeIsCreatedByOwnerAction = changeOf('is_created_by_owner');
export const createChangeIsCreatedByAgentAction = changeOf('is_created_by_agent');
export const createChangeKeywordsAction = changeOf('keywords');

/** Empties the page's copy; what the search uses stays until it is applied. */
export const createResetFiltersActions = () => ({ type: RESET_FILTERS }) as const;
