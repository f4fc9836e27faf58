import { combineReducers, createReducer } from '@reduxjs/toolkit';
import type { Action } from '../../core/store';
import { type AdvertisementSortingType, CHANGE_SORTING_ORDER } from '../actions';
import type { FilterRecord } from '../types';
import { changedFields, RESET_FILTERS } from './actions';
import { CHANGE_SHAPE, PERSIST_TEMPORARY_FILTERS } from './apply';
import { initialState, initialTemporaryFilters, type TemporaryFilterRecord } from './record';

function temporary(record: TemporaryFilterRecord = initialTemporaryFilters, action: Action): TemporaryFilterRecord {
  if (action.type === RESET_FILTERS) return initialTemporaryFilters;
  const field = changedFields.get(action.type);
  return field ? { ...record, [field]: action.data } : record;
}

function data(filters: FilterRecord = initialState, action: Action): FilterRecord {
  if (action.type === CHANGE_SHAPE) return { ...filters, shape: action.data };
  return action.type === PERSIST_TEMPORARY_FILTERS ? { ...filters, ...action.data } : filters;
}

const sorting = createReducer<AdvertisementSortingType>('our_suggestion', (on) => {
  on.addCase(CHANGE_SORTING_ORDER, (_, action: Action) => action.data);
});

export const filtersReducer = combineReducers({ temporary, data, sorting });
