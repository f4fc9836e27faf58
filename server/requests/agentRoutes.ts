/*
 * Shows agents the requests of buyers and records what they think of them. `requestsFor` decides
 * what an agent may see, both for the list and, through `namedRequest`, for a single request. The
 * marks live in the `opened_by` map of each request under the agent's id: no entry means not
 * opened, null means opened without a mark.
 */
import { Hono } from 'hono';
import { ownNamedAgent } from '../agents/find';
import { type Call, type Env, notFound, pathId, user } from '../http';
import { query } from '../input/values';
import { page } from '../lists/paging';
import { sorted } from '../lists/sorting';
import type { State, StoredAgent, StoredRequest } from '../state';
import { isRunning, wantedRegions } from './match';
import { agentRequest, buyerRequest } from './view';

const updateEvery = 15 * 60; // seconds

const regionIds = (request: StoredRequest) => wantedRegions(request).map(({ id }) => id);

/** Running requests that are open to agents, in the regions that this one serves. */
function requestsFor(state: State, agent: StoredAgent) {
  // Parents count as served, so an agent in region 7 with parent 3 also gets requests that name 3
  // as a whole, but not those that name only its neighbour 8.
  const served = agent.regions.flatMap(({ id, parent_id }) => [id, parent_id]);
  if (!agent.is_verified) return [];
  return [...state.requests.values()].filter(
    (request) =>
      request.is_visible_to_agents && isRunning(request, state) && regionIds(request).some((id) => served.includes(id)),
  );
}

/**
 * Searching only what the agent may see gives paused, expired and hidden requests the same answer
 * as an id that doesn't exist.
 */
function namedRequest(call: Call, agent: StoredAgent) {
  const id = pathId(call, 'request');
  const request = requestsFor(call.get('state'), agent).find((each) => each.id === id);
  if (!request) throw notFound('این درخواست دیگر در دسترس نیست.');
  return request;
}

/** The text "1,2" as a list; empty for all. */
const choices = (call: Call, name: string) => query(call, name)?.split(',') ?? [];

const path = '/api/user/agent/:id{[0-9]+}/request';

export const agentRequestRoutes = new Hono<Env>();

agentRequestRoutes.get(path, (call) => {
  const state = call.get('state');
  const agent = ownNamedAgent(call);
  const [status, regions, types] = [query(call, 'status'), choices(call, 'region_ids'), choices(call, 'types')];
  // Empty filters let everything through. Region ids are compared as text, because `choices`
  // splits the query without converting it, and parents don't count here.
  const found = requestsFor(state, agent).filter(
    (request) =>
      (!status || request.opened_by.get(agent.id) === status) &&
      (types.length === 0 || types.includes(request.type)) &&
      (regions.length === 0 || regionIds(request).some((id) => regions.includes(String(id)))),
  );
  // Newest first unless the call asks for "asc"; the id is the second key, for requests created at
  // the same time.
  const rows = sorted(
    found,
    [({ created_at }) => created_at, ({ id }) => id],
    query(call, 'direction') === 'asc' ? 'asc' : 'desc',
  );
  const shown = page(call, rows, (request) => agentRequest(state, request, agent, user(call)));
  // Limited agents get the first page only. Removing the link to the next page isn't enough, since
  // a later page can be asked for by number, so its rows are emptied too.
  if (agent.request_receive_type === 'REQUEST_RECEIVE_LIMITED') {
    shown.next_page_url = null;
    if (shown.current_page > 1) Object.assign(shown, { data: [], from: null, to: null });
  }
  // Seconds to the next full quarter of an hour: at 1000 seconds it is 900 - 100 = 800. Exactly on
  // the quarter it is 900, never 0.
  const interval_until_next_update = updateEvery - (Math.floor(state.now.getTime() / 1000) % updateEvery);
  return call.json({ ...shown, interval_until_next_update });
});

agentRequestRoutes.get(`${path}/:request{[0-9]+}`, (call) => {
  const agent = ownNamedAgent(call);
  const request = namedRequest(call, agent);
  // Opening a request again must not wipe an earlier like or dislike, hence the check before null
  // is set.
  if (!request.opened_by.has(agent.id)) request.opened_by.set(agent.id, null);
  return call.json(buyerRequest(call.get('state'), request, user(call)));
});

/**
 * Removing a status stores null instead of deleting the entry, so the request still counts as
 * opened.
 */
const statuses = [
  ['like', 'liked'],
  ['dislike', 'disliked'],
  ['remove-status', null],
] as const;

for (const [name, status] of statuses) {
  agentRequestRoutes.get(`${path}/:request{[0-9]+}/${name}`, (call) => {
    const agent = ownNamedAgent(call);
    namedRequest(call, agent).opened_by.set(agent.id, status);
    return call.json({});
  });
}
