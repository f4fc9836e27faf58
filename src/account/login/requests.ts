import { formRequest } from '../../core/http/formRequest';
import { serverRequest } from '../../core/http/request';
import { createNavigate } from '../../core/navigation/actions';
import * as account from '../../core/session/actions';
import { AppConfig } from '../../core/settings';
import { somethingFailed } from '../../core/store/message';
import type { Thunk } from '../../core/store/store';
import type { Refusal } from '../../kit/forms/refusal';
import { isWrongSecret } from '../forms/wrongSecret';
import { finishSignIn } from '../requests';

/** Requests a token, and then fetches the user with it. Used by every sign-in and sign-up. */
export const tokenRequest =
  (path: string, answers: account.TokenTypes, credentials: object): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      serverRequest({
        method: 'post',
        path,
        types: answers,
        body: { ...credentials, one_signal_uuid: getState().auth.config.oneSignalPlayerId },
        then: finishSignIn,
        staysOnScreen: true,
      }),
    );

interface Credentials {
  username: string;
  password: string;
}

const TOKEN_PATH = '/oauth/token';

const oauthRequest = (answers: account.TokenTypes, grant_type: string, { username, password }: Credentials) => {
  const { client_id, client_secret } = AppConfig;
  return tokenRequest(TOKEN_PATH, answers, { username, password, grant_type, client_id, client_secret });
};

/** Signs in with the code that was sent to the number. */
export const loginVerificationWithPhoneNumberRequest = (credentials: Credentials) =>
  oauthRequest(account.loginVerificationWithPhoneNumberTypes, 'phone_token', credentials);

/** Signs in with the account's fixed password. */
export const loginWithPhoneNumberRequest = (credentials: Credentials) =>
  oauthRequest(account.loginWithPhoneNumberTypes, 'phone_password', credentials);

/** The reason for a refused sign-in, unless it was a wrong password or code. Only the sign-in screen shows it. */
export const explainSignIn = (refusal: Refusal) =>
  refusal.status === 401 && refusal.url.endsWith(TOKEN_PATH) && !isWrongSecret(refusal)
    ? refusal.answer.message || somethingFailed
    : undefined;

export const ONE_TIME_PASSWORD_PATH = '/api/user/one-time-password';

const askForCode = (phone_number: string, opensCodeScreen: boolean) =>
  formRequest({
    method: 'post',
    path: ONE_TIME_PASSWORD_PATH,
    types: account.oneTimePasswordPhoneNumberTypes,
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
