/*
 * Runs both HTTP layers against a real store and a scripted `fetch`. A test first lists the
 * replies with `serve`, then dispatches calls and compares what was sent, which callbacks ran,
 * which message is visible and which screens are open. The replies must be in place before a call
 * is dispatched, because `serve` replaces the global `fetch`. Tests of the time limit switch to
 * fake timers before the call or retry that is meant to run into it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createStore } from '../../app/store';
import { showAlert } from '../../platform/notifications/alerts';
import { TIME_LIMIT } from '../../platform/timeLimit';
import { InterfaceDictionary } from '../../reference/dictionary';
import { serve } from '../../testing/fakeServer';
import { screensOf } from '../../testing/session';
import { createNavigate, leadHome } from '../navigation/actions';
import { topRoute } from '../navigation/stack';
import { FETCH_USER_DATA_SUCCESS, LOGIN_WITH_PHONE_NUMBER_SUCCESS, LOGOUT_SUCCESS } from '../session/actionTypes';
import { AppConfig } from '../settings';
import * as exploreLayer from './exploreLayer';
import * as mainLayer from './mainLayer';
import { readAnyRecord } from './readers';
import { refreshRecord } from './request';
import type { CallOptions } from './types';

// Vitest lifts this above the imports, so the explore layer already gets the mocked alert when it
// loads.
vi.mock('../../platform/notifications/alerts', () => ({ showAlert: vi.fn() }));

let store: ReturnType<typeof createStore>;
const screens = () => screensOf(store);
/**
 * A hidden modal counts as no message, whatever text its branch still holds.
 */
const message = () => {
  const { isVisible, text } = store.getState().globalModal;
  return isVisible ? text : null;
};
/**
 * Signing in takes two actions: the first brings the token that the calls carry, the second the
 * user record that some tests look up in `auth.user`.
 */
const signIn = () => {
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'token of the user' });
  store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: { id: 1 } });
};
const signInAgain = 'خطا در شناسایی کابر. لطفا دوباره وارد شوید.';
const guest = `Bearer ${AppConfig.access_token}`;
const callbacks = () => ({ success: vi.fn(), failure: vi.fn() });

// A new store for each test keeps its sign-in, message and open screens out of the next one. The
// spy silences the log of the failures provoked here, and one test reads its calls.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  store = createStore();
});
// Several tests turn on fake timers and leave them on, so they are reset here. The mocked alert is
// shared by the whole file; unless its calls are cleared, an alert of one test would count in the
// next.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  vi.clearAllMocks();
});

