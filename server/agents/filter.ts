/*
 * Searches the agents by the conditions in a filter and puts them in a requested order. findAgents
 * keeps visible agents that meet every condition given; sortAgents then ranks them by tier,
 * reviews or suggestions. Both work from the state and change nothing in it.
 */
import type { AgentFilter } from '../../src/explore/types';
import { readArea } from '../input/shapes';
import { type Body, flag, numbers, record, text } from '../input/values';
import { namedOrder, type SortKey, sorted, tierWeight } from '../lists/sorting';
import { holdsWords, plain } from '../persian';
import { regionsTouching } from '../places/regions';
import type { State, StoredAgent } from '../state';
import { average, reviewsOf } from './item';

/**
 * An empty wish list lets everybody pass. Wanted 3 and 5 with 5 held is a match, since one in
 * common is enough.
 */
const holdsOne = (wanted: number[], held: { id: number }[]) =>
  wanted.length === 0 || held.some(({ id }) => wanted.includes(id));

export function findAgents(state: State, filter: Body & Partial<Record<keyof AgentFilter, unknown>>) {
  const keywords = text(filter.keywords);
  const isMember = flag(filter.is_union_member);
  const isVerified = flag(filter.is_verified);
  const area = readArea(filter.shape);
  // Without an area this is empty of meaning and the condition falls away, but an area that
  // touches no region gives an empty list, and then no agent passes.
  const served = area && regionsTouching(area).map(({ id }) => id);
  const expertise = record(filter.expertise);
  const named = ({ id, account_id }: StoredAgent) => {
    const { first_name, surname } = state.accounts.get(account_id)!;
    return plain(`${first_name} ${surname} ${id}`);
  };
  // For membership and verification null means "not asked", while false asks for agents without
  // it. Premium differs: false lifts the condition just as null does. The name check stands last,
  // so accounts are looked up just for agents that passed the rest.
  return [...state.agents.values()].filter(
    (agent) =>
      agent.is_visible &&
      (isMember === null || agent.is_union_member === isMember) &&
      (isVerified === null || agent.is_verified === isVerified) &&
      (!flag(filter.is_premium) || tierWeight(agent.package_title) > 0) &&
      (!served || agent.regions.some(({ id }) => served.includes(id))) &&
      holdsOne(numbers(filter.region_ids), agent.regions) &&
      holdsOne(numbers(filter.language_ids), agent.languages) &&
      holdsOne(numbers(expertise.application_ids), agent.expertise_applications) &&
      holdsOne(numbers(expertise.advertisement_type_ids), agent.expertise_advertisement_types) &&
      (!keywords || holdsWords(named(agent), keywords)),
  );
}

export function sortAgents(state: State, agents: StoredAgent[], order: string | null) {
  const published = ({ id }: StoredAgent) => reviewsOf(state, id).filter((review) => review.published_at !== null);
  // Agents without published reviews get null here, not 0.
  const rate: SortKey<StoredAgent> = (agent) => average(published(agent).map((review) => review.overall_rate));
  const suggestions: SortKey<StoredAgent> = (agent) => agent.earlier_suggestions + agent.suggested_by.size;
  // The keys are the names a caller can ask for. In our_suggestion the tier goes first and the
  // rate orders agents within it.
  const orders: Record<string, SortKey<StoredAgent>[]> = {
    our_suggestion: [({ package_title }) => tierWeight(package_title), rate],
    average_overall_rate: [rate],
    number_of_reviews: [(agent) => published(agent).length],
  };
  return sorted(agents, namedOrder(orders, order, [suggestions]));
}
