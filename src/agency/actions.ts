import type { RequestTypes } from '../core/busy';

// All three name the agency they are about in `id`.
export const FETCH_AGENCY_REQUEST = 'VIEW_AGENCY_FETCH_AGENCY_REQUEST';
export const FETCH_AGENCY_SUCCESS = 'VIEW_AGENCY_FETCH_AGENCY_SUCCESS';
export const FETCH_AGENCY_FAILURE = 'VIEW_AGENCY_FETCH_AGENCY_FAILURE';
export const fetchAgencyTypes: RequestTypes = [FETCH_AGENCY_REQUEST, FETCH_AGENCY_SUCCESS, FETCH_AGENCY_FAILURE];

/** Empties the agency's form. */
export const RESET_AGENCY = 'CREATE_AGENCY_RESET_AGENCY';
