import * as types from '../../core/accountTypes';
import type { RequestTypes } from '../../core/busy';
import { createNavigate, createNavigationGoBack } from '../../core/navigation';
import type { Str } from '../../reference/values';
import { closeFrom } from '../forms/closeFrom';
import { formRequest } from '../forms/formRequest';

const passwordRequest = <Answer>(
  step: 'forgot' | 'reset' | 'set' | 'change',
  answers: RequestTypes,
  body: object,
  then: (answer: Answer, form: string) => ReturnType<typeof createNavigate> | ReturnType<typeof closeFrom>,
) =>
  formRequest<Answer>({
    method: 'post',
    path: `/api/user/password/${step}`,
    types: answers,
    body,
    then,
  });

/** Has a code sent with which a new password may be set. */
export const forgotPasswordRequest = (phone_number: string, navigation_key: string) =>
  passwordRequest<{ phone_number: string }>(
    'forgot',
    [types.USER_FORGOT_PASSWORD_REQUEST, types.USER_FORGOT_PASSWORD_SUCCESS, types.USER_FORGOT_PASSWORD_FAIL],
    { phone_number },
    (answer) => createNavigate('ResetPassword', { phone_number: answer.phone_number, navigation_key }),
  );

export const resetPasswordRequest = (body: { token: string; password: string }, navigation_key: Str) =>
  passwordRequest(
    'reset',
    [types.USER_RESET_PASSWORD_REQUEST, types.USER_RESET_PASSWORD_SUCCESS, types.USER_RESET_PASSWORD_FAIL],
    body,
    () => closeFrom(navigation_key),
  );

/** Gives the account its first password. */
export const setPasswordRequest = (password: string) =>
  passwordRequest(
    'set',
    [types.SET_USER_PASSWORD_REQUEST, types.SET_USER_PASSWORD_SUCCESS, types.SET_USER_PASSWORD_FAIL],
    { password },
    (_, form) => createNavigationGoBack(form),
  );

export const changePasswordRequest = (body: { old_password: string; new_password: string }) =>
  passwordRequest(
    'change',
    [types.CHANGE_USER_PASSWORD_REQUEST, types.CHANGE_USER_PASSWORD_SUCCESS, types.CHANGE_USER_PASSWORD_FAIL],
    body,
    (_, form) => createNavigationGoBack(form),
  );
