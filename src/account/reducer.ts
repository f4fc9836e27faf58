import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { likedAdvertisementsTypes, myAdvertisementsTypes } from '../advertisement/lists/actions';
import { homeListReducer } from '../advertisement/lists/homeList';
import * as types from '../core/accountTypes';
import { busyFlag } from '../core/busy';
import { noError, type StoredError, storedError } from '../core/errors';
import type { Action } from '../core/store';
import type { Page } from '../core/types';
import type { Invoice, Transaction } from '../payment/types';
import type { Alert, User } from './types';

/** `fetched_at` is the device's time, "YYYY-MM-DD HH:mm:ss": comparing two of them as texts orders them. */
export type SignedInUser = User & { fetched_at: string };

export interface SignUpForm {
  first_name: string;
  surname: string;
  phone_number: string;
}

const is =
  (...texts: string[]) =>
  (action: { type: string }): action is Action =>
    texts.includes(action.type);

const resendVerificationToken = createReducer({ isFetching: false, hasError: false, shouldStartTimer: false }, (on) => {
  on.addCase(types.RESEND_VERIFICATION_TIMER_STARTED, (state) => {
    state.shouldStartTimer = false;
  })
    .addCase(types.LOGOUT_SUCCESS, () => ({ isFetching: false, hasError: false, shouldStartTimer: false }))
    .addMatcher(
      is(
        types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_REQUEST,
        types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_REQUEST,
        types.ONE_TIME_PASSWORD_EMAIL_REQUEST,
        types.ONE_TIME_PASSWORD_PHONE_NUMBER_REQUEST,
      ),
      (state) => {
        state.isFetching = true;
        state.hasError = false;
      },
    )
    .addMatcher(
      is(
        types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_SUCCESS,
        types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_SUCCESS,
        types.ONE_TIME_PASSWORD_EMAIL_SUCCESS,
        types.ONE_TIME_PASSWORD_PHONE_NUMBER_SUCCESS,
        types.CHANGE_USER_EMAIL_SUCCESS,
        types.CHANGE_USER_PHONE_NUMBER_SUCCESS,
      ),
      () => ({ isFetching: false, hasError: false, shouldStartTimer: true }),
    )
    .addMatcher(
      is(
        types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_FAILUR,
        types.RESEND_VERIFICATION_TOKEN_WITH_EMAIL_FAILUR,
        types.ONE_TIME_PASSWORD_EMAIL_FAILUR,
        types.ONE_TIME_PASSWORD_PHONE_NUMBER_FAILUR,
      ),
      (state) => {
        state.isFetching = false;
        state.hasError = true;
      },
    );
});

const accessToken = createReducer<string | null>(null, (on) => {
  on.addCase(types.LOGOUT_SUCCESS, () => null).addMatcher(is(...types.signInTypes), (_, action) => action.access_token);
});

/** Changes the stored user; while there is none, there is nothing to change. */
const changeUser =
  (change: (user: SignedInUser, action: Action) => Partial<User>) =>
  (user: SignedInUser | null, action: { type: string }): SignedInUser | null =>
    user && { ...user, ...change(user, action as Action) };

const user = createReducer<SignedInUser | null>(null, (on) => {
  on.addCase(types.FETCH_USER_DATA_SUCCESS, (_, { data }: Action) => data)
    .addCase(types.LOGOUT_SUCCESS, () => null)
    .addCase(
      types.UPDATE_USER_DATA_SUCCESS,
      changeUser((_, { data }) => data),
    )
    .addCase(
      types.SET_USER_PASSWORD_SUCCESS,
      changeUser(() => ({ has_password: true })),
    )
    .addCase(
      types.UPDATE_USER_PICTURE_SUCCESS,
      changeUser((_, { data }) => ({ display_picture_path: data.display_picture_path })),
    )
    .addCase(
      types.VERIFY_CHANGE_USER_EMAIL_SUCCESS,
      changeUser((_, { new_email }) => ({ email: new_email })),
    )
    .addCase(
      types.VERIFY_CHANGE_USER_PHONE_NUMBER_SUCCESS,
      changeUser((_, { new_phone_number }) => ({ phone_number: new_phone_number })),
    )
    .addCase(
      types.CHANGE_AGENT_VISIBLITY_SUCCESS,
      changeUser(({ agent }, { data }) => ({ agent: agent && { ...agent, is_visible: data.is_visible } })),
    )
    .addCase(
      'CREATE_AGENCY_STORE_AGENCY_SUCCESS',
      changeUser((_, { data }) => ({ is_agent: true, agent: data.manager })),
    )
    .addCase('REQUEST_STORE_REQUEST_SUCCESS', (stored) => {
      if (stored) stored.has_request = true;
    })
    .addCase('REQUEST_INDEX_REQUESTS_SUCCESS', (stored, { data }: Action) => {
      if (stored && !data.data.length && Number(data.current_page) === 1) stored.has_request = false;
    });
});

