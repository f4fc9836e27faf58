import { createNavigate } from '../core/navigation';
import { newestOnly } from '../core/newest';
import { serverRequest } from '../core/request';
import type { Thunk } from '../core/store';
import { fetchAgencyTypes, RESET_AGENCY } from './actions';
import type { Agency } from './types';

const signalOfFetch = newestOnly();

/** Puts an agency on show. One that was asked for before it is no longer wanted. */
export const requestFetchAgency = (id: number) =>
  serverRequest<Agency>({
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
  dispatch({ type: RESET_AGENCY });
  dispatch(createNavigate('CreateAgencyForm'));
};
