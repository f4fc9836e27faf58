import { newestOnly } from '../core/http/newest';
import { readAgency } from '../core/http/readers';
import { refreshRecord, serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import { openDraft } from '../core/navigation/drafts';
import type { Thunk } from '../core/store/store';
import { fetchAgencyTypes } from './actions';
import type { Agency } from './types';

const signalOfFetch = newestOnly();

/** Fetches an agency and puts it on show. The earlier request for an agency is aborted. */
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

/** Fetches an agency again after a change, unless another one has been put on show in the meantime. */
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
  return refreshRecord(`/api/agency/${id}`, readAgency, success, { isPublic: true });
}

/** Puts an agency back on show. Answers about it were dropped in the meantime, so a newer copy is fetched. */
export const showAgencyAgain =
  (agency: Agency): Thunk =>
  (dispatch) => {
    // Aborts the fetch of the agency that it replaces.
    signalOfFetch();
    dispatch(fetchAgencyTypes.success(agency, { id: agency.id }));
    dispatch(refreshShownAgency(agency.id));
  };

/** Opens an agency's profile and fetches its record. */
export const createViewAgencyAction =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(createNavigate('AgencyProfile'));
    dispatch(requestFetchAgency(id));
  };

/** Opens an empty form for a new agency. */
export const createNavigateToStoreAgencyAction = () => openDraft('CreateAgencyForm');
