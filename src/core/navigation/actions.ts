import type { Thunk } from '../store/store';
import { type RouteName, type RouteParams, type TabName, wizardSteps } from './routes';

export const NAVIGATE = 'Navigation/NAVIGATE';
export const BACK = 'Navigation/BACK';
export const CLOSE = 'Navigation/CLOSE';
export const RESET = 'Navigation/RESET';

type NavigateArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [routeName: Name, params?: RouteParams[Name]]
  : [routeName: Name, params: RouteParams[Name]];

export type NavigateAction = {
  type: typeof NAVIGATE;
  routeName: RouteName | TabName;
  params?: RouteParams[RouteName];
};

/** Opens a screen on top of the stack. */
export const createNavigate = <Name extends RouteName>(...[routeName, params]: NavigateArguments<Name>) =>
  ({ type: NAVIGATE, routeName, params }) as NavigateAction;

/** Shows a tab of `Home`, and closes the screens above it. */
export const createNavigateToTab = (routeName: TabName): NavigateAction => ({ type: NAVIGATE, routeName });

/** Closes the top screen, or the one with the key and all above it. */
export const createNavigationGoBack = (key: string | null = null) => ({ type: BACK, key }) as const;

/** Closes the screen with the key, and leaves those above it. */
export const createNavigationClose = (key: string) => ({ type: CLOSE, key }) as const;

/** Closes every screen above the home tabs, and leaves those as they were. */
export const goBackToTabs = (): Thunk => (dispatch, getState) => {
  dispatch(createNavigationGoBack(getState().nav.routes[1]?.key));
};

/** Makes a new stack of the named screens, from bottom to top. */
export const createNavigationReset = (routeNames: RouteName | RouteName[], index = 0) =>
  ({
    type: RESET,
    index,
    actions: [routeNames].flat().map((routeName): NavigateAction => ({ type: NAVIGATE, routeName })),
  }) as const;

export const createNavigationResetToHome = () => createNavigationReset('Home');

/** Navigates to the home tabs, or only back to the topmost open step in which a home or a request is being written. */
export const leadHome = (): Thunk => (dispatch, getState) => {
  const { routes } = getState().nav;
  const step = routes.findLastIndex(({ routeName }) => wizardSteps.includes(routeName));
  if (step < 0) dispatch(createNavigationResetToHome());
  else if (routes[step + 1]) dispatch(createNavigationGoBack(routes[step + 1].key));
};

export type NavigationAction =
  | NavigateAction
  | ReturnType<typeof createNavigationClose>
  | ReturnType<typeof createNavigationGoBack>
  | ReturnType<typeof createNavigationReset>;