describe('a call of the main layer', () => {
  it('fills the later paths of a chain from the first answer, which the caller gets', async () => {
    const calls = serve({
      'POST /api/advertisement': { body: { id: 5, estate: { id: 7 } } },
      'POST /api/estate/7/file/attach': { body: [] },
    });
    signIn();
    const form = new FormData();
    const { success } = callbacks();
    // "{0}" becomes 7, the id of the estate, because the extractor given below replaces the
    // default one, which would have taken 5 from the advertisement. The path has no leading slash
    // and must still reach the right address.
    const upload = { url: 'api/estate/{0}/file/attach', method: 'post', data: { body: form } };
    await store.dispatch(
      mainLayer.chainHttpRequest(
        [{ url: '/api/advertisement', method: 'post', data: { body: { id: null } } }, upload],
        { success },
        (body) => body.estate.id,
      ),
    );
    expect(calls.map(({ call }) => call)).toEqual(['POST /api/advertisement', 'POST /api/estate/7/file/attach']);
    expect(calls[0]).toMatchObject({ body: '{"id":null}', headers: { Authorization: 'Bearer token of the user' } });
    expect(calls[1].body).toBe(form);
    // The form must go out as the same object and without a content type: `fetch` then writes the
    // header itself, with the boundary that separates the parts. A fixed header would lack that
    // boundary.
    expect(calls[1].headers).not.toHaveProperty('Content-Type');
    expect(success).toHaveBeenCalledExactlyOnceWith({ id: 5, estate: { id: 7 } });
  });

  const general = 'خطا در ثبت اطلاعات. وارنو مشکل پیش آمده را پیگیری میکند.';
  // Each row gives a call, its reply and the text the user sees. A 404 has its own text only for a
  // single advertisement, and a 422 shows the server's message unless that is empty. HTML with
  // status 200 counts as a connection error. The empty 204 shows nothing, though `failure` is
  // called for it too.
  it.each([
    ['GET /api/advertisement/55', { status: 404 }, 'آگهی مورد نظر یافت نشد.'],
    ['GET /api/advertisement', { status: 404 }, general],
    ['POST /api/advertisement/filter', { status: 404 }, general],
    ['POST /api/request', { status: 422, body: { message: '' } }, 'خطا در اطلاعات ارسالی، لطفا دوباره تلاش کنید.'],
    ['POST /api/request', { status: 422, body: { message: 'کد اشتباه است' } }, 'کد اشتباه است'],
    ['POST /api/advertisement', { status: 403 }, 'خطا در ثبت آگهی'],
    ['GET /api/request', { status: 500, text: '<html>' }, general],
    ['GET /api/request', { text: '<html>' }, InterfaceDictionary.connection_error.fa],
    ['DELETE /api/request/1', { status: 204, text: '' }, null],
    ['DELETE /api/request/1', { status: 404, text: '<html>' }, general],
  ])('%s answered with %o tells the user, after the failure action', async (call, reply, text) => {
    serve({ [call]: reply });
    store.dispatch(createNavigate('Messages'));
    const [method, path] = call.split(' ');
    const failure = vi.fn(() => expect(message()).toBeNull());
    await store.dispatch(mainLayer.httpRequest(path, method, { failure }));
    expect(failure).toHaveBeenCalledTimes(1);
    expect(message()).toBe(text);
    expect(screens()).toEqual(['Home', 'Messages']);
  });

  // The three flags say whether the user is signed out, sees a message and is led home. A quiet
  // call still signs out and tells a signed-in user, since a 401 is passed over in silence only
  // for a quiet guest; it merely leaves the screen open. On an oauth path a 401 means wrong
  // credentials, so nothing changes.
  it.each<[string, CallOptions, boolean, boolean, boolean]>([
    ['/api/user', {}, true, true, true],
    ['/api/user', { staysOnScreen: true }, true, true, false],
    ['/api/user', { isQuiet: true }, true, true, false],
    ['/oauth/token', {}, false, false, false],
  ])('401 of %s with %o', async (path, options, signsOut, tells, leadsHome) => {
    serve({ [`GET ${path}`]: { status: 401, body: {} } });
    signIn();
    store.dispatch(createNavigate('AgencyProfile'));
    await store.dispatch(mainLayer.httpRequest(path, 'get', {}, undefined, options));
    expect(store.getState().auth.accessToken === null).toBe(signsOut);
    expect(message() !== null).toBe(tells);
    expect(screens()).toEqual(leadsHome ? ['Home'] : ['Home', 'AgencyProfile']);
  });

  it.each([
    [500, ['Home', 'Messages']],
    [404, ['Home']],
  ])('closes its page only when its record is gone, after a %i', async (status, stack) => {
    serve({ 'GET /api/x': { status } });
    store.dispatch(createNavigate('Messages'));
    // The key has to be read after the navigation, while the page is on top. Only the 404 then
    // removes the route with this key; a 500 says nothing about the record, so the page stays.
    const pageKey = topRoute(store.getState()).key;
    await store.dispatch(mainLayer.httpRequest('/api/x', 'get', {}, undefined, { pageKey }));
    expect(screens()).toEqual(stack);
  });

  // Quiet means no message and no screen, not even the one for a lost connection. The caller still
  // learns of the failure through its callback.
  it.each([{ status: 500 }, { text: '<html>' }, 'offline' as const])('fails quietly with %o', async (reply) => {
    serve({ 'GET /api/x': reply });
    store.dispatch(createNavigate('Messages'));
    const { failure } = callbacks();
    await store.dispatch(mainLayer.httpRequest('/api/x', 'get', { failure }, undefined, { isQuiet: true }));
    expect(failure).toHaveBeenCalledTimes(1);
    expect(message()).toBeNull();
    expect(screens()).toEqual(['Home', 'Messages']);
  });

  it.each([{ body: { id: 1 } }, { status: 500 }, 'offline' as const])(
    'ends without a word when its user has signed out before %o came',
    async (reply) => {
      serve({ 'GET /api/user': reply });
      signIn();
      const { success, failure } = callbacks();
      const call = store.dispatch(mainLayer.httpRequest('/api/user', 'get', { success, failure }));
      // The call isn't awaited yet, so the sign-out happens while it is under way. When the reply
      // comes, the token of the chain no longer matches the store, and the chain ends before
      // anything is reported. That is why even the offline reply opens no screen.
      store.dispatch({ type: LOGOUT_SUCCESS });
      await call;
      expect(success).not.toHaveBeenCalled();
      expect(failure).toHaveBeenCalledExactlyOnceWith(null, expect.anything());
      expect(message()).toBeNull();
      expect(screens()).toEqual(['Home']);
    },
  );

  it('sends the parameters that have a value, after the query that the path has already', async () => {
    const calls = serve({ 'GET /api/x': {} });
    // Null and undefined are left out, but false is a value and is sent. Since the path has a
    // query already, the parameters follow after "&". The space becomes "+", where the explore
    // layer writes "%20".
    const params = { page: 2, name: 'a b', city: null, kind: undefined, isNew: false };
    await store.dispatch(mainLayer.httpRequest('/api/x?with_banner=1', 'get', {}, { params }));
    expect(calls[0].query).toBe('?with_banner=1&page=2&name=a+b&isNew=false');
  });

  it('logs what failed, and nothing that was sent', async () => {
    serve({ 'POST /api/x': { status: 422, body: { message: 'کد اشتباه است' } } });
    signIn();
    // The secret is put in all three places a call can carry it: the body, the parameters and the
    // query of the path.
    const data = { body: { password: 'secret' }, params: { code: 'secret' } };
    await store.dispatch(mainLayer.httpRequest('/api/x?token=secret', 'post', {}, data));
    const logged = vi.mocked(console.warn).mock.calls.join();
    // The status must follow the path directly and the pattern is closed at both ends, so a logged
    // query or body would break the match.
    expect(logged).toMatch(/^POST .*\/api\/x 422 کد اشتباه است$/);
  });

  it('stays a success when its callback throws', async () => {
    serve({ 'GET /api/x': {} });
    const { failure } = callbacks();
    // `dispatchNext` catches and logs this exception. The chain has succeeded by then, so the
    // outcome stays 'done', and `runChain` goes on to clear `isFetching`, which would otherwise
    // stay true.
    const success = () => {
      throw new Error('a mistake of a screen');
    };
    expect(await store.dispatch(mainLayer.httpRequest('/api/x', 'get', { success, failure }))).toBe('done');
    expect(failure).not.toHaveBeenCalled();
    expect(store.getState().httpRequest.isFetching).toBe(false);
  });
});

