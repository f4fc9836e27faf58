/*
 * Defines the actions and types for the agent's list: its loading, the marks on its requests, and
 * the changes of its filter and order. Each call has a set of three action types for its start,
 * success and failure. The filter actions only carry a new value and load nothing, so whoever
 * dispatches them must request the list afterwards.
 */
import { pageOf, readAgentRequest } from '../../core/http/readers';
import { dataAction, defineAction } from '../../core/store/actions';
import { answerlessTypes, requestTypesWith } from '../../core/store/requestTypes';
import type { Page } from '../../core/types';
import type { AgentRequest, AgentRequestPivot } from '../types';

export type AgentMark = AgentRequestPivot['status'];

/**
 * The filter as it is stored, and as it is sent in the query of the list.
 */
export interface MatchingFilter {
  status: AgentMark;
  region_ids: number[];
  types: AgentRequest['type'][];
  order: string;
  direction: 'desc' | 'asc';
}

/**
 * Carries the filter along with the page, so that page 2 can be requested with the filter of page
 * 1 even if the stored one has changed since. With null no page is sent.
 */
export type MatchingQuestion = { page: number | null; filter: MatchingFilter };

/** The interval is in seconds, and starts with the answer. */
export type MatchingPage = Page<AgentRequest> & { interval_until_next_update?: number };

/**
 * The time of arrival is taken while the action is created. The end of the countdown can thus be
 * derived from the action alone, without reading the clock in a reducer.
 */
export const indexAgentRequestsTypes = {
  ...requestTypesWith<MatchingPage, { question: MatchingQuestion }, { data: MatchingPage; receivedAt: number }>(
    (data) => ({ data, receivedAt: Date.now() }),
    'REQUEST_INDEX_AGENT_MATCH_REQUESTS_REQUEST',
    'REQUEST_INDEX_AGENT_MATCH_REQUESTS_SUCCESS',
    'REQUEST_INDEX_AGENT_MATCH_REQUESTS_FAILURE',
  ),
  read: pageOf(readAgentRequest),
};

/**
 * Fixes the type argument once for the three calls below. The id and the new mark travel with the
 * action, since these calls have no answer to read them from.
 */
const markTypes = answerlessTypes<{ data: { id: number; status: AgentMark } }>;

/** The calls that change the agent's mark, by the end of their paths. */
export const markCalls = {
  like: markTypes(
    'REQUEST_LIKE_AGENT_MATCH_REQUESTS_REQUEST',
    'REQUEST_LIKE_AGENT_MATCH_REQUESTS_SUCCESS',
    'REQUEST_LIKE_AGENT_MATCH_REQUESTS_FAILURE',
  ),
  dislike: markTypes(
    'REQUEST_DISLIKE_AGENT_MATCH_REQUESTS_REQUEST',
    'REQUEST_DISLIKE_AGENT_MATCH_REQUESTS_SUCCESS',
    'REQUEST_DISLIKE_AGENT_MATCH_REQUESTS_FAILURE',
  ),
  'remove-status': markTypes(
    'REQUEST_REMOVE_STATUS_AGENT_MATCH_REQUESTS_REQUEST',
    'REQUEST_REMOVE_STATUS_AGENT_MATCH_REQUESTS_SUCCESS',
    'REQUEST_REMOVE_STATUS_AGENT_MATCH_REQUESTS_FAILURE',
  ),
};

export const setRequestStatusFilterAction = dataAction<AgentMark>('REQUEST_SET_REQUEST_STATUS_FILTER');
export const setRegionIdsFilterAction = dataAction<number[]>('REQUEST_SET_REGION_IDS_FILTER');
export const setTypesFilterAction = dataAction<MatchingFilter['types']>('REQUEST_SET_TYPES_FILTER');
/**
 * Carries no value, unlike its neighbours.
 */
export const clearFiltersAction = defineAction('REQUEST_CLEAR_FILTER');
export const setOrderAction = dataAction<string>('REQUEST_SET_ORDER_SORT');
export const setDirectionAction = dataAction<MatchingFilter['direction']>('REQUEST_SET_DIRECTION_SORT');
