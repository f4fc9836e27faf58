import * as types from '../../core/accountTypes';
import type { RequestTypes } from '../../core/busy';
import { somethingFailed } from '../../core/message';
import { createNavigate } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import { AppConfig } from '../../core/settings';
import type { Thunk } from '../../core/store';
import { formRequest } from '../forms/formRequest';
import { isWrongSecret, type Refusal } from '../forms/refusal';
import { finishSignIn } from '../requests';

/** Asks for a token, and fetches the user with it: how everyone gets in. */
export const tokenRequest =
  (path: string, answers: RequestTypes, credentials: object): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest<{ access_token: string }>({
        method: 'post',
        path,
        types: answers,
        body: { ...credentials, one_signal_uuid: getState().auth.config.oneSignalPlayerId },
        payload: ({ access_token }) => ({ access_token }),
        then: finishSignIn,
        staysOnScreen: true,
      }),
    );

interface Credentials {
  username: string;
  password: string;
}

const TOKEN_PATH = '/oauth/token';

const oauthRequest = (answers: RequestTypes, grant_type: string, { username, password }: Credentials) => {
  const { client_id, client_secret } = AppConfig;
  return tokenRequest(TOKEN_PATH, answers, { username, password, grant_type, client_id, client_secret });
};

/** Signs in with the code that was sent to the number. */
export const loginVerificationWithPhoneNumberRequest = (credentials: Credentials) =>
  oauthRequest(
    [
      types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_REQUEST,
      types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_SUCCESS,
      types.LOGIN_VERIFICATION_WITH_PHONE_NUMBER_FAILUR,
    ],
    'phone_token',
    credentials,
  );

/** Signs in with the account's fixed password. */
export const loginWithPhoneNumberRequest = (credentials: Credentials) =>
  oauthRequest(
    [
      types.LOGIN_WITH_PHONE_NUMBER_REQUEST,
      types.LOGIN_WITH_PHONE_NUMBER_SUCCESS,
      types.LOGIN_WITH_PHONE_NUMBER_FAILUR,
    ],
    'phone_password',
    credentials,
  );

/** Why a sign-in was refused, when it was not for what the user typed: nobody but its screen tells that. */
export const explainSignIn = (refusal: Refusal) =>
  refusal.status === 401 && refusal.url.endsWith(TOKEN_PATH) && !isWrongSecret(refusal)
    ? refusal.answer.message || somethingFailed
    : undefined;

export const ONE_TIME_PASSWORD_PATH = '/api/user/one-time-password';

const askForCode = (phone_number: string, opensCodeScreen: boolean) =>
  formRequest({
    method: 'post',
    path: ONE_TIME_PASSWORD_PATH,
    types: [
      types.ONE_TIME_PASSWORD_PHONE_NUMBER_REQUEST,
      types.ONE_TIME_PASSWORD_PHONE_NUMBER_SUCCESS,
      types.ONE_TIME_PASSWORD_PHONE_NUMBER_FAILUR,
    ],
    body: { phone_number },
    then: () => {
      if (opensCodeScreen) {
        return createNavigate('LoginVerification', { signUpMode: { status: 'number', value: phone_number } });
      }
    },
  });

export const oneTimePasswordPhoneNumberRequest = (phone_number: string) => askForCode(phone_number, true);
export const resendOneTimePasswordTokenWithPhoneNumberRequest = (phone_number: string) =>
  askForCode(phone_number, false);