// The tests in this block run once for each layer, since the chain runner they exercise is shared.
// Calls that need the public behaviour ask for it, because only the explore layer has it by
// default.
describe.each([
  ['main', mainLayer],
  ['explore', exploreLayer],
])('the %s layer', (_, { httpRequest }) => {
  it('sends a public call again as a guest after a 401', async () => {
    // The first reply answers the user's call, the second the repetition as a guest.
    const calls = serve({ 'GET /api/x': [{ status: 401 }, { body: { id: 5 } }] });
    signIn();
    store.dispatch(createNavigate('AgencyProfile'));
    const { success, failure } = callbacks();
    await store.dispatch(httpRequest('/api/x', 'get', { success, failure }, undefined, { isPublic: true }));
    expect(calls.map(({ headers }) => headers.Authorization)).toEqual(['Bearer token of the user', guest]);
    // The user is signed out and told so, but stays on the screen, because a public call doesn't
    // lead home. The caller notices nothing of the 401 and gets just the guest's answer.
    expect([store.getState().auth.user, message(), screens()]).toEqual([null, signInAgain, ['Home', 'AgencyProfile']]);
    expect(success).toHaveBeenCalledExactlyOnceWith({ id: 5 });
    expect(failure).not.toHaveBeenCalled();
  });

  it('shows only the message about the expired sign-in when the call fails for a guest too', async () => {
    // The repetition is sent as a quiet call, so the message of its 404 is never shown and the one
    // about the sign-in remains. `failure` runs once for both calls, because the 401 alone doesn't
    // end the chain.
    const calls = serve({ 'GET /api/x': [{ status: 401 }, { status: 404, body: { message: 'نیست' } }] });
    signIn();
    const { failure } = callbacks();
    await store.dispatch(httpRequest('/api/x', 'get', { failure }, undefined, { isPublic: true }));
    expect([calls.length, failure.mock.calls.length, message()]).toEqual([2, 1, signInAgain]);
    expect(showAlert).not.toHaveBeenCalled();
  });

  it('keeps a user signed in when a call from before the sign-in gets a 401', async () => {
    serve({ 'GET /api/x': { status: 401 } });
    const { failure } = callbacks();
    const call = store.dispatch(httpRequest('/api/x', 'get', { failure }));
    // The call has left without a token before this sign-in. A 401 signs out only if the token of
    // its chain equals the current one, and here null is compared with the new token. The message
    // still appears.
    signIn();
    store.dispatch(createNavigate('Messages'));
    await call;
    expect(failure).toHaveBeenCalledTimes(1);
    expect([store.getState().auth.user?.id, message(), screens()]).toEqual([1, signInAgain, ['Home', 'Messages']]);
  });

  it('aborts a call without an answer after 31 seconds, and tells the user', async () => {
    vi.useFakeTimers();
    serve({ 'GET /api/x': 'silent' });
    const { failure } = callbacks();
    const call = store.dispatch(httpRequest('/api/x', 'get', { failure }));
    // One millisecond before the limit nothing may have happened; the next one must end the call.
    // The async variant also lets pending promises run, which the call needs to get under way and
    // to finish.
    await vi.advanceTimersByTimeAsync(TIME_LIMIT - 1);
    expect(failure).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    await call;
    expect(failure).toHaveBeenCalledExactlyOnceWith(null, expect.objectContaining({ reason: 'timeout' }));
    expect(message()).toBe(InterfaceDictionary.connection_error.fa);
  });
});

