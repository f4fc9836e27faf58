import { leadHome } from '../navigation/actions';
import type { Thunk } from '../store/store';
import { signedOut } from './actions';

/** Signs the user out on this device, which closes the screens that need one, and leads home unless told to stay. */
export const successLogoutAction =
  ({ staysOnScreen = false } = {}): Thunk =>
  (dispatch, getState) => {
    dispatch(signedOut(null, { userId: getState().auth.user?.id }));
    if (!staysOnScreen) dispatch(leadHome());
  };
