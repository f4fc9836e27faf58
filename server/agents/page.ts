import type { Call } from '../http';
import { page } from '../paging';
import { type Body, query } from '../values';
import { findAgents, sortAgents } from './filter';
import { agentItem } from './item';

export function agentPage(call: Call, filter: Body) {
  const state = call.get('state');
  const found = sortAgents(state, findAgents(state, filter), query(call, 'order'));
  return page(call, found, (agent) => agentItem(state, agent, call.get('caller')));
}
