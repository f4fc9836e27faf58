import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { triesReducer } from '../../core/http/tries';
import { createRegionReducers } from '../../kit/regionPicker/state';
import type { GeoPolygon } from '../../reference/places/geo';
import type { Bool, Num, Str } from '../../reference/values';
import { storeRequestTypes } from '../actions';
import type { BuyerRequestRecord } from '../types';
import * as form from './actions';

/** The request of the wizard before anything is chosen; the payload is built from its fields. */
const defaultRequest = {
  type: null as BuyerRequestRecord['type'] | null,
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
  /** The features of an edited request for which the wizard has no field: they are sent back as they came. */
  properties: {} as Record<string, object>,
  allowed_pet_ids: [] as number[],
};
/** While a listed request is edited, the draft also has its other fields, such as the id. */
export type RequestDraft = typeof defaultRequest & {
  id?: number;
  /** The request as it was when the edit began. */
  stored?: BuyerRequestRecord;
  /** The fields of each save since then. Without an answer, it may have been stored or not. */
  sent?: Record<string, unknown>[];
};

/** The fields that an action replaces with its data. */
const plainChanges = {
  application_ids: form.createChangeApplicationTypeIdAction,
  estate_type_ids: form.createChangeEstateTypeIdAction,
  region_ids: form.changeSelectedRegions,
  drawn_polygon: form.createChangeShapeAction,
  number_of_bedrooms_set: form.changeNumberOfBedrooms,
  number_of_beds_set: form.changeNumberOfBeds,
  floor_number_set: form.changeNumberOfFloors,
  number_of_units_per_floor: form.changeNumberOfUnitsPerFloor,
  property_type_set: form.changePropertyType,
  allowed_pet_ids: form.changePetIds,
  is_goodwill: form.changeIsGoodwill,
  is_ownership: form.changeIsOwnership,
  document_type_ids: form.changeDocumentType,
  description: form.changeDescription,
  is_visible_to_agents: form.changeIsVisibleToAgents,
} satisfies { [Field in keyof RequestDraft]?: (data: never) => { data: RequestDraft[Field] } };

export const rangeChanges = {
  area: form.changeArea,
  price: form.changePrice,
  mortgage_fee: form.changeMortgageFee,
  rent_fee: form.changeRentFee,
  building_age: form.changeBuildingAge,
};

const request = createReducer<RequestDraft>(defaultRequest, (on) => {
  for (const [field, change] of Object.entries(plainChanges)) {
    on.addCase(change, (draft, { data }) => ({ ...draft, [field]: data }));
  }
  for (const [range, change] of Object.entries(rangeChanges)) {
    on.addCase(change, (draft, { data }) => ({ ...draft, [`${range}_min`]: data.min, [`${range}_max`]: data.max }));
  }
  on.addCase(form.createChangeRequestTypeIdAction, (draft, { data }) => {
    draft.type = data === 2 ? 'RENT' : data === 3 ? 'PREPURCHASE' : 'PURCHASE';
  })
    .addCase(form.changeNewBuilding, (draft, { data }) => {
      draft.building_age_min = null;
      draft.building_age_max = data ? 0 : null;
    })
    .addCase(form.changeSomeFeatures, (draft, { data }) => {
      for (const flag of ['is_furnished', 'has_loan', 'is_swappable'] as const) draft[flag] = data.includes(flag);
    })
    .addCase(form.changeConvertible, (draft, { data }) => ({ ...draft, ...data }))
    .addCase(form.setRequestData, (draft, { data }) => ({ ...draft, ...data }))
    .addCase(form.createResetRequestAction, () => defaultRequest)
    .addCase(form.createResetRequestSixthStepAction, (draft) => {
      const { type, region_ids, application_ids, estate_type_ids, drawn_polygon } = draft;
      return { ...defaultRequest, type, region_ids, application_ids, estate_type_ids, drawn_polygon };
    });
});

/** The wished features, as titles of the catalogue. */
const defaultState = Object.fromEntries(
  Object.keys(form.propertyLists).map((list) => [list, [] as string[]]),
) as Record<form.PropertyList, string[]>;

const properties = createReducer(defaultState, (on) => {
  for (const [list, { change }] of Object.entries(form.propertyLists)) {
    on.addCase(change, (lists, { data }) => ({ ...lists, [list]: data }));
  }
  on.addCase(form.createResetRequestAction, () => defaultState).addCase(
    form.createResetRequestSixthStepAction,
    () => defaultState,
  );
});

/** The fields of the form that are sent. */
export interface SentRequest {
  request: RequestDraft;
  properties: typeof defaultState;
}

const isDrawMode = createReducer(false, (on) => {
  on.addCase(form.createToggleDrawStateAction, (isOn) => !isOn)
    .addCase(form.setDrawState, (_, { data }) => data)
    .addCase(form.createResetRequestAction, () => false);
});

/** The request that is being written. It stays when the user signs out, unlike the rest. */
export const requestFormReducer = combineReducers({
  ...createRegionReducers(form.regionActions, {
    saves: [storeRequestTypes, form.updateRequestTypes],
    resets: [form.createResetRequestAction, form.createResetRequestFifthStepAction, form.resetSelectedRegions],
  }),
  request,
  properties,
  isDrawMode,
  tries: triesReducer(storeRequestTypes, form.createResetRequestAction),
});
export type RequestForm = ReturnType<typeof requestFormReducer>;
