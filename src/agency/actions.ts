/*
 * Defines the request, success and failure actions for an agency's page: its record, its homes,
 * suggestions and cooperation. The record and the pages of homes are given a reader for the
 * server's answer, while the other calls have none.
 */
import type { AboutHomes, AdvertisementItem } from '../advertisement/types';
import type { CooperationAction } from '../agent/types';
import { pageOf, readAgency, readHomeItem } from '../core/http/readers';
import { answerlessTypes, pageRequestTypes, recordRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { Agency } from './types';

/** The props of each part of an agency's pages. */
export type AgencyProps = { agency: Agency };

/** The id of the agency, since another one may be on show when the answer comes. */
type AboutAgency = Pick<Agency, 'id'>;

export const fetchAgencyTypes = recordRequestTypes<Agency, AboutAgency>(
  readAgency,
  'VIEW_AGENCY_FETCH_AGENCY_REQUEST',
  'VIEW_AGENCY_FETCH_AGENCY_SUCCESS',
  'VIEW_AGENCY_FETCH_AGENCY_FAILURE',
);
export const agencyAdvertisementsTypes = pageRequestTypes<AdvertisementItem, AboutHomes>(
  pageOf(readHomeItem),
  'VIEW_AGENCY_FETCH_AGENCY_ADVERTISEMENTS_REQUEST',
  'VIEW_AGENCY_FETCH_AGENCY_ADVERTISEMENTS_SUCCESS',
  'VIEW_AGENCY_FETCH_AGENCY_ADVERTISEMENTS_FAILURE',
);
/**
 * Carries the agency's id with the action, so that a reducer can tell whether the answer still
 * concerns the agency on show.
 */
export const suggestTypes = requestTypes<unknown, AboutAgency>(
  'VIEW_AGENCY_SUGGEST_REQUEST',
  'VIEW_AGENCY_SUGGEST_SUCCESS',
  'VIEW_AGENCY_SUGGEST_FAILURE',
);
export const unSuggestTypes = requestTypes<unknown, AboutAgency>(
  'VIEW_AGENCY_UN_SUGGEST_REQUEST',
  'VIEW_AGENCY_UN_SUGGEST_SUCCESS',
  'VIEW_AGENCY_UN_SUGGEST_FAILURE',
);
/**
 * The keys are the values of `CooperationAction`, so code can pick the types by the action it
 * performs. `satisfies` makes a missing key a type error and still keeps the exact type of each
 * entry.
 */
export const cooperationTypes = {
  store: answerlessTypes<AboutAgency>(
    'VIEW_AGENCY_STORE_COOPERATION_REQUEST',
    'VIEW_AGENCY_STORE_COOPERATION_SUCCESS',
    'VIEW_AGENCY_STORE_COOPERATION_FAILURE',
  ),
  delete: answerlessTypes<AboutAgency>(
    'VIEW_AGENCY_DELETE_COOPERATION_REQUEST',
    'VIEW_AGENCY_DELETE_COOPERATION_SUCCESS',
    'VIEW_AGENCY_DELETE_COOPERATION_FAILURE',
  ),
} satisfies Record<CooperationAction, unknown>;
