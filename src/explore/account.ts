import { createReducer } from '@reduxjs/toolkit';
import type { User } from '../account/types';
import { LOGOUT_REQUEST, LOGOUT_SUCCESS } from '../core/accountTypes';
import type { Action } from '../core/store';

export const SET_ACCESS_TOKEN = 'SET_ACCESS_TOKEN';
export const LOGOUT_FAILURE = 'LOGOUT_FAILURE';

const noAuth = {
  access_token: null as string | null,
  is_fetching: false,
  data: null as unknown,
  error: null as unknown,
};

/** The search tab's own record of signing in and out. */
export const authReducer = createReducer(noAuth, (on) => {
  on.addCase(SET_ACCESS_TOKEN, (_, { accessToken }: Action) => ({ ...noAuth, access_token: accessToken }))
    .addCase(LOGOUT_REQUEST, () => ({ ...noAuth, is_fetching: true }))
    .addCase(LOGOUT_SUCCESS, (_, { data = null }: Action) => ({ ...noAuth, data }))
    .addCase(LOGOUT_FAILURE, (_, { error }: Action) => ({ ...noAuth, error }));
});

export const FETCHING_USER = 'FETCHING_USER';
export const FETCH_USER_SUCCESS = 'FETCH_USER_SUCCESS';
export const SET_USER_TYPE = 'SET_USER_TYPE';
export const FETCH_USER_FAILURE = 'FETCH_USER_FAILURE';
export const INCREASE_NUMBER_OF_RUNS = 'USER_INCREASE_NUMBER_OF_RUNS';

export const createUserCheckingAction = () => ({ type: FETCHING_USER }) as const;
export const createUserSuccessAction = (data: User) => ({ type: FETCH_USER_SUCCESS, data }) as const;
export const createSetUserTypeAction = (data: User | null) => ({ type: SET_USER_TYPE, data }) as const;
export const createUserFailureAction = (error: unknown) => ({ type: FETCH_USER_FAILURE, error }) as const;
export const createIncreaseNumberOfRuns = () => ({ type: INCREASE_NUMBER_OF_RUNS }) as const;

export type UserType = 'client' | 'normal' | 'agent' | 'agency';

export function userTypeOf(user: User | null): UserType {
  if (!user) return 'client';
  if (!user.is_agent) return 'normal';
  const worksInAgency = user.agent?.agencies?.some(({ pivot }) => pivot?.agent_id === user.agent?.id);
  return worksInAgency ? 'agency' : 'agent';
}

const noUser = {
  is_fetching: false,
  userInfo: null as User | null,
  userType: 'client' as UserType,
  error: null as unknown,
};

/** Whoever uses the search tab. The runs are the device's, and counted on whatever happens to the user. */
export const userReducer = createReducer({ ...noUser, number_of_runs: 0 }, (on) => {
  on.addCase(FETCHING_USER, (state) => ({ ...state, is_fetching: true }))
    .addCase(FETCH_USER_SUCCESS, (state, { data }: Action) => ({ ...state, ...noUser, userInfo: data }))
    .addCase(SET_USER_TYPE, (state, { data }: Action) => ({ ...state, ...noUser, userType: userTypeOf(data) }))
    .addCase(FETCH_USER_FAILURE, (state, { error }: Action) => ({ ...state, ...noUser, error }))
    .addCase(INCREASE_NUMBER_OF_RUNS, (state) => ({ ...state, number_of_runs: state.number_of_runs + 1 }));
});
