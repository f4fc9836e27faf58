import { newestOnly } from '../core/http/newest';
import { serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import type { Thunk } from '../core/store/store';
import { fetchAgencyTypes, resetAgency } from './actions';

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
