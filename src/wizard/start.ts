import type { Advertisement } from '../advertisement/types';
import { openDraft } from '../core/navigation/drafts';
import { createChangeRegionCenterPointAction } from '../core/store/public';
import type { Thunk } from '../core/store/store';
import { refillPictures } from './pictures/refill';
import { fillStoreAdvertisementObject } from './record/refill';

/** Begins a new home. */
export const startAdvertisement = () => openDraft('AddAdvertisementSecondStep');

/** Opens the wizard's first step, and loads nothing into it. */
export const createUpdateAdvertisementAction =
  (_advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(startAdvertisement());
  };

/** Changes where a home stands. */
export const navigateToFifthStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    const { location } = advertisement.estate;
    if (location) dispatch(createChangeRegionCenterPointAction(location));
    dispatch(openDraft('AddAdvertisementFifthStep', { shouldUpdate: true }));
    dispatch(fillStoreAdvertisementObject(advertisement));
  };

/** Changes what an advertisement says. */
export const navigateToSixthStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(openDraft('AddAdvertisementSixthStep', { shouldUpdate: true }));
    dispatch(fillStoreAdvertisementObject(advertisement));
  };

/** Changes the pictures of a home. */
export const navigateToSeventhStep =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(openDraft('AdvertisementSeventhStep', { shouldUpdate: true }));
    dispatch(fillStoreAdvertisementObject(advertisement));
    dispatch(refillPictures(advertisement));
  };
