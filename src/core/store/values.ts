import { createReducer } from '@reduxjs/toolkit';
import { signedOut } from '../session/actions';
import { dataAction } from './actions';

export const SET_FETCH_USER_RETURN_KEY = 'SET_FETCH_USER_RETURN_KEY';
export const SET_GO_BACK_KEY = 'SET_GO_BACK_KEY';
export const SET_IS_FIRST_LAUNCH = 'SET_IS_FIRST_LAUNCH';

/** The route to go back from once the user is signed in. */
export const setFetchUserReturnKey = dataAction<string | null>(SET_FETCH_USER_RETURN_KEY);
/** The route to go back from once a place is chosen. */
export const setGoBackKey = dataAction<string | null>(SET_GO_BACK_KEY);
export const setIsFirstLaunch = dataAction<boolean>(SET_IS_FIRST_LAUNCH);

interface Values {
  fetchUserReturnKey: string | null;
  goBackKey: string | null;
  isFirstLaunch: boolean;
  /** The user who was signed out last since the start. Screens that have stayed open may hold this user's data. */
  formerUserId: number | null;
}

const initialState: Values = { fetchUserReturnKey: null, goBackKey: null, isFirstLaunch: true, formerUserId: null };

export const valuesReducer = createReducer(initialState, (on) => {
  on.addCase(setFetchUserReturnKey, (state, { data }) => {
    state.fetchUserReturnKey = data;
  })
    .addCase(setGoBackKey, (state, { data }) => {
      state.goBackKey = data;
    })
    .addCase(setIsFirstLaunch, (state, { data }) => {
      state.isFirstLaunch = data;
    })
    .addCase(signedOut, (state, { userId }) => {
      state.formerUserId = userId ?? state.formerUserId;
    });
});
