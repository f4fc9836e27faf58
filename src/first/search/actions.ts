/*
 * Makes the action creators that change the filters of the search for homes. One factory stores a
 * value as given; the other first passes a minimum and a maximum through `openBounds`, together
 * with the limit of the field. The creators send no request: a search reads the filters from the
 * store when it is dispatched.
 */
import { changeTypes } from '../../advertisement/actions';
import { dataAction, defineAction } from '../../core/store/actions';
import type { FilterRecord, MinMax } from '../../explore/types';
import { AdvertisementLimits, openBounds } from '../../rules/limits';

type RangeName = 'area' | 'land_area' | 'total_price' | 'building_age' | 'rent_fee' | 'mortgage_fee';

/**
 * `Name` is inferred from the argument, so each setter accepts exactly the type that its field has
 * in `FilterRecord`.
 */
const setterOf = <Name extends keyof FilterRecord>(field: Name) => dataAction<FilterRecord[Name]>(changeTypes[field]);

/**
 * The limit is looked up as `max_` plus the field name, so a new name in `RangeName` also needs
 * its entry in `AdvertisementLimits`.
 */
const rangeSetterOf = (field: RangeName) =>
  defineAction(changeTypes[field], ({ min, max }: MinMax) => ({
    data: openBounds(min, max, AdvertisementLimits[`max_${field}`]),
  }));

export const createChangeRegionIdsAction = setterOf('region_ids');
export const createChangeAdvertisementTypeIdsAction = setterOf('advertisement_type_ids');
export const createChangeEstateTypeIdsAction = setterOf('estate_type_ids');
export const createChangeApplicationIdsAction = setterOf('application_ids');
export const createChangePropertiesAction = setterOf('properties');
export const createChangePublishedAtAction = setterOf('published_at');
export const createChangePublishedAtTypeAction = setterOf('_published_at_type');
export const createChangeAreaAction = rangeSetterOf('area');
export const createChangeLandAreaAction = rangeSetterOf('land_area');
export const createChangeTotalPriceAction = rangeSetterOf('total_price');
/**
 * A range of 0 to 30 covers every age and does not count as a filter, while 0 to 0 does.
 */
export const createChangeBuildingAgeAction = rangeSetterOf('building_age');
export const createChangeRentFeeAction = rangeSetterOf('rent_fee');
export const createChangeMortgageFeeAction = rangeSetterOf('mortgage_fee');
export const createChangeSetBedsAction = setterOf('set_beds');
export const createChangeSetBedroomsAction = setterOf('set_bedrooms');
export const createChangeIsConvertibleToMortgageAction = setterOf('is_convertible_to_mortgage');
export const createChangeIsConvertibleToRentAction = setterOf('is_convertible_to_rent');
export const createChangeHasPictureAction = setterOf('has_picture');
export const createChangeIsSpecialAction = setterOf('is_special');
export const createChangeIsSwappableAction = setterOf('is_swappable');
export const createChangeIsEmptyAction = setterOf('is_empty');
export const createChangeIsFurnishedAction = setterOf('is_furnished');
export const createChangeHasLoanAction = setterOf('has_loan');
export const createChangeIsCreatedByOwnerAction = setterOf('is_created_by_owner');
export const createChangeIsCreatedByAgentAction = setterOf('is_created_by_agent');
export const createChangeKeywordsAction = setterOf('keywords');
/**
 * Changes the area for homes only. `changeShape` in the requests also resets the agents' filters,
 * gives them the same area and starts the search.
 */
export const createChangeShapeAction = setterOf('shape');

export { resetAdvertisements as createResetAdvertisementsFilterAction } from '../../advertisement/actions';
export { createChangeSortingTypeAction as createChangeSortingOrderAction } from '../../explore/actions';