it('cancels a call that is aborted while its body is read, even if the reading never ends', async () => {
  const question = new AbortController();
  // Reading the body aborts the signal and then never settles. The call can end only if the abort
  // is watched during the reading as well, not just until the headers arrive. `serve` can't play
  // this case, so `fetch` is replaced by hand.
  const text = () => new Promise(() => question.abort());
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, text }));
  const call = mainLayer.httpRequest('/api/x', 'get', {}, undefined, { signal: question.signal });
  expect([await store.dispatch(call), message()]).toEqual(['cancelled', null]);
});

it('ignores an answer without an id when it fetches a newer copy of a record', async () => {
  // The status is good, but the body is an empty record. Passing it on would replace a stored
  // record with one that has no id.
  serve({ 'GET /api/x': { body: {} } });
  const { success } = callbacks();
  await store.dispatch(refreshRecord('/api/x', readAnyRecord, success));
  expect(success).not.toHaveBeenCalled();
});

it('shows the default text when the message of a refusal is not a string', async () => {
  // The refusal has a message, but it is a record. It must not reach the modal, which expects a
  // text.
  serve({ 'POST /api/x': { status: 422, body: { message: { id: ['bad'] } } } });
  await store.dispatch(mainLayer.httpRequest('/api/x', 'post'));
  expect(message()).toBe('خطا در اطلاعات ارسالی، لطفا دوباره تلاش کنید.');
});

