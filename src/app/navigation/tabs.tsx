import type { ComponentType } from 'react';
import type { TabName } from '../../core/navigation/routes';
import { loadable } from '../../kit/loading/loadable';
import { accountScreen, agentScreen, requestScreen, wizardScreen } from '../featureScreens';

const ProfileTab = accountScreen('ProfileComponent');
const OwnAgentProfile = agentScreen('OwnAgentProfile');

/** Only this address opens the first-generation search. It is read at the start, since the app changes it later. */
const isFirstGeneration = globalThis.location?.pathname === '/first';

/** The screens of the tabs of `Home`, each loaded when it is first shown. */
const tabScreens: Record<TabName, ComponentType> = {
  CreateAdvertisement: wizardScreen('LandingPageComponent'),
  Profile: () => <ProfileTab ownAgentProfile={<OwnAgentProfile />} />,
  RequestComponent: requestScreen('RequestComponent'),
  ViewAdvertisements: loadable(() =>
    isFirstGeneration
      ? import('../../first/AdvertisementViewTabsComponent')
      : import('../../explore/ViewAdvertisements'),
  ),
};

export const tabScreenOf = (name: TabName) => tabScreens[name];
