import { LOGOUT_FAIL, LOGOUT_REQUEST } from '../core/accountTypes';
import { httpRequest } from '../core/http/mainLayer';
import { successLogoutAction } from '../core/signOut';
import type { Thunk } from '../core/store';

/** Tells the server that the user leaves this device, and then signs out here. */
export const logoutRequest = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  dispatch({ type: LOGOUT_REQUEST });
  const { oneSignalPlayerId } = getState().auth.config;
  return dispatch(
    httpRequest(
      `/api/user/logout?one_signal_uuid=${oneSignalPlayerId}`,
      'delete',
      {
        success: () => successLogoutAction(),
        failure: (error) => ({ type: LOGOUT_FAIL, error }),
      },
      undefined,
      { staysOnScreen: 'untilSignedOut' },
    ),
  );
};
