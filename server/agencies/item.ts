/*
 * Builds the short view of an agency, with its figures drawn from the agents who work for it. The
 * set of agent ids from agentIdsOf feeds the reviews, the head count and the advertisement counts
 * alike.
 */
import type { AgencyItem } from '../../src/agency/types';
import { agentItem, average, listedFigures, reviewsOf } from '../agents/item';
import type { Account, State, StoredAgency } from '../state';

/** The agents who work for an agency: both sides agreed. */
export const agentIdsOf = (state: State, agencyId: number) =>
  new Set(
    state.agencyCooperations
      .filter((held) => held.agency_id === agencyId && held.is_accepted_by_agent && held.is_accepted_by_agency)
      .map((held) => held.agent_id),
  );

export function agencyItem(state: State, agency: StoredAgency, caller: Account | null): AgencyItem {
  const agentIds = agentIdsOf(state, agency.id);
  const manager = agency.manager_id === null ? undefined : state.agents.get(agency.manager_id);
  // The reviews of all agents go into one list, so each review weighs the same. One agent with 5,
  // 5, 5 and another with 1 give 4, not the 3 that averaging per agent would give. Unpublished
  // reviews count nowhere.
  const published = [...agentIds]
    .flatMap((agentId) => reviewsOf(state, agentId))
    .filter((review) => review.published_at !== null);
  return {
    id: agency.id,
    name: agency.name,
    address: agency.address,
    location: agency.location,
    logo_path: agency.logo_path,
    is_active: agency.is_active,
    is_verified: agency.is_verified,
    package_title: agency.package_title,
    created_at: agency.created_at,
    overall_rate: average(published.map((review) => review.overall_rate)) ?? 0,
    number_of_reviews: published.length,
    number_of_agents: agentIds.size,
    manager: manager ? agentItem(state, manager, caller) : null,
    ...listedFigures(state, agency, agentIds, caller),
  };
}
