/*
 * Mounts the gate inside its boundary, with a real store and a fake server, and checks what a cold
 * start shows: the home screen, the update notice or the failed screen. The tabs, the push
 * handlers and the links are replaced, so that home is plain text and the starting link is known.
 * A test prepares the server and the store before it calls start, because the tasks of the start
 * run on mount.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createNavigationGoBack } from '../core/navigation/actions';
import { FETCH_USER_DATA_SUCCESS, LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../core/session/actionTypes';
import { showModal } from '../core/store/message';
import { restoreBranches } from '../core/store/persistence';
import { openLink } from '../platform/sharing/links';
import { buildNumber } from '../platform/shell/device';
import { serve } from '../testing/fakeServer';
import { renderWithStore } from '../testing/screens';
import { screensOf } from '../testing/session';
import { AppGateComponent } from './AppGateComponent';
import { ON_APP_VERSION_SUCCESS } from './appVersion';
import { RootBoundary } from './RootBoundary';
import { createStore } from './store';

// Throws when the store holds an active advertisement, which lets the last test break the app
// through its state alone. The store is read during rendering, so beforeEach has assigned it by
// then.
vi.mock('./navigation/HomeTabs', () => ({
  HomeTabs: () => {
    if (store.getState().r.advertisement.meta.active_advertisement) throw new Error('The saved state is broken');
    return 'home';
  },
}));
vi.mock('./push', () => ({ MountOneSignalHandlers: async () => {} }));
// The starting link is why the routes hold MyAdvertisements above Home soon after a start.
vi.mock('../platform/sharing/links', () => ({
  onOwnLink: () => () => {},
  startingLink: async () => 'https://host/fa/my-listings',
  forgetStartingLink: () => {},
  openLink: vi.fn(async () => true),
}));

const build = buildNumber();
/**
 * The arguments are distances from the running build: version(2, 1) puts the stable build two
 * ahead and the minimum one ahead, while version(1, 0) leaves the running build at the minimum.
 */
const version = (current: number, minimum: number) => ({
  current_stable_build_number: build + current,
  minimum_stable_build_number: build + minimum,
  download_address: 'https://host/app.apk',
});

let store: ReturnType<typeof createStore>;
const routes = () => screensOf(store);
const start = () =>
  renderWithStore(
    store,
    <RootBoundary>
      <AppGateComponent />
    </RootBoundary>,
  );
/**
 * A query gives null instead of throwing, so the absence of the notice can be tested too.
 */
const notice = () => screen.queryByRole('button', { name: 'به روز رسانی' });

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  store = createStore();
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

// The two flags say whether the notice appears and whether it has the button to postpone it.
// Missing build numbers make the comparison in updateLevel false, and a failed request leaves the
// version null, so neither shows a notice.
it.each([
  ['the newest build', { body: version(0, 0) }, false, false],
  ['a build with a minor update', { body: version(1, 0) }, true, true],
  ['a build that is too old', { body: version(2, 1) }, true, false],
  ['any build when the answer has no build numbers', { body: { download_address: 'https://host' } }, false, false],
  ['any build when the server fails', { status: 500 }, false, false],
])('%s', async (_, reply, asks, mayWait) => {
  serve({ 'GET /api/version/android': reply });
  start();
  expect(screen.getByText('home')).toBeTruthy();
  // The rows without a notice would also pass before the answer has arrived, so the checks wait
  // for it.
  await waitFor(() => expect(store.getState().httpRequest.isFetching).toBe(false));
  expect(notice() !== null).toBe(asks);
  expect(screen.queryByText('home') === null).toBe(asks);
  expect(screen.queryByRole('button', { name: 'بعدا' }) !== null).toBe(mayWait);
});

it('keeps the open screens during the notice, and does not follow the link again', async () => {
  serve({ 'GET /api/version/android': { body: version(1, 0) } });
  start();
  await waitFor(() => expect(routes()).toEqual(['Home', 'MyAdvertisements']));
  // Closes the screen that the link has opened. If the navigator followed the link again when it
  // is mounted after the notice, MyAdvertisements would be back at the end.
  act(() => store.dispatch(createNavigationGoBack()) as never);
  await userEvent.click(await screen.findByRole('button', { name: 'به روز رسانی' }));
  expect(openLink).toHaveBeenCalledWith('https://host/app.apk');
  await userEvent.click(screen.getByRole('button', { name: 'بعدا' }));
  expect(screen.getByText('home')).toBeTruthy();
  expect(routes()).toEqual(['Home']);
});

it('asks for an update once the stored user has been refreshed', async () => {
  const user = { id: 1, first_name: 'سارا', has_alerts: true };
  serve({ 'GET /api/version/android': 'silent', 'GET /api/user': { body: user } });
  store.dispatch({ type: ON_APP_VERSION_SUCCESS, data: version(1, 1) });
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'token' });
  // With a stored user the gate holds the notice back until a record with a later fetched_at
  // replaces this one, hence a date far in the past.
  store.dispatch({ type: FETCH_USER_DATA_SUCCESS, data: { id: 1, fetched_at: '2020-01-01 00:00:00' } });
  start();
  expect(notice()).toBeNull();
  await waitFor(() => expect(notice()).toBeTruthy());
  expect(store.getState().auth.user).toMatchObject(user);
});

it('the back button closes a message that was open at the start before it leaves a screen', async () => {
  serve({ 'GET /api/version/android': { body: version(0, 0) } });
  store.dispatch(showModal({ text: 'باز مانده' }));
  start();
  await waitFor(() => expect(routes()).toEqual(['Home', 'MyAdvertisements']));
  act(() => history.back());
  await waitFor(() => expect(store.getState().globalModal.isVisible).toBe(false));
  // The press must be used up by the message: the routes stay as they were.
  expect(routes()).toEqual(['Home', 'MyAdvertisements']);
});

it('restarts without the saved state if that breaks the app, and keeps the user signed in', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  serve({
    'GET /api/version/android': { body: version(0, 0) },
    'GET /api/user': { body: { id: 1, first_name: 'سارا' } },
  });
  const { auth, r } = store.getState();
  // This is the value that makes the replaced tabs throw.
  const advertisement = { ...r.advertisement, meta: { active_advertisement: { id: 1 } as never } };
  store.dispatch(restoreBranches({ auth: { ...auth, accessToken: 'token' }, r: { ...r, advertisement } }));
  start();
  await userEvent.click(await screen.findByRole('button', { name: 'تلاش مجدد' }));
  await screen.findByText('home');
  // The token has to survive the retry, since the gate fetches the user only when it finds one.
  await waitFor(() => expect(store.getState().auth).toMatchObject({ accessToken: 'token', user: { id: 1 } }));
});
