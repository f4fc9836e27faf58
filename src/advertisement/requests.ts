import { appDump } from '../core/appDump';
import { httpRequest } from '../core/http/mainLayer';
import { createNavigate, createNavigationResetToHome } from '../core/navigation';
import { newestOnly } from '../core/newest';
import { serverRequest } from '../core/request';
import type { StoreState, Thunk } from '../core/store';
import {
  dislikeTypes,
  likeTypes,
  ON_ADVERTISEMENT_SHOW_FAILURE,
  ON_ADVERTISEMENT_SHOW_REQUEST,
  ON_ADVERTISEMENT_SHOW_SUCCESS,
  seenTypes,
} from './actions';
import type { Advertisement } from './types';

const markRequest =
  (method: 'get' | 'delete', what: 'like' | 'seen', types: typeof likeTypes, isQuiet = false) =>
  (id: number) =>
    serverRequest({
      method,
      path: `/api/advertisement/${id}/${what}`,
      types,
      about: { id },
      payload: () => ({}),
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
      dispatch(createNavigationResetToHome());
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
    dispatch({ type: ON_ADVERTISEMENT_SHOW_SUCCESS, data: advertisement });
    if (navigate) dispatch(openPage(advertisement));
    dispatch(markAsSeen(advertisement));
  };

const signalOfShow = newestOnly();

/** Fetches an advertisement and opens its page. An advertisement that was asked for before it is no longer wanted. */
export const advertisementShowRequest =
  (id: number, navigate = true): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch({ type: ON_ADVERTISEMENT_SHOW_REQUEST, openingId: navigate ? id : null });
    return dispatch(
      httpRequest(
        `/api/advertisement/${id}`,
        'get',
        {
          success: (advertisement: Advertisement) => createSuccessAction(advertisement, navigate),
          failure: (error) => ({ type: ON_ADVERTISEMENT_SHOW_FAILURE, error }),
        },
        undefined,
        { signal: signalOfShow() },
      ),
    );
  };

/** Whoever went back before the advertisement came no longer wants it. */
export const cancelShowRequest = (): Thunk => (dispatch, getState) => {
  if (getState().advertisement.view.openingId === null) return;
  signalOfShow();
  dispatch({ type: ON_ADVERTISEMENT_SHOW_FAILURE, error: null });
};
