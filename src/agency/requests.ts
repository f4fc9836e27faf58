import { httpRequest } from '../core/http/mainLayer';
import { newestOnly } from '../core/http/newest';
import { serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import type { Thunk } from '../core/store/store';
import { fetchAgencyTypes, resetAgency } from './actions';
import type { Agency } from './types';

const signalOfFetch = newestOnly();

/** Puts an agency on show. One that was asked for before it is no longer wanted. */
export const requestFetchAgency = (id: number) =>
  serverRequest({
    method: 'get',
    path: `/api/agency/${id}`,
    types: fetchAgencyTypes,
    about: { id },
    signal: signalOfFetch(),
  });

/** Quietly fetches a newer copy of an agency, and shows it if that one is still on show. */
export function refreshShownAgency(id: number) {
  const success =
    (newest: Agency): Thunk =>
    (dispatch, getState) => {
      if (getState().agency.view.agency?.id === newest.id) dispatch(fetchAgencyTypes.success(newest, { id }));
    };
  return httpRequest(`/api/agency/${id}`, 'get', { success }, undefined, { isQuiet: true });
}

/** Opens an agency's profile while its record is on the way. */
export const createViewAgencyAction =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(requestFetchAgency(id));
    dispatch(createNavigate('AgencyProfile'));
  };

/** Opens an empty form for a new agency. */
export const createNavigateToStoreAgencyAction = (): Thunk => (dispatch) => {
  dispatch(resetAgency());
  dispatch(createNavigate('CreateAgencyForm'));
};
