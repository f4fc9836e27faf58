/*
 * Fetches the server's version record, keeps it in a branch of the store and compares it with the
 * running build. The request dispatches the three types that the reducer listens to, and
 * updateLevel judges the stored record without touching the store.
 */
import { createReducer } from '@reduxjs/toolkit';
import { noError, type StoredError, storedError } from '../core/http/errors';
import { serverRequest } from '../core/http/request';
import { AppConfig } from '../core/settings';
import { defineAction } from '../core/store/actions';
import { requestTypes } from '../core/store/requestTypes';
import type { AppVersion } from '../core/types';

export const ON_APP_VERSION_REQUEST = 'APP_GATE_ON_APP_VERSION_REQUEST';
export const ON_APP_VERSION_SUCCESS = 'APP_GATE_ON_APP_VERSION_SUCCESS';
export const ON_APP_VERSION_FAILURE = 'APP_GATE_ON_APP_VERSION_FAILURE';
export const ON_PRESS_LATER = 'APP_GATE_ON_PRESS_LATER';

/** Postpones a minor update until the next start. */
export const createOnPressLaterAction = defineAction(ON_PRESS_LATER);

const appVersionTypes = requestTypes<AppVersion>(
  ON_APP_VERSION_REQUEST,
  ON_APP_VERSION_SUCCESS,
  ON_APP_VERSION_FAILURE,
);

export const apiVersionRequest = () =>
  serverRequest({
    method: 'get',
    path: '/api/version/android',
    types: appVersionTypes,
    isPublic: true,
  });

interface AppGateBranch {
  /** The server's newest version record. It is saved on the device. */
  app_version: AppVersion | null;
  is_fetching: boolean;
  error: StoredError;
}

const initialState: AppGateBranch = { app_version: null, is_fetching: false, error: noError };

/**
 * A failure keeps the record, so one from an earlier start can still lead to a notice. A success
 * replaces it as a whole, which also ends a postponement.
 */
export const appGateReducer = createReducer(initialState, (on) => {
  on.addCase(appVersionTypes.request, (state) => ({ ...state, is_fetching: true, error: noError }))
    .addCase(appVersionTypes.success, (_, { data }) => ({
      app_version: data,
      is_fetching: false,
      error: noError,
    }))
    .addCase(appVersionTypes.failure, (state, { error }) => ({
      ...state,
      is_fetching: false,
      error: storedError(error),
    }))
    .addCase(createOnPressLaterAction, (state) => {
      // Without a record there is nothing to postpone. The minimum build stays as the server sent
      // it.
      if (state.app_version) {
        state.app_version.current_stable_build_number = AppConfig.app_current_stable_build_number;
      }
    });
});

/** How urgent an update is; null while the running build is the newest stable one. */
export function updateLevel(version: AppVersion | null, build: number): 'MINOR' | 'MAJOR' | null {
  // Written as a negated comparison because a missing number makes it false: undefined > 100 is
  // false, so the result is null. With <= such a record would pass as an update.
  if (!version || !(version.current_stable_build_number > build)) return null;
  // For build 100, a stable build 102 with minimum 101 is MAJOR, and with minimum 100 it is MINOR.
  return version.minimum_stable_build_number > build ? 'MAJOR' : 'MINOR';
}
