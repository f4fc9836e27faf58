import type { NavState, RouteName } from './routes';

type WithStack = { nav: NavState };

export const topRoute = ({ nav }: WithStack) => nav.routes[nav.index];

/** Whether the screen with this key is still on the stack. */
export const isRouteOpen = ({ nav }: WithStack, key: string) => nav.routes.some((route) => route.key === key);

/** The lowest screen of this name on the stack. */
export const findRoute = ({ nav }: WithStack, name: RouteName) => nav.routes.find((route) => route.routeName === name);

/** The key of the highest screen that has one of these names. */
export const topmostKey = ({ nav }: WithStack, ...names: RouteName[]) =>
  nav.routes.findLast((route) => names.includes(route.routeName))?.key;
