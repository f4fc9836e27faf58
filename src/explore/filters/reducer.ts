/*
 * Keeps the filters in two copies, the draft that a page edits and the data that the search uses,
 * with the sorting beside them. Changes go to the draft, and `setFilters` carries them over when
 * they are applied.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import type { Action } from '../../core/store/actions';
import { type AdvertisementSortingType, createChangeSortingTypeAction } from '../actions';
import type { FilterRecord } from '../types';
import { changedFields, createResetFiltersActions } from './actions';
import { createChangeShapeAction, setFilters } from './apply';
import { initialState, initialTemporaryFilters, type TemporaryFilterRecord } from './record';

/** What a filters page edits. */
export function temporary(
  record: TemporaryFilterRecord = initialTemporaryFilters,
  action: Action,
): TemporaryFilterRecord {
  if (createResetFiltersActions.match(action)) return initialTemporaryFilters;
  // Undefined for an action that belongs to another part of the store; the same record is then
  // returned, so nothing seems changed.
  const field = changedFields.get(action.type);
  // Tests for the key and not for its value, since null is a valid payload that takes a condition
  // back.
  return field && 'data' in action ? { ...record, [field]: action.data } : record;
}

function data(filters: FilterRecord = initialState, action: Action): FilterRecord {
  if (createChangeShapeAction.match(action)) return { ...filters, shape: action.data };
  // The payload has no shape, so the area of the search survives the spread.
  return setFilters.match(action) ? { ...filters, ...action.data } : filters;
}

const sorting = createReducer<AdvertisementSortingType>('our_suggestion', (on) => {
  on.addCase(createChangeSortingTypeAction, (_, action) => action.data);
});

export const filtersReducer = combineReducers({ temporary, data, sorting });
