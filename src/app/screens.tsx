import type { ComponentType } from 'react';
import type { RouteName } from '../core/navigation/routes';
import { loadable } from '../kit/loading/loadable';
import { HomeTabs } from './HomeTabs';
import NoInternetComponent from './NoInternetComponent';

const AgentRegions = loadable(() => import('../agent/form/SelectRegionsTab'));
const AgentAgencyTabs = loadable(() => import('../first/agents/AgentAgencyTabsComponent'));
const Gallery = loadable(() => import('../advertisement/profile/gallery/ProfileImageGalleryComponent'));

/** The screens of the root stack, each loaded when it is first opened. */
const screens: Record<RouteName, ComponentType> = {
  Home: HomeTabs,
  // It can't be fetched any more when it is needed, so its code is here; but it runs only then.
  NoInternet: () => <NoInternetComponent />,
  Augmented: loadable(() => import('../first/ar/Augmented')),
  NativeAugmented: loadable(() => import('../first/ar/NativeAugmented')),
  AgentAgencyList: AgentAgencyTabs,
  SelectAgentAgencyTab: AgentAgencyTabs,
  AgentFilter: loadable(() => import('../first/agents/AgentFilterComponent')),
  AdvertisementViewFilters: loadable(() => import('../first/filters/FiltersComponent')),
  SignUpFirstStep: loadable(() => import('../account/signUp/SignUpFirstStep')),
  ValidationSignInSignUp: loadable(() => import('../account/signUp/ValidationSignInSignUp')),
  LoginFirstStep: loadable(() => import('../account/login/LoginFirstStep')),
  LoginSecondStep: loadable(() => import('../account/login/LoginSecondStep')),
  LoginVerification: loadable(() => import('../account/login/LoginVerification')),
  QuickLogin: loadable(() => import('../account/landing/QuickLogin')),
  ForgotPassword: loadable(() => import('../account/password/ForgotPassword')),
  ResetPassword: loadable(() => import('../account/password/ResetPassword')),
  UpdatePassword: loadable(() => import('../account/password/UpdatePassword')),
  UpdateEmail: loadable(() => import('../account/credentials/UpdateEmail')),
  VerifyUpdateEmail: loadable(() => import('../account/credentials/VerifyUpdateEmail')),
  UpdatePhoneNumber: loadable(() => import('../account/credentials/UpdatePhoneNumber')),
  VerifyUpdatePhoneNumber: loadable(() => import('../account/credentials/VerifyUpdatePhoneNumber')),
  NormalUserHomeProfile: loadable(() => import('../account/profile/NormalUserHomeProfile')),
  NormalUserUpdate: loadable(() => import('../account/profile/NormalUserUpdate')),
  UserOptions: loadable(() => import('../account/options/UserOptions')),
  Messages: loadable(() => import('../account/messages/Messages')),
  AdvertisementProfile: loadable(async () => {
    const page = await import('../advertisement/profile/ProfileComponent');
    // It is black: a white screen before it would be a flash.
    Gallery.preload().catch(() => {});
    return page;
  }),
  AdvertisementProfileImageGallery: Gallery,
  AddAdvertisementSecondStep: loadable(() => import('../wizard/steps/ChooseAdvertisementTypeComponent')),
  AddAdvertisementThirdStep: loadable(() => import('../wizard/steps/ChooseEstateTypeComponent')),
  AddAdvertisementFourthStep: loadable(() => import('../wizard/steps/ChooseApplicatinComponent')),
  AddAdvertisementFifthStep: loadable(() => import('../wizard/location/ChooseEstateLocationComponent')),
  AddAdvertisementSixthStep: loadable(() => import('../wizard/details/AdvertisementDetailsComponent')),
  AdvertisementSeventhStep: loadable(() => import('../wizard/pictures/ChooseAdvertisementPicturesComponent')),
  AdvertisementEighthStep: loadable(() => import('../wizard/steps/ConfirmationComponent')),
  SearchCityAndRegionFirstStep: loadable(() => import('../wizard/city/SearchCityAndRegionFirstStep')),
  RequestSecondStep: loadable(() => import('../request/form/steps/RequestSecondStep')),
  RequestThirdStep: loadable(() => import('../request/form/steps/RequestThirdStep')),
  RequestFourthStep: loadable(() => import('../request/form/steps/RequestFourthStep')),
  RequestFifthStep: loadable(() => import('../request/form/steps/RequestFifthStep')),
  RequestSixthStep: loadable(() => import('../request/form/steps/RequestSixthStep')),
  RequestSeventhStep: loadable(() => import('../request/form/steps/RequestSeventhStep')),
  ReportProblem: loadable(() => import('../advertisement/profile/report/ReportProblem')),
  RequestStatistics: loadable(() => import('../request/statistics/RequestStatistics')),
  RequestAdvertisements: loadable(() => import('../request/matches/RequestAdvertisements')),
  AgentsList: loadable(() => import('../request/statistics/AgentsList')),
  RequestProfile: loadable(() => import('../request/profile/RequestProfile')),
  AgentRequestFilter: loadable(() => import('../request/matching/AgentRequestFilter')),
  MyAdvertisements: loadable(() => import('../advertisement/lists/MyAdvertisements')),
  LikedAdvertisements: loadable(() => import('../advertisement/lists/LikedAdvertisements')),
  AgentAdvertisementsList: loadable(() => import('../advertisement/lists/AgentAdvertisementsList')),
  AgentProfile: loadable(() => import('../agent/profile/AgentProfile')),
  AgentReviewList: loadable(() => import('../agent/reviews/AgentReviewsListComponent')),
  AgentReviewShow: loadable(() => import('../agent/reviews/AgentReviewShowComponent')),
  CreateAgentForm: loadable(() => import('../agent/form/CreateAgentForm')),
  CreateAgentSelectCity: loadable(() => import('../agent/form/CreateAgentSelectCity')),
  CreateAgentSelectRegion: AgentRegions,
  SelectRegionsTab: AgentRegions,
  AgencyProfile: loadable(() => import('../agency/profile/AgencyProfile')),
  AgentList: loadable(() => import('../agency/lists/AgencyAgentListComponent')),
  AgencyAdvertisementList: loadable(() => import('../agency/lists/AgencyAdvertisementListComponent')),
  CreateAgencyForm: loadable(() => import('../agency/form/CreateAgencyForm')),
  CreateAgencyAddress: loadable(() => import('../agency/form/CreateAgencyAddress')),
  AgencyConfirmation: loadable(() => import('../agency/form/AgencyConfirmation')),
  ManageAdvertisementProfile: loadable(() => import('../advertisement/manage/ManageAdvertisement')),
  Packages: loadable(() => import('../payment/shelf/Packages')),
  AgentInvoice: loadable(() => import('../payment/invoice/AgentInvoice')),
  RechargeBalance: loadable(() => import('../payment/topUp/RechargeBalance')),
  Transactions: loadable(() => import('../payment/history/Transactions')),
  Invoices: loadable(() => import('../payment/history/Invoices')),
};

export const screenOf = (name: RouteName) => screens[name];
