/*
 * Computes the navigation state: a stack of routes, in which `Home` also holds its tabs and the
 * index of the one shown. `navReducer` deals with sign-out, drops actions that have no effect on
 * the stack, and leaves the others to `router`, which picks a helper by type. The helpers build
 * new arrays and never alter the given state. `showTab`, `goBack` and `close` return that same
 * state when there is nothing to do, so that nothing seems to have changed.
 */
import { BACK, CLOSE, NAVIGATE, type NavigationAction, RESET } from '../../core/navigation/actions';
import { type NavState, type Route, type RouteName, type TabName, tabNames } from '../../core/navigation/routes';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import { generateUniqId } from '../../core/uniqueId';
import { needsUser } from './needsUser';

const initialTab = tabNames.indexOf('Profile');

/**
 * A new key for each route lets the same screen occur twice in a stack. The tabs can use their
 * names as keys, since each occurs once in `Home`.
 */
const createRoute = (routeName: RouteName, params?: Route['params']): Route => ({
  key: generateUniqId(),
  routeName,
  ...(params && { params }),
  ...(routeName === 'Home' && {
    index: initialTab,
    routes: tabNames.map((tab) => ({ key: tab, routeName: tab })),
  }),
});

const stackOf = (routes: Route[], index = routes.length - 1): NavState => ({ index, routes });

const isTab = (name: string): name is TabName => (tabNames as readonly string[]).includes(name);

/**
 * Drops what lies above the last `Home` and keeps its key, so it stays mounted. Without a `Home`,
 * `place` is -1 and the slice is empty, so a new `Home` replaces the whole stack.
 */
function showTab(state: NavState, tab: number): NavState {
  const place = state.routes.findLastIndex((route) => route.routeName === 'Home');
  if (place === state.index && state.routes[place].index === tab) return state;
  const home = place < 0 ? createRoute('Home') : state.routes[place];
  return stackOf([...state.routes.slice(0, Math.max(place, 0)), { ...home, index: tab }]);
}

/**
 * Closes a screen together with those above it: place 2 of four leaves places 0 and 1. A null key
 * means the current screen. An unknown key gives -1 and the lowest screen 0, and both leave the
 * state alone.
 */
function goBack(state: NavState, key: string | null): NavState {
  const place = key === null ? state.index : state.routes.findIndex((route) => route.key === key);
  return place > 0 ? stackOf(state.routes.slice(0, place)) : state;
}

/**
 * Unlike `goBack`, this takes out only the matching screens and keeps those above them. The last
 * one left becomes the current one.
 */
function close(state: NavState, isClosed: (route: Route) => boolean): NavState {
  return state.routes.some(isClosed) ? stackOf(state.routes.filter((route) => !isClosed(route))) : state;
}

function router(state: NavState, action: NavigationAction): NavState {
  switch (action.type) {
    case NAVIGATE: {
      const { routeName } = action;
      return isTab(routeName)
        ? showTab(state, tabNames.indexOf(routeName))
        : stackOf([...state.routes, createRoute(routeName, action.params)]);
    }
    case BACK:
      return goBack(state, action.key);
    case CLOSE:
      return close(state, ({ key }) => key === action.key);
    case RESET: {
      const names = action.actions.map(({ routeName }) => routeName as RouteName);
      // If `Home` is the only screen, it stays mounted. Its profile tab loads the user, and a failure resets to `Home`:
      // mounted again, it would load the user again, without end.
      if (names.join() === 'Home' && state.routes.length === 1 && state.routes[0].routeName === 'Home') {
        return showTab(state, initialTab);
      }
      // These routes all get new keys, so even screens that were open before are mounted anew.
      // Only names are passed on, not params.
      return stackOf(
        names.map((name) => createRoute(name)),
        action.index,
      );
    }
    default:
      return state;
  }
}

const isNavigation = (action: Action): action is NavigationAction => action.type.startsWith('Navigation/');

export function navReducer(state: NavState = stackOf([createRoute('Home')]), action: Action): NavState {
  // Sign-out is not a navigation action, so it has to be handled before the check below returns.
  if (signedOut.match(action)) return close(state, needsUser);
  if (!isNavigation(action)) return state;
  // Only the names are compared, so params make no difference here. A tab never matches, because
  // the route on the stack is `Home`; `showTab` makes that check itself.
  const isOpen = action.type === NAVIGATE && action.routeName === state.routes.at(-1)?.routeName;
  return isOpen ? state : router(state, action);
}
