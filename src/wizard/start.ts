import { openOnNewest } from '../advertisement/requests';
import type { Advertisement } from '../advertisement/types';
import { hasUnsentRequests } from '../core/http/mainLayer';
import { savesOf } from '../core/http/saveOnNewest';
import { createNavigate } from '../core/navigation/actions';
import { openDraft } from '../core/navigation/drafts';
import type { Action } from '../core/store/actions';
import { createChangeRegionCenterPointAction } from '../core/store/public';
import type { Thunk } from '../core/store/store';
import { picturesPath, refillPictures } from './pictures/refill';
import { fillStoreAdvertisementObject } from './record/refill';

/** Begins a new home. */
export const startAdvertisement = () => openDraft('AddAdvertisementSecondStep');

/** Opens the wizard's first step, and loads nothing into it. */
export const createUpdateAdvertisementAction =
  (_advertisement: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(startAdvertisement());
  };

type EditStep = 'AddAdvertisementFifthStep' | 'AddAdvertisementSixthStep' | 'AdvertisementSeventhStep';

const savesOfHome = (id: number) => savesOf(`/api/advertisement/${id}`);

/**
 * Opens a step with the newest copy of a stored home, once its running saves have ended. `extrasOf` returns further
 * actions that the step needs.
 */
const edit =
  (
    step: EditStep,
    extrasOf: (home: Advertisement) => (Action | null)[] = () => [],
    savesBefore: (id: number) => Promise<unknown> | undefined = savesOfHome,
  ) =>
  ({ id }: Pick<Advertisement, 'id'>): Thunk<unknown> =>
  (dispatch, getState) => {
    // An earlier save of the home may be among these requests, which are retried on that screen.
    if (hasUnsentRequests(getState())) return dispatch(createNavigate('NoInternet'));
    const open =
      (home: Advertisement): Thunk =>
      () => {
        dispatch(openDraft(step, { shouldUpdate: true }));
        dispatch(fillStoreAdvertisementObject(home));
        for (const action of extrasOf(home)) if (action) dispatch(action);
      };
    return dispatch(openOnNewest(id, open, savesBefore(id)));
  };

/** Edits the place of a home. */
export const navigateToFifthStep = edit('AddAdvertisementFifthStep', ({ estate: { location } }) => [
  location && createChangeRegionCenterPointAction(location),
]);

/** Edits the details of a home. */
export const navigateToSixthStep = edit('AddAdvertisementSixthStep');

/** Edits the pictures of a home. */
export const navigateToSeventhStep = edit(
  'AdvertisementSeventhStep',
  (home) => [refillPictures(home)],
  (id) => Promise.all([savesOfHome(id), savesOf(picturesPath(id))]),
);
