/*
 * Defines the actions of the request form. Those from defineAction are bare signals, while
 * dataAction fixes the type of the payload that a caller must pass. The string is what tells one
 * action from another, so each must be unique in the store. Most creators are exported one by one,
 * but those for the feature lists stay private and are reached through propertyLists, which ties
 * each field to its category and its action.
 */
import { dataAction, defineAction } from '../../core/store/actions';
import { requestTypes } from '../../core/store/requestTypes';
import { createRegionActions } from '../../kit/regionPicker/state';
import type { GeoPolygon } from '../../reference/places/geo';
import type { Num } from '../../reference/values';
import type { BuyerRequestRecord } from '../types';
import type { RequestDraft } from './reducer';

export const createResetRequestAction = defineAction('REQUEST_STORE_REQUEST_RESET');
export const createResetRequestFifthStepAction = defineAction('REQUEST_STORE_REQUEST_RESET_FIFTH_STEP');
export const createResetRequestSixthStepAction = defineAction('REQUEST_STORE_REQUEST_RESET_SIXTH_STEP');
/**
 * Takes any part of the draft, so several fields can be set by one action.
 */
export const setRequestData = dataAction<Partial<RequestDraft>>('REQUEST_REQUEST_SET_DATA');
/**
 * Follows the same request, success and failure pattern as storeRequestTypes in ../actions, but
 * says nothing about the try that was sent.
 */
export const updateRequestTypes = requestTypes<Partial<BuyerRequestRecord>>(
  'REQUEST_UPDATE_REQUEST_REQUEST',
  'REQUEST_UPDATE_REQUEST_SUCCESS',
  'REQUEST_UPDATE_REQUEST_FAILURE',
);

export const createChangeRequestTypeIdAction = dataAction<number>('REQUEST_CHANGE_REQUEST_TYPE_ID');
/**
 * The payload is a list of ids, unlike the single id of the request type above.
 */
export const createChangeApplicationTypeIdAction = dataAction<number[]>('REQUEST_CHANGE_APPLICATION_TYPE');
export const createChangeEstateTypeIdAction = dataAction<number[]>('REQUEST_CHANGE_ESTATE_TYPE');

/**
 * The prefix sets these region actions apart from those of any other form that uses the same
 * picker.
 */
export const regionActions = createRegionActions('REQUEST_');
export const { createSetSelectedRegions } = regionActions;
export const resetSelectedRegions = defineAction('REQUEST_RESET_SELECTED_REGIONS');
export const changeSelectedRegions = dataAction<number[]>('REQUEST_CHANGE_REGIONS_ID');
/**
 * Null stands for no shape, so the same action can set and remove it.
 */
export const createChangeShapeAction = dataAction<GeoPolygon | null>('REQUEST_STORE_CHANGE_SHAPE');
export const createToggleDrawStateAction = defineAction('REQUEST_TOGGLE_DRAW_STATE');
/**
 * Sets a given state, so sending it twice changes nothing more; the toggle above depends on the
 * state before it.
 */
export const setDrawState = dataAction<boolean>('REQUEST_SET_DRAW_STATE');

/** Null is an open end. */
type Range = { min: Num; max: Num };
/**
 * Both flags travel in one payload, so a caller that changes one must pass the other along as
 * well.
 */
type Convertible = Record<'is_convertible_to_rent' | 'is_convertible_to_mortgage', boolean>;

/**
 * Both ends are sent together: { min: 80, max: null } means 80 or more, and two nulls leave the
 * area open.
 */
export const changeArea = dataAction<Range>('REQUEST_ON_CHANGE_AREA');
export const changePrice = dataAction<Range>('REQUEST_ON_CHANGE_PRICE');
export const changeRentFee = dataAction<Range>('REQUEST_ON_CHANGE_RENT_FEE');
export const changeMortgageFee = dataAction<Range>('REQUEST_ON_CHANGE_MORTGAGE_FEE');
export const changeBuildingAge = dataAction<Range>('REQUEST_ON_CHANGE_BUILDING_AGE');
/**
 * A plain flag, separate from the range of ages above, so changing one does not by itself send the
 * other.
 */
export const changeNewBuilding = dataAction<boolean>('REQUEST_ON_CHANGE_NEW_BUILDING');
export const changeConvertible = dataAction<Convertible>('REQUEST_ON_CHANGE_IS_CONVERTIBLE');
/**
 * An array, because several counts can be wanted at once: [2, 3] stands for two or three bedrooms.
 */
export const changeNumberOfBedrooms = dataAction<number[]>('REQUEST_ON_CHANGE_NUMBER_OF_BEDROOMS');
export const changeNumberOfBeds = dataAction<number[]>('REQUEST_ON_CHANGE_NUMBER_OF_BEDS');
export const changeNumberOfFloors = dataAction<number[]>('REQUEST_ON_CHANGE_NUMBER_OF_FLOORS');
/**
 * A single number, unlike the lists above; null means that none is given.
 */