const errorStarts = types.errorFamilies.flatMap((family) => family.slice(0, 2));
const errorEnds = types.errorFamilies.map(([, , failure]) => failure);

const error = createReducer<StoredError>(noError, (on) => {
  on.addMatcher(is(...errorStarts), () => noError).addMatcher(is(...errorEnds), (_, action) =>
    storedError(action.error),
  );
});

const register = createReducer<SignUpForm | null>(null, (on) => {
  on.addMatcher(
    is(
      types.REGISTER_WITH_EMAIL_REQUEST,
      types.REGISTER_WITH_PHONE_NUMBER_REQUEST,
      types.REGISTER_WITH_EMAIL_SUCCESS,
      types.REGISTER_WITH_PHONE_NUMBER_SUCCESS,
    ),
    (_, action) => action.data,
  ).addMatcher(is(types.FETCH_USER_DATA_SUCCESS, types.LOGOUT_SUCCESS), () => null);
});

/** A list that is fetched as one answer and replaced whole; a failure keeps the last one. */
function answerList<Answer, Key extends string>(key: Key, family: string) {
  type State = { isFetching: boolean } & Record<Key, Answer | null>;
  const initial = { isFetching: false, [key]: null } as State;
  return (state: State = initial, action: Action): State => {
    switch (action.type) {
      case `${family}_REQUEST`:
        return { ...state, isFetching: true };
      case `${family}_SUCCESS`:
        return { isFetching: false, [key]: action.data } as State;
      case `${family}_FAILURE`:
        return { ...state, isFetching: false };
      case types.LOGOUT_SUCCESS:
        return initial;
      default:
        return state;
    }
  };
}

const advertisements = homeListReducer(
  [myAdvertisementsTypes, likedAdvertisementsTypes],
  [types.MY_ADVERTISEMENTS_RESET, types.LIKED_ADVERTISEMENTS_RESET],
);

interface DeviceSettings {
  numberOfRuns: number;
  showSelectRegions: boolean;
  oneSignalPlayerId: string | null;
  showRequestBadge: boolean;
  /** When the explore filters were last set, in milliseconds. */
  filterSetAt: number | null;
}

const initialConfig: DeviceSettings = {
  numberOfRuns: 0,
  showSelectRegions: true,
  oneSignalPlayerId: null,
  showRequestBadge: false,
  filterSetAt: null,
};

const config = createReducer(initialConfig, (on) => {
  on.addCase(types.INCREASE_NUMBER_OF_RUNS, (state) => {
    state.numberOfRuns += 1;
  })
    .addCase(types.CHANGE_SHOW_SELECT_REGIONS, (state, { data }: Action) => {
      state.showSelectRegions = data;
    })
    .addCase(types.SET_ONE_SIGNAL_PLAYER_ID, (state, { data }: Action) => {
      state.oneSignalPlayerId = data;
    })
    .addCase(types.SET_SHOW_REQUEST_BADGE, (state, { data }: Action) => {
      state.showRequestBadge = data;
    })
    .addCase(types.SET_FILTER_SET_AT, (state, { data }: Action) => {
      state.filterSetAt = data;
    });
});

export const authReducer = combineReducers({
  resendVerificationToken,
  isFetching: busyFlag(...types.busyFamilies),
  accessToken,
  user,
  error,
  register,
  userAlerts: answerList<{ data: Alert[] }, 'alerts'>('alerts', 'ON_USER_ALERT'),
  userTransactions: answerList<Page<Transaction>, 'transactions'>('transactions', 'USER_INDEX_TRANSACTION'),
  userInvoices: answerList<Page<Invoice>, 'invoices'>('invoices', 'USER_INDEX_INVOICE'),
  advertisements,
  config,
});
