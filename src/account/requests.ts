import { asAgent, viewAgent } from '../agent/actions';
import { toDateTime } from '../core/clock';
import { httpRequest } from '../core/http/mainLayer';
import type { CallOptions } from '../core/http/types';
import { createNavigationGoBack, createNavigationResetToHome, leadHome } from '../core/navigation/actions';
import type { Route } from '../core/navigation/routes';
import { findRoute, isRouteOpen } from '../core/navigation/stack';
import { fetchUserDataTypes } from '../core/session/actions';
import type { Thunk } from '../core/store/store';
import { setFetchUserReturnKey } from '../core/store/values';
import { reportEvent } from '../platform/notifications/usage';
import type { User } from './types';

/** Closes the prompt that asked for the sign-in, with all above it. False when nobody is to return anywhere. */
const returnToCaller = (): Thunk<boolean> => (dispatch, getState) => {
  const key = getState().values.fetchUserReturnKey;
  if (key === null) return false;
  dispatch(setFetchUserReturnKey(null));
  const isOpen = isRouteOpen(getState(), key);
  if (isOpen) dispatch(createNavigationGoBack(key));
  return isOpen;
};

/** Puts the user's own agent on show, as the user's record has it now. */
export const showOwnAgent = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  if (user?.agent) dispatch(viewAgent(asAgent(user.agent, user)));
};

/** The same after a change of the user's record, unless the profile of another agent is open: that one stays. */
export const refreshOwnAgent = (): Thunk => (dispatch, getState) => {
  const { auth, agent } = getState();
  const isProfileOpen = !!findRoute(getState(), 'AgentProfile');
  if (!isProfileOpen || agent.view.agent?.id === auth.user?.agent?.id) dispatch(showOwnAgent());
};

/** A step of a wizard that changes what the server already has: an edit, or the pictures of a home just published. */
const changesStoredRecord = ({ routeName, params }: Route) =>
  routeName === 'AdvertisementSeventhStep' || (!!params && 'shouldUpdate' in params && !!params.shouldUpdate);

/** Such steps stay open after an expired sign-in. They are closed when somebody else signs in than their owner. */
const closeStepsOfOthers =
  (user: User): Thunk =>
  (dispatch, getState) => {
    const { nav, values } = getState();
    const isSomebodyElse = values.formerUserId !== null && values.formerUserId !== user.id;
    if (isSomebodyElse && nav.routes.some(changesStoredRecord)) dispatch(createNavigationResetToHome());
  };

const storeUser =
  (user: User, followUp: boolean, resetToHome: boolean): Thunk =>
  (dispatch, getState) => {
    const isSignIn = !getState().auth.user;
    if (isSignIn) dispatch(closeStepsOfOthers(user));
    dispatch(fetchUserDataTypes.success({ ...user, fetched_at: toDateTime(new Date()) }));
    if (!dispatch(returnToCaller()) && followUp) {
      dispatch(resetToHome ? showOwnAgent() : refreshOwnAgent());
      if (resetToHome) dispatch(leadHome());
    }
    if (isSignIn) reportEvent('login', { method: 'inApp', success: true });
  };

/**
 * Fetches the signed-in user: the last step of every sign-in, and every refresh after it.
 * It leads back to the screen that asked for the sign-in; without one, `followUp` puts the user's own agent on show and
 * `resetToHome` then leads home.
 */
export const fetchUserDataRequest =
  (
    followUp = true,
    resetToHome = true,
    options: Pick<CallOptions, 'isQuiet' | 'staysOnScreen'> = {},
  ): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(fetchUserDataTypes.request());
    return dispatch(
      httpRequest(
        '/api/user',
        'get',
        {
          success: (user: User) => storeUser(user, followUp, resetToHome),
          failure: (error) => fetchUserDataTypes.failure(error),
        },
        undefined,
        { ...options, isForStoredToken: true, read: fetchUserDataTypes.read },
      ),
    );
  };

/** Fetches the user whom a new token belongs to. When that fails, the screen that asks stays for another try. */
export const finishSignIn = () => fetchUserDataRequest(true, true, { staysOnScreen: true });

/** Fetches the user anew after a change that their record shows. A failure costs nothing. */
export const refetchUser = () => fetchUserDataRequest(true, false, { isQuiet: true });

/** The same without such a change, unless the record has only just come, as after a sign-in. */
export const refreshUser = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  const justNow = toDateTime(new Date(Date.now() - 10_000));
  if (user && user.fetched_at > justNow) return;
  dispatch(refetchUser());
};
