import * as types from '../../core/accountTypes';
import { createNavigate } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import { formRequest } from '../forms/formRequest';
import { tokenRequest } from '../login/requests';
import type { SignUpForm } from '../reducer';

/** Opens an account, which the code that is sent to the number confirms. */
export const registerWithPhoneNumberRequest = (form: SignUpForm) =>
  formRequest({
    method: 'post',
    path: '/api/user',
    types: [
      types.REGISTER_WITH_PHONE_NUMBER_REQUEST,
      types.REGISTER_WITH_PHONE_NUMBER_SUCCESS,
      types.REGISTER_WITH_PHONE_NUMBER_FAILUR,
    ],
    about: { data: form },
    body: form,
    then: () =>
      createNavigate('ValidationSignInSignUp', { signUpMode: { status: 'number', value: form.phone_number } }),
  });

export const verificationWithPhoneNumberRequest = (payload: { phone_number: string; token: string }) =>
  tokenRequest(
    '/api/user/verification/verify',
    [
      types.VERIFICATION_WITH_PHONE_NUMBER_REQUEST,
      types.VERIFICATION_WITH_PHONE_NUMBER_SUCCESS,
      types.VERIFICATION_WITH_PHONE_NUMBER_FAILUR,
    ],
    payload,
  );

export const resendVerificationTokenWithPhoneNumberRequest = (phone_number: string) =>
  serverRequest({
    method: 'post',
    path: '/api/user/verification/re-send',
    types: [
      types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_REQUEST,
      types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_SUCCESS,
      types.RESEND_VERIFICATION_TOKEN_WITH_PHONE_NUMBER_FAILUR,
    ],
    body: { phone_number },
    staysOnScreen: true,
  });