describe('a chain that fails', () => {
  // Gives /api/home, /api/home/{0}/a and /api/home/{0}/b. With the default extractor and a first
  // answer of id 7, the second request goes to /api/home/7/a.
  const chain = ['', '/{0}/a', '/{0}/b'].map((rest) => ({ url: `/api/home${rest}`, method: 'post' }));

  it('passes its first answer and the requests that have succeeded to its caller', async () => {
    serve({ 'POST /api/home': { body: { id: 7 } }, 'POST /api/home/7/a': {}, 'POST /api/home/7/b': { status: 422 } });
    const { failure } = callbacks();
    await store.dispatch(mainLayer.chainHttpRequest(chain, { failure }));
    // The third request is refused, so `done` holds the first two. They come back with an added
    // `success` flag, which `toMatchObject` passes over.
    expect(failure.mock.calls[0][1]).toMatchObject({
      reason: 'refused',
      firstAnswer: { id: 7 },
      done: chain.slice(0, 2),
    });
  });

  it('withholds its first answer after a sign-out, so that the next user cannot go on with that record', async () => {
    serve({ 'POST /api/home': { body: { id: 7 } }, 'POST /api/home/7/a': {} });
    signIn();
    const { failure } = callbacks();
    // The extractor runs while the second path is built, which makes it a way to sign out in the
    // middle of the chain. The check before the second request has passed by then, so a later one
    // has to end the chain.
    const signOutAtFirstAnswer = () => {
      store.dispatch({ type: LOGOUT_SUCCESS });
      return 7;
    };
    await store.dispatch(mainLayer.chainHttpRequest(chain, { failure }, signOutAtFirstAnswer));
    expect(failure.mock.calls[0][1]).toMatchObject({ reason: 'cancelled', firstAnswer: null });
  });

  // Each row gives a reply, the outcome and the visible text. The `timeoutText` appears where the
  // server may have stored the change: no answer in time, an answer cut off in the middle, or a
  // 504. An offline call shows no text, and a complete HTML page with status 200 gets the ordinary
  // connection message.
  it.each([
    ['silent', 'timeout', 'شاید رسیده باشد'],
    ['offline', 'lost', null],
    ['cut', 'failed', 'شاید رسیده باشد'],
    [{ text: '{"id": 1, "est' }, 'failed', 'شاید رسیده باشد'],
    [{ text: '' }, 'failed', null],
    [{ status: 504, text: '<html>' }, 'failed', 'شاید رسیده باشد'],
    [{ text: '<html>' }, 'failed', InterfaceDictionary.connection_error.fa],
  ] as const)('shows the timeoutText if the change may have been saved: %j', async (reply, outcome, text) => {
    vi.useFakeTimers();
    serve({ 'POST /api/home': reply });
    const call = store.dispatch(mainLayer.httpRequest('/api/home', 'post', {}, {}, { timeoutText: 'شاید رسیده باشد' }));
    // Only the silent reply needs the whole time limit. The other rows settle while the clock is
    // moved on, so one procedure serves them all.
    await vi.advanceTimersByTimeAsync(TIME_LIMIT);
    expect([await call, message()]).toEqual([outcome, text]);
  });
});

