/*
 * Keeps the agency state: the form under `create`, and under `view` the record on show, the id
 * fetched last, the search results with their filters, the homes and a busy flag. A request for
 * another id clears the record, and later answers change it only while its id still matches.
 * `wanted` keeps the id even after a failed fetch has removed the record, so the page can still
 * tell which agency to fetch again.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { homeListReducer } from '../advertisement/lists/homeList';
import { markSuggested } from '../agent/suggestion';
import { signedOut } from '../core/session/actions';
import { type Action, isOneOf } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import { agencyAdvertisementsTypes, cooperationTypes, fetchAgencyTypes, suggestTypes, unSuggestTypes } from './actions';
import { agencyFormReducer } from './form/reducer';
import { agencyFilters, agencyList } from './search/reducer';
import type { Agency, WantedAgency } from './types';

const agency = createReducer(null as Agency | null, (on) => {
  // Another agency is cleared at once, so that the page shows its loader instead.
  on.addCase(fetchAgencyTypes.request, (shown, { id }) => (shown?.id === id ? shown : null))
    .addCase(fetchAgencyTypes.success, (_, { data }) => data)
    .addCase(fetchAgencyTypes.failure, () => null)
    .addCase(cooperationTypes.store.success, (shown, { id }) => {
      if (shown?.id !== id) return;
      // The order of the spreads matters. Without an earlier cooperation the result is agency
      // false, agent true; if the agency had already accepted, its true overrides the default and
      // both are true.
      shown.cooperation = { is_accepted_by_agency: false, ...shown.cooperation, is_accepted_by_agent: true };
    })
    .addCase(cooperationTypes.delete.success, (shown, { id }) => {
      if (shown?.id === id) shown.cooperation = null;
    })
    .addCase(signedOut, (shown, { userId }) => {
      // A manager's copy is dropped whole, since it can hold the licence and affiliate card paths
      // that only the manager receives. Other viewers keep the record without the marks tied to
      // their account.
      if (!shown || (shown.manager && shown.manager.user.id === userId)) return null;
      return { ...shown, is_suggested: false, cooperation: null };
    })
    .addMatcher(isOneOf(suggestTypes.success, unSuggestTypes.success), (shown, { type, id }) => {
      // Both success types arrive here, and the comparison tells recommending from taking it back.
      if (shown?.id === id) markSuggested(shown, type === suggestTypes.success.type);
    });
});

const isFetchStep = isOneOf(fetchAgencyTypes.request, fetchAgencyTypes.success, fetchAgencyTypes.failure);

/**
 * A request for 7 gives `{ id: 7, isComing: true }`; its success or failure keeps the 7 and sets
 * `isComing` to false.
 */
const wanted = (last: WantedAgency | null = null, action: Action): WantedAgency | null =>
  isFetchStep(action) ? { id: action.id, isComing: action.type === fetchAgencyTypes.request.type } : last;

export const agencyReducer = combineReducers({
  create: agencyFormReducer,
  view: combineReducers({
    agency,
    wanted,
    agencies: agencyList,
    filters: agencyFilters,
    advertisements: homeListReducer([agencyAdvertisementsTypes]),
    /** Covers the agency's page, so it leaves out the lists. */
    isFetching: busyFlag(
      fetchAgencyTypes,
      suggestTypes,
      unSuggestTypes,
      cooperationTypes.store,
      cooperationTypes.delete,
    ),
  }),
});
