/*
 * Shapes stored requests and matches into the records that buyers and agents receive. buyerRequest
 * is the base: withStatistics and agentRequest spread its result and add their own fields. Nothing
 * here changes the state.
 */
import type {
  AgentRequest,
  BuyerRequestRecord,
  BuyerStatus,
  MatchedAdvertisement,
  MatchType,
} from '../../src/request/types';
import { contact } from '../accounts/people';
import { advertisementItem } from '../advertisements/view';
import { agentItem } from '../agents/item';
import { withParentName } from '../places/regions';
import type { Account, Match, State, StoredAgent, StoredRequest } from '../state';

const isNew = (match: Match) => match.is_card_viewed === 0;
const agentsShown = 5;

export function buyerRequest(state: State, request: StoredRequest, caller: Account): BuyerRequestRecord {
  // Fields named here are held back from the client; all others pass through in rest, so a new
  // internal field on StoredRequest must be taken out here too.
  const { account_id, matches, found: _, opened_by, ...rest } = request;
  const visitors = [...opened_by.keys()];
  return {
    ...rest,
    regions: rest.regions.map(withParentName),
    number_of_matched_advertisements: matches.length,
    number_of_new_matched_advertisements: matches.filter(isNew).length,
    visited_agents: visitors.slice(0, agentsShown).map((id) => agentItem(state, state.agents.get(id)!, caller)),
    visited_agents_count: visitors.length,
    user: contact(state.accounts.get(account_id)!),
  };
}

export function withStatistics(state: State, request: StoredRequest, caller: Account): BuyerRequestRecord {
  const groups = new Map<MatchType | BuyerStatus, Match[]>();
  for (const match of request.matches) {
    // A match counts once under its type and again under its status, if it has one. Two exact
    // matches, one marked interested, give 2 and 1, so the counts don't add up to the number of
    // matches. Groups without matches are absent.
    for (const key of [match.type, match.status]) if (key) groups.set(key, [...(groups.get(key) ?? []), match]);
  }
  return {
    ...buyerRequest(state, request, caller),
    statistics: [...groups].map(([type, held]) => ({ type, count: held.length, new_count: held.filter(isNew).length })),
  };
}

export function agentRequest(state: State, request: StoredRequest, agent: StoredAgent, caller: Account): AgentRequest {
  return {
    ...buyerRequest(state, request, caller),
    is_visited: request.opened_by.has(agent.id),
    pivot: { request_id: request.id, status: request.opened_by.get(agent.id) ?? null },
  };
}

export function matchedAdvertisement(
  state: State,
  request: StoredRequest,
  { advertisement_id, ...marks }: Match,
  caller: Account,
): MatchedAdvertisement {
  // Spreading marks copies them, so later changes to the match don't reach this record. The
  // advertisement must still be in the state.
  return {
    ...advertisementItem(state.advertisements.get(advertisement_id)!, caller),
    pivot: { request_id: request.id, ...marks },
  };
}
