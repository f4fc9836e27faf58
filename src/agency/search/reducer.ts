/*
 * Holds the filters of the agency search and the pages of agencies fetched so far. Each successful
 * answer is merged into the stored pages, and a sign-out removes the suggestion marks but keeps
 * the list.
 */
import { createReducer } from '@reduxjs/toolkit';
import { createChangeFilterShapeAction } from '../../agent/search/actions';
import { withoutSuggestions } from '../../agent/suggestion';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import type { AgencyItem } from '../types';
import { type AgencyFilterRecord, createChangeKeywordsAction, fetchAgencyListTypes } from './actions';

const noFilters: AgencyFilterRecord = { keywords: null, shape: null };

/**
 * Each action replaces one filter and keeps the other. The shape comes from the agent search's
 * action, so one drawn area applies here too.
 */
export const agencyFilters = createReducer(noFilters, (on) => {
  on.addCase(createChangeKeywordsAction, (state, { data }) => ({ ...state, keywords: data }));
  on.addCase(createChangeFilterShapeAction, (state, { data }) => ({ ...state, shape: data }));
});

const noAgencies: StoredPage<AgencyItem> = { data: [] };

/**
 * Unrelated actions return the same list object, so selectors see no change.
 */
export const agencyList = (list = noAgencies, action: Action): StoredPage<AgencyItem> => {
  if (signedOut.match(action)) return withoutSuggestions(list);
  return fetchAgencyListTypes.success.match(action) ? mergePages(list, action.data) : list;
};
