import { type ComponentType, lazy } from 'react';
import type { TabName } from '../core/routes';
import { UnbuiltScreen } from './UnbuiltScreen';

/** The screens of the tabs of `Home`, each loaded when it is first shown. */
const tabScreens: Partial<Record<TabName, ComponentType>> = {
  Profile: lazy(() => import('../account/profile/ProfileComponent')),
  ViewAdvertisements: lazy(() => import('../explore/ViewAdvertisements')),
};

export const tabScreenOf = (name: TabName) => tabScreens[name] ?? UnbuiltScreen;
