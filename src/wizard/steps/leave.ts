import { createNavigationGoBack, goBackToTabs } from '../../core/navigation/actions';
import { onDraft } from '../../core/navigation/drafts';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction } from '../actions';

/** Resets the draft that is about to end, once its screens are surely gone. */
export const resetLater = (delay: number, ...resets: Action[]) =>
  onDraft('home', () => (dispatch) => {
    setTimeout(() => {
      for (const reset of resets) dispatch(reset);
    }, delay);
  });

/** Leaves an edit for the screen that opened it, and a new home for the tabs. */
export const cancel =
  (isEditing: boolean): Thunk =>
  (dispatch) => {
    dispatch(resetLater(2000, createResetAdvertisementAction()));
    dispatch(isEditing ? createNavigationGoBack() : goBackToTabs());
  };
