/*
 * Names the actions of an agency search, and groups the three of its request for code that follows
 * the request as a whole.
 */
import type { RequestTypes } from '../../core/busy';

// The agencies of the stack screens follow these texts too.
export const CHANGE_KEYWORDS = 'VIEW_AGENCY_CHANGE_KEYWORDS';
export const FETCH_AGENCY_LIST_REQUEST = 'VIEW_AGENCY_FETCH_AGENCY_LIST_REQUEST';
export const FETCH_AGENCY_LIST_SUCCESS = 'VIEW_AGENCY_FETCH_AGENCY_LIST_SUCCESS';
export const FETCH_AGENCY_LIST_FAILURE = 'VIEW_AGENCY_FETCH_AGENCY_LIST_FAILURE';
export const fetchAgencyListTypes: RequestTypes = [
  FETCH_AGENCY_LIST_REQUEST,
  FETCH_AGENCY_LIST_SUCCESS,
  FETCH_AGENCY_LIST_FAILURE,
];

/**
 * Without `as const` the type of `type` would widen to string, and a reducer could not tell the
 * action by it.
 */
export const createChangeKeywordsAction = (data: string | null) => ({ type: CHANGE_KEYWORDS, data }) as const;
