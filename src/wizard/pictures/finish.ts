import { showTypes } from '../../advertisement/actions';
import { shownAdvertisement } from '../../advertisement/reducer';
import type { Advertisement } from '../../advertisement/types';
import { createNavigationReset } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction, resetImagesAction } from '../actions';
import { resetLater } from '../steps/leave';

/** Ends the wizard of a new home with the confirmation page, for which the home must be on show. */
export const finishAdvertisement =
  (home: Advertisement): Thunk =>
  (dispatch, getState) => {
    if (shownAdvertisement(getState())?.id !== home.id) dispatch(showTypes.success(home));
    dispatch(resetLater(2500, createResetAdvertisementAction(), resetImagesAction()));
    dispatch(createNavigationReset(['Home', 'AdvertisementEighthStep'], 1));
  };
