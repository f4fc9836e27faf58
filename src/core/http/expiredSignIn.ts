import { successLogoutAction } from '../session/signOut';
import { showModal } from '../store/message';
import type { Thunk } from '../store/store';
import { type CallFailed, messageOf } from './send';
import type { Chain } from './types';

export const isUnauthorized = ({ answer }: CallFailed) => answer?.status === 401;

/** Handles a 401 to any call: tells the user that the sign-in has expired, and signs them out. */
export const reportUnauthorized =
  ({ answer }: CallFailed, { token = null, options }: Pick<Chain, 'token' | 'options'>): Thunk =>
  (dispatch, getState) => {
    const { isQuiet, isPublic, staysOnScreen = isQuiet || isPublic } = options;
    // The sign-in form itself shows that the credentials are wrong.
    if (answer?.config.url.includes('oauth') || (isQuiet && !token)) return;
    dispatch(showModal({ text: messageOf(answer?.data) ?? 'خطا در شناسایی کابر. لطفا دوباره وارد شوید.' }));
    // A 401 to a guest's call must not sign out a user who has signed in since it was sent.
    if (token === getState().auth.accessToken) dispatch(successLogoutAction({ staysOnScreen }));
  };
