/*
 * Builds the answers that describe agents and their reviews from the stored records. `profile`
 * gathers what both views of an agent share; `fullAgent` adds the contact and the tie to the
 * caller's agencies, and `ownAgent` adds the papers and limits meant for the agent. The stored
 * state is only read here, and the caller decides which agencies and own reviews are included.
 */
import type { Agent, OwnAgent, Review } from '../../src/agent/types';
import { contact, person } from '../accounts/people';
import { isThereFor } from '../agencies/find';
import { agencyItem } from '../agencies/item';
import { withParentName } from '../places/regions';
import type { Account, State, StoredAgent, StoredReview } from '../state';
import { agentItem, agentOf, average, reviewsOf } from './item';

/**
 * Takes `account_id` out of the record and puts the writer's public person in its place. The
 * account must still exist.
 */
export function review(state: State, { account_id, ...rest }: StoredReview): Review {
  return { ...rest, user: person(state.accounts.get(account_id)!) };
}

/**
 * Takes a higher id as newer. Sorting a copy leaves the array passed in as it was.
 */
export const newestFirst = (reviews: StoredReview[]) => [...reviews].sort((a, b) => b.id - a.id);

function profile(state: State, agent: StoredAgent, caller: Account | null): Omit<Agent, 'user' | 'cooperation'> {
  // The reviews are sorted once, and filtering keeps that order, so both lists below come out
  // newest first.
  const reviews = newestFirst(reviewsOf(state, agent.id));
  // Averages and the public list rest on published reviews only; the unfiltered list is needed for
  // `my_reviews`, where writers also find those still waiting.
  const published = reviews.filter((entry) => entry.published_at !== null);
  // A cooperation shows up once both sides have accepted it, and then only if `isThereFor` lets
  // this caller see the agency.
  const agencies = state.agencyCooperations
    .filter((held) => held.agent_id === agent.id && held.is_accepted_by_agent && held.is_accepted_by_agency)
    .map((held) => state.agencies.get(held.agency_id)!)
    .filter((agency) => isThereFor(state, agency, caller));
  // `agentItem` is spread first, so the fields named below win over any of the same name in it.
  return {
    ...agentItem(state, agent, caller),
    average_rate_of_region_cognition: average(published.map((entry) => entry.rate_of_region_cognition)),
    average_rate_of_negotiation_skill: average(published.map((entry) => entry.rate_of_negotiation_skill)),
    average_rate_of_law_knowledge: average(published.map((entry) => entry.rate_of_law_knowledge)),
    average_rate_of_responsiveness: average(published.map((entry) => entry.rate_of_responsiveness)),
    number_of_deleted_reviews: agent.number_of_deleted_reviews,
    start_work_date: agent.start_work_date,
    biography: agent.biography,
    regions: agent.regions.map(withParentName),
    agencies: agencies.map((agency) => ({ ...agencyItem(state, agency, caller), pivot: { agent_id: agent.id } })),
    phone_numbers: agent.phone_numbers,
    languages: agent.languages,
    expertise_advertisement_types: agent.expertise_advertisement_types,
    expertise_applications: agent.expertise_applications,
    reviews: published.slice(0, 5).map((entry) => review(state, entry)),
    my_reviews: reviews.filter((entry) => entry.account_id === caller?.id).map((entry) => review(state, entry)),
  };
}

/**
 * Without an agent there is nothing to manage, so the list is empty.
 */
const managedBy = (state: State, agent: StoredAgent | null) =>
  agent ? [...state.agencies.values()].filter((agency) => agency.manager_id === agent.id) : [];

export function fullAgent(state: State, agent: StoredAgent, caller: Account | null): Agent {
  // These are the agencies managed by the caller, not by the agent on show. They let a manager see
  // how things stand between that agent and their own agency.
  const managed = new Set(managedBy(state, agentOf(state, caller)).map((agency) => agency.id));
  // Half-accepted cooperations count here, unlike in `profile`, so a pending invitation is visible
  // with both its flags. If several agencies match, the first entry is used; for a caller who
  // manages none, the result is null.
  const held = state.agencyCooperations.find((entry) => entry.agent_id === agent.id && managed.has(entry.agency_id));
  return {
    ...profile(state, agent, caller),
    user: contact(state.accounts.get(agent.account_id)!),
    cooperation: held
      ? { is_accepted_by_agent: held.is_accepted_by_agent, is_accepted_by_agency: held.is_accepted_by_agency }
      : null,
  };
}

export function ownAgent(state: State, agent: StoredAgent, caller: Account): OwnAgent {
  // The agent is passed with their own account as caller. There is no `user` part, and the card
  // paths appear in this view but not in `fullAgent`.
  return {
    ...profile(state, agent, caller),
    cooperation: null,
    manage_agencies: managedBy(state, agent).map((agency) => agencyItem(state, agency, caller)),
    request_receive_type: agent.request_receive_type,
    number_of_regions: agent.number_of_regions,
    id_card_path: agent.id_card_path,
    agent_license_card_path: agent.agent_license_card_path,
  };
}
