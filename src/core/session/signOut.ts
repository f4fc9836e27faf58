import { createNavigationResetToHome } from '../navigation/actions';
import type { Thunk } from '../store/store';
import { signedOut } from './actions';

/** Signs the user out on this device, and leads home unless the screen holds work to go on with. */
export const successLogoutAction =
  ({ staysOnScreen = false } = {}): Thunk =>
  (dispatch, getState) => {
    dispatch(signedOut(null, { userId: getState().auth.user?.id }));
    if (!staysOnScreen) dispatch(createNavigationResetToHome());
  };
