import type { Contact, Person, User } from '../account/types';
import type { AboutHomes, AdvertisementItem } from '../advertisement/types';
import { defineAction } from '../core/store/actions';
import { pageRequestTypes, recordRequestTypes } from '../core/store/requestTypes';
import type { Agent, OwnAgent, Review } from './types';

/** An agent on show: an item of a list, or only an id, until the whole record has come. */
export type ShownAgent = Partial<Omit<Agent, 'user'>> & Pick<Agent, 'id'> & { user?: Person & Partial<Contact> };

export const VIEW_AGENT = 'VIEW_AGENT';
export const VIEW_AGENT_SUCCESS = 'VIEW_AGENT_SUCCESS';
export const viewAgentTypes = recordRequestTypes<Agent>('VIEW_AGENT_REQUEST', VIEW_AGENT_SUCCESS, 'VIEW_AGENT_FAILURE');
/** Each names in `of` the agent whose homes are asked for. */
export const agentAdvertisementsTypes = pageRequestTypes<AdvertisementItem, AboutHomes>(
  'VIEW_AGENT_ADVERTISEMENT_REQUEST',
  'VIEW_AGENT_ADVERTISEMENT_SUCCESS',
  'VIEW_AGENT_ADVERTISEMENT_FAIL',
);
export const agentReviewsTypes = pageRequestTypes<Review>(
  'VIEW_AGENT_REVIEWS_REQUEST',
  'VIEW_AGENT_REVIEWS_SUCCESS',
  'VIEW_AGENT_REVIEWS_FAIL',
);

/** Puts an agent on show in place of the one before. */
export const viewAgent = defineAction(VIEW_AGENT, (agent: ShownAgent) => ({ agent }));

/** The user's own agent record in the shape of any other agent. */
export const asAgent = (own: OwnAgent, { agent: _, ...user }: User): Agent & OwnAgent => ({ ...own, user });
