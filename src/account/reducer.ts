/*
 * Builds the account's part of the store from small reducers that each own one field.
 * `combineReducers` hands every action to all of them, so a single sign-out clears the token, the
 * user, the sign-up data and the lists at once, and a fetched user both fills the record and drops
 * the sign-up data. The calls come as families of request, success and failure types, which the
 * reducers match in groups. The device settings don't react to a sign-out.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { createLikedAdvertisementResetAction, createMyAdvertisementResetAction } from '../advertisement/lists/actions';
import { homeListReducer } from '../advertisement/lists/homeList';
import { storeAgencyTypes } from '../agency/form/actions';
import { noError, type StoredError, storedError } from '../core/http/errors';
import * as account from '../core/session/actions';
import { type Action, isOneOf } from '../core/store/actions';
import { busyFlag } from '../core/store/busy';
import type { RequestTypes } from '../core/store/requestTypes';
import { indexRequestsTypes, storeRequestTypes } from '../request/actions';
import { userAlertsTypes, userInvoicesTypes, userTransactionsTypes } from './actions';
import type { SignedInUser, SignUpForm } from './types';

const { signedOut } = account;

/** The calls that request a code, and whose state the code screen shows. */
const codeCalls = [
  account.resendVerificationTokenWithPhoneNumberTypes,
  account.resendVerificationTokenWithEmailTypes,
  account.oneTimePasswordEmailTypes,
  account.oneTimePasswordPhoneNumberTypes,
];
/**
 * Wider than `codeCalls`: a change of e-mail or phone number also sends a code and starts the
 * countdown, but its request and failure leave the state below alone.
 */
const isCodeSent = isOneOf(
  ...[...codeCalls, account.changeUserEmailTypes, account.changeUserPhoneNumberTypes].map(({ success }) => success),
);
/**
 * Both the start and the state after a sign-out.
 */
const noCode = { isFetching: false, hasError: false, shouldStartTimer: false };

/**
 * A request sets `isFetching`, and its answer ends in a raised `shouldStartTimer` or in
 * `hasError`. `timerStarted` then lowers the flag, so that the countdown isn't started twice. In
 * Redux Toolkit the cases have to be added before the matchers.
 */
const resendVerificationToken = createReducer(noCode, (on) => {
  on.addCase(account.timerStarted, (state) => ({ ...state, shouldStartTimer: false }))
    .addCase(signedOut, () => noCode)
    .addMatcher(isOneOf(...codeCalls.map(({ request }) => request)), (state) => ({
      ...state,
      isFetching: true,
      hasError: false,
    }))
    .addMatcher(isCodeSent, () => ({ ...noCode, shouldStartTimer: true }))
    .addMatcher(isOneOf(...codeCalls.map(({ failure }) => failure)), (state) => ({
      ...state,
      isFetching: false,
      hasError: true,
    }));
});

const accessToken = createReducer<string | null>(null, (on) => {
  on.addCase(signedOut, () => null).addMatcher(account.isSignIn, (_, action) => action.access_token);
});

// Without a user, the changes are ignored.
const user = createReducer<SignedInUser | null>(null, (on) => {
  // A fetch replaces the whole record, while an update lays the new fields over the stored one and
  // keeps the rest, such as the agent.
  on.addCase(account.fetchUserDataTypes.success, (_, { data }) => data)
    .addCase(signedOut, () => null)
    .addCase(account.updateUserDataTypes.success, (stored, { data }) => stored && { ...stored, ...data })
    .addCase(account.setUserPasswordTypes.success, (stored) => {
      // Changes the draft in place. When the state is null nothing is returned, and Redux Toolkit
      // then keeps the null.
      if (stored) stored.has_password = true;
    })
    .addCase(account.updateUserPictureTypes.success, (stored, { data }) => {
      if (stored) stored.display_picture_path = data.display_picture_path;
    })
    .addCase(account.verifyChangeUserEmailTypes.success, (stored, { new_email }) => {
      if (stored) stored.email = new_email;
    })
    .addCase(account.verifyChangeUserPhoneNumberTypes.success, (stored, { new_phone_number }) => {
      if (stored) stored.phone_number = new_phone_number;
    })
    .addCase(account.changeAgentVisiblityTypes.success, (stored, { data }) => {
      // A user who is no agent has no visibility to change, so the agent is checked along with the
      // user.
      if (stored?.agent) stored.agent.is_visible = data.is_visible;
    })
    .addCase(
      storeAgencyTypes.success,
      (stored, { data }) => stored && { ...stored, is_agent: true, agent: data.manager },
    )
    .addCase(storeRequestTypes.success, (stored) => {
      if (stored) stored.has_request = true;
    })
    .addCase(indexRequestsTypes.success, (stored, { data }) => {
      // Only the first page can tell whether there are any requests. An empty page 2 may follow a
      // full page 1 and must not reset the flag. `Number` is there because the page may come as a
      // text, such as '1'.
      if (stored && Number(data.current_page) === 1) stored.has_request = data.data.length > 0;
    });
});

