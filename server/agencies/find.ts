/*
 * Finds the agency named in the path and decides whether the caller may see or manage it.
 * managedAgency builds on namedAgency, so a stranger gets "not found" for an unapproved agency and
 * "forbidden" for an active one.
 */
import { agentOf } from '../agents/item';
import { type Call, forbidden, notFound, pathId, user } from '../http';
import type { Account, State, StoredAgency } from '../state';

/** An agency that waits for approval is there for its manager only. */
export const isThereFor = (state: State, agency: StoredAgency, caller: Account | null) =>
  agency.is_active || agency.manager_id === agentOf(state, caller)?.id;

export function namedAgency(call: Call): StoredAgency {
  const state = call.get('state');
  const agency = state.agencies.get(pathId(call));
  // Missing and not yet approved give the same answer on purpose of visibility: the caller can't
  // tell them apart.
  if (!agency || !isThereFor(state, agency, call.get('caller'))) throw notFound('این آژانس پیدا نشد.');
  return agency;
}

export function managedAgency(call: Call): StoredAgency {
  const own = agentOf(call.get('state'), user(call));
  const agency = namedAgency(call);
  if (!own || agency.manager_id !== own.id) throw forbidden('فقط مدیر آژانس می تواند این کار را انجام دهد.');
  return agency;
}