describe('a lost connection', () => {
  // Does what the retry button does: it sends the chains that were kept after a lost connection.
  const retry = () => store.dispatch(mainLayer.callFailedHttpRequests());
  const three = (name: string) =>
    ['', '/{0}/a', '/{0}/b'].map((rest) => ({ url: `/api/${name}${rest}`, method: 'post' }));

  it('keeps its screen open when the callback of another call navigates home', async () => {
    serve({ 'DELETE /api/home/7': 'offline', 'GET /api/x': {} });
    await store.dispatch(mainLayer.httpRequest('/api/home/7', 'delete'));
    // The deleted home still waits for a retry at this point. Leading home would normally close
    // the screens above it, but the one for the lost connection has to stay, or the user could no
    // longer retry.
    await store.dispatch(mainLayer.httpRequest('/api/x', 'get', { success: leadHome }));
    expect(screens()).toEqual(['Home', 'NoInternet']);
  });

  it('keeps the requests of a chain that have not succeeded, and each retry sends only those', async () => {
    // The replies are used up in order. The first run creates home 7 and loses /a, the first retry
    // loses /a again, the second saves /a but loses /b, and the third saves /b. That makes six
    // calls, with the creation sent once.
    const calls = serve({
      'POST /api/home': { body: { id: 7 } },
      'POST /api/home/7/a': ['offline', 'offline', {}],
      'POST /api/home/7/b': ['offline', {}],
    });
    const { success, failure } = callbacks();
    await store.dispatch(mainLayer.chainHttpRequest(three('home'), { success, failure }));
    expect(failure).toHaveBeenCalledExactlyOnceWith(null, expect.anything());
    expect(screens()).toEqual(['Home', 'NoInternet']);

    await retry();
    await retry();
    expect(screens()).toEqual(['Home', 'NoInternet']);
    expect(success).not.toHaveBeenCalled();
    await retry();
    expect(calls.map(({ call }) => call.slice('POST /api/home'.length))).toEqual([
      '',
      '/7/a',
      '/7/a',
      '/7/a',
      '/7/b',
      '/7/b',
    ]);
    expect(success).toHaveBeenCalledExactlyOnceWith({ id: 7 });
    expect(screens()).toEqual(['Home']);
    // Nothing is waiting any more, so this retry sends nothing and the count stays at six.
    await retry();
    expect(calls).toHaveLength(6);
  });

  it('retries two chains separately, and closes its screen when both have succeeded', async () => {
    // Home is lost once and the request twice, so the first retry settles only one of the two
    // chains.
    const calls = serve({
      'POST /api/home': ['offline', { body: { id: 1 } }],
      'POST /api/request': ['offline', 'offline', { body: { id: 2 } }],
      'GET /api/quick': {},
    });
    const home = callbacks();
    const request = callbacks();
    await Promise.all([
      store.dispatch(mainLayer.httpRequest('/api/home', 'post', home)),
      store.dispatch(mainLayer.httpRequest('/api/request', 'post', request)),
    ]);
    // A successful call from elsewhere must not close the screen while two chains still wait.
    await store.dispatch(mainLayer.httpRequest('/api/quick', 'get'));
    expect(screens()).toEqual(['Home', 'NoInternet']);
    await retry();
    // Home has been saved by now, but its callback is held back until the other chain has ended as
    // well. Run earlier, it could navigate while the screen for the retry is still needed.
    expect(home.success).not.toHaveBeenCalled();
    expect(screens()).toEqual(['Home', 'NoInternet']);
    await retry();
    expect(home.success).toHaveBeenCalledExactlyOnceWith({ id: 1 });
    expect(request.success).toHaveBeenCalledExactlyOnceWith({ id: 2 });
    expect(screens()).toEqual(['Home']);
    // The first attempt and one retry: a chain that has succeeded is not sent again with those
    // still waiting.
    expect(calls.filter(({ call }) => call === 'POST /api/home')).toHaveLength(2);
  });

  it('closes its screen when the server refuses the retried call', async () => {
    serve({ 'POST /api/home': ['offline', { status: 422, body: { message: 'تکراری' } }] });
    const { success, failure } = callbacks();
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post', { success, failure }));
    await retry();
    expect(message()).toBe('تکراری');
    // The lost connection has called `failure` before, with null, so only the last call counts
    // here. This layer passes the whole answer with its status, while the explore layer passes
    // just the data.
    expect(failure).toHaveBeenLastCalledWith(expect.objectContaining({ status: 422 }), expect.anything());
    expect(success).not.toHaveBeenCalled();
    expect(screens()).toEqual(['Home']);
  });

  it('opens its screen again when a 401 has led home while another call still has to be retried', async () => {
    const { callFailedHttpRequests, httpRequest } = mainLayer;
    // In the retry, the 401 leads home and so closes the screen, while the other call is still
    // silent. When that one reaches the time limit it is kept for another retry, so the screen has
    // to come back. Its third reply then succeeds.
    serve({ 'POST /api/home': ['offline', 'silent', {}], 'POST /api/request': ['offline', { status: 401 }] });
    const home = callbacks();
    await store.dispatch(httpRequest('/api/home', 'post', home));
    await store.dispatch(httpRequest('/api/request', 'post'));
    vi.useFakeTimers();
    const replay = store.dispatch(callFailedHttpRequests());
    await vi.advanceTimersByTimeAsync(TIME_LIMIT);
    await replay;
    expect(screens()).toEqual(['Home', 'NoInternet']);
    await retry();
    expect(home.success).toHaveBeenCalledTimes(1);
    expect(screens()).toEqual(['Home']);
  });

  it('does not retry a save again after a time-out, since it may have been stored, and tells the user', async () => {
    serve({ 'POST /api/home': ['offline', 'silent'] });
    // The `timeoutText` marks a change that must not be sent twice blindly. After the time-out the
    // chain is dropped, the screen closes and this text asks the user to look for themselves; the
    // call in the test above has no such text and keeps waiting.
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post', {}, undefined, { timeoutText: 'ببینید' }));
    vi.useFakeTimers();
    const replay = retry();
    await vi.advanceTimersByTimeAsync(TIME_LIMIT);
    await replay;
    expect([screens(), message()]).toEqual([['Home'], 'ببینید']);
  });

  it('does not retry a call again when the answer had a good status but was cut short', async () => {
    // A good status means that the server has accepted the call, so sending it once more could
    // store the change twice. The chain is given up with the ordinary connection message.
    serve({ 'POST /api/home': ['offline', 'cut'] });
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post'));
    await retry();
    expect([screens(), message()]).toEqual([['Home'], InterfaceDictionary.connection_error.fa]);
  });

  it('drops the answer of a call that was aborted while another chain still had to be retried', async () => {
    serve({ 'GET /api/list': ['offline', {}], 'POST /api/home': ['offline', 'offline', {}] });
    const { success } = callbacks();
    const question = new AbortController();
    await store.dispatch(
      mainLayer.httpRequest('/api/list', 'get', { success }, undefined, { signal: question.signal }),
    );
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post'));
    await retry();
    // The list has its answer since the first retry, but it is held back because home was lost
    // again. The abort falls into that gap, so the signal must be checked once more before the
    // callback runs.
    question.abort();
    await retry();
    expect(screens()).toEqual(['Home']);
    expect(success).not.toHaveBeenCalled();
  });

  it('drops the answer of a call whose user is signed out during the retry', async () => {
    serve({ 'POST /api/home': ['offline', {}], 'POST /api/request': ['offline', { status: 401 }] });
    signIn();
    const { success } = callbacks();
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post', { success }));
    await store.dispatch(mainLayer.httpRequest('/api/request', 'post'));
    // Home succeeds in this retry, then the 401 to the second call signs the user out. The held
    // answer belongs to a token that is no longer current and must not reach the callback.
    await retry();
    expect(store.getState().auth.user).toBeNull();
    expect(success).not.toHaveBeenCalled();
    expect(screens()).toEqual(['Home']);
  });

  it("sends a guest's call again as the user who has signed in since", async () => {
    const calls = serve({ 'POST /api/home': ['offline', {}] });
    const { success } = callbacks();
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post', { success }));
    // The chain was kept without a token, so `sendChain` takes the current one when it is sent
    // again. A chain that already has a token keeps it, and ends if that user leaves.
    signIn();
    await retry();
    expect(calls.map(({ headers }) => headers.Authorization)).toEqual([guest, 'Bearer token of the user']);
    expect(success).toHaveBeenCalledTimes(1);
  });

  it('sends once when retry is pressed twice', async () => {
    const calls = serve({ 'POST /api/home': ['offline', {}] });
    await store.dispatch(mainLayer.httpRequest('/api/home', 'post'));
    // Both retries start before either has an answer. Two calls in all, the lost one and a single
    // repetition, show that the second press sends nothing.
    await Promise.all([retry(), retry()]);
    expect(calls).toHaveLength(2);
  });
});

