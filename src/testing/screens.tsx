import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { GlobalModalComponent } from '../app/GlobalModalComponent';
import { screenOf } from '../app/screens';
import { createNavigate } from '../core/navigation/actions';
import type { RouteName } from '../core/navigation/routes';
import { ScreenProvider } from '../core/navigation/screen';
import { useAppSelector } from '../core/store/store';
import type { Store } from './session';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Renders a component with what the root of the app provides. */
export const renderWithStore = (store: Store, component: ReactNode) =>
  render(component, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={insets}>
        <Provider store={store}>{children}</Provider>
      </SafeAreaInsetsContext>
    ),
  });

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

/** Opens a route and renders this one component as its screen. */
export function openScreen(store: Store, name: RouteName, component: ReactNode) {
  if (name !== 'Home') store.dispatch(createNavigate(name as 'Messages'));
  return renderWithStore(store, <Screen name={name}>{component}</Screen>);
}

function Stack({ home }: { home: ReactNode }) {
  const { routes, index } = useAppSelector((state) => state.nav);
  return routes.map((route, place) => {
    const RouteScreen = screenOf(route.routeName);
    const isOnTop = place === index;
    return (
      <div key={route.key} aria-hidden={!isOnTop} style={{ display: isOnTop ? undefined : 'none' }}>
        <ScreenProvider route={route} isOnTop={isOnTop}>
          {route.routeName === 'Home' ? home : <RouteScreen />}
        </ScreenProvider>
      </div>
    );
  });
}

/** Renders the stack of screens and the global message. `home` is rendered in place of the tabs. */
export const renderStack = (store: Store, home: ReactNode = null) =>
  renderWithStore(
    store,
    <>
      <GlobalModalComponent />
      <Stack home={home} />
    </>,
  );

/** Presses the control with this name, once it is there. */
export const press = async (name: string | RegExp, role = 'button') =>
  userEvent.click(await screen.findByRole(role, { name }));

/** Double-taps a control. The time that `between` waits for the effect of the first tap doesn't count. */
export async function doubleTap(control: Element, between: () => Promise<unknown>) {
  fireEvent.click(control, { detail: 1 });
  await between();
  fireEvent.click(control, { detail: 2 });
}

/** Presses these words on the topmost page. Beside long lists that is many times quicker than a search by role. */
export const pressText = async (text: string | RegExp) => userEvent.click((await screen.findAllByText(text)).at(-1)!);

/** Turns the right-to-left carousel with this name on by so many cards, once it is there. */
export async function swipe(name: string, cards = 1) {
  const carousel = await screen.findByRole('group', { name });
  for (let card = 0; card < cards; card++) fireEvent.keyDown(carousel, { key: 'ArrowLeft' });
}

/** The text of a card in one line, with the accessible names of the parts that have no text. */
export function textOf(card: Element): string {
  if (card.ariaHidden === 'true') return '';
  const texts = [...card.childNodes].map((child) => (child instanceof Element ? textOf(child) : child.textContent));
  return (texts.join(' ').trim() || card.getAttribute('aria-label') || '').replace(/\s+/g, ' ');
}
