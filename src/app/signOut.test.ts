/*
 * Checks what stays in the store and on the screen when a sign-in ends, by a sign-out or because
 * the server no longer knows the token. The tests sign in to a test server, load data as that
 * user, end the sign-in and compare what is left with what a guest would get. Expiry is played by
 * clearing the server's tokens while the app still holds its own, so the app learns of it only
 * from its next call. Several tests also change the server's records directly, to make a user's
 * view differ from a guest's.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { logoutRequest } from '../account/logout';
import { userAlertsRequest } from '../account/messages/requests';
import { fetchUserDataRequest } from '../account/requests';
import { openMyAdvertisements } from '../advertisement/lists/requests';
import { showAgain } from '../advertisement/profile/requests';
import { shownAdvertisement } from '../advertisement/reducer';
import { advertisementShowRequest, sendAdvertisementLikeRequest } from '../advertisement/requests';
import type { Advertisement } from '../advertisement/types';
import { indexAgencyAgentListRequest, requestLoadAgencyAdvertisements } from '../agency/lists/requests';
import { requestFetchAgency, showAgencyAgain } from '../agency/requests';
import type { Agency } from '../agency/types';
import {
  requestFetchAgentAction,
  requestLoadAgentAdvertisements,
  sendAgentReviewsIndexRequest,
} from '../agent/requests';
import { circleAround } from '../ar/geometry';
import { sendArAdvertisementsRequest, sendArAgenciesRequest } from '../ar/requests';
import { mainLayer } from '../core/http/mainLayer';
import { listOf, type OwnedList } from '../core/lists/ownedList';
import { pageAfter } from '../core/lists/pages';
import { createNavigate } from '../core/navigation/actions';
import { successLogoutAction } from '../core/session/signOut';
import type { StoreState, Thunk } from '../core/store/store';
import { setFetchUserReturnKey } from '../core/store/values';
import { sendAgencyFilterRequest } from '../explore/agencies/requests';
import { sendAgentFilterRequest } from '../explore/agents/requests';
import { sendFilterRequest } from '../explore/list/requests';
import {
  sendAgencyFilterRequest as searchFirstAgencies,
  sendAgentFilterRequest as searchFirstAgents,
} from '../first/agents/requests';
import { eventually } from '../testing/eventually';
import { type Session, signIn, signInAs } from '../testing/session';
import { apiVersionRequest } from './appVersion';
import { handleOpenURL } from './links';

afterEach(() => vi.unstubAllGlobals());

const tehran = { latitude: 35.79195, longitude: 51.43068 };

/** All single values inside a record, each with its path: "auth.user.email: demo8@varno.example". */
function leavesOf(value: unknown, path = ''): string[] {
  // Null counts as a single value and gives a leaf, while an empty list or record gives none. List
  // rows use their index as the key, as in `data.0.id: 7`.
  if (typeof value !== 'object' || value === null) return [`${path}: ${value}`];
  return Object.entries(value).flatMap(([key, field]) => leavesOf(field, path ? `${path}.${key}` : key));
}

// Fills as many branches as it can with data of the user, checks that they are filled, and then
// checks that the sign-out leaves none of it.
it('a sign-out removes all data of the user', async () => {
  const { store } = await signIn(8);
  // Taken before the sign-out, since the texts to search for must outlast the user in the store.
  const { user, accessToken } = store.getState().auth;
  await store.dispatch(sendFilterRequest());
  const home = store.getState().r.advertisement.api.filter.data.data.find((row) => 'id' in row)!;
  await store.dispatch(sendAdvertisementLikeRequest((home as { id: number }).id));
  await store.dispatch(userAlertsRequest());
  store.dispatch(openMyAdvertisements());
  // `openMyAdvertisements` is not awaited, so the test waits for the rows themselves; the next
  // line needs the first of them.
  await eventually(() => expect(store.getState().auth.advertisements.data).not.toEqual([]));
  await store.dispatch(advertisementShowRequest(store.getState().auth.advertisements.data[0].id));
  await store.dispatch(requestFetchAgency(user!.agent!.manage_agencies[0].id));

  // A leaf is personal if it marks a home as liked or seen, or if its value is the user's phone
  // number, email, surname or token. A mark that is false doesn't count.
  const isPersonal = (leaf: string) =>
    /is_(liked|seen): true$/.test(leaf) ||
    [user!.phone_number, user!.email, user!.surname, accessToken].some((text) => leaf.endsWith(`: ${text}`));
  // Cuts each personal leaf down to its first key, so `auth.user.email: …` becomes `auth`. The set
  // drops repeats and makes the order irrelevant.
  const branches = () =>
    new Set(
      leavesOf(store.getState())
        .filter(isPersonal)
        .map((leaf) => leaf.split('.')[0]),
    );
  // Without this check the empty set after the sign-out would prove nothing, since data that never
  // loaded would pass too. A branch that starts or stops holding personal data has to be added or
  // removed here.
  expect(branches()).toEqual(new Set(['auth', 'advertisement', 'agent', 'agency', 'apiClient', 'httpRequest', 'r']));
  await store.dispatch(logoutRequest());
  expect(branches()).toEqual(new Set());
});