export const changeNumberOfUnitsPerFloor = dataAction<Num>('REQUEST_ON_CHANGE_NUMBER_OF_UNITS_PER_FLOOR');
export const changePropertyType = dataAction<string[]>('REQUEST_ON_CHANGE_PROPERTY_TYPE');
export const changeSomeFeatures = dataAction<string[]>('REQUEST_ON_CHANGE_SOME_FEATURES');
export const changePetIds = dataAction<number[]>('REQUEST_ON_CHANGE_PET_IDS');
/**
 * False is not accepted: the wish is either true or, as null, absent. The same holds for ownership
 * below.
 */
export const changeIsGoodwill = dataAction<true | null>('REQUEST_ON_CHANGE_IS_GOODWILL');
export const changeIsOwnership = dataAction<true | null>('REQUEST_ON_CHANGE_IS_OWNERSHIP');
export const changeDocumentType = dataAction<number[]>('REQUEST_ON_CHANGE_DOCUMENT_TYPE');
export const changeDescription = dataAction<string>('REQUEST_ON_CHANGE_DESCRIPTION');
export const changeIsVisibleToAgents = dataAction<boolean>('REQUEST_ON_IS_VISIBLE_TO_AGENTS');

/**
 * Fixes the payload type without calling dataAction yet; each call of titles below then creates
 * one action that carries a list of titles.
 */
const titles = dataAction<string[]>;
const changePropertySituationType = titles('REQUEST_ON_CHANGE_PROPERTY_SITUATION_TYPE');
/**
 * Belongs to the category SPECIAL_AMENITY_TYPE. It is easily confused with changeSpecialAmenities
 * below, which serves the luxuries.
 */
const changeCombinedSpecialAmenities = titles('REQUEST_ON_CHANGE_COMBINED_SPECIAL_AMENITIES');
const changeGeneralAmenities = titles('REQUEST_ON_CHANGE_GENERAL_AMENITIES');
const changeGeographicalDirection = titles('REQUEST_ON_CHANGE_GEOGRAPHICAL_DIRECTION');
const changeAppliance = titles('REQUEST_ON_CHANGE_APPLIANCE');
const changeFlooringType = titles('REQUEST_ON_CHANGE_FLOORING_TYPE');
const changeHeatingAndCoolingSystemType = titles('REQUEST_ON_CHANGE_HEATING_AND_COOLING_SYSTEM');
const changeSpecialAmenities = titles('REQUEST_ON_CHANGE_SPECIAL_AMENITIES');
const changeCabinetType = titles('REQUEST_ON_CHANGE_CABINET_TYPE');
const changeWindowType = titles('REQUEST_ON_CHANGE_WINDOW_TYPE');
const changeBuildingType = titles('REQUEST_ON_CHANGE_BUILDING_TYPE');
const changeViewType = titles('REQUEST_ON_CHANGE_VIEW_TYPE');
const changeRoomType = titles('REQUEST_ON_CHANGE_ROOM_TYPE');

/** The lists of wished features: each holds titles of one category of the catalogue, and has its own action. */
export const propertyLists = {
  properties_situation_types: { category: 'SITUATION_TYPE', change: changePropertySituationType },
  properties_special_amenities: { category: 'SPECIAL_AMENITY_TYPE', change: changeCombinedSpecialAmenities },
  properties_general_amenities: { category: 'GENERAL_AMENITY_TYPE', change: changeGeneralAmenities },
  properties_geographical_directions: { category: 'GEOGRAPHICAL_DIRECTION', change: changeGeographicalDirection },
  properties_appliance: { category: 'APPLIANCE', change: changeAppliance },
  properties_flooring_types: { category: 'FLOORING_TYPE', change: changeFlooringType },
  properties_heating_and_cooling_system: {
    category: 'HEATER_AND_AIR_CONDITIONING_SYSTEM',
    change: changeHeatingAndCoolingSystemType,
  },
  // What the user knows as "special amenities" are the catalogue's luxuries.
  properties_luxury_types: { category: 'LUXURY_TYPE', change: changeSpecialAmenities },
  properties_cabinet_types: { category: 'CABINET_TYPE', change: changeCabinetType },
  properties_windows_types: { category: 'WINDOW_TYPE', change: changeWindowType },
  properties_building_types: { category: 'BUILDING_TYPE', change: changeBuildingType },
  properties_view_types: { category: 'VIEW_TYPE', change: changeViewType },
  properties_room_types: { category: 'ROOM_TYPE', change: changeRoomType },
} as const;
/**
 * Derived from the keys, so a new entry in propertyLists extends this type by itself.
 */
export type PropertyList = keyof typeof propertyLists;
