import type { Advertisement } from '../advertisement/types';
import { createNavigate } from '../core/navigation/actions';
import { createChangeRegionCenterPointAction } from '../core/store/public';
import type { Thunk } from '../core/store/store';
import { createResetAdvertisementAction, resetImagesAction } from './actions';
import { refillPictures } from './pictures/refill';
import { fillStoreAdvertisementObject } from './record/refill';

/** Begins a new home. */
export const startAdvertisement = (): Thunk => (dispatch) => {
  dispatch(resetImagesAction());
  dispatch(createResetAdvertisementAction());
  dispatch(createNavigate('AddAdvertisementSecondStep'));
};

/** Changes where a home stands. */
export const navigateToFifthStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    const { location } = advertisement.estate;
    dispatch(fillStoreAdvertisementObject(advertisement));
    if (location) dispatch(createChangeRegionCenterPointAction(location));
    dispatch(createNavigate('AddAdvertisementFifthStep', { shouldUpdate: true }));
  };

/** Changes what an advertisement says. */
export const navigateToSixthStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(fillStoreAdvertisementObject(advertisement));
    dispatch(createNavigate('AddAdvertisementSixthStep', { shouldUpdate: true }));
  };

/** Changes the pictures of a home. */
export const navigateToSeventhStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(fillStoreAdvertisementObject(advertisement));
    dispatch(refillPictures(advertisement));
    dispatch(createNavigate('AdvertisementSeventhStep', { shouldUpdate: true }));
  };
