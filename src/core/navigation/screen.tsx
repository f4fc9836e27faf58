import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useRef } from 'react';
import { Provider } from 'react-redux';
import { onBackButton } from '../../platform/shell/backButton';
import { useLatest } from '../../platform/useLatest';
import { useAppStore } from '../store/store';
import { type Draft, storeOfDraft } from './drafts';
import type { Route, RouteName } from './routes';

interface ScreenState {
  route: Route;
  isOnTop: boolean;
}

const ScreenContext = createContext<ScreenState | null>(null);

function DraftProvider({ draft, children }: PropsWithChildren<{ draft: Draft }>) {
  const store = useAppStore();
  const ownStore = useMemo(() => ({ ...store, ...storeOfDraft(store, draft) }), [store, draft]);
  return <Provider store={ownStore}>{children}</Provider>;
}

/** Provides a screen with its route, and with whether it is on top of the stack. */
export function ScreenProvider({ route, isOnTop, children }: PropsWithChildren<ScreenState>) {
  return (
    <ScreenContext value={{ route, isOnTop }}>
      {route.draft ? <DraftProvider draft={route.draft}>{children}</DraftProvider> : children}
    </ScreenContext>
  );
}

function useScreenState(): ScreenState {
  const state = useContext(ScreenContext);
  if (!state) throw new Error('Only a screen of the root stack has a route');
  return state;
}

/** The route of the screen that calls it: its key, and the params it was opened with. */
export const useRoute = <Name extends RouteName>() => useScreenState().route as Route<Name>;

/** False while another screen covers this one. */
export const useIsOnTop = () => useScreenState().isOnTop;

/** Runs the handler each time the screen is on top again because those above it were closed. Not when it opens. */
export function useOnTopAgain(handler: () => void): void {
  const isOnTop = useIsOnTop();
  const wasOnTop = useRef(isOnTop);
  const newest = useLatest(handler);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) newest.current();
    wasOnTop.current = isOnTop;
  }, [isOnTop, newest]);
}

/** Handles the phone's back button while the screen is on top. The handler returns whether it has handled the press. */
export function useBackButton(handler: () => boolean): void {
  const isOnTop = useIsOnTop();
  const newest = useLatest(() => isOnTop && handler());
  // Registered only once, so that the handlers of dialogs that open later run first.
  useEffect(() => onBackButton(() => newest.current()), [newest]);
}
