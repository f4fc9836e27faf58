/*
 * Keeps three separate values in the store, each with its own action creator and its own case in
 * the reducer. The cases assign to `state` directly, which works because `createReducer` hands
 * them an Immer draft and builds the new state from it.
 */
import { createReducer } from '@reduxjs/toolkit';

export const SET_FETCH_USER_RETURN_KEY = 'SET_FETCH_USER_RETURN_KEY';
export const SET_GO_BACK_KEY = 'SET_GO_BACK_KEY';
export const SET_IS_FIRST_LAUNCH = 'SET_IS_FIRST_LAUNCH';

/** The route to go back from once the user is signed in. */
export const setFetchUserReturnKey = (data: string | null) => ({ type: SET_FETCH_USER_RETURN_KEY, data }) as const;
/** The route to go back from once a place is chosen. */
export const setGoBackKey = (data: string | null) => ({ type: SET_GO_BACK_KEY, data }) as const;
export const setIsFirstLaunch = (data: boolean) => ({ type: SET_IS_FIRST_LAUNCH, data }) as const;

interface Values {
  fetchUserReturnKey: string | null;
  goBackKey: string | null;
  isFirstLaunch: boolean;
}

/**
 * Until an action says otherwise, there is no route to return to and the launch counts as the
 * first.
 */
const initialState: Values = { fetchUserReturnKey: null, goBackKey: null, isFirstLaunch: true };

export const valuesReducer = createReducer(initialState, (on) => {
  // A case keyed by a plain string knows nothing of the action's shape, so the type of `data` is
  // taken from the creator.
  on.addCase(SET_FETCH_USER_RETURN_KEY, (state, { data }: ReturnType<typeof setFetchUserReturnKey>) => {
    state.fetchUserReturnKey = data;
  })
    .addCase(SET_GO_BACK_KEY, (state, { data }: ReturnType<typeof setGoBackKey>) => {
      state.goBackKey = data;
    })
    .addCase(SET_IS_FIRST_LAUNCH, (state, { data }: ReturnType<typeof setIsFirstLaunch>) => {
      state.isFirstLaunch = data;
    });
});
