import type { Contact, Person, User } from '../account/types';
import type { AboutHomes, AdvertisementItem } from '../advertisement/types';
import { pageOf, readAgent, readAnyRecord, readHomeItem, readReview } from '../core/http/readers';
import { defineAction } from '../core/store/actions';
import { answerlessTypes, pageRequestTypes, recordRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { Agent, AgentItem, CooperationAction, OwnAgent, Review } from './types';

/** An agent on show: an item of a list, or only an id, until the whole record is loaded. */
export type ShownAgent = Partial<Omit<Agent, 'user'>> & Pick<Agent, 'id'> & { user?: Person & Partial<Contact> };

/** The props of each part of an agent's pages. */
export type AgentProps = { agent: ShownAgent };

export const VIEW_AGENT = 'VIEW_AGENT';
export const VIEW_AGENT_SUCCESS = 'VIEW_AGENT_SUCCESS';
export const viewAgentTypes = recordRequestTypes<Agent>(
  readAgent,
  'VIEW_AGENT_REQUEST',
  VIEW_AGENT_SUCCESS,
  'VIEW_AGENT_FAILURE',
);
/** `of` is the id of the agent whose homes are fetched. */
export const agentAdvertisementsTypes = pageRequestTypes<AdvertisementItem, AboutHomes>(
  pageOf(readHomeItem),
  'VIEW_AGENT_ADVERTISEMENT_REQUEST',
  'VIEW_AGENT_ADVERTISEMENT_SUCCESS',
  'VIEW_AGENT_ADVERTISEMENT_FAIL',
);

/** `of` is the id of the agency whose agents are fetched. */
export const agentListTypes = pageRequestTypes<AgentItem, { of: number }>(
  pageOf(readAgent),
  'INDEX_AGENT_LIST_REQUEST',
  'INDEX_AGENT_LIST_SUCCESS',
  'INDEX_AGENT_LIST_FAILURE',
);

/** The id of the agent, since another one may be on show when the answer comes. */
type AboutAgent = { of: number };

export const suggestTypes = requestTypes<unknown, AboutAgent>(
  'VIEW_AGENT_SUGGEST_REQUEST',
  'VIEW_AGENT_SUGGEST_SUCCESS',
  'VIEW_AGENT_SUGGEST_FAILURE',
);
export const unSuggestTypes = requestTypes<unknown, AboutAgent>(
  'VIEW_AGENT_UN_SUGGEST_REQUEST',
  'VIEW_AGENT_UN_SUGGEST_SUCCESS',
  'VIEW_AGENT_UN_SUGGEST_FAILURE',
);

type AboutCooperation = AboutAgent & { agencyId: number };

export const agencyCooperationTypes = {
  store: answerlessTypes<AboutCooperation>(
    'VIEW_AGENT_STORE_AGENCY_COOPERATION_REQUEST',
    'VIEW_AGENT_STORE_AGENCY_COOPERATION_SUCCESS',
    'VIEW_AGENT_STORE_AGENCY_COOPERATION_FAILURE',
  ),
  delete: answerlessTypes<AboutCooperation>(
    'VIEW_AGENT_DELETE_AGENCY_COOPERATION_REQUEST',
    'VIEW_AGENT_DELETE_AGENCY_COOPERATION_SUCCESS',
    'VIEW_AGENT_DELETE_AGENCY_COOPERATION_FAILURE',
  ),
} satisfies Record<CooperationAction, unknown>;

export const agentReviewsTypes = pageRequestTypes<Review, AboutAgent>(
  pageOf(readReview),
  'VIEW_AGENT_REVIEWS_REQUEST',
  'VIEW_AGENT_REVIEWS_SUCCESS',
  'VIEW_AGENT_REVIEWS_FAIL',
);
export const agentReviewTypes = recordRequestTypes<Review, Pick<Review, 'id' | 'agent_id'>>(
  readReview,
  'VIEW_AGENT_REVIEW_REQUEST',
  'VIEW_AGENT_REVIEW_SUCCESS',
  'VIEW_AGENT_REVIEW_FAIL',
);
export const storeReviewTypes = requestTypes(
  'STORE_AGENT_REVIEW_REQUEST',
  'STORE_AGENT_REVIEW_SUCCESS',
  'STORE_AGENT_REVIEW_FAIL',
);
export const updateReviewTypes = recordRequestTypes<Pick<Review, 'id'> & Partial<Review>>(
  readAnyRecord,
  'UPDATE_AGENT_REVIEW_REQUEST',
  'UPDATE_AGENT_REVIEW_SUCCESS',
  'UPDATE_AGENT_REVIEW_FAIL',
);
export const deleteReviewTypes = answerlessTypes<{ deletedReview: Review; deletingUserId?: number }>(
  'DELETE_AGENT_REVIEW_REQUEST',
  'DELETE_AGENT_REVIEW_SUCCESS',
  'DELETE_AGENT_REVIEW_FAIL',
);

/** Puts an agent on show in place of the one before. */
export const viewAgent = defineAction(VIEW_AGENT, (agent: ShownAgent) => ({ agent }));

/** The user's own agent record in the shape of any other agent. */
export const asAgent = (own: OwnAgent, { agent: _, ...user }: User): Agent & OwnAgent => ({ ...own, user });
