import { createReducer } from '@reduxjs/toolkit';
import type { AgentItem } from '../../agent/types';
import type { StoredPage } from '../../core/lists/pages';
import type { BuyerRequest, BuyerStatus, MatchedAdvertisement, MatchType } from '../types';

/** The fields of `request.view` that hold what was found for one request. */
export const matchesReducers = {
  view_request: createReducer(null as BuyerRequest | null, () => {}),
  selected_status: createReducer(null as MatchType | BuyerStatus | null, () => {}),
  index_advertisements: createReducer({ data: [] } as StoredPage<MatchedAdvertisement>, () => {}),
  indexAdvertisementsStatus: createReducer(null as BuyerStatus | null, () => {}),
  update_request_is_fetching: createReducer(false, () => {}),
  agentsList: createReducer({ agents: { data: [] } as StoredPage<AgentItem>, isFetching: false }, () => {}),
};
