import { createNavigate } from '../core/navigation';
import { serverRequest } from '../core/request';
import type { Thunk } from '../core/store';
import { fetchAgencyTypes } from './actions';
import type { Agency } from './types';

export const requestFetchAgency = (id: number) =>
  serverRequest<Agency>({ method: 'get', path: `/api/agency/${id}`, types: fetchAgencyTypes, about: { id } });

/** Opens an agency's profile while its record is on the way. */
export const createViewAgencyAction =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(requestFetchAgency(id));
    dispatch(createNavigate('AgencyProfile'));
  };