/**
 * Holds the last failure of the account's calls. The next request of any of these families clears
 * it, as does a success, so an old message doesn't outlive a new attempt.
 */
const error = createReducer<StoredError>(noError, (on) => {
  on.addMatcher(
    isOneOf(...account.errorFamilies.flatMap(({ request, success }) => [request, success])),
    () => noError,
  ).addMatcher(isOneOf(...account.errorFamilies.map(({ failure }) => failure)), (_, action) =>
    storedError(action.error),
  );
});

const signUpCalls = [account.registerWithEmailTypes, account.registerWithPhoneNumberTypes];

/**
 * Keeps the data of the sign-up from the request on. A failure leaves it in place, and it is
 * dropped when the user's record arrives or the session ends.
 */
const register = createReducer<Partial<SignUpForm> | null>(null, (on) => {
  on.addMatcher(
    isOneOf(...signUpCalls.flatMap(({ request, success }) => [request, success])),
    (_, action) => action.data,
  ).addMatcher(isOneOf(account.fetchUserDataTypes.success, signedOut), () => null);
});

/** The reducer of a list without pages. Each answer replaces it, and a failure keeps the last one. */
function answerList<Answer, Key extends string>(key: Key, { request, success, failure }: RequestTypes<Answer>) {
  // The answer is stored under a name that the caller chooses, for example `alerts`. TypeScript
  // can't check an object with such a computed key against the type, hence the cast below.
  type State = { isFetching: boolean; hasFailed: boolean } & Record<Key, Answer | null>;
  const initial = { isFetching: false, hasFailed: false, [key]: null } as State;
  return (state: State = initial, action: Action): State => {
    // Starts from `initial`, which resets both flags together with the new answer. The two cases
    // below start from `state` instead, so the last answer stays readable during a reload and
    // after a failure.
    if (success.match(action)) return { ...initial, [key]: action.data };
    if (failure.match(action)) return { ...state, isFetching: false, hasFailed: true };
    if (action.type === request.type) return { ...state, isFetching: true, hasFailed: false };
    // The lists belong to one user and must not be left for the next. Other actions return the
    // same object, so nothing that depends on it is rendered again.
    return signedOut.match(action) ? initial : state;
  };
}

const advertisements = homeListReducer(
  [account.myAdvertisementsTypes, account.likedAdvertisementsTypes],
  [createMyAdvertisementResetAction, createLikedAdvertisementResetAction, signedOut],
);

/**
 * Settings of the device rather than of a user, which is why `config` has no case for `signedOut`.
 */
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
  on.addCase(account.createIncreaseNumberOfRunsAction, (state) => {
    state.numberOfRuns += 1;
  })
    .addCase(account.createChangeShowSelectRegionsAction, (state, { data }) => {
      state.showSelectRegions = data;
    })
    .addCase(account.setOneSignalPlayerId, (state, { data }) => {
      state.oneSignalPlayerId = data;
    })
    .addCase(account.setShowRequestBadge, (state, { data }) => {
      state.showRequestBadge = data;
    })
    .addCase(account.setFilterSetAt, (state, { data }) => {
      state.filterSetAt = data;
    });
});

export const authReducer = combineReducers({
  resendVerificationToken,
  isFetching: busyFlag(...account.busyFamilies),
  accessToken,
  user,
  error,
  register,
  userAlerts: answerList('alerts', userAlertsTypes),
  userTransactions: answerList('transactions', userTransactionsTypes),
  userInvoices: answerList('invoices', userInvoicesTypes),
  advertisements,
  config,
});
