import { createNavigationGoBack, goBackToTabs } from '../../core/navigation/actions';
import { onDraft } from '../../core/navigation/drafts';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction } from '../actions';

/** Resets the draft after a delay, when its screens have been closed. */
export const resetLater = (delay: number, ...resets: Action[]) =>
  onDraft('home', () => (dispatch) => {
    setTimeout(() => {
      for (const reset of resets) dispatch(reset);
    }, delay);
  });

/** Returns from an edit to the screen that opened it, and from a new home to the tabs. */
export const cancel =
  (isEditing: boolean): Thunk =>
  (dispatch) => {
    dispatch(resetLater(2000, createResetAdvertisementAction()));
    dispatch(isEditing ? createNavigationGoBack() : goBackToTabs());
  };
