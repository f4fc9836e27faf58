/*
 * Maps each route name of the root stack to the component that shows it, and `screenOf` is the way
 * to look one up. Most entries wrap a dynamic import, directly or through the helper of a feature,
 * so the code of a screen is fetched apart from the first script. The components are made once,
 * when this module runs. They must not be made during a render, since React takes a new component
 * for a different one and would mount the screen again, losing its state. The `Record` type makes
 * the compiler reject a route name without an entry.
 */
import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/routes';
import { loadable } from '../kit/loading/loadable';
import { accountScreen, agencyScreen, agentScreen, paymentScreen, requestScreen, wizardScreen } from './featureScreens';
import NoInternetComponent from './NoInternetComponent';
import { HomeTabs } from './navigation/HomeTabs';

/**
 * Shared by the routes `CreateAgentSelectRegion` and `SelectRegionsTab`, which show the same
 * screen under two names. The names still matter elsewhere, since the navigation reducer compares
 * them to tell whether a screen is already on top.
 */
const AgentRegions = agentScreen('SelectRegionsTab');
/**
 * Also serves two routes, `AgentAgencyList` and `SelectAgentAgencyTab`, with a single loadable
 * component.
 */
const AgentAgencyTabs = loadable(() => import('../first/agents/AgentAgencyTabsComponent'));
/**
 * Kept in a constant because it is used twice: its own route renders it, and the loader of
 * `AdvertisementProfile` preloads it. Both have to use the same loadable component, so that the
 * preload benefits the one that is later shown.
 */
const Gallery = loadable(() => import('../advertisement/profile/gallery/ProfileImageGalleryComponent'));

/** The screens of the root stack, each loaded when it is first opened. */
const screens: Record<RouteName, ComponentType> = {
  Home: HomeTabs,
  // In the first script, since it can't be loaded without a connection. Its module runs when it is first shown.
  NoInternet: () => <NoInternetComponent />,
  Augmented: loadable(() => import('../first/ar/Augmented')),
  NativeAugmented: loadable(() => import('../first/ar/NativeAugmented')),
  AgentAgencyList: AgentAgencyTabs,
  SelectAgentAgencyTab: AgentAgencyTabs,
  AgentFilter: loadable(() => import('../first/agents/AgentFilterComponent')),
  AdvertisementViewFilters: loadable(() => import('../first/filters/FiltersComponent')),
  SignUpFirstStep: accountScreen('SignUpFirstStep'),
  ValidationSignInSignUp: accountScreen('ValidationSignInSignUp'),
  LoginFirstStep: accountScreen('LoginFirstStep'),
  LoginSecondStep: accountScreen('LoginSecondStep'),
  LoginVerification: accountScreen('LoginVerification'),
  QuickLogin: accountScreen('QuickLogin'),
  ForgotPassword: accountScreen('ForgotPassword'),
  ResetPassword: accountScreen('ResetPassword'),
  UpdatePassword: accountScreen('UpdatePassword'),
  UpdateEmail: accountScreen('UpdateEmail'),
  VerifyUpdateEmail: accountScreen('VerifyUpdateEmail'),
  UpdatePhoneNumber: accountScreen('UpdatePhoneNumber'),
  VerifyUpdatePhoneNumber: accountScreen('VerifyUpdatePhoneNumber'),
  NormalUserHomeProfile: accountScreen('NormalUserHomeProfile'),
  NormalUserUpdate: accountScreen('NormalUserUpdate'),
  UserOptions: accountScreen('UserOptions'),
  Messages: accountScreen('Messages'),
  AdvertisementProfile: loadable(async () => {
    // The page is awaited first, so the gallery doesn't compete with it for the connection. If
    // this import fails, the error goes to `loadable` and no preload is started.
    const page = await import('../advertisement/profile/ProfileComponent');
    // The gallery is black, and would flash white while it loads.
    Gallery.preload().catch(() => {});
    // The preload is not awaited, so the profile appears without waiting for the gallery. Its
    // failure is swallowed above, since it must not count as a failure of this page or end as an
    // unhandled rejection. The module itself is returned, just as the other loaders give
    // `loadable` the result of their import.
    return page;
  }),
  AdvertisementProfileImageGallery: Gallery,
  AddAdvertisementSecondStep: wizardScreen('ChooseAdvertisementTypeComponent'),
  AddAdvertisementThirdStep: wizardScreen('ChooseEstateTypeComponent'),
  AddAdvertisementFourthStep: wizardScreen('ChooseApplicatinComponent'),
  AddAdvertisementFifthStep: wizardScreen('ChooseEstateLocationComponent'),
  AddAdvertisementSixthStep: wizardScreen('AdvertisementDetailsComponent'),
  AdvertisementSeventhStep: wizardScreen('ChooseAdvertisementPicturesComponent'),
  AdvertisementEighthStep: wizardScreen('ConfirmationComponent'),
  SearchCityAndRegionFirstStep: wizardScreen('SearchCityAndRegionFirstStep'),
  RequestSecondStep: requestScreen('RequestSecondStep'),
  RequestThirdStep: requestScreen('RequestThirdStep'),
  RequestFourthStep: requestScreen('RequestFourthStep'),
  RequestFifthStep: requestScreen('RequestFifthStep'),
  RequestSixthStep: requestScreen('RequestSixthStep'),
  RequestSeventhStep: requestScreen('RequestSeventhStep'),
  ReportProblem: loadable(() => import('../advertisement/profile/report/ReportProblem')),
  RequestStatistics: requestScreen('RequestStatistics'),
  RequestAdvertisements: requestScreen('RequestAdvertisements'),
  AgentsList: requestScreen('AgentsList'),
  RequestProfile: requestScreen('RequestProfile'),
  AgentRequestFilter: requestScreen('AgentRequestFilter'),
  MyAdvertisements: loadable(() => import('../advertisement/lists/MyAdvertisements')),
  LikedAdvertisements: loadable(() => import('../advertisement/lists/LikedAdvertisements')),
  AgentAdvertisementsList: loadable(() => import('../advertisement/lists/AgentAdvertisementsList')),
  AgentProfile: agentScreen('AgentProfile'),
  AgentReviewList: agentScreen('AgentReviewsListComponent'),
  AgentReviewShow: agentScreen('AgentReviewShowComponent'),
  CreateAgentForm: agentScreen('CreateAgentForm'),
  CreateAgentSelectCity: agentScreen('CreateAgentSelectCity'),
  CreateAgentSelectRegion: AgentRegions,
  SelectRegionsTab: AgentRegions,
  AgencyProfile: agencyScreen('AgencyProfile'),
  AgentList: agencyScreen('AgencyAgentListComponent'),
  AgencyAdvertisementList: agencyScreen('AgencyAdvertisementListComponent'),
  CreateAgencyForm: agencyScreen('CreateAgencyForm'),
  CreateAgencyAddress: agencyScreen('CreateAgencyAddress'),
  AgencyConfirmation: agencyScreen('AgencyConfirmation'),
  ManageAdvertisementProfile: loadable(() => import('../advertisement/manage/ManageAdvertisement')),
  Packages: paymentScreen('Packages'),
  AgentInvoice: paymentScreen('AgentInvoice'),
  RechargeBalance: paymentScreen('RechargeBalance'),
  Transactions: paymentScreen('Transactions'),
  Invoices: paymentScreen('Invoices'),
};

/**
 * Returns the same component for a name each time, so a caller may use it directly while
 * rendering. There is no fallback for unknown names: the parameter's type is what rules them out,
 * so a name that comes from outside, such as from a link, has to be checked before it gets here.
 */
export const screenOf = (name: RouteName) => screens[name];
