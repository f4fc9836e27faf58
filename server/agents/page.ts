/*
 * Answers a search for agents: the body filters, the `order` query sorts, and only the agents on
 * the requested page are turned into items.
 */
import type { Call } from '../http';
import { type Body, query } from '../input/values';
import { page } from '../lists/paging';
import { findAgents, sortAgents } from './filter';
import { agentItem } from './item';

export function agentPage(call: Call, filter: Body) {
  const state = call.get('state');
  const found = sortAgents(state, findAgents(state, filter), query(call, 'order'));
  return page(call, found, (agent) => agentItem(state, agent, call.get('caller')));
}
