import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { vi } from 'vitest';
import { openMarketplace } from '../../server/testing';
import { createStore } from '../app/store';
import { LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../core/accountTypes';
import { createNavigate } from '../core/navigation';
import type { RouteName } from '../core/routes';
import { ScreenProvider } from '../core/screen';
import { useAppSelector } from '../core/store';
import { fetchUserDataRequest } from './requests';

/** One for all tests of a file: filling it takes a while. */
const { app, askForToken, lastCode } = openMarketplace();

export { lastCode };

/** The store of somebody who is signed in at the marketplace, which can be told to refuse. */
export async function signIn(account: number) {
  const server = { refusesWith: null as number | null };
  vi.stubGlobal('fetch', async (address: string, call: RequestInit) =>
    server.refusesWith
      ? new Response('{"message":"نشد"}', { status: server.refusesWith })
      : app.request(address, { ...call, signal: undefined }),
  );
  const store = createStore();
  const { body } = await askForToken(`0912000${String(account).padStart(4, '0')}`, 'varno123', 'phone_password');
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: body.access_token });
  await store.dispatch(fetchUserDataRequest());
  return { store, server, screens: () => store.getState().nav.routes.map((route) => route.routeName) };
}

type Store = ReturnType<typeof createStore>;

/** The screen of a route, for as long as it is on the stack. */
function Screen({ name, children }: { name: RouteName; children: ReactNode }) {
  const { routes, index } = useAppSelector((state) => state.nav);
  const place = routes.findIndex((route) => route.routeName === name);
  if (place < 0) return null;
  return (
    <ScreenProvider route={routes[place]} isOnTop={place === index}>
      {children}
    </ScreenProvider>
  );
}

/** Opens a screen of the stack and draws it alone. */
export function openScreen(store: Store, name: RouteName, screen: ReactNode) {
  if (name !== 'Home') store.dispatch(createNavigate(name as 'Messages'));
  return render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <Screen name={name}>{screen}</Screen>
      </Provider>
    </SafeAreaInsetsContext>,
  );
}
