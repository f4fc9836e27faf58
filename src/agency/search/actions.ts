/*
 * Defines the filters of the agency search and the actions that carry its keywords and its pages
 * of results. The three fetch types share one reader, which reads an answer as a page of agencies,
 * and the reducers match on them.
 */
import { pageOf, readAgency } from '../../core/http/readers';
import type { AboutSearch } from '../../core/lists/search';
import { dataAction } from '../../core/store/actions';
import { pageRequestTypes } from '../../core/store/requestTypes';
import type { GeoPolygon } from '../../reference/places/geo';
import type { AgencyItem } from '../types';

/**
 * Null in either field means that it does not narrow the search; both start that way.
 */
export interface AgencyFilterRecord {
  keywords: string | null;
  shape: GeoPolygon | null;
}

// The search tab and the first-generation screens both handle these action types.
export const CHANGE_KEYWORDS = 'VIEW_AGENCY_CHANGE_KEYWORDS';
export const FETCH_AGENCY_LIST_REQUEST = 'VIEW_AGENCY_FETCH_AGENCY_LIST_REQUEST';
export const FETCH_AGENCY_LIST_SUCCESS = 'VIEW_AGENCY_FETCH_AGENCY_LIST_SUCCESS';
export const FETCH_AGENCY_LIST_FAILURE = 'VIEW_AGENCY_FETCH_AGENCY_LIST_FAILURE';
export const fetchAgencyListTypes = pageRequestTypes<AgencyItem, AboutSearch<AgencyFilterRecord>>(
  pageOf(readAgency),
  FETCH_AGENCY_LIST_REQUEST,
  FETCH_AGENCY_LIST_SUCCESS,
  FETCH_AGENCY_LIST_FAILURE,
);

/**
 * The keywords travel in the action's `data`, and null clears them.
 */
export const createChangeKeywordsAction = dataAction<string | null>(CHANGE_KEYWORDS);
