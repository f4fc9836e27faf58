/*
 * Holds what one camera visit knows: the type filter, the homes and agencies found with the
 * pictures of their cards, and the status fields. Both searches share one small state machine,
 * driven by request, success and failure actions, while captured pictures are appended alongside
 * it. A reset passes undefined down the tree, so that every reducer falls back to its initial
 * value.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { Action } from '../core/store/actions';
import type { RequestTypes } from '../core/store/requestTypes';
import type { Page } from '../core/types';
import {
  advertisementsIndexTypes,
  agenciesIndexTypes,
  createAddAdvertisementCapturedDataAction,
  createAddAgencyCapturedDataAction,
  createArCalibration,
  createChangeAdvertisementsFilterModalVisibilityStatusAction,
  createChangeFilterAdvertisementTypeIdsAction,
  createChangeInitialDirectionAction,
  createChangeInitialPositionAction,
  createChangeIsArSupportedAction,
  createChangeModeAction,
  createResetAction,
} from './actions';
import type { AugmentedBranch, Surroundings } from './types';

/** The reducer of a field that one action sets. */
const field =
  <Value>(creator: { match: (action: Action) => action is Action & { data: Value } }, initial: Value) =>
  (value = initial, action: Action) =>
    creator.match(action) ? action.data : value;

/**
 * Builds the reducer for one kind of record. It starts with hasFailed unset, so a search that has
 * not run yet does not count as failed.
 */
const surroundings =
  <Item>(types: RequestTypes<Page<Item>>, addCaptured: typeof createAddAgencyCapturedDataAction) =>
  (
    state: Surroundings<Item> = { data: [], captured_data: [], isFetching: false },
    action: Action,
  ): Surroundings<Item> => {
    // The fields of the page replace their namesakes in the state; the rest, such as the captured
    // pictures, is kept.
    if (types.success.match(action)) return { ...state, ...action.data, isFetching: false, hasFailed: false };
    if (types.failure.match(action)) return { ...state, isFetching: false, hasFailed: true };
    // Appends without looking for the same id; pointOf takes the first match.
    if (addCaptured.match(action)) return { ...state, captured_data: [...state.captured_data, action.data] };
    // Clearing hasFailed here withdraws the failure message as soon as a repeat starts.
    return types.request.match(action) ? { ...state, isFetching: true, hasFailed: false } : state;
  };

/**
 * Unset fields start as null, because combineReducers throws when a reducer returns undefined.
 */
const visit = combineReducers({
  advertisements_filters: combineReducers({
    advertisement_type_ids: field(createChangeFilterAdvertisementTypeIdsAction, []),
  }),
  advertisements: surroundings(advertisementsIndexTypes, createAddAdvertisementCapturedDataAction),
  agencies: surroundings(agenciesIndexTypes, createAddAgencyCapturedDataAction),
  status: combineReducers({
    mode: field(createChangeModeAction, 'advertisements'),
    is_advertisements_filter_modal_visible: field(createChangeAdvertisementsFilterModalVisibilityStatusAction, false),
    initial_direction: field<AugmentedBranch['status']['initial_direction']>(createChangeInitialDirectionAction, null),
    initial_position: field<AugmentedBranch['status']['initial_position']>(createChangeInitialPositionAction, null),
    calibration: field(createArCalibration, false),
    is_ar_supported: field(createChangeIsArSupportedAction, false),
  }),
});

/** One visit of the camera view. The store holds it twice, as `r.ar` and `augmented`, and every action changes both. */
export const augmentedReducer = (branch: AugmentedBranch | undefined, action: Action): AugmentedBranch =>
  visit(createResetAction.match(action) ? undefined : branch, action);
