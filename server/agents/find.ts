/*
 * Finds the agent named in the path, and for changes by its holder also checks that the agent
 * belongs to the caller's account.
 */
import { type Call, forbidden, notFound, pathId, user } from '../http';
import type { StoredAgent } from '../state';

export function namedAgent(call: Call): StoredAgent {
  const agent = call.get('state').agents.get(pathId(call));
  if (!agent) throw notFound('این مشاور پیدا نشد.');
  return agent;
}

export function ownNamedAgent(call: Call): StoredAgent {
  const account = user(call);
  const agent = namedAgent(call);
  if (agent.account_id !== account.id) throw forbidden();
  return agent;
}
