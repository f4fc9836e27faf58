import { combineReducers, createReducer } from '@reduxjs/toolkit';
import type { AgencyItem } from '../../agency/types';
import { busyFlag, failedFlag } from '../../core/busy';
import { mergePages, type StoredPage } from '../../core/pages';
import { askedSearch } from '../../core/search';
import type { Action } from '../../core/store';
import type { GeoPolygon } from '../../reference/geo';
import { CHANGE_FILTER_SHAPE } from '../agents/actions';
import * as types from './actions';

interface AgencyFilterRecord {
  keywords: string | null;
  shape: GeoPolygon | null;
}

const noFilters: AgencyFilterRecord = { keywords: null, shape: null };

export const agencyFilters = createReducer(noFilters, (on) => {
  on.addCase(types.CHANGE_KEYWORDS, (state, { data }: Action) => ({ ...state, keywords: data })).addCase(
    CHANGE_FILTER_SHAPE,
    (state, { data }: Action) => ({ ...state, shape: data }),
  );
});

const noAgencies: StoredPage<AgencyItem> = { data: [] };

export const agencyList = (list = noAgencies, { type, data }: Action): StoredPage<AgencyItem> =>
  type === types.FETCH_AGENCY_LIST_SUCCESS ? mergePages(list, data) : list;

export const agencyReducer = combineReducers({
  view: combineReducers({
    list: agencyList,
    filters: agencyFilters,
    isFetching: busyFlag(types.fetchAgencyListTypes),
    hasFailed: failedFlag(types.fetchAgencyListTypes),
    asked: askedSearch<AgencyFilterRecord>(types.FETCH_AGENCY_LIST_REQUEST),
  }),
});
