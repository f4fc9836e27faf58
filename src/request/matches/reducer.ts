/*
 * Stores what was fetched for the one request in view: its record, its matching homes and its
 * agents, each with the state of its calls. A request action drops data that belongs to another
 * question, a success fills in the answer, and later marks or refreshes change what is stored only
 * where the ids agree.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import type { AgentItem } from '../../agent/types';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { busyFlag, failedFlag } from '../../core/store/busy';
import { requestRefreshed } from '../actions';
import { lastCall } from '../lastCall';
import type { BuyerRequestRecord, BuyerStatus, MatchedAdvertisement, MatchType } from '../types';
import {
  agentsListTypes,
  createChangeIndexAdvertisementStatus,
  indexAdvertisementsTypes,
  storeRequestStatus,
  updateStatusTypes,
  viewRequestTypes,
} from './actions';

/**
 * One start value for both lists, which is also returned to empty them. Sharing it is possible
 * because `createReducer` changes drafts and not the object itself.
 */
const noRows = { data: [] };

const view_request = createReducer(null as BuyerRequestRecord | null, (on) => {
  // Another request's record is removed at once, since it must not be shown if this call fails.
  on.addCase(viewRequestTypes.request, (stored, { question }) => (stored?.id === question ? stored : null));
  on.addCase(viewRequestTypes.success, (_, { data }) => data);
  // A refresh can concern a request that is no longer in view. If request 2 is stored, a late
  // answer for request 1 changes nothing.
  on.addCase(requestRefreshed, (stored, { data }) => (stored?.id === data.id ? data : stored));
});

const index_advertisements = createReducer<StoredPage<MatchedAdvertisement>>(noRows, (on) => {
  // Page 1 begins a new list, so the old homes go at once. Later pages need the earlier rows to be
  // merged with, and a question without a page keeps them until its answer comes.
  on.addCase(indexAdvertisementsTypes.request, (list, { data: page }) => (page === 1 ? noRows : list))
    .addCase(indexAdvertisementsTypes.success, (list, { data }) => mergePages(list, data))
    .addCase(updateStatusTypes.success, (list, { data: { id, status, request_id } }) => {
      // Writes to the draft, so the home keeps its place and its other fields. It also stays in a
      // list filtered by another status until that list is loaded again.
      for (const home of list.data) {
        // The home's id alone isn't enough, since the answer may belong to a mark made in another
        // request that has the same home.
        if (home.id === id && home.pivot.request_id === request_id) home.pivot.status = status;
      }
    });
});

const agents = createReducer<StoredPage<AgentItem>>(noRows, (on) => {
  // The stored agents are those of another tab or request, so they are removed at once.
  on.addCase(agentsListTypes.request, (list, { page }) => (page === 1 ? noRows : list));
  // A success doesn't check which tab or request it answers, so the order of the calls matters to
  // this list.
  on.addCase(agentsListTypes.success, (list, { data }) => mergePages(list, data));
});

/** The fields of `request.view` that hold what was found for one request. */
export const matchesReducers = {
  view_request,
  viewRequestCall: lastCall(viewRequestTypes),
  selected_status: createReducer(null as MatchType | BuyerStatus | null, (on) => {
    // Holds either a match type or a buyer's status; only a match type leads to a title.
    on.addCase(storeRequestStatus, (_, { data }) => data);
  }),
  index_advertisements,
  advertisementsCall: lastCall(indexAdvertisementsTypes),
  indexAdvertisementsStatus: createReducer(null as BuyerStatus | null, (on) => {
    on.addCase(createChangeIndexAdvertisementStatus, (_, { data }) => data);
  }),
  agentsList: combineReducers({
    agents,
    isFetching: busyFlag(agentsListTypes),
    hasFailed: failedFlag(agentsListTypes),
  }),
};
