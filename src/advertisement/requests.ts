import { appDump } from '../core/http/appDump';
import { httpRequest } from '../core/http/mainLayer';
import { newestOnly } from '../core/http/newest';
import { serverRequest } from '../core/http/request';
import { createNavigate, leadHome } from '../core/navigation/actions';
import { topmostKey, topRoute } from '../core/navigation/stack';
import type { StoreState, Thunk } from '../core/store/store';
import { dislikeTypes, likeTypes, seenTypes, showTypes } from './actions';
import type { Advertisement } from './types';

const markRequest =
  (method: 'get' | 'delete', what: 'like' | 'seen', types: typeof likeTypes, isQuiet = false) =>
  (id: number) =>
    serverRequest({
      method,
      path: `/api/advertisement/${id}/${what}`,
      types,
      about: { id },
      isQuiet,
      staysOnScreen: true,
    });

export const sendAdvertisementLikeRequest = markRequest('get', 'like', likeTypes);
export const sendAdvertisementDislikeRequest = markRequest('delete', 'like', dislikeTypes);
/** Counts the visit of a signed-in user. */
export const sendAdvertisementSeenRequest = markRequest('get', 'seen', seenTypes, true);

/** Whether the home is the signed-in user's, who alone may manage it. */
export const isOwn = ({ owner }: Advertisement, { auth: { user } }: StoreState) =>
  user !== null && owner?.id === user.id;

const openPage =
  (advertisement: Advertisement): Thunk =>
  (dispatch, getState) => {
    try {
      dispatch(
        createNavigate(isOwn(advertisement, getState()) ? 'ManageAdvertisementProfile' : 'AdvertisementProfile'),
      );
    } catch (error) {
      appDump(error, getState(), advertisement, 'ViewAdvertisement/createSuccessAction');
      dispatch(leadHome());
    }
  };

const markAsSeen =
  ({ id, is_seen }: Advertisement): Thunk =>
  (dispatch, getState) => {
    if (!is_seen && getState().auth.user) dispatch(sendAdvertisementSeenRequest(id));
  };

/** Puts an advertisement that the server has just sent on show, and opens its page if asked to. */
export const createSuccessAction =
  (advertisement: Advertisement, navigate = false): Thunk =>
  (dispatch) => {
    dispatch(showTypes.success(advertisement));
    if (navigate) dispatch(openPage(advertisement));
    dispatch(markAsSeen(advertisement));
  };

const signalOfShow = newestOnly();

/** Fetches an advertisement for its page. An earlier request, also for another one, is aborted. */
const showRequest =
  (
    id: number,
    openingId: number | null,
    pageKey: string | undefined,
    success: (advertisement: Advertisement) => Thunk,
  ): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(showTypes.request({ openingId }));
    return dispatch(
      httpRequest(
        `/api/advertisement/${id}`,
        'get',
        {
          success,
          failure: (error) => showTypes.failure(error),
        },
        undefined,
        { signal: signalOfShow(), pageKey, read: showTypes.read, isPublic: true },
      ),
    );
  };

const pageOf = (state: StoreState) => topmostKey(state, 'AdvertisementProfile', 'ManageAdvertisementProfile');

/** Puts an advertisement on show, and opens its page unless that is open. */
export const advertisementShowRequest =
  (id: number, navigate = true): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    // An advertisement that is being opened has no page yet.
    const pageKey = navigate ? undefined : pageOf(getState());
    const show = (advertisement: Advertisement) => createSuccessAction(advertisement, navigate);
    return dispatch(showRequest(id, navigate ? id : null, pageKey, show));
  };

/** Fetches the user's own advertisement again, after `earlier` has ended, and opens something on it above its page. */
export const openOnNewest =
  (id: number, open: (home: Advertisement) => Thunk, earlier?: Promise<unknown>): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const page = topRoute(getState()).key;
    const openAbovePage =
      (home: Advertisement): Thunk =>
      () => {
        if (topRoute(getState()).key !== page) return void dispatch(showTypes.failure(null));
        dispatch(createSuccessAction(home));
        // After an expired sign-in this is the copy for guests. It lacks the exact place, so it must not be edited.
        if (isOwn(home, getState())) dispatch(open(home));
      };
    const signal = signalOfShow();
    dispatch(showTypes.request({ openingId: id }));
    await earlier;
    if (!signal.aborted) await dispatch(showRequest(id, id, pageOf(getState()), openAbovePage));
  };

/** Aborts the request for an advertisement whose page has not opened yet: the user has gone back. */
export const cancelShowRequest = (): Thunk => (dispatch, getState) => {
  if (getState().advertisement.view.openingId === null) return;
  signalOfShow();
  dispatch(showTypes.failure(null));
};