// Each row has a name, a function that makes the request and a reader of its result. Readers that
// return a length make an empty list count as not there, since 0 is falsy.
it.each<[string, () => Thunk<unknown>, (app: Session) => unknown]>([
  ['the home of a link', () => handleOpenURL('https://host/fa/listing/1001'), (app) => app.screens()[1]],
  ['an agent', () => requestFetchAgentAction({ id: 2 }), ({ store }) => store.getState().agent.view.agent],
  ['an agency', () => requestFetchAgency(1), ({ store }) => store.getState().agency.view.agency],
  ['the search', sendFilterRequest, ({ store }) => store.getState().r.advertisement.api.filter.data.data.length],
  ['the search for agents', sendAgentFilterRequest, ({ store }) => store.getState().r.agent.view.agents.data.length],
  ['an agent of the first search', searchFirstAgents, ({ store }) => store.getState().agent.view.agents.data.length],
  [
    'an agency of the first search',
    searchFirstAgencies,
    ({ store }) => store.getState().agency.view.agencies.data.length,
  ],
  [
    'homes through the first camera',
    () => sendArAdvertisementsRequest({ shape: circleAround(tehran) }, { via: mainLayer }),
    ({ store }) => store.getState().augmented.advertisements.data.length,
  ],
  [
    'agencies through the first camera',
    () => sendArAgenciesRequest({ shape: circleAround(tehran) }, { via: mainLayer }),
    ({ store }) => store.getState().augmented.agencies.data.length,
  ],
  [
    'the newest copy of a home',
    () => showAgain({ id: 1001 } as Advertisement),
    ({ store }) => shownAdvertisement(store.getState())?.estate,
  ],
  [
    'the newest copy of an agency',
    () => showAgencyAgain({ id: 1 } as Agency),
    ({ store }) => store.getState().agency.view.agency?.name,
  ],
  ['the notice of an update', apiVersionRequest, ({ store }) => store.getState().app_gate.app_version],
])('a user whose sign-in has expired sees %s as a guest', async (_, ask, isThere) => {
  const app = await signIn(3);
  // Only the server forgets the token; the app goes on sending it until a call is refused.
  app.server.state.tokens.clear();
  // As at a cold start, the user is fetched at the same time, and either call may get its 401 first.
  app.store.dispatch(fetchUserDataRequest(false, false, { isQuiet: true }));
  // Neither call is awaited, so both are under way together.
  app.store.dispatch(ask());
  await eventually(() => expect(isThere(app)).toBeTruthy());
  // The data alone isn't enough: the user must also be gone from the store, and the message must
  // ask them to sign in.
  expect([app.store.getState().auth.user, app.message()]).toEqual([null, 'لطفا ابتدا وارد حساب کاربری خود شوید.']);
});

// Each row loads one page of a list and picks that list from the state. The first page is loaded
// as the user, and the second with an expired token.
it.each<[string, (page: number) => Thunk<unknown>, (state: StoreState) => OwnedList<unknown, unknown>]>([
  [
    'the homes of an agency',
    (page) => requestLoadAgencyAdvertisements(1, { page }),
    ({ agency }) => agency.view.advertisements,
  ],
  ['the agents of an agency', (page) => indexAgencyAgentListRequest(1, { page }), ({ agent }) => agent.view.agentsList],
  [
    'the homes of an agent',
    (page) => requestLoadAgentAdvertisements(275, { page }),
    ({ agent }) => agent.view.advertisements,
  ],
  ['the reviews of an agent', (page) => sendAgentReviewsIndexRequest(2, { page }), ({ agent }) => agent.view.reviews],
])('when the sign-in expires with a later page, %s go on as guests see them', async (_, load, listIn) => {
  const { store, server } = await signIn(3, { isFresh: true });
  // User 3 likes every home and suggests every agent, so rows loaded for this user differ from
  // those a guest gets. Rows left over from the first page would then show up in the last
  // comparison.
  for (const { liked_by } of server.state.advertisements.values()) liked_by.add(3);
  for (const { suggested_by } of server.state.agents.values()) suggested_by.add(3);
  await store.dispatch(load(1));
  server.state.tokens.clear();
  await store.dispatch(load(2));
  // Keeps the list as it is now; the loads below put a new one in the store and leave this one as
  // it was.
  const list = listIn(store.getState());
  expect([store.getState().auth.user, list.isLoading, list.hasFailed]).toEqual([null, false, false]);

  // Loads both pages again, now as a guest, to get the list that the interrupted one must equal.
  await store.dispatch(load(1));
  await store.dispatch(load(2));
  expect(list.data).toEqual(listIn(store.getState()).data);
});

