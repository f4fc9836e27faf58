import { type ComponentType, lazy } from 'react';
import type { RouteName } from '../core/routes';
import { HomeTabs } from './HomeTabs';
import { UnbuiltScreen } from './UnbuiltScreen';

/** The screens of the root stack, each loaded when it is first opened. */
const screens: Partial<Record<RouteName, ComponentType>> = {
  Home: HomeTabs,
  NoInternet: lazy(() => import('./NoInternetComponent')),
};

export const screenOf = (name: RouteName) => screens[name] ?? UnbuiltScreen;
