import { leadHome } from '../navigation/actions';
import type { Thunk } from '../store/store';
import { signedOut } from './actions';

/** Signs the user out on this device. Closes the screens that need a user; navigates home unless `staysOnScreen`. */
export const successLogoutAction =
  ({ staysOnScreen = false } = {}): Thunk =>
  (dispatch, getState) => {
    dispatch(signedOut(null, { userId: getState().auth.user?.id }));
    if (!staysOnScreen) dispatch(leadHome());
  };
