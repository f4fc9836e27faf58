import { newestOnly } from '../../core/http/newest';
import { readHome } from '../../core/http/readers';
import { refreshRecord, serverRequest } from '../../core/http/request';
import { share } from '../../core/share';
import type { Thunk } from '../../core/store/store';
import type { GeoPoint } from '../../reference/places/geo';
import type { TravelMode } from '../../reference/places/travelModes';
import { resetWalkScore, showTypes, walkScoreTypes } from '../actions';
import { shareText } from '../details/shareText';
import { shownAdvertisement } from '../reducer';
import { sendAdvertisementDislikeRequest, sendAdvertisementLikeRequest } from '../requests';
import type { Advertisement } from '../types';

/** Likes the advertisement on show, or takes the like back. */
export const toggleLike = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  const home = shownAdvertisement(getState());
  if (home) await dispatch((home.is_liked ? sendAdvertisementDislikeRequest : sendAdvertisementLikeRequest)(home.id));
};

/** Shares an advertisement as text, through the device's own share dialog. */
export const shareAdvertisement = (home: Advertisement) => share(shareText(home));

/** Quietly fetches a newer copy of an advertisement, and shows it if that one is still on show. */
export function refreshShown(id: number) {
  const success =
    (newest: Advertisement): Thunk =>
    (dispatch, getState) => {
      if (shownAdvertisement(getState())?.id === newest.id) dispatch(showTypes.success(newest));
    };
  return refreshRecord(`/api/advertisement/${id}`, readHome, success, { isPublic: true });
}

/** Puts an advertisement back on show, and fetches a newer copy, since it may have been liked or edited. */
export const showAgain =
  (home: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(showTypes.success(home));
    dispatch(refreshShown(home.id));
  };

const signalOfWalkScore = newestOnly();

interface Reach {
  point: GeoPoint;
  type: TravelMode;
  /** In minutes. */
  time: number;
  isMapReady: boolean;
}

/** Requests the area that can be reached in a given time. An earlier request is aborted. */
export const walkScoreRequest = (body: Reach) =>
  serverRequest({
    method: 'post',
    path: '/api/walkscore/get-walkscore-polygons',
    types: walkScoreTypes,
    body,
    isQuiet: true,
    isPublic: true,
    signal: signalOfWalkScore(),
  });

/** Removes the area on show, and aborts the call for the next one. */
export const createResetAction = () => {
  signalOfWalkScore();
  return resetWalkScore();
};
