/*
 * Tests the account reducer by itself, without a store or a server. `after` runs a list of plain
 * actions from the initial state, and the tests compare the part of the state that should have
 * changed. They cover the user's record, the last error and the flag that starts the countdown for
 * a new code.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import { authReducer } from './reducer';

type Auth = ReturnType<typeof authReducer>;
/**
 * An action that no case knows makes the reducer return its initial state, from which the given
 * actions are applied in order.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce<Auth>(authReducer, authReducer(undefined, { type: 'start' }) as Auth);

/**
 * `has_request` and `is_visible` start as true, so that the cases which turn them off show a real
 * change.
 */
const signedIn = {
  type: 'FETCH_USER_DATA_SUCCESS',
  data: { id: 1, has_request: true, agent: { id: 5, is_visible: true } },
};
const refusal = { status: 422, data: { errors: {} }, config: { url: 'https://host/api/user' } };

// Each row has a name, an action and the fields that it must change. The page number comes once as
// the text '1' and once as the number 2: an empty first page means that there are no requests,
// while an empty second page is just the end of the list.
it.each<[string, UnknownAction, object]>([
  ['a new password', { type: 'SET_USER_PASSWORD_SUCCESS' }, { has_password: true }],
  [
    'a new number',
    { type: 'VERIFY_CHANGE_USER_PHONE_NUMBER_SUCCESS', new_phone_number: '0912' },
    { phone_number: '0912' },
  ],
  [
    'an agent who hides',
    { type: 'CHANGE_AGENT_VISIBLITY_SUCCESS', data: { is_visible: false } },
    { agent: { id: 5, is_visible: false } },
  ],
  [
    'an agency of their own',
    { type: 'CREATE_AGENCY_STORE_AGENCY_SUCCESS', data: { manager: { id: 9 } } },
    { is_agent: true, agent: { id: 9 } },
  ],
  [
    'no requests',
    { type: 'REQUEST_INDEX_REQUESTS_SUCCESS', data: { current_page: '1', data: [] } },
    { has_request: false },
  ],
  [
    'the end of their requests',
    { type: 'REQUEST_INDEX_REQUESTS_SUCCESS', data: { current_page: 2, data: [] } },
    { has_request: true },
  ],
])('the user record changes after %s, and stays null without a user', (_, action, change) => {
  expect(after(signedIn, action).user).toEqual({ ...signedIn.data, ...change });
  // The same action without a user must not create a partial record.
  expect(after(action).user).toBeNull();
});

// The failure keeps its answer, status and address. A request of another call, here a sign-in by
// e-mail, already clears it, before any answer has come.
it('keeps the last failure until the next call of the account', () => {
  const failed = after({ type: 'LOGOUT_REQUEST' }, { type: 'LOGOUT_FAIL', error: refusal });
  expect(failed).toMatchObject({
    isFetching: false,
    error: { data: refusal.data, statusCode: 422, url: refusal.config.url },
  });
  expect(authReducer(failed, { type: 'LOGIN_WITH_EMAIL_REQUEST' })).toMatchObject({
    isFetching: true,
    error: { errors: {} },
  });
  // A failure without any details must leave the same empty error as at the start.
  expect(after({ type: 'LOGIN_WITH_EMAIL_FAILUR', error: null }).error).toEqual({ errors: {} });
});

it.each(['ONE_TIME_PASSWORD_PHONE_NUMBER_SUCCESS', 'CHANGE_USER_EMAIL_SUCCESS', 'CHANGE_USER_PHONE_NUMBER_SUCCESS'])(
  'counts down to the next code after %s',
  (type) => {
    // The success raises the flag, and the started timer lowers it again, so that one code starts
    // one countdown.
    expect(after({ type }).resendVerificationToken.shouldStartTimer).toBe(true);
    expect(
      after({ type }, { type: 'RESEND_VERIFICATION_TIMER_STARTED' }).resendVerificationToken.shouldStartTimer,
    ).toBe(false);
  },
);
