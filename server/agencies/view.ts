/*
 * Builds the full view of an agency from its short item, adding details, a first few agents and
 * advertisements, and the caller's own cooperation with it. The license and affiliate card are
 * shown to the manager alone; others get null.
 */
import type { Agency } from '../../src/agency/types';
import { advertisementItem } from '../advertisements/view';
import { agentItem, agentOf, liveAdvertisements } from '../agents/item';
import type { Account, State, StoredAgency } from '../state';
import { agencyItem, agentIdsOf } from './item';

/**
 * Limits the agents and advertisements in the full view; the longer lists have paged routes of
 * their own.
 */
const first = 5;

export function fullAgency(state: State, agency: StoredAgency, caller: Account | null): Agency {
  const agentIds = agentIdsOf(state, agency.id);
  const own = agentOf(state, caller);
  // Finds the entry even when just one side has accepted, so the caller can see a request that is
  // still open. Without an agent the id is undefined and matches no entry, which gives null.
  const held = state.agencyCooperations.find((entry) => entry.agency_id === agency.id && entry.agent_id === own?.id);
  // Whoever knows the path of a picture can fetch it.
  const seesPapers = !!own && own.id === agency.manager_id;
  return {
    ...agencyItem(state, agency, caller),
    regions: agency.regions,
    phone_numbers: agency.phone_numbers,
    description: agency.description,
    established_at: agency.established_at,
    website: agency.website,
    cover_photo_path: agency.cover_photo_path,
    license_path: seesPapers ? agency.license_path : null,
    affiliate_card_path: seesPapers ? agency.affiliate_card_path : null,
    agents: [...agentIds].slice(0, first).map((id) => agentItem(state, state.agents.get(id)!, caller)),
    advertisements: liveAdvertisements(state, agentIds)
      .slice(0, first)
      .map((advertisement) => advertisementItem(advertisement, caller)),
    cooperation: held
      ? { is_accepted_by_agent: held.is_accepted_by_agent, is_accepted_by_agency: held.is_accepted_by_agency }
      : null,
  };
}
