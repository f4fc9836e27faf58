/*
 * Keeps an agent's matching requests, the moment of the next update and the filter as separate
 * slices that answer the same list actions. A successful list call goes through `mergePages` and,
 * for page 1, also sets the update moment. Filter actions only change what is stored here; the
 * thunks read the filter when they send the next call.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { mergePages, type StoredPage } from '../../core/lists/pages';
import { isOneOf } from '../../core/store/actions';
import { busyFlag } from '../../core/store/busy';
import { lastCall } from '../lastCall';
import type { AgentRequest } from '../types';
import * as actions from './actions';

const { indexAgentRequestsTypes: listTypes } = actions;
const marks = Object.values(actions.markCalls);
/**
 * Matches the success of whichever mark call ran, so liking, disliking and removing a mark share
 * one case.
 */
const isMarked = isOneOf(...marks.map(({ success }) => success));

type MatchingList = StoredPage<AgentRequest> & Partial<actions.MatchingPage>;

const index_requests = createReducer<MatchingList>({ data: [] }, (on) => {
  on.addCase(listTypes.success, (list, { data }) => mergePages(list, data)).addMatcher(isMarked, (list, { data }) => {
    // Writes to the Immer draft, so the stored list is replaced without a copy here. An id that is
    // not in the loaded pages changes nothing.
    for (const request of list.data) if (request.id === data.id) request.pivot.status = data.status;
  });
});

/** The moment at which the server next updates the list, by the device's clock. */
const nextUpdateAt = createReducer(0, (on) => {
  // Only page 1 moves the time; later pages keep the stored one. Received at 1,000,000 ms with an
  // interval of 30 s, it becomes 1,030,000; without an interval it is the time of receipt.
  on.addCase(listTypes.success, (stored, { data, receivedAt }) =>
    Number(data.current_page) === 1 ? receivedAt + (data.interval_until_next_update ?? 0) * 1000 : stored,
  );
});

/**
 * Used for the initial state and for clearing, which therefore leaves order and direction as the
 * agent chose them.
 */
const noConditions = { status: null, region_ids: [], types: [] };

const filter = createReducer<actions.MatchingFilter>({ ...noConditions, order: 'id', direction: 'desc' }, (on) => {
  on.addCase(actions.setRequestStatusFilterAction, (stored, { data }) => ({ ...stored, status: data }))
    .addCase(actions.setRegionIdsFilterAction, (stored, { data }) => ({ ...stored, region_ids: data }))
    .addCase(actions.setTypesFilterAction, (stored, { data }) => ({ ...stored, types: data }))
    .addCase(actions.clearFiltersAction, (stored) => ({ ...stored, ...noConditions }))
    .addCase(actions.setOrderAction, (stored, { data }) => ({ ...stored, order: data }))
    .addCase(actions.setDirectionAction, (stored, { data }) => ({ ...stored, direction: data }));
});

export const agentRequestsReducer = combineReducers({
  index_requests,
  is_fetching: busyFlag(listTypes),
  listCall: lastCall(listTypes),
  nextUpdateAt,
  filter,
});
