/*
 * Holds the calls that change an e-mail address or phone number in two steps: request a code, then
 * verify it. The first step hands the new value and the key of the form to the code screen, and
 * the second uses that key to close the form and all above it. Verifying a number goes through
 * `serverRequest`, while verifying an e-mail address posts directly and dispatches its own
 * request, success and failure actions.
 */
import { hasUserLeft } from '../../core/http/chain';
import { formRequest } from '../../core/http/formRequest';
import { reportRefusal } from '../../core/http/mainLayer';
import { withSent } from '../../core/http/readers';
import { serverRequest } from '../../core/http/request';
import { CallFailed } from '../../core/http/send';
import { createNavigate } from '../../core/navigation/actions';
import * as account from '../../core/session/actions';
import { showModal } from '../../core/store/message';
import type { Thunk } from '../../core/store/store';
import type { Failure } from '../../core/types';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Str } from '../../reference/values';
import { closeFrom } from '../forms/closeFrom';
import { refreshOwnAgent } from '../requests';
import type { NewEmail, NewPhoneNumber } from '../types';

/** Requests a code for the new address, and opens the screen to type it. */
export const changeEmailRequest = (body: NewEmail, opensCodeScreen = true) =>
  formRequest({
    method: 'post',
    path: '/api/user/change-credential/email/change',
    types: account.changeUserEmailTypes,
    body,
    read: withSent(body),
    // Without a key in the body this becomes null, with which `closeFrom` later returns to the
    // home tabs.
    then: ({ new_email, navigation_key = null }) => {
      if (opensCodeScreen) return createNavigate('VerifyUpdateEmail', { email: new_email, navigation_key });
    },
  });

/** Requests a code for the new number, and opens the screen to type it. */
export const changePhoneNumberRequest = (body: NewPhoneNumber, opensCodeScreen = true) =>
  formRequest({
    method: 'post',
    path: '/api/user/change-credential/phone-number/change',
    types: account.changeUserPhoneNumberTypes,
    body,
    read: withSent(body),
    then: ({ new_phone_number, navigation_key = null }) => {
      // A resend comes from the code screen itself, so opening it again would stack a second one.
      if (!opensCodeScreen) return;
      return createNavigate('VerifyUpdatePhoneNumber', { phone_number: new_phone_number, navigation_key });
    },
  });

export const verifyChangePhoneNumberRequest = (body: { token: string; _phone_number: string }, navigation_key: Str) =>
  serverRequest({
    method: 'post',
    path: '/api/user/change-credential/phone-number/verify',
    types: account.verifyChangeUserPhoneNumberTypes,
    body,
    about: { new_phone_number: body._phone_number },
    staysOnScreen: true,
    then: () => (dispatch) => {
      dispatch(refreshOwnAgent());
      dispatch(closeFrom(navigation_key));
    },
  });

/** Shows a message for every failure except a wrong code, for which the code screen has its own. */
const reportFailure =
  (failure: unknown, token: string | null): Thunk =>
  (dispatch) => {
    // Without an answer there is no status to judge, so the connection message is shown.
    if (!(failure instanceof CallFailed && failure.answer)) {
      dispatch(showModal({ text: InterfaceDictionary.connection_error.fa }));
      return;
    }
    const { status, data } = failure.answer;
    // The body may be null, hence the optional steps. A 422 with `errors.token` stays silent here;
    // a 422 that names only another field is reported.
    const isWrongCode = status === 422 && (data as Partial<Failure> | null)?.errors?.token;
    if (!isWrongCode) dispatch(reportRefusal(failure, { token, options: { staysOnScreen: true } }));
  };

export const verifyChangeEmailRequest =
  (body: { token: string; _email: string }, navigation_key: Str): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const types = account.verifyChangeUserEmailTypes;
    const { apiClient, auth } = getState();
    // Kept from before the call, to find out afterwards whether the same user is still signed in.
    const token = auth.accessToken;
    dispatch(types.request());
    const answered = apiClient.http!.post('/api/user/change-credential/email/verify', body);
    // Turns a rejection into a value, so that the check for a departed user below covers both
    // outcomes.
    const failure = await answered.then(
      () => null,
      (error: unknown) => error,
    );
    // Must come first: the request still has to end in the store, but neither a message nor a
    // closing screen may reach whoever is there now.
    if (hasUserLeft({ token }, getState())) {
      dispatch(types.failure(null));
    } else if (failure) {
      dispatch(types.failure(failure instanceof CallFailed ? failure.answer : null));
      dispatch(reportFailure(failure, token));
    } else {
      dispatch(types.success(null, { new_email: body._email }));
      dispatch(closeFrom(navigation_key));
    }
  };
