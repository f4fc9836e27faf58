import { type ComponentType, lazy } from 'react';
import type { RouteName } from '../core/routes';
import { HomeTabs } from './HomeTabs';
import NoInternetComponent from './NoInternetComponent';
import { UnbuiltScreen } from './UnbuiltScreen';

/** The screens of the root stack, each loaded when it is first opened. */
const screens: Partial<Record<RouteName, ComponentType>> = {
  Home: HomeTabs,
  // It can't be fetched any more when it is needed.
  NoInternet: NoInternetComponent,
  SignUpFirstStep: lazy(() => import('../account/signUp/SignUpFirstStep')),
  ValidationSignInSignUp: lazy(() => import('../account/signUp/ValidationSignInSignUp')),
  LoginFirstStep: lazy(() => import('../account/login/LoginFirstStep')),
  LoginSecondStep: lazy(() => import('../account/login/LoginSecondStep')),
  LoginVerification: lazy(() => import('../account/login/LoginVerification')),
  QuickLogin: lazy(() => import('../account/landing/QuickLogin')),
  ForgotPassword: lazy(() => import('../account/password/ForgotPassword')),
  ResetPassword: lazy(() => import('../account/password/ResetPassword')),
  UpdatePassword: lazy(() => import('../account/password/UpdatePassword')),
  UpdateEmail: lazy(() => import('../account/credentials/UpdateEmail')),
  VerifyUpdateEmail: lazy(() => import('../account/credentials/VerifyUpdateEmail')),
  UpdatePhoneNumber: lazy(() => import('../account/credentials/UpdatePhoneNumber')),
  VerifyUpdatePhoneNumber: lazy(() => import('../account/credentials/VerifyUpdatePhoneNumber')),
  NormalUserUpdate: lazy(() => import('../account/profile/NormalUserUpdate')),
  UserOptions: lazy(() => import('../account/options/UserOptions')),
  Messages: lazy(() => import('../account/messages/Messages')),
  AdvertisementProfile: lazy(() => import('../advertisement/profile/ProfileComponent')),
  AdvertisementProfileImageGallery: lazy(() => import('../advertisement/profile/gallery/ProfileImageGalleryComponent')),
  ReportProblem: lazy(() => import('../advertisement/profile/report/ReportProblem')),
  MyAdvertisements: lazy(() => import('../advertisement/lists/MyAdvertisements')),
  LikedAdvertisements: lazy(() => import('../advertisement/lists/LikedAdvertisements')),
  AgentAdvertisementsList: lazy(() => import('../advertisement/lists/AgentAdvertisementsList')),
  ManageAdvertisementProfile: lazy(() => import('../advertisement/manage/ManageAdvertisement')),
};

export const screenOf = (name: RouteName) => screens[name] ?? UnbuiltScreen;
