/*
 * Splits a stored agency into the values to edit and the picture paths that the server already
 * has.
 */
import { openDraft } from '../../core/navigation/drafts';
import type { Thunk } from '../../core/store/store';
import type { Agency } from '../types';
import { fillAgencyForm, setStoredAgency } from './actions';
import { formOf } from './agencyForm';
import { pathsIn } from './pictures';

/** Opens the form, filled with what the agency has. */
export const createNavigateToUpdateAgencyAction =
  (agency: Agency): Thunk =>
  (dispatch) => {
    const form = formOf(agency);
    dispatch(openDraft('CreateAgencyForm'));
    // Taken from the same form, so pictureRequests finds no difference until a picture is changed.
    dispatch(setStoredAgency({ pictures: pathsIn(form) }));
    dispatch(fillAgencyForm(form));
  };
