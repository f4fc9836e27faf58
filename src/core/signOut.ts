import { LOGOUT_SUCCESS } from './accountTypes';
import { createNavigationResetToHome } from './navigation';
import type { Thunk } from './store';

/** Signs the user out on this device, and leads home unless the screen holds work to go on with. */
export const successLogoutAction =
  ({ staysOnScreen = false } = {}): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: LOGOUT_SUCCESS, userId: getState().auth.user?.id });
    if (!staysOnScreen) dispatch(createNavigationResetToHome());
  };
