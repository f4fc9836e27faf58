import type { OwnAgent } from '../agent/types';
import { defineAction } from '../core/store/actions';
import { recordRequestTypes } from '../core/store/requestTypes';
import type { Agency } from './types';

// All three name the agency they are about in `id`.
export const FETCH_AGENCY_REQUEST = 'VIEW_AGENCY_FETCH_AGENCY_REQUEST';
export const FETCH_AGENCY_SUCCESS = 'VIEW_AGENCY_FETCH_AGENCY_SUCCESS';
export const FETCH_AGENCY_FAILURE = 'VIEW_AGENCY_FETCH_AGENCY_FAILURE';
export const fetchAgencyTypes = recordRequestTypes<Agency, Pick<Agency, 'id'>>(
  FETCH_AGENCY_REQUEST,
  FETCH_AGENCY_SUCCESS,
  FETCH_AGENCY_FAILURE,
);

/** Empties the agency's form. */
export const RESET_AGENCY = 'CREATE_AGENCY_RESET_AGENCY';
export const resetAgency = defineAction(RESET_AGENCY);

/** The new agency comes with its manager as they see themselves. */
export const storeAgencyTypes = recordRequestTypes<Agency & { manager: OwnAgent }>(
  'CREATE_AGENCY_STORE_AGENCY_REQUEST',
  'CREATE_AGENCY_STORE_AGENCY_SUCCESS',
  'CREATE_AGENCY_STORE_AGENCY_FAILURE',
);
