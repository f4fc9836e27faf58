/*
 * Lets an agent and an agency start or end working together. Either side's route first establishes
 * that the caller may speak for that side, then calls ask or end with the two ids. The agreement
 * is one entry per pair in state.agencyCooperations with a flag for each side, and it counts once
 * both flags are true.
 */
import { Hono } from 'hono';
import { ownNamedAgent } from '../agents/find';
import { type Env, invalid, pathId } from '../http';
import { body, number } from '../input/values';
import type { State } from '../state';
import { managedAgency } from './find';

/**
 * These words are also the endings of the is_accepted_by_ fields that ask sets, so they can't be
 * renamed alone.
 */
type Side = 'agent' | 'agency';

/** One side asks, the other accepts by asking too; the first to ask raises the other's alert. */
function ask(state: State, side: Side, agentId: number, agencyId: number) {
  const agent = state.agents.get(agentId);
  const agency = state.agencies.get(agencyId);
  if (!agent) throw invalid({ agent_id: 'این مشاور پیدا نشد.' });
  // An agency that still waits for approval is refused like an unknown one, even when its own
  // manager asks.
  if (!agency?.is_active) throw invalid({ agency_id: 'این آژانس پیدا نشد.' });

  const known = state.agencyCooperations.find((held) => held.agent_id === agentId && held.agency_id === agencyId);
  // Agent 7 asks agency 3: a new entry has the agent's flag true and the agency's false. When the
  // agency asks for agent 7, this branch sets the second flag and the agreement stands. Asking
  // twice from the same side changes nothing and raises no second alert.
  if (known) {
    known[`is_accepted_by_${side}`] = true;
    return;
  }
  state.agencyCooperations.push({
    agent_id: agentId,
    agency_id: agencyId,
    is_accepted_by_agent: side === 'agent',
    is_accepted_by_agency: side === 'agency',
  });
  // An agency without a manager is looked up under 0; if that finds no agent, the request is
  // stored without an alert.
  const manager = state.agents.get(agency.manager_id ?? 0);
  if (side === 'agency') {
    const type = 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENCY';
    state.alert({ account_id: agent.account_id, type, agency_id: agencyId });
  } else if (manager) {
    const type = 'AGENT_AGENCY_COOPERATION_REQUEST_BY_AGENT';
    state.alert({ account_id: manager.account_id, type, agent_id: agentId });
  }
}

/**
 * Removes the whole entry, whichever side ends it, so both consents are gone and a later request
 * starts from the beginning. If there is no entry, nothing happens.
 */
function end(state: State, agentId: number, agencyId: number) {
  const index = state.agencyCooperations.findIndex((held) => held.agent_id === agentId && held.agency_id === agencyId);
  if (index >= 0) state.agencyCooperations.splice(index, 1);
}

export const cooperationRoutes = new Hono<Env>();

cooperationRoutes.post('/api/agency/:id{[0-9]+}/agent-cooperation', async (call) => {
  const agency = managedAgency(call);
  ask(call.get('state'), 'agency', number((await body(call)).agent_id) ?? 0, agency.id);
  return call.json({});
});

cooperationRoutes.post('/api/user/agent/:id{[0-9]+}/agency-cooperation', async (call) => {
  const agent = ownNamedAgent(call);
  ask(call.get('state'), 'agent', agent.id, number((await body(call)).agency_id) ?? 0);
  return call.json({});
});

cooperationRoutes.delete('/api/agency/:id{[0-9]+}/agent-cooperation/:agent{[0-9]+}', (call) => {
  end(call.get('state'), pathId(call, 'agent'), managedAgency(call).id);
  return call.json({});
});

cooperationRoutes.delete('/api/user/agent/:id{[0-9]+}/agency-cooperation/:agency{[0-9]+}', (call) => {
  end(call.get('state'), ownNamedAgent(call).id, pathId(call, 'agency'));
  return call.json({});
});
