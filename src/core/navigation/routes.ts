import type { Str } from '../../reference/values';
import type { Draft } from './drafts';

/** Where a code is sent: to a phone number or an e-mail address. */
interface SignUpMode {
  status: 'number' | 'email';
  value: string;
}
type ShouldUpdate = { shouldUpdate?: boolean } | undefined;

/** The routes of the root stack with what each is opened with. */
export interface RouteParams {
  Home: undefined;
  Augmented: undefined;
  NativeAugmented: undefined;
  SignUpFirstStep: undefined;
  ValidationSignInSignUp: { signUpMode: SignUpMode };
  LoginFirstStep: undefined;
  LoginSecondStep: undefined;
  LoginVerification: { signUpMode: SignUpMode };
  NormalUserHomeProfile: undefined;
  UserOptions: undefined;
  NormalUserUpdate: { navigateToName?: RouteName } | undefined;
  MyAdvertisements: undefined;
  LikedAdvertisements: undefined;
  UpdatePassword: undefined;
  ForgotPassword: undefined;
  ResetPassword: { phone_number?: string; navigation_key: Str };
  Transactions: undefined;
  Invoices: undefined;
  UpdateEmail: undefined;
  VerifyUpdateEmail: { email: string; navigation_key: Str };
  UpdatePhoneNumber: undefined;
  VerifyUpdatePhoneNumber: { phone_number: string; navigation_key: Str };
  AddAdvertisementSecondStep: undefined;
  AddAdvertisementThirdStep: undefined;
  AddAdvertisementFourthStep: undefined;
  AddAdvertisementFifthStep: ShouldUpdate;
  AddAdvertisementSixthStep: ShouldUpdate;
  AdvertisementSeventhStep: ShouldUpdate;
  AdvertisementEighthStep: undefined;
  AdvertisementViewFilters: undefined;
  AdvertisementProfile: undefined;
  AdvertisementProfileImageGallery: undefined;
  SearchCityAndRegionFirstStep:
    | { redirect_to?: 'AddAdvertisementFifthStep' | 'CreateAgencyAddress'; goBack?: boolean; setCenterPoint?: boolean }
    | undefined;
  RequestSecondStep: undefined;
  RequestThirdStep: undefined;
  RequestFourthStep: undefined;
  RequestFifthStep: ShouldUpdate;
  RequestSixthStep: ShouldUpdate;
  RequestSeventhStep: ShouldUpdate;
  RequestStatistics: undefined;
  RequestAdvertisements: undefined;
  RequestProfile: undefined;
  CreateAgentForm: undefined;
  CreateAgentSelectCity: undefined;
  CreateAgentSelectRegion: undefined;
  AgentProfile: undefined;
  AgentReviewList: undefined;
  AgentReviewShow: undefined;
  AgentAdvertisementsList: undefined;
  AgentsList: { requestId: number };
  AgentRequestFilter: undefined;
  AgencyProfile: undefined;
  AgencyAdvertisementList: undefined;
  CreateAgencyForm: undefined;
  CreateAgencyAddress: undefined;
  AgencyConfirmation: undefined;
  AgentList: undefined;
  SelectRegionsTab: undefined;
  SelectAgentAgencyTab: undefined;
  AgentFilter: undefined;
  ManageAdvertisementProfile: undefined;
  QuickLogin: undefined;
  Packages: undefined;
  AgentInvoice: undefined;
  RechargeBalance: undefined;
  Messages: undefined;
  AgentAgencyList: undefined;
  NoInternet: undefined;
  ReportProblem: { reportType: 'advertisement' | 'agents' | 'agencies' | 'requests' };
}
export type RouteName = keyof RouteParams;

export const homeSteps: RouteName[] = [
  'AddAdvertisementSecondStep',
  'AddAdvertisementThirdStep',
  'AddAdvertisementFourthStep',
  'AddAdvertisementFifthStep',
  'AddAdvertisementSixthStep',
  'AdvertisementSeventhStep',
];
export const requestSteps: RouteName[] = [
  'RequestSecondStep',
  'RequestThirdStep',
  'RequestFourthStep',
  'RequestFifthStep',
  'RequestSixthStep',
  'RequestSeventhStep',
];

/** The steps in which a home or a request is written. They stay open after a sign-out, and after errors above them. */
export const wizardSteps = [...homeSteps, ...requestSteps];

/** The tabs of `Home`, in the order of their index. */
export const tabNames = ['CreateAdvertisement', 'ViewAdvertisements', 'Profile', 'RequestComponent'] as const;
export type TabName = (typeof tabNames)[number];

export interface Route<Name extends RouteName = RouteName> {
  key: string;
  routeName: Name;
  params?: RouteParams[Name];
  /** Only for a step of a form: the draft that it edits. */
  draft?: Draft;
  /** Only for `Home`: the index of the open tab. */
  index?: number;
  routes?: { key: TabName; routeName: TabName }[];
}
export interface NavState {
  index: number;
  routes: Route[];
}
