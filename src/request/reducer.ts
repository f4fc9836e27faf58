/*
 * Joins the request slices into one branch of the store and resets all but the form's slice,
 * `store`, at sign-out.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { signedOut } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import { requestFormReducer } from './form/reducer';
import { ownRequestsReducers } from './list/reducer';
import { matchesReducers } from './matches/reducer';
import { agentRequestsReducer } from './matching/reducer';
import { showRequestReducer } from './profile/reducer';

/**
 * Given an undefined state, a reducer starts from its initial one, so the user's data is dropped.
 * The action is still passed on, and other actions leave the state untouched.
 */
const untilSignedOut =
  <State>(reducer: (state: State | undefined, action: Action) => State) =>
  (state: State | undefined, action: Action) =>
    reducer(signedOut.match(action) ? undefined : state, action);

export const requestReducer = combineReducers({
  store: requestFormReducer,
  view: untilSignedOut(combineReducers({ ...ownRequestsReducers, ...matchesReducers })),
  agent_requests: untilSignedOut(agentRequestsReducer),
  show_request: untilSignedOut(showRequestReducer),
});
