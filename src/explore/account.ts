/*
 * Holds the search tab's state of signing in and out and of its user, in two reducers that work
 * alike. Most steps build the new state from a blank record and add only what the action brings,
 * so no flag or error of an earlier step is left behind. The kind of user is not sent by the
 * caller but worked out here from the user's record.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { User } from '../account/types';
import { logoutTypes } from '../core/session/actions';
import { dataAction, defineAction } from '../core/store/actions';

const SET_ACCESS_TOKEN = 'SET_ACCESS_TOKEN';
const LOGOUT_FAILURE = 'LOGOUT_FAILURE';

const setAccessToken = defineAction(SET_ACCESS_TOKEN, (accessToken: string) => ({ accessToken }));
const logoutFailure = defineAction(LOGOUT_FAILURE, (error: unknown) => ({ error }));

/**
 * Each case of the reducer starts from this record, so it must hold a blank value for every field.
 */
const noAuth = {
  access_token: null as string | null,
  is_fetching: false,
  data: null as unknown,
  error: null as unknown,
};

/** The search tab's own record of signing in and out. */
export const authReducer = createReducer(noAuth, (on) => {
  // The token goes as soon as a sign-out is requested, not when it succeeds. If the sign-out then
  // fails, the state holds the error and still no token.
  on.addCase(setAccessToken, (_, { accessToken }) => ({ ...noAuth, access_token: accessToken }))
    .addCase(logoutTypes.request, () => ({ ...noAuth, is_fetching: true }))
    .addCase(logoutTypes.success, (_, action) => ({ ...noAuth, data: 'data' in action ? action.data : null }))
    .addCase(logoutFailure, (_, { error }) => ({ ...noAuth, error }));
});

const FETCHING_USER = 'FETCHING_USER';
const FETCH_USER_SUCCESS = 'FETCH_USER_SUCCESS';
const SET_USER_TYPE = 'SET_USER_TYPE';
const FETCH_USER_FAILURE = 'FETCH_USER_FAILURE';
const INCREASE_NUMBER_OF_RUNS = 'USER_INCREASE_NUMBER_OF_RUNS';

export const createUserCheckingAction = defineAction(FETCHING_USER);
export const createUserSuccessAction = dataAction<User>(FETCH_USER_SUCCESS);
/**
 * Takes the user's record, or null for nobody, and not the type itself: the reducer passes the
 * record to `userTypeOf`.
 */
export const createSetUserTypeAction = dataAction<User | null>(SET_USER_TYPE);
export const createUserFailureAction = defineAction(FETCH_USER_FAILURE, (error: unknown) => ({ error }));
export const createIncreaseNumberOfRuns = defineAction(INCREASE_NUMBER_OF_RUNS);

export type UserType = 'client' | 'normal' | 'agent' | 'agency';

/**
 * Nobody signed in gives 'client', and a user who is no agent gives 'normal'. An agent with id 7
 * is 'agency' if the pivot of at least one agency has `agent_id` 7, and 'agent' if none has.
 * Without an `agent` record or a list of agencies the result is 'agent' too.
 */
function userTypeOf(user: User | null): UserType {
  if (!user) return 'client';
  if (!user.is_agent) return 'normal';
  const worksInAgency = user.agent?.agencies?.some(({ pivot }) => pivot?.agent_id === user.agent?.id);
  return worksInAgency ? 'agency' : 'agent';
}

/**
 * Leaves out `number_of_runs`, so that spreading this over the state blanks everything but the
 * counter.
 */
const noUser = {
  is_fetching: false,
  userInfo: null as User | null,
  userType: 'client' as UserType,
  error: null as unknown,
};

/** The user of the search tab. `number_of_runs` counts the app's starts on the device, so a sign-out keeps it. */
export const userReducer = createReducer({ ...noUser, number_of_runs: 0 }, (on) => {
  // The order of the spreads matters: `noUser` comes after `state` to clear it, and the action's
  // own field comes last to win. The start of a check spreads no `noUser`, so the user known so
  // far stays until the outcome arrives.
  on.addCase(createUserCheckingAction, (state) => ({ ...state, is_fetching: true }))
    .addCase(createUserSuccessAction, (state, { data }) => ({ ...state, ...noUser, userInfo: data }))
    .addCase(createSetUserTypeAction, (state, { data }) => ({ ...state, ...noUser, userType: userTypeOf(data) }))
    .addCase(createUserFailureAction, (state, { error }) => ({ ...state, ...noUser, error }))
    .addCase(createIncreaseNumberOfRuns, (state) => ({ ...state, number_of_runs: state.number_of_runs + 1 }));
});
