/*
 * Defines the filters of the agent search and the actions that change them or report a page of
 * results. Each filter has its own action that carries the new value as data, and a reset action
 * can spare the area and the keywords. The filter form goes through a thunk, which translates its
 * values into the record's shape and dispatches one change after another. The request types tie
 * each page of agents to the filters it was searched with.
 */
import { pageOf, readAgent } from '../../core/http/readers';
import type { AboutSearch } from '../../core/lists/search';
import { dataAction, defineAction } from '../../core/store/actions';
import { pageRequestTypes } from '../../core/store/requestTypes';
import type { Thunk } from '../../core/store/store';
import { dataOfFields } from '../../reference/agentFields';
import type { GeoPolygon } from '../../reference/places/geo';
import type { AgentItem } from '../types';

/** The filters of the agent search. Records are compared as JSON, so their keys must keep this order. */
export interface AgentFilterRecord {
  keywords: string | null;
  /**
   * True asks for members, false for those who are not, and null for both.
   */
  is_union_member: boolean | null;
  is_premium: boolean;
  /**
   * Either on or absent: there is no search for unverified agents.
   */
  is_verified: true | null;
  /**
   * Both lists come from the single list of fields in the form.
   */
  expertise: { application_ids: number[]; advertisement_type_ids: number[] };
  language_ids: number[];
  region_ids: number[];
  shape: GeoPolygon | null;
}

// The search tab and the first-generation screens both handle these action types.
export const CHANGE_FILTER_KEYWORDS = 'VIEW_AGENT_CHANGE_FILTER_KEYWORDS';
export const CHANGE_FILTER_IS_UNION_MEMBER = 'VIEW_AGENT_CHANGE_FILTER_IS_UNION_MEMBER';
export const CHANGE_FILTER_IS_PREMIUM = 'VIEW_AGENT_CHANGE_FILTER_IS_PREMIUM';
export const CHANGE_FILTER_IS_VERIFIED = 'VIEW_AGENT_CHANGE_FILTER_IS_VERIFIED';
export const CHANGE_FILTER_APPLICATION_IDS = 'VIEW_AGENT_CHANGE_FILTER_APPLICATION_IDS';
export const CHANGE_FILTER_ADVERTISEMENT_TYPE_IDS = 'VIEW_AGENT_CHANGE_FILTER_ADVERTISEMENT_TYPE_IDS';
export const CHANGE_FILTER_LANGUAGE_IDS = 'VIEW_AGENT_CHANGE_FILTER_LANGUAGE_IDS';
export const CHANGE_FILTER_REGION_IDS = 'VIEW_AGENT_CHANGE_FILTER_REGION_IDS';
export const CHANGE_FILTER_SHAPE = 'VIEW_AGENT_CHANGE_FILTER_SHAPE';
export const RESET_FILTERS = 'VIEW_AGENT_RESET_FILTERS';
export const VIEW_AGENTS_REQUEST = 'VIEW_AGENTS_REQUEST';
export const VIEW_AGENTS_SUCCESS = 'VIEW_AGENTS_SUCCESS';
export const VIEW_AGENTS_FAILURE = 'VIEW_AGENTS_FAILURE';
/**
 * Bundles the three request types with the reader for a page of agents, so that reducers can match
 * a success and get typed data.
 */
export const viewAgentsTypes = pageRequestTypes<AgentItem, AboutSearch<AgentFilterRecord>>(
  pageOf(readAgent),
  VIEW_AGENTS_REQUEST,
  VIEW_AGENTS_SUCCESS,
  VIEW_AGENTS_FAILURE,
);

export const createChangeFilterKeywordsAction = dataAction<string | null>(CHANGE_FILTER_KEYWORDS);
export const createChangeFilterIsUnionMemberAction = dataAction<boolean | null>(CHANGE_FILTER_IS_UNION_MEMBER);
export const createChangeFilterIsPremiumAction = dataAction<boolean>(CHANGE_FILTER_IS_PREMIUM);
export const createChangeFilterIsVerifiedAction = dataAction<true | null>(CHANGE_FILTER_IS_VERIFIED);
export const createChangeFilterApplicationIdsAction = dataAction<number[]>(CHANGE_FILTER_APPLICATION_IDS);
export const createChangeFilterAdvertisementTypeIdsAction = dataAction<number[]>(CHANGE_FILTER_ADVERTISEMENT_TYPE_IDS);
export const createChangeFilterLanguageIdsAction = dataAction<number[]>(CHANGE_FILTER_LANGUAGE_IDS);
export const createChangeFilterRegionIdsAction = dataAction<number[]>(CHANGE_FILTER_REGION_IDS);
/**
 * Takes no null: the area is cleared through the reset action.
 */
export const createChangeFilterShapeAction = dataAction<GeoPolygon>(CHANGE_FILTER_SHAPE);
/**
 * Without arguments everything is reset. A first argument of false keeps the area, and a second of
 * false keeps the keywords.
 */
export const createResetFiltersAction = defineAction(
  RESET_FILTERS,
  (shouldResetShape: boolean = true, shouldResetKeyword: boolean = true) => ({
    data: { shouldResetShape, shouldResetKeyword },
  }),
);

/**
 * Union membership is two separate flags here but one value of three states in the filter record.
 */
export interface AgentFilterFormValues {
  agent_fields_id: number[];
  agent_categories?: unknown[];
  agent_languages: number[];
  is_union_member: boolean;
  is_not_union_member: boolean;
}

/** Sets all filters from the values of a form, except the keywords and the area. */
export const createSetFiltersAction =
  (values: AgentFilterFormValues): Thunk =>
  (dispatch) => {
    const { agent_fields_id, agent_categories, agent_languages, is_union_member, is_not_union_member } = values;
    // The same ids are passed once for each kind, and each call yields the data for its own
    // filter. The dispatches run one by one, so subscribers may see a record that is only partly
    // updated.
    dispatch(createChangeFilterApplicationIdsAction(dataOfFields('application', agent_fields_id)));
    dispatch(createChangeFilterAdvertisementTypeIdsAction(dataOfFields('advertisement_type', agent_fields_id)));
    // The categories count only as chosen or not: a missing or empty list turns the filter off.
    dispatch(createChangeFilterIsPremiumAction(!!agent_categories?.length));
    dispatch(createChangeFilterLanguageIdsAction(agent_languages));
    // The member flag wins: with both set the result is true, with only the second it is false,
    // and with neither it is null.
    dispatch(createChangeFilterIsUnionMemberAction(is_union_member || (is_not_union_member ? false : null)));
  };

export const { success, failure } = viewAgentsTypes;
