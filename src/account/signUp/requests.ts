/*
 * Builds the requests of a sign-up: create the account, confirm its number with a code, and send
 * that code again. The phone number ties the three together, since the first passes it on to the
 * code screen, which gives it to the other two.
 */
import { formRequest } from '../../core/http/formRequest';
import { serverRequest } from '../../core/http/request';
import { createNavigate } from '../../core/navigation/actions';
import * as account from '../../core/session/actions';
import { tokenRequest } from '../login/requests';
import type { SignUpForm } from '../types';

/** Creates an account. The code that is then sent to the number confirms it. */
export const registerWithPhoneNumberRequest = (form: SignUpForm) =>
  formRequest({
    method: 'post',
    path: '/api/user',
    types: account.registerWithPhoneNumberTypes,
    about: { data: form },
    body: form,
    // The number comes from the submitted form, not from the answer, so the code screen works with
    // exactly what was sent.
    then: () =>
      createNavigate('ValidationSignInSignUp', { signUpMode: { status: 'number', value: form.phone_number } }),
  });

export const verificationWithPhoneNumberRequest = (payload: { phone_number: string; token: string }) =>
  tokenRequest('/api/user/verification/verify', account.verificationWithPhoneNumberTypes, payload);

export const resendVerificationTokenWithPhoneNumberRequest = (phone_number: string) =>
  serverRequest({
    method: 'post',
    path: '/api/user/verification/re-send',
    types: account.resendVerificationTokenWithPhoneNumberTypes,
    body: { phone_number },
    staysOnScreen: true,
  });
