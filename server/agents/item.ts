/*
 * Holds the shared reading of agents: whose they are, their reviews, live advertisements and
 * figures, and the short item built from these. The agency code uses the same helpers with a set
 * of several agents, where agentItem passes a set of one.
 */
import type { AgentItem, Listed } from '../../src/agent/types';
import { person } from '../accounts/people';
import type { Account, State, StoredAgent, StoredReview } from '../state';

/**
 * Returns null both for no account and for an account that is no agent, so callers have one case
 * to handle.
 */
export const agentOf = (state: State, account: Account | null): StoredAgent | null =>
  (account && [...state.agents.values()].find((agent) => agent.account_id === account.id)) ?? null;

/**
 * Includes reviews that aren't published; whoever shows or counts them must filter on
 * published_at.
 */
export const reviewsOf = (state: State, agentId: number): StoredReview[] =>
  [...state.reviews.values()].filter((review) => review.agent_id === agentId);

/**
 * Rounds to one decimal: 4, 5 and 5 average 4.666, times ten rounds to 47, and the result is 4.7.
 * An empty list gives null, as dividing by zero would give NaN.
 */
export function average(values: number[]) {
  if (values.length === 0) return null;
  return Math.round((values.reduce((sum, value) => sum + value, 0) / values.length) * 10) / 10;
}

/** Live advertisements that these agents care for, with both sides' consent. */
export function liveAdvertisements(state: State, agentIds: Set<number>) {
  return [...state.advertisements.values()].filter(
    ({ status, cooperations }) =>
      status === 'LIVE' &&
      cooperations.some(
        (held) => held.is_accepted_by_agent && held.is_accepted_by_owner && agentIds.has(held.agent_id),
      ),
  );
}

/** How many homes an agent or agency offers, and who recommends them. */
export function listedFigures(
  state: State,
  { suggested_by, earlier_suggestions }: { suggested_by: Set<number>; earlier_suggestions: number },
  agentIds: Set<number>,
  caller: Account | null,
): Omit<Listed, 'id' | 'package_title' | 'is_verified' | 'created_at' | 'number_of_reviews'> {
  // An advertisement shared by two of the agents appears once, because the advertisements are
  // filtered and not gathered per agent. Types other than sale and rent count in neither figure.
  const types = liveAdvertisements(state, agentIds).map((advertisement) => advertisement.advertisement_type.title);
  return {
    number_of_suggestions: earlier_suggestions + suggested_by.size,
    is_suggested: caller !== null && suggested_by.has(caller.id),
    number_of_sale_advertisements: types.filter((type) => type === 'sale').length,
    number_of_rent_advertisements: types.filter((type) => type === 'rent').length,
  };
}

export function agentItem(state: State, agent: StoredAgent, caller: Account | null): AgentItem {
  // Rate and number of reviews both come from this list, so they always describe the same reviews.
  const published = reviewsOf(state, agent.id).filter((review) => review.published_at !== null);
  return {
    id: agent.id,
    user: person(state.accounts.get(agent.account_id)!),
    package_title: agent.package_title,
    is_verified: agent.is_verified,
    is_union_member: agent.is_union_member,
    is_visible: agent.is_visible,
    created_at: agent.created_at,
    average_overall_rate: average(published.map((review) => review.overall_rate)),
    number_of_reviews: published.length,
    ...listedFigures(state, agent, new Set([agent.id]), caller),
  };
}
