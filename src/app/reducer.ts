/*
 * Combines the reducers of all branches into the state of the app, and adds the two actions that
 * concern the tree as a whole. For a restore, `rootReducer` first merges the saved data into the
 * state and then passes the same action on, so the branches see it with the merged state in place.
 * For a new start it builds a fresh state and sends the part worth keeping through that same
 * restore.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from '../account/reducer';
import { advertisementReducer } from '../advertisement/reducer';
import { agencyReducer } from '../agency/reducer';
import { agentReducer } from '../agent/reducer';
import { augmentedReducer } from '../ar/reducer';
import { apiClientReducer } from '../core/http/apiClient';
import { httpRequestReducer } from '../core/http/record';
import { draftsReducer, withDrafts } from '../core/navigation/drafts';
import { signedOut } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import { defineAction, isOneOf } from '../core/store/actions';
import { globalModalReducer } from '../core/store/message';
import { restoreBranches } from '../core/store/persistence';
import { publicReducer } from '../core/store/public';
import { regionsReducer } from '../core/store/regions';
import { valuesReducer } from '../core/store/values';
import { exploreReducer } from '../explore/reducer';
import { paymentReducer } from '../payment/reducer';
import { requestReducer } from '../request/reducer';
import { removalTypes } from '../wizard/pictures/actions';
import { appGateReducer } from './appVersion';
import { navReducer } from './navigation/navReducer';

/**
 * Saved data is matched to these keys by name, so a branch that gets a new key no longer finds
 * what was saved under the old one.
 */
const branches = combineReducers({
  auth: authReducer,
  nav: navReducer,
  drafts: draftsReducer,
  advertisement: advertisementReducer,
  request: requestReducer,
  public: publicReducer,
  agent: agentReducer,
  agency: agencyReducer,
  augmented: augmentedReducer,
  payment: paymentReducer,
  app_gate: appGateReducer,
  apiClient: apiClientReducer,
  values: valuesReducer,
  httpRequest: httpRequestReducer,
  regions: regionsReducer,
  r: exploreReducer,
  globalModal: globalModalReducer,
});

export type StoreState = ReturnType<typeof branches>;

const reduce = withDrafts(branches, isOneOf(signedOut, removalTypes.success));

type Tree = Record<string, unknown>;
/**
 * Arrays are objects too. They are left out here because `restored` replaces a list as a whole and
 * doesn't merge it item by item.
 */
const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Merges the saved state into the initial one. Another release may have saved it, so records, lists and fields that it
 * lacks keep their initial values.
 */
function restored(initial: unknown, saved: unknown): unknown {
  if (Array.isArray(initial)) return Array.isArray(saved) ? saved : initial;
  // The initial value is a plain one, null or absent, so there is nothing to merge. A field that
  // starts as null takes the saved record as it is.
  if (!isTree(initial)) return saved;
  if (!isTree(saved)) return initial;
  // The fields of the initial region must not complete those of another one.
  if ('id' in initial) return saved;
  // Goes through the saved keys only; the others come from `initial`. For example, `{ a: 1, b: {
  // c: 2 } }` with a saved `{ b: { d: 3 } }` gives `{ a: 1, b: { c: 2, d: 3 } }`.
  const parts = Object.entries(saved).map(([key, part]) => [key, restored(initial[key], part)]);
  return { ...initial, ...Object.fromEntries(parts) };
}

/** Resets the store, which may have broken the app. Only the sign-in and the data of the device are kept. */
export const startAnew = defineAction('STORE_START_ANEW');

export function rootReducer(state: StoreState | undefined, action: Action): StoreState {
  if (state && startAnew.match(action)) {
    // With an undefined state, each branch falls back to its own initial value.
    const fresh = branches(undefined, action);
    const { accessToken, config } = state.auth;
    // The inner call gets a restore action, so it can't enter this block again. The fresh `auth`
    // fields are spread first, and only the token and `config` are taken from the old state.
    return rootReducer(fresh, restoreBranches({ auth: { ...fresh.auth, accessToken, config } }));
  }
  // Before the store has a state there is nothing to merge into, so the action goes on unchanged.
  const isRestoring = state && restoreBranches.match(action);
  return reduce(isRestoring ? (restored(state, action.data) as StoreState) : state, action);
}
