import { combineReducers, createReducer } from '@reduxjs/toolkit';
import type { AgentItem } from '../../agent/types';
import { busyFlag, failedFlag } from '../../core/busy';
import { mergePages, type StoredPage } from '../../core/pages';
import { askedSearch } from '../../core/search';
import type { Action } from '../../core/store';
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

export const agentFilters = createReducer(defaultState, (on) => {
  on.addCase(types.CHANGE_FILTER_KEYWORDS, (state, { data }: Action) => ({ ...state, keywords: data }))
    .addCase(types.CHANGE_FILTER_IS_UNION_MEMBER, (state, { data }: Action) => ({ ...state, is_union_member: data }))
    .addCase(types.CHANGE_FILTER_IS_PREMIUM, (state, { data }: Action) => ({ ...state, is_premium: data }))
    .addCase(types.CHANGE_FILTER_IS_VERIFIED, (state, { data }: Action) => ({ ...state, is_verified: data }))
    .addCase(types.CHANGE_FILTER_APPLICATION_IDS, (state, { data }: Action) => {
      state.expertise.application_ids = data;
    })
    .addCase(types.CHANGE_FILTER_ADVERTISEMENT_TYPE_IDS, (state, { data }: Action) => {
      state.expertise.advertisement_type_ids = data;
    })
    .addCase(types.CHANGE_FILTER_LANGUAGE_IDS, (state, { data }: Action) => ({ ...state, language_ids: data }))
    .addCase(types.CHANGE_FILTER_REGION_IDS, (state, { data }: Action) => ({ ...state, region_ids: data }))
    .addCase(types.CHANGE_FILTER_SHAPE, (state, { data }: Action) => ({ ...state, shape: data }))
    .addCase(types.RESET_FILTERS, ({ shape, keywords }, { data }: Action) => ({
      ...defaultState,
      shape: data.shouldResetShape ? null : shape,
      keywords: data.shouldResetKeyword ? null : keywords,
    }));
});

const noAgents: StoredPage<AgentItem> = { data: [] };

export const agentList = (list = noAgents, { type, data }: Action): StoredPage<AgentItem> =>
  type === types.VIEW_AGENTS_SUCCESS ? mergePages(list, data) : list;

export const agentReducer = combineReducers({
  view: combineReducers({
    agents: agentList,
    filters: agentFilters,
    is_fetching: busyFlag(types.viewAgentsTypes),
    has_failed: failedFlag(types.viewAgentsTypes),
    asked: askedSearch<types.AgentFilterRecord>(types.VIEW_AGENTS_REQUEST),
  }),
});
