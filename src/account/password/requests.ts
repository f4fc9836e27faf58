/*
 * Builds the four password requests on one helper, which turns the step into the last part of the
 * path and leaves the answer handling to formRequest. They differ in their body and in the
 * navigation that follows.
 */
import { formRequest } from '../../core/http/formRequest';
import { createNavigate, createNavigationClose, type NavigationAction } from '../../core/navigation/actions';
import * as account from '../../core/session/actions';
import type { RequestTypes } from '../../core/store/requestTypes';
import type { Str } from '../../reference/values';
import { closeFrom } from '../forms/closeFrom';

/**
 * The step 'reset' posts to /api/user/password/reset. The callback receives the answer and the
 * form, and must return a navigation action.
 */
const passwordRequest = <Answer>(
  step: 'forgot' | 'reset' | 'set' | 'change',
  answers: RequestTypes<Answer>,
  body: object,
  then: (answer: Answer, form: string) => NavigationAction,
) =>
  formRequest({
    method: 'post',
    path: `/api/user/password/${step}`,
    types: answers,
    body,
    then,
  });

/** Requests a code with which a new password can be set. */
export const forgotPasswordRequest = (phone_number: string, navigation_key: string) =>
  passwordRequest('forgot', account.userForgotPasswordTypes, { phone_number }, (answer) =>
    createNavigate('ResetPassword', { phone_number: answer.phone_number, navigation_key }),
  );

/**
 * Ignores the form it was sent from and closes from the key handed on by ForgotPassword, since two
 * screens are open by then.
 */
export const resetPasswordRequest = (body: { token: string; password: string }, navigation_key: Str) =>
  passwordRequest('reset', account.userResetPasswordTypes, body, () => closeFrom(navigation_key));

/** Sets the first password of the account. */
export const setPasswordRequest = (password: string) =>
  passwordRequest('set', account.setUserPasswordTypes, { password }, (_, form) => createNavigationClose(form));

/**
 * Both values must arrive trimmed, as nothing is changed here.
 */
export const changePasswordRequest = (body: { old_password: string; new_password: string }) =>
  passwordRequest('change', account.changeUserPasswordTypes, body, (_, form) => createNavigationClose(form));
