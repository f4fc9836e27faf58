import { successLogoutAction } from '../session/signOut';
import { showModal } from '../store/message';
import type { Thunk } from '../store/store';
import { type CallFailed, messageOf } from './send';
import type { Chain } from './types';

export const isUnauthorized = ({ answer }: CallFailed) => answer?.status === 401;

/** Signs out whom the server no longer knows, and says so: what a 401 does to every call. */
export const reportUnauthorized =
  ({ answer }: CallFailed, { token = null, options }: Pick<Chain, 'token' | 'options'>): Thunk =>
  (dispatch, getState) => {
    const { isQuiet, isPublic, staysOnScreen = isQuiet || isPublic } = options;
    // Wrong credentials are told by their form.
    if (answer?.config.url.includes('oauth') || (isQuiet && !token)) return;
    dispatch(showModal({ text: messageOf(answer?.data) ?? 'خطا در شناسایی کابر. لطفا دوباره وارد شوید.' }));
    // When somebody has signed in since a guest's call was sent, they stay signed in.
    if (token === getState().auth.accessToken) dispatch(successLogoutAction({ staysOnScreen }));
  };
