/*
 * Builds the state of the agency search: the list, its filters, and three facts about the request.
 * Those three follow the same action types, so they describe the same search.
 */
import { combineReducers } from '@reduxjs/toolkit';
import * as types from '../../agency/search/actions';
import { agencyFilters, agencyList } from '../../agency/search/reducer';
import { askedSearch } from '../../core/lists/search';
import { busyFlag, failedFlag } from '../../core/store/busy';

/**
 * The lists select `r.agency.view`, so the level `view` is part of the path that they rely on.
 */
export const agencyReducer = combineReducers({
  view: combineReducers({
    list: agencyList,
    filters: agencyFilters,
    isFetching: busyFlag(types.fetchAgencyListTypes),
    hasFailed: failedFlag(types.fetchAgencyListTypes),
    asked: askedSearch<types.AgencyFilterRecord>(types.fetchAgencyListTypes.request),
  }),
});
