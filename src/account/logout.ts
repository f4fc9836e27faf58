import { httpRequest } from '../core/http/mainLayer';
import { logoutTypes } from '../core/session/actions';
import { successLogoutAction } from '../core/session/signOut';
import type { Thunk } from '../core/store/store';

/** Tells the server that the user leaves this device, and then signs out here. */
export const logoutRequest = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  dispatch(logoutTypes.request());
  const { oneSignalPlayerId } = getState().auth.config;
  return dispatch(
    httpRequest(`/api/user/logout?one_signal_uuid=${oneSignalPlayerId}`, 'delete', {
      success: () => successLogoutAction(),
      failure: (error) => logoutTypes.failure(error),
    }),
  );
};
