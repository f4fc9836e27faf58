import { openMarketplace } from '../../server/testing';
import { fetchUserDataRequest } from '../account/requests';
import { createStore } from '../app/store';
import { loginWithPhoneNumberTypes } from '../core/session/actions';
import { connect, type Server } from './marketplace';

export type Store = ReturnType<typeof createStore>;

/** The names of the routes on the stack, from the bottom. */
export const screensOf = (store: Store) => store.getState().nav.routes.map((route) => route.routeName);

interface SessionOptions {
  /** A marketplace of its own, for a test whose changes would disturb the others of its file. */
  isFresh?: boolean;
}

/** The app of a guest who has just installed it: its store, and the marketplace that it talks to. */
export function startSession({ isFresh }: SessionOptions = {}) {
  const server = connect(isFresh ? openMarketplace() : undefined);
  const store = createStore();
  return {
    store,
    server,
    screens: () => screensOf(store),
    /** The text of the global message, while it is shown. */
    message: () => (store.getState().globalModal.isVisible ? store.getState().globalModal.text : null),
  };
}

export type Session = ReturnType<typeof startSession>;

/** Signs in as one of the demo accounts, by the number at the end of its phone number. */
export async function signInAs(
  account: number,
  { store, server }: { store: Store; server: Server },
  { leadsHome = true } = {},
) {
  const { body } = await server.askForToken(`0912000${String(account).padStart(4, '0')}`, 'varno123', 'phone_password');
  store.dispatch(loginWithPhoneNumberTypes.success(body));
  await store.dispatch(fetchUserDataRequest(true, leadsHome));
}

/** The app of somebody who is signed in. */
export async function signIn(account: number, options?: SessionOptions): Promise<Session> {
  const session = startSession(options);
  await signInAs(account, session);
  return session;
}
