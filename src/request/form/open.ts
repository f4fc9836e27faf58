/*
 * Turns a stored request into wizard state and opens the wizard, either empty for a new request or
 * filled for a listed one. One list of actions describes the loading. An edit dispatches it to the
 * live store, while `formOf` folds it through the reducer from a fresh state, so requests.ts can
 * compare stored requests with the form without touching what the user is writing.
 */
import { idsOf } from '../../core/ids';
import { openDraft } from '../../core/navigation/drafts';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import type { Str } from '../../reference/values';
import { findListedRequest } from '../list/requests';
import type { BuyerRequestRecord } from '../types';
import * as form from './actions';
import { wishesOf } from './payload';
import { requestFormReducer } from './reducer';

export const addNewRequest = () => openDraft('RequestSecondStep');

/**
 * A null or empty set gives an empty list; splitting an empty text would give one empty entry,
 * which `numbersOf` would turn into NaN.
 */
const textsOf = (set: Str) => (set ? set.split(',') : []);
/**
 * '0,2,5' becomes [0, 2, 5]. The arrow function keeps the index that `map` passes from being taken
 * as the radix.
 */
const numbersOf = (set: Str) => textsOf(set).map((text) => Number.parseInt(text, 10));

/** The actions that load a stored request into the wizard. */
function loadingOf(request: BuyerRequestRecord): Action[] {
  const lists = Object.values(form.propertyLists);
  // Used for both halves of the features: each list takes the titles of its own category, and the
  // titles that no list claims go into `properties` of the draft, so that a save sends them back.
  const titlesIn = (isWanted: (category: string) => boolean) =>
    (request.properties ?? []).filter(({ category }) => isWanted(category)).map(({ title }) => title);

  // The reset has to come first. `setRequestData` only merges into the draft, so the `sent` tries
  // of a former edit would otherwise stay, and draw mode would stay on for a request without a
  // polygon.
  return [
    form.createResetRequestAction(),
    form.createSetSelectedRegions(request.regions),
    ...lists.map((list) => list.change(titlesIn((category) => category === list.category))),
    form.setRequestData({
      ...request,
      estate_type_ids: idsOf(request.estate_types),
      allowed_pet_ids: idsOf(request.allowed_pets),
      document_type_ids: idsOf(request.document_types),
      region_ids: idsOf(request.regions),
      number_of_bedrooms_set: numbersOf(request.number_of_bedrooms_set),
      number_of_beds_set: numbersOf(request.number_of_beds_set),
      floor_number_set: numbersOf(request.floor_number_set),
      property_type_set: textsOf(request.property_type_set),
      // The server may send this number as a text.
      number_of_units_per_floor: Number(request.number_of_units_per_floor) || null,
      properties: wishesOf(titlesIn((category) => lists.every((list) => list.category !== category))),
      stored: request,
    }),
    ...(request.drawn_polygon ? [form.setDrawState(true)] : []),
  ];
}

/** A stored request as the wizard holds it. */
export const formOf = (request: BuyerRequestRecord) =>
  loadingOf(request).reduce(requestFormReducer, requestFormReducer(undefined, form.createResetRequestAction()));

/** Opens one step of the wizard on a listed request. */
const editAt =
  (step: 'RequestFifthStep' | 'RequestSixthStep' | 'RequestSeventhStep') =>
  (requestId: number): Thunk =>
  (dispatch, getState) => {
    const request = findListedRequest(getState(), requestId);
    // A request that is no longer listed opens nothing and leaves the current draft alone.
    if (!request) return;
    dispatch(openDraft(step, { shouldUpdate: true }));
    for (const action of loadingOf(request)) dispatch(action);
  };

/**
 * Each entry point loads the whole request, not just the fields of its step, because an update
 * compares every field it writes with the stored request; a field left at its default would count
 * as changed.
 */
export const updateRequestRegions = editAt('RequestFifthStep');
export const updateRequest = editAt('RequestSixthStep');
export const updateRequestVisiblity = editAt('RequestSeventhStep');
