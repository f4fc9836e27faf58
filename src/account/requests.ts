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

/** Closes the prompt that started the sign-in, and all screens above it. Returns false if there is no open prompt. */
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

/** The same after a change of the user's record, unless the profile of another agent is open. */
export const refreshOwnAgent = (): Thunk => (dispatch, getState) => {
  const { auth, agent } = getState();
  const isProfileOpen = !!findRoute(getState(), 'AgentProfile');
  if (!isProfileOpen || agent.view.agent?.id === auth.user?.agent?.id) dispatch(showOwnAgent());
};

/** A step of a wizard that changes what the server already has: an edit, or the pictures of a home just published. */
const changesStoredRecord = ({ routeName, params }: Route) =>
  routeName === 'AdvertisementSeventhStep' || (!!params && 'shouldUpdate' in params && !!params.shouldUpdate);

/** Such steps stay open when a sign-in expires. They are closed if another user signs in after that. */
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
 * It returns to the screen that needed the sign-in. Without one, `followUp` puts the user's own agent on show, and
 * `resetToHome` then returns to the home tabs.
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

/** Fetches the user of a new token. After a failure the sign-in screen stays open for a retry. */
export const finishSignIn = () => fetchUserDataRequest(true, true, { staysOnScreen: true });

/** Fetches the user again after a change that affects their record. A failure is not shown. */
export const refetchUser = () => fetchUserDataRequest(true, false, { isQuiet: true });

/** The same at other times, unless the record was fetched in the last ten seconds, for example by a sign-in. */
export const refreshUser = (): Thunk => (dispatch, getState) => {
  const { user } = getState().auth;
  const justNow = toDateTime(new Date(Date.now() - 10_000));
  if (user && user.fetched_at > justNow) return;
  dispatch(refetchUser());
};
