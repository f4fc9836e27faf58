/*
 * Serves a buyer's own requests: listing, creating, changing, pausing and deleting them, and
 * browsing the advertisements and agents tied to them. Handlers with an id in the path go through
 * ownRequest, which yields the stored object itself, so changing it is enough to save it.
 * Creating, editing and un-pausing run matchRequest before the answer is built, because the answer
 * carries match counts.
 */
import { Hono } from 'hono';
import { agentItem, agentOf } from '../agents/item';
import { type Call, type Env, forbidden, invalid, notFound, pathId, user } from '../http';
import { body, query } from '../input/values';
import { page } from '../lists/paging';
import type { Match, StoredRequest } from '../state';
import { matchRequest } from './match';
import { newRequest } from './newRequest';
import { readRequest } from './payload';
import { buyerRequest, matchedAdvertisement, withStatistics } from './view';

const requestTypes = ['PURCHASE', 'RENT', 'PREPURCHASE'] as const;
const buyerStatuses = ['STATUS_INTERESTED', 'STATUS_NOT_INTERESTED', 'STATUS_MAYBE'] as const;

/**
 * Throws not found for an unknown id and forbidden for another account's request, in that order.
 * Callers may change the returned object directly.
 */
function ownRequest(call: Call): StoredRequest {
  const account = user(call);
  const request = call.get('state').requests.get(pathId(call));
  if (!request) throw notFound('این درخواست پیدا نشد.');
  if (request.account_id !== account.id) throw forbidden();
  return request;
}

export const requestRoutes = new Hono<Env>();

requestRoutes.get('/api/request', (call) => {
  const state = call.get('state');
  const account = user(call);
  const own = [...state.requests.values()].filter(({ account_id }) => account_id === account.id);
  // Newest first; for equal times the higher id leads. The filter above made a new array, so
  // sorting leaves the state alone.
  own.sort((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id);
  return call.json(page(call, own, (request) => buyerRequest(state, request, account)));
});

requestRoutes.post('/api/request', async (call) => {
  const state = call.get('state');
  const account = user(call);
  if (agentOf(state, account)) throw forbidden('مشاوران نمی توانند درخواست ملک ثبت کنند.');
  const values = await body(call);
  const type = requestTypes.find((known) => known === values.type);
  if (!type) throw invalid({ type: 'لطفا نوع درخواست را انتخاب کنید.' });
  // The empty region_ids stands in when the body sends none. It makes readRequest run its area
  // check, so a new request without regions or a drawn area is refused; on an edit the same
  // omission is accepted.
  const request = {
    ...newRequest(state.newId(), account.id, type, state.now),
    ...readRequest({ region_ids: [], ...values }),
  };
  state.requests.set(request.id, request);
  matchRequest(state, request);
  return call.json(buyerRequest(state, request, account));
});

requestRoutes.get('/api/request/:id{[0-9]+}', (call) =>
  call.json(withStatistics(call.get('state'), ownRequest(call), user(call))),
);

requestRoutes.put('/api/request/:id{[0-9]+}', async (call) => {
  const state = call.get('state');
  const request = ownRequest(call);
  const { estate_type_ids: _, application_ids: __, ...values } = await body(call); // fixed since the request was made
  // readRequest finishes before Object.assign starts, so a refused body leaves the request as it
  // was. Passing the request itself lets a single new bound be checked against the stored one.
  Object.assign(request, readRequest(values, request));
  matchRequest(state, request);
  return call.json(buyerRequest(state, request, user(call)));
});

requestRoutes.delete('/api/request/:id{[0-9]+}', (call) => {
  call.get('state').requests.delete(ownRequest(call).id);
  return call.json({});
});

requestRoutes.put('/api/request/:id{[0-9]+}/pause', (call) => {
  const request = ownRequest(call);
  // Pausing twice keeps the time of the first pause.
  request.paused_at ??= call.get('state').timestamp;
  return call.json(buyerRequest(call.get('state'), request, user(call)));
});

requestRoutes.put('/api/request/:id{[0-9]+}/un-pause', (call) => {
  const state = call.get('state');
  const request = ownRequest(call);
  // Cleared first, so that matchRequest works on a request that is running again.
  request.paused_at = null;
  matchRequest(state, request); // finds the homes that came during the pause
  return call.json(buyerRequest(state, request, user(call)));
});

/** A card counts as seen from the moment it was sent. */
function showMatches(call: Call, request: StoredRequest, matches: Match[]) {
  return page(call, matches, (match) => {
    // Built before the mark is set: the marks are copied here, so the first answer still carries
    // the unseen value and the next one carries 1.
    const shown = matchedAdvertisement(call.get('state'), request, match, user(call));
    match.is_card_viewed = 1;
    return shown;
  });
}

requestRoutes.get('/api/request/:id{[0-9]+}/advertisements/:type{TYPE_[A-Z_]+}', (call) => {
  const request = ownRequest(call);
  const type = call.req.param('type');
  const status = query(call, 'status');
  const found = request.matches.filter((match) => match.type === type && (!status || match.status === status));
  const limit = request.match_advertisement_limit;
  // The limit spares exact matches and lists filtered by status, and a limit of 0 means no cut.
  // With 12 matches of another type and a limit of 5, the first 5 can be paged through while total
  // still says 12.
  const isCut = !status && limit > 0 && type !== 'TYPE_EXACT_MATCH';
  return call.json({ ...showMatches(call, request, isCut ? found.slice(0, limit) : found), total: found.length });
});

requestRoutes.get('/api/request/:id{[0-9]+}/advertisements/status/:status{STATUS_[A-Z_]+}', (call) => {
  const request = ownRequest(call);
  const found = request.matches.filter((match) => match.status === call.req.param('status'));
  return call.json(showMatches(call, request, found));
});

requestRoutes.put('/api/request/:id{[0-9]+}/advertisements/:advertisement{[0-9]+}', async (call) => {
  const request = ownRequest(call);
  // Searched among the request's matches and not all advertisements, so one that exists but
  // doesn't match is not found either.
  const match = request.matches.find((held) => held.advertisement_id === pathId(call, 'advertisement'));
  if (!match) throw notFound('این آگهی دیگر با درخواست شما تطابق ندارد.');
  const { status } = await body(call);
  // Null is not in the list, so a status can be changed here but not cleared.
  const known = buyerStatuses.find((each) => each === status);
  if (!known) throw invalid({ status: 'وضعیت انتخاب شده صحیح نیست.' });
  match.status = known;
  return call.json({});
});

requestRoutes.get('/api/request/:id{[0-9]+}/agents', (call) => {
  const state = call.get('state');
  const request = ownRequest(call);
  const likedOnly = query(call, 'is_liked') === 'true';
  // Pairs of agent id and status, in the order in which the agents were added. Each id must still
  // exist in state.agents.
  const agents = [...request.opened_by]
    .filter(([, status]) => !likedOnly || status === 'liked')
    .map(([id]) => state.agents.get(id)!);
  return call.json(page(call, agents, (agent) => agentItem(state, agent, user(call))));
});
