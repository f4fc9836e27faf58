import type { Advertisement } from '../advertisement/types';
import { createNavigate } from '../core/navigation/actions';
import { createChangeRegionCenterPointAction } from '../core/store/public';
import type { Thunk } from '../core/store/store';
import { createResetAdvertisementAction, resetImagesAction } from './actions';

/** Begins a new home. */
export const startAdvertisement = (): Thunk => (dispatch) => {
  dispatch(resetImagesAction());
  dispatch(createResetAdvertisementAction());
  dispatch(createNavigate('AddAdvertisementSecondStep'));
};

/** Changes where a home stands. Its steps edit the advertisement on show. */
export const navigateToFifthStep =
  ({ estate }: Advertisement): Thunk =>
  (dispatch) => {
    if (estate.location) dispatch(createChangeRegionCenterPointAction(estate.location));
    dispatch(createNavigate('AddAdvertisementFifthStep', { shouldUpdate: true }));
  };

/** Changes what an advertisement says. */
export const navigateToSixthStep = (_: Advertisement) =>
  createNavigate('AddAdvertisementSixthStep', { shouldUpdate: true });

/** Changes the pictures of a home. */
export const navigateToSeventhStep = (_: Advertisement) =>
  createNavigate('AdvertisementSeventhStep', { shouldUpdate: true });
