/*
 * Holds the filters while the page edits them and writes them back on confirmation.
 * `createWorkingCopy` splits the single list of properties into one list for each field and starts
 * a separate store with them. The reducer then keeps the two amenity lists in step at each change.
 * `confirmFilters` joins the lists again, dispatches a setter for each filter to the app's store
 * and starts the search last.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type Action, isOneOf } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import {
  createChangeAdvertisementPropertiesAction,
  createChangeSpecialAmenitiesPropertiesAction,
} from '../../explore/filters/actions';
import { joinProperties } from '../../explore/filters/apply';
import type { TemporaryFilterRecord } from '../../explore/filters/record';
import { temporary } from '../../explore/filters/reducer';
import { sections } from '../../explore/filters/sections';
import type { FilterRecord } from '../../explore/types';
import * as setters from '../search/actions';
import { sendAdvertisementFilterRequest } from '../search/requests';

/** Those of the titles that a field offers. */
const among = (titles: readonly string[], { options }: { options: readonly { id: string }[] }) =>
  titles.filter((title) => options.some(({ id }) => id === title));

/**
 * The titles offered by both fields, found by intersecting their options, so the list follows the
 * sections when their options change.
 */
const inBothFields = among(
  sections.FeaturesSectionTwo.options.map(({ id }) => id),
  sections.SpecialAmenities,
);
/**
 * Matches the changes of the two fields that share titles; other actions need no copying.
 */
const changesAmenities = isOneOf(
  createChangeAdvertisementPropertiesAction,
  createChangeSpecialAmenitiesPropertiesAction,
);

/** Two fields offer parking and the elevator, so a change of these in one field is copied to the other. */
function reducer(before: TemporaryFilterRecord | undefined, action: Action): TemporaryFilterRecord {
  // The shared reducer goes first, so the field that was changed already has its new list when the
  // two are brought in step.
  const copy = temporary(before, action);
  if (!changesAmenities(action)) return copy;
  // The action carries the field's full new list, so a shared title missing from it has been
  // unticked and must leave both lists. Say P and E are shared and W belongs to the first field
  // only, with lists [W, P] and [P]. Choosing [W, E] in the first field makes `chosen` [E], and
  // the lists become [W, E] and [E].
  const chosen = action.data.filter((title) => inBothFields.includes(title));
  const inStep = (titles: string[]) => [...titles.filter((title) => !inBothFields.includes(title)), ...chosen];
  return {
    ...copy,
    advertisement_properties: inStep(copy.advertisement_properties),
    special_amenities_properties: inStep(copy.special_amenities_properties),
  };
}

/** The page edits its own store, with the actions of the search tab's page, so closing it changes nothing. */
export function createWorkingCopy({ properties, shape: _, ...fields }: FilterRecord) {
  // A title offered by two fields enters both lists, so they start in step, as the reducer
  // expects. A title that no field offers enters none and is therefore gone from the stored
  // properties after confirming. The shape is taken out above and is not part of the copy.
  const preloadedState: TemporaryFilterRecord = {
    ...fields,
    advertisement_properties: among(properties, sections.FeaturesSectionTwo),
    appliance_properties: among(properties, sections.Appliance),
    building_type_properties: among(properties, sections.BuildingType),
    special_amenities_properties: among(properties, sections.SpecialAmenities),
    situation_type_properties: among(properties, sections.Situation),
  };
  // The reducer is the root, so the state of this store is the record itself and not a branch of
  // it.
  return configureStore({ reducer, preloadedState });
}

/**
 * Selector for components that expect to be told where the filters are; in this store they are the
 * whole state.
 */
export const wholeCopy = (copy: TemporaryFilterRecord) => copy;

/** Writes the copy back, all but the regions and the area, and searches with it. */
export const confirmFilters =
  (copy: TemporaryFilterRecord): Thunk =>
  (dispatch) => {
    // Both amenity lists hold the shared titles, so the joined properties can name one twice. The
    // Set below keeps the first of each.
    const record = joinProperties(copy);
    const changes = [
      setters.createChangeAdvertisementTypeIdsAction(record.advertisement_type_ids),
      setters.createChangeEstateTypeIdsAction(record.estate_type_ids),
      setters.createChangeApplicationIdsAction(record.application_ids),
      setters.createChangePropertiesAction([...new Set(record.properties)]),
      setters.createChangePublishedAtAction(record.published_at),
      setters.createChangePublishedAtTypeAction(record._published_at_type),
      setters.createChangeAreaAction(record.area),
      setters.createChangeLandAreaAction(record.land_area),
      setters.createChangeTotalPriceAction(record.total_price),
      setters.createChangeBuildingAgeAction(record.building_age),
      setters.createChangeRentFeeAction(record.rent_fee),
      setters.createChangeMortgageFeeAction(record.mortgage_fee),
      setters.createChangeSetBedsAction(record.set_beds),
      setters.createChangeSetBedroomsAction(record.set_bedrooms),
      setters.createChangeIsConvertibleToMortgageAction(record.is_convertible_to_mortgage),
      setters.createChangeIsConvertibleToRentAction(record.is_convertible_to_rent),
      setters.createChangeHasPictureAction(record.has_picture),
      setters.createChangeIsSpecialAction(record.is_special),
      setters.createChangeIsSwappableAction(record.is_swappable),
      setters.createChangeIsEmptyAction(record.is_empty),
      setters.createChangeIsFurnishedAction(record.is_furnished),
      setters.createChangeHasLoanAction(record.has_loan),
      setters.createChangeIsCreatedByOwnerAction(record.is_created_by_owner),
      setters.createChangeIsCreatedByAgentAction(record.is_created_by_agent),
      setters.createChangeKeywordsAction(record.keywords),
    ];
    // The setters must all run before the request, which is given no filters here and so depends
    // on what the store holds.
    for (const change of changes) dispatch(change);
    dispatch(sendAdvertisementFilterRequest());
  };
