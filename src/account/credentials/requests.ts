import * as types from '../../core/accountTypes';
import { reportRefusal } from '../../core/http/mainLayer';
import { CallFailed } from '../../core/http/send';
import { showModal } from '../../core/message';
import { createNavigate } from '../../core/navigation';
import { serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';
import type { Failure } from '../../core/types';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Str } from '../../reference/values';
import { closeFrom } from '../forms/closeFrom';
import { formRequest } from '../forms/formRequest';
import { refreshOwnAgent } from '../requests';

interface NewEmail {
  new_email: string;
  navigation_key?: string;
}
interface NewPhoneNumber {
  new_phone_number: string;
  navigation_key?: string;
}

/** Has a code sent to the new address, and asks for it. */
export const changeEmailRequest = (body: NewEmail, opensCodeScreen = true) =>
  formRequest<NewEmail>({
    method: 'post',
    path: '/api/user/change-credential/email/change',
    types: [types.CHANGE_USER_EMAIL_REQUEST, types.CHANGE_USER_EMAIL_SUCCESS, types.CHANGE_USER_EMAIL_FAIL],
    body,
    then: ({ new_email, navigation_key = null }) => {
      if (opensCodeScreen) return createNavigate('VerifyUpdateEmail', { email: new_email, navigation_key });
    },
  });

/** Has a code sent to the new number, and asks for it. */
export const changePhoneNumberRequest = (body: NewPhoneNumber, opensCodeScreen = true) =>
  formRequest<NewPhoneNumber>({
    method: 'post',
    path: '/api/user/change-credential/phone-number/change',
    types: [
      types.CHANGE_USER_PHONE_NUMBER_REQUEST,
      types.CHANGE_USER_PHONE_NUMBER_SUCCESS,
      types.CHANGE_USER_PHONE_NUMBER_FAIL,
    ],
    body,
    then: ({ new_phone_number, navigation_key = null }) => {
      if (!opensCodeScreen) return;
      return createNavigate('VerifyUpdatePhoneNumber', { phone_number: new_phone_number, navigation_key });
    },
  });

export const verifyChangePhoneNumberRequest = (body: { token: string; _phone_number: string }, navigation_key: Str) =>
  serverRequest({
    method: 'post',
    path: '/api/user/change-credential/phone-number/verify',
    types: [
      types.VERIFY_CHANGE_USER_PHONE_NUMBER_REQUEST,
      types.VERIFY_CHANGE_USER_PHONE_NUMBER_SUCCESS,
      types.VERIFY_CHANGE_USER_PHONE_NUMBER_FAIL,
    ],
    body,
    payload: () => ({ new_phone_number: body._phone_number }),
    staysOnScreen: true,
    then: () => (dispatch) => {
      dispatch(refreshOwnAgent());
      dispatch(closeFrom(navigation_key));
    },
  });

/** A wrong code is told by the code screen alone; everything else that goes wrong is told here. */
const reportFailure =
  (failure: unknown): Thunk =>
  (dispatch) => {
    if (!(failure instanceof CallFailed && failure.answer)) {
      dispatch(showModal({ text: InterfaceDictionary.connection_error.fa }));
      return;
    }
    const { status, data } = failure.answer;
    const isWrongCode = status === 422 && (data as Partial<Failure> | null)?.errors?.token;
    if (!isWrongCode) dispatch(reportRefusal(failure, { staysOnScreen: true }));
  };

export const verifyChangeEmailRequest =
  (body: { token: string; _email: string }, navigation_key: Str): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.VERIFY_CHANGE_USER_EMAIL_REQUEST });
    try {
      await getState().apiClient.http!.post('/api/user/change-credential/email/verify', body);
    } catch (failure) {
      const error = failure instanceof CallFailed ? failure.answer : undefined;
      dispatch({ type: types.VERIFY_CHANGE_USER_EMAIL_FAIL, error });
      dispatch(reportFailure(failure));
      return;
    }
    dispatch({ type: types.VERIFY_CHANGE_USER_EMAIL_SUCCESS, new_email: body._email });
    dispatch(closeFrom(navigation_key));
  };
