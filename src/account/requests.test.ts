/*
 * Tests the end of a sign-in, later refreshes of the user and the sign-out, with the real store
 * and scripted server answers. Each test starts with a token but no user, as right after a login.
 * `serve` maps calls to replies, and the tests then check the stored user, the agent on show and
 * the open screens. Several of them let an answer arrive after the user has moved on, to prove
 * that it doesn't disturb a later screen or session.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { viewAgent } from '../agent/actions';
import { createStore } from '../app/store';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import { FETCH_USER_DATA_SUCCESS, LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../core/session/actionTypes';
import { successLogoutAction } from '../core/session/signOut';
import { setFetchUserReturnKey } from '../core/store/values';
import { reportEvent } from '../platform/notifications/usage';
import { serve } from '../testing/fakeServer';
import { screensOf } from '../testing/session';
import { verifyChangeEmailRequest } from './credentials/requests';
import { logoutRequest } from './logout';
import { changePasswordRequest, forgotPasswordRequest } from './password/requests';
import { fetchUserDataRequest } from './requests';

// Vitest moves this call above the imports, so the requests get the mocked `reportEvent`, whose
// calls can be counted.
vi.mock('../platform/notifications/usage', () => ({ reportEvent: vi.fn() }));

let store: ReturnType<typeof createStore>;
const screens = () => screensOf(store);
const user = { id: 1, first_name: 'مریم', agent: { id: 20, biography: 'ده سال سابقه' } };

// A new store for each test, so no user, return key or open screen is carried over.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  store = createStore();
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'token' });
});
// Also sets the call count of `reportEvent` back to zero, on which the count of 1 below relies.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.clearAllMocks();
});

describe('the end of a sign-in', () => {
  it('stores the user, puts the own agent on show and returns to the home tabs', async () => {
    const calls = serve({ 'GET /api/user': { body: user } });
    store.dispatch(createNavigate('LoginFirstStep'));
    await store.dispatch(fetchUserDataRequest());
    expect(calls[0].headers.Authorization).toBe('Bearer token');
    expect(store.getState().auth.user).toEqual({
      ...user,
      fetched_at: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
    });
    // The agent on show gets the user's data without the user's own `agent`, so the two records
    // don't contain each other.
    expect(store.getState().agent.view.agent).toMatchObject({ ...user.agent, user: { id: 1, first_name: 'مریم' } });
    expect(store.getState().agent.view.agent?.user).not.toHaveProperty('agent');
    expect(screens()).toEqual(['Home']);
    // The user is in the store by now, which makes this a refresh and not a sign-in. The login
    // event must therefore not be reported again.
    await store.dispatch(fetchUserDataRequest(true, false));
    expect(reportEvent).toHaveBeenCalledTimes(1);
  });

  // The key of the prompt on top is stored as the place to return to. The sign-in closes the
  // prompt with everything above it and leaves Messages open. The second round shows that this
  // works again with a new key.
  it('returns to the screen that needed it, each time', async () => {
    serve({ 'GET /api/user': { body: user } });
    store.dispatch(createNavigate('Messages'));
    for (let time = 0; time < 2; time += 1) {
      store.dispatch(createNavigate('QuickLogin'));
      store.dispatch(setFetchUserReturnKey(store.getState().nav.routes.at(-1)!.key));
      store.dispatch(createNavigate('LoginFirstStep'));
      await store.dispatch(fetchUserDataRequest());
      expect(screens()).toEqual(['Home', 'Messages']);
    }
    // The key was used up by the last round, so without a new one this fetch leads home.
    await store.dispatch(fetchUserDataRequest());
    expect(screens()).toEqual(['Home']);
  });

  // No open screen has this key, so there is nothing to go back to and the usual way home is
  // taken.
  it('returns to the home tabs when the screen that needed it is closed', async () => {
    serve({ 'GET /api/user': { body: user } });
    store.dispatch(setFetchUserReturnKey('gone'));
    store.dispatch(createNavigate('LoginFirstStep'));
    await store.dispatch(fetchUserDataRequest());
    expect(screens()).toEqual(['Home']);
  });
});

// With the profile of agent 5 open, a refresh of user 1, whose agent is 20, must not replace what
// is on show. Once agent 20 is on show, the same refresh fills in the full record, biography
// included.
it('keeps another agent on show in an open profile when the user is refreshed', async () => {
  serve({ 'GET /api/user': { body: user } });
  store.dispatch(viewAgent({ id: 5 }));
  store.dispatch(createNavigate('AgentProfile'));
  await store.dispatch(fetchUserDataRequest(true, false));
  expect(store.getState().agent.view.agent).toEqual({ id: 5 });
  store.dispatch(viewAgent({ id: 20 }));
  await store.dispatch(fetchUserDataRequest(true, false));
  expect(store.getState().agent.view.agent).toMatchObject(user.agent);
});

// Both forms close themselves after a success. The promise is kept and awaited only after the user
// has gone back, so the answer finds its form gone and must leave NormalUserUpdate open.
it.each([
  ['UpdatePassword', () => changePasswordRequest({ old_password: 'varno123', new_password: 'varno124' })],
  ['ForgotPassword', () => forgotPasswordRequest('09120000002', 'key')],
] as const)('after the user has left %s, its answer closes no other screen', async (form, request) => {
  serve({ 'POST /api/user/password/change': {}, 'POST /api/user/password/forgot': {} });
  store.dispatch(createNavigate('NormalUserUpdate'));
  store.dispatch(createNavigate(form));
  const answered = store.dispatch(request());
  store.dispatch(createNavigationGoBack());
  await answered;
  expect(screens()).toEqual(['Home', 'NormalUserUpdate']);
});

// The request is sent in one session and answered in the next. A success would write the new
// e-mail to the wrong record, and a 401 would sign the next user out, so both must be ignored.
// `isFetching` must not stay on either.
it.each([{}, { status: 401 }])('the answer %o to an e-mail code is ignored after another sign-in', async (reply) => {
  serve({ 'POST /api/user/change-credential/email/verify': reply, 'GET /api/user': { body: user } });
  await store.dispatch(fetchUserDataRequest());
  const answered = store.dispatch(verifyChangeEmailRequest({ token: '12345', _email: 'maryam@varno.example' }, null));
  store.dispatch(successLogoutAction());
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'token of the next' });
  store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: user });
  await answered;
  expect(store.getState().auth).toMatchObject({ accessToken: 'token of the next', user, isFetching: false });
});

describe('signing out', () => {
  it('removes the own agent too, and keeps the user when the server refuses', async () => {
    // The replies of the list are used in order: the first sign-out is refused with 422, the
    // second one succeeds.
    const calls = serve({ 'GET /api/user': { body: user }, 'DELETE /api/user/logout': [{ status: 422 }, {}] });
    await store.dispatch(fetchUserDataRequest());
    await store.dispatch(logoutRequest());
    // A refused sign-out leaves the token in place, so it can be tried again.
    expect(store.getState().auth).toMatchObject({ accessToken: 'token', isFetching: false });
    await store.dispatch(logoutRequest());
    // No player id was ever set in this store, so the query carries the text `null`. The token
    // must still go with the call, and is removed only after it.
    expect(calls.at(-1)).toMatchObject({ query: '?one_signal_uuid=null', headers: { Authorization: 'Bearer token' } });
    expect(store.getState().auth).toMatchObject({ accessToken: null, user: null });
    expect(store.getState().agent.view.agent).toBeNull();
  });
});
