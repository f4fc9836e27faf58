import { createNavigationGoBack, goBackToTabs } from '../../core/navigation/actions';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction } from '../actions';

/** Resets a wizard that has ended once its screens are surely gone, unless another home has been opened by then. */
export const resetLater =
  (delay: number, ...resets: Action[]): Thunk =>
  (dispatch, getState) => {
    // Starting a home and loading one both replace this part.
    const home = () => getState().advertisement.store.advertisement;
    const ended = home();
    setTimeout(() => {
      if (home() === ended) for (const reset of resets) dispatch(reset);
    }, delay);
  };

/** Leaves an edit for the screen that opened it, and a new home for the tabs. */
export const cancel =
  (isEditing: boolean): Thunk =>
  (dispatch) => {
    dispatch(isEditing ? createNavigationGoBack() : goBackToTabs());
    dispatch(resetLater(2000, createResetAdvertisementAction()));
  };