// Here the list holds a home that its agent sees and guests don't, so it can't simply go on after
// the expiry: it ends empty and failed, and the next load starts over.
it('a signed-out agent can load their homes again from the start, as guests see them', async () => {
  const { store, server } = await signIn(5, { isFresh: true });
  const list = () => listOf(store.getState().agent.view.advertisements, 1);
  const load = (page?: number) => store.dispatch(requestLoadAgentAdvertisements(1, { page }));
  await load();
  const { id } = list().data[0];
  // Changed on the server only, so the load that follows has to bring the new status. It also
  // shows that the agent still gets an expired home.
  server.state.advertisements.get(id)!.status = 'EXPIRED';
  await load();
  expect(list().data[0]).toMatchObject({ id, status: 'EXPIRED' });

  server.state.tokens.clear();
  await load(2);
  expect(list()).toMatchObject({ isLoading: false, hasFailed: true, data: [] });
  // `pageAfter` takes the page from the emptied list, as a retry would.
  await load(pageAfter(list()));
  // Comparing with seven `LIVE` entries checks both the number of homes and that the expired one
  // is not among them.
  expect(list().data.map((home) => home.status)).toEqual(Array(7).fill('LIVE'));
});

it("a sign-out removes the user's recommendations from the search for agents and agencies", async () => {
  const { store, server } = await signIn(3, { isFresh: true });
  for (const { suggested_by } of server.state.agents.values()) suggested_by.add(3);
  for (const { suggested_by } of server.state.agencies.values()) suggested_by.add(3);
  await store.dispatch(sendAgentFilterRequest());
  await store.dispatch(sendAgencyFilterRequest());
  // Answers for agents first and agencies second; one suggested row is enough for true.
  const recommended = () => {
    const { agent, agency } = store.getState().r;
    return [agent.view.agents, agency.view.list].map(({ data }) => data.some((row) => row.is_suggested));
  };
  expect(recommended()).toEqual([true, true]);
  // Dispatches the end of the session itself, without a request, so the result can be read at
  // once.
  store.dispatch(successLogoutAction());
  expect(recommended()).toEqual([false, false]);
});

// The last column tells whether another account may go on with the step. A new home or request
// belongs to nobody yet, while a published or edited one belongs to the user who had it open.
it.each([
  ['a new home', createNavigate('AddAdvertisementSixthStep'), true],
  ['a new request', createNavigate('RequestSeventhStep'), true],
  ['the pictures of a home just published', createNavigate('AdvertisementSeventhStep'), false],
  ['the edit of a home', createNavigate('AddAdvertisementSixthStep', { shouldUpdate: true }), false],
  ['the edit of a request', createNavigate('RequestSixthStep', { shouldUpdate: true }), false],
])('after an expired sign-in the same user keeps %s, and others only if it is new', async (_, step, isForAnybody) => {
  const session = await signIn(3);
  const { dispatch, getState } = session.store;
  // Ends the sign-in without leaving the screen, then signs in through `QuickLogin`. The key is
  // read after the navigation, because only then is the last route the login screen.
  const expireAndSignIn = async (account: number) => {
    dispatch(successLogoutAction({ staysOnScreen: true }));
    dispatch(createNavigate('QuickLogin'));
    dispatch(setFetchUserReturnKey(getState().nav.routes.at(-1)!.key));
    await signInAs(account, session);
    return session.screens();
  };
  dispatch(step);
  expect(await expireAndSignIn(3)).toEqual(['Home', step.routeName]);
  // Runs in the same session after the first return, so the step is still open when account 2
  // signs in. It stays for a new record; otherwise only `Home` is left.
  expect(await expireAndSignIn(2)).toEqual(isForAnybody ? ['Home', step.routeName] : ['Home']);
});