it('aborts a map search when the next one begins, even if another call has ended in between', async () => {
  // The first search never gets an answer, so nothing but the abort can end it.
  serve({ 'POST /api/advertisement/map-filter': ['silent', {}], 'GET /api/x': {} });
  const search = (answers: ReturnType<typeof callbacks>) =>
    store.dispatch(mainLayer.httpRequest('api/advertisement/map-filter?with_banner=1', 'post', answers));
  const older = callbacks();
  const newer = callbacks();
  const first = search(older);
  // This call starts and ends while the search is open. Its end must not clear away what is needed
  // to abort the search.
  await store.dispatch(mainLayer.httpRequest('/api/x', 'get'));
  await search(newer);
  // A cancelled call runs neither callback and shows no message, so the older search can't
  // overwrite the results of the newer one.
  expect(await first).toBe('cancelled');
  expect(older.success).not.toHaveBeenCalled();
  expect(older.failure).not.toHaveBeenCalled();
  expect(newer.success).toHaveBeenCalledTimes(1);
  expect(message()).toBeNull();
});

describe('a call of the explore layer', () => {
  it.each([
    [
      { page: 2, filter: { type: [1, 3] }, q: 'a b' },
      'page=2&filter%5Btype%5D%5B0%5D=1&filter%5Btype%5D%5B1%5D=3&q=a%20b',
    ],
    [{ a: 1, b: {}, c: null }, 'a=1&&c=null'],
  ])('writes %o into the query', (record, query) => {
    expect(exploreLayer.serializeUrlSearchParams(record)).toBe(query);
  });

  it('appends its query with a second question mark when the path has one already', async () => {
    const calls = serve({ 'GET /api/x': {} });
    await store.dispatch(exploreLayer.httpRequest('/api/x?a=1', 'get', {}, { params: { page: 2 } }));
    expect(calls[0].query).toBe('?a=1?page=2');
  });

  it('sends null as its body by default, and no body for an empty record or a GET', async () => {
    const calls = serve({ 'POST /api/x': {}, 'GET /api/x': {} });
    await store.dispatch(exploreLayer.httpRequest('/api/x', 'post'));
    await store.dispatch(exploreLayer.httpRequest('/api/x', 'post', {}, { body: {} }));
    await store.dispatch(exploreLayer.httpRequest('/api/x', 'get', {}, { body: { a: 1 } }));
    // Only the first call sends a body, the text "null" from the layer's default. The GET drops
    // its record, although it isn't empty.
    expect(calls.map(({ body }) => body)).toEqual(['null', undefined, undefined]);
  });

  const broken = 'ارتباط شما با سرور دچار مشکل شده است';
  // Each row gives a call, its status and the alert, or null for none. The 404 has a text of its
  // own only for a GET of an advertisement, and a 422 is left to the caller.
  it.each([
    ['POST /api/agency/filter', 404, broken],
    ['GET /api/advertisement/5', 404, 'آدرس مورد نظر یافت نشد.'],
    ['GET /api/x', 500, broken],
    ['GET /api/x', 418, "Something went wrong, That's all we know. This will be automatically reported."],
    ['POST /api/x', 422, null],
  ])('%s answered with %i shows an alert at most, and stays on the screen', async (call, status, text) => {
    serve({ [call]: { status, body: { message: 'x' } } });
    signIn();
    store.dispatch(createNavigate('Messages'));
    const [method, path] = call.split(' ');
    const { failure } = callbacks();
    await store.dispatch(exploreLayer.httpRequest(path, method, { failure }));
    expect(failure).toHaveBeenCalledExactlyOnceWith({ message: 'x' }, expect.anything());
    // Comparing the whole list of calls proves both that the text is right and that no second
    // alert follows.
    expect(vi.mocked(showAlert).mock.calls).toEqual(text ? [[text]] : []);
    expect(message()).toBeNull();
    expect(screens()).toEqual(['Home', 'Messages']);
    expect(store.getState().auth.accessToken).not.toBeNull();
  });
});
