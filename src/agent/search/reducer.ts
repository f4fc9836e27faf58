/*
 * Keeps two pieces of state for the agent search: the filter record and the list of agents found.
 * Filter actions touch only the record, and a successful request merges its page into the list. A
 * sign-out leaves the filters alone but clears the viewer's recommendations from the rows.
 */
import { createReducer } from '@reduxjs/toolkit';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import { withoutSuggestions } from '../suggestion';
import type { AgentItem } from '../types';
import * as types from './actions';

export const defaultState: types.AgentFilterRecord = {
  keywords: null,
  is_union_member: null,
  is_premium: false,
  is_verified: null,
  expertise: { application_ids: [], advertisement_type_ids: [] },
  language_ids: [],
  region_ids: [],
  shape: null,
};

/**
 * Overwriting a key after a spread keeps its position, so these cases preserve the key order that
 * the comparison of records needs.
 */
export const agentFilters = createReducer(defaultState, (on) => {
  on.addCase(types.createChangeFilterKeywordsAction, (state, { data }) => ({ ...state, keywords: data }))
    .addCase(types.createChangeFilterIsUnionMemberAction, (state, { data }) => ({ ...state, is_union_member: data }))
    .addCase(types.createChangeFilterIsPremiumAction, (state, { data }) => ({ ...state, is_premium: data }))
    .addCase(types.createChangeFilterIsVerifiedAction, (state, { data }) => ({ ...state, is_verified: data }))
    .addCase(types.createChangeFilterApplicationIdsAction, (state, { data }) => {
      // Changes the draft in place, which leaves the other list of the expertise as it is. The
      // braces matter: Immer rejects a reducer that both changes the draft and returns a new
      // value.
      state.expertise.application_ids = data;
    })
    .addCase(types.createChangeFilterAdvertisementTypeIdsAction, (state, { data }) => {
      state.expertise.advertisement_type_ids = data;
    })
    .addCase(types.createChangeFilterLanguageIdsAction, (state, { data }) => ({ ...state, language_ids: data }))
    .addCase(types.createChangeFilterRegionIdsAction, (state, { data }) => ({ ...state, region_ids: data }))
    .addCase(types.createChangeFilterShapeAction, (state, { data }) => ({ ...state, shape: data }))
    .addCase(types.createResetFiltersAction, ({ shape, keywords }, { data }) => ({
      ...defaultState,
      shape: data.shouldResetShape ? null : shape,
      keywords: data.shouldResetKeyword ? null : keywords,
    }));
});

const noAgents: StoredPage<AgentItem> = { data: [] };

export const agentList = (list = noAgents, action: Action): StoredPage<AgentItem> => {
  if (signedOut.match(action)) return withoutSuggestions(list);
  // Any other action returns the same list object, so its readers see no change.
  return types.viewAgentsTypes.success.match(action) ? mergePages(list, action.data) : list;
};
