import { newestOnly } from '../core/http/newest';
import { readAgency } from '../core/http/readers';
import { refreshRecord, serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import { openDraft } from '../core/navigation/drafts';
import type { Thunk } from '../core/store/store';
import { fetchAgencyTypes } from './actions';
import type { Agency } from './types';

const signalOfFetch = newestOnly();

/** Puts an agency on show. One that was asked for before it is no longer wanted. */
export const requestFetchAgency = (id: number) =>
  serverRequest({
    method: 'get',
    path: `/api/agency/${id}`,
    types: fetchAgencyTypes,
    about: { id },
    page: 'AgencyProfile',
    signal: signalOfFetch(),
    isPublic: true,
  });

/** Fetches an agency anew after a change, unless another one has come on show meanwhile. */
export const refetchIfShown =
  (id: number): Thunk =>
  (dispatch, getState) => {
    if (getState().agency.view.wanted?.id === id) dispatch(requestFetchAgency(id));
  };

/** Quietly fetches a newer copy of an agency, and shows it if that one is still on show. */
export function refreshShownAgency(id: number) {
  const success =
    (newest: Agency): Thunk =>
    (dispatch, getState) => {
      if (getState().agency.view.agency?.id === newest.id) dispatch(fetchAgencyTypes.success(newest, { id }));
    };
  return refreshRecord(`/api/agency/${id}`, readAgency, success);
}

/** Shows an agency again as it was, and soon as it is now: answers about it may have passed its page by. */
export const showAgencyAgain =
  (agency: Agency): Thunk =>
  (dispatch) => {
    // Stops the fetch of the agency that it replaces.
    signalOfFetch();
    dispatch(fetchAgencyTypes.success(agency, { id: agency.id }));
    dispatch(refreshShownAgency(agency.id));
  };

/** Opens an agency's profile while its record is on the way. */
export const createViewAgencyAction =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(createNavigate('AgencyProfile'));
    dispatch(requestFetchAgency(id));
  };

/** Opens an empty form for a new agency. */
export const createNavigateToStoreAgencyAction = () => openDraft('CreateAgencyForm');
