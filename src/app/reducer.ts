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

/** Lays what the device had saved over the initial values of the branches. */
function restored(state: StoreState, saved: Partial<StoreState>): StoreState {
  const branchesBack = Object.entries(saved).map(([key, fields]) => [
    key,
    { ...state[key as keyof StoreState], ...fields },
  ]);
  return { ...state, ...Object.fromEntries(branchesBack) };
}

/** Forgets all but the sign-in and what belongs to the device: something in the store may have broken the app. */
export const startAnew = defineAction('STORE_START_ANEW');

export function rootReducer(state: StoreState | undefined, action: Action): StoreState {
  if (state && startAnew.match(action)) {
    const fresh = branches(undefined, action);
    const { accessToken, config } = state.auth;
    return rootReducer(fresh, restoreBranches({ auth: { ...fresh.auth, accessToken, config } }));
  }
  return reduce(restoreBranches.match(action) && state ? restored(state, action.data) : state, action);
}
