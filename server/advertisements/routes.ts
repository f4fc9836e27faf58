/*
 * Answers the HTTP calls on advertisements: searches, lists of one's own and liked ones, the full
 * view, likes, visits, update credits, renewal and deletion. The handlers take the state from the
 * call and change the stored advertisement in place. Lists go through search or items, which page
 * the rows and shape them for the caller. Renewal and deletion also run matchAdvertisement, after
 * they have changed the state, so that matching works on the new situation.
 */
import { Hono } from 'hono';
import { agentPage } from '../agents/page';
import { after, days, toDateTime } from '../dates';
import { type Call, type Env, invalid, user } from '../http';
import { readPoint } from '../input/shapes';
import { type Body, body, query, record } from '../input/values';
import { page } from '../lists/paging';
import { regionsAt, withOutline } from '../places/regions';
import { markOpened, matchAdvertisement } from '../requests/match';
import type { StoredAdvertisement } from '../state';
import { withBanner } from './banners';
import { findAdvertisements, newestFirst, sortAdvertisements } from './filter';
import { namedAdvertisement, ownAdvertisement } from './find';
import { advertisementItem, fullAdvertisement } from './view';

/**
 * A renewed advertisement gets this long again, counted from the moment of renewal and not from
 * its former expiry.
 */
export const lifetime = days(30);

/**
 * Both filter routes end here. The filter comes as an argument because the map route has it nested
 * in a larger body, while order, direction and banner are read from the query string. Sorting has
 * to come before items, which cuts the list into pages.
 */
function search(call: Call, filter: Body) {
  const found = findAdvertisements(call.get('state'), filter);
  const list = items(call, sortAdvertisements(found, query(call, 'order'), query(call, 'direction')));
  return query(call, 'with_banner') === '1' ? withBanner(list) : list;
}

const items = (call: Call, rows: StoredAdvertisement[]) =>
  page(call, rows, (advertisement) => advertisementItem(advertisement, call.get('caller')));

export const advertisementRoutes = new Hono<Env>();

advertisementRoutes.post('/api/advertisement/filter', async (call) => call.json(search(call, await body(call))));

/** The homes and agents of an area, and the regions around its middle, in one answer. */
advertisementRoutes.post('/api/advertisement/map-filter', async (call) => {
  // Each part of the body has its own filter. A region shape that gives no point yields an empty
  // list of regions, and the other two parts are still answered.
  const { advertisement_filter, agent_filter, region_filter } = await body(call);
  const middle = readPoint(record(region_filter).shape);
  return call.json({
    advertisements: search(call, record(advertisement_filter)),
    agents: agentPage(call, record(agent_filter)),
    regions: middle ? regionsAt(middle).map(withOutline) : [],
  });
});

advertisementRoutes.get('/api/advertisement', (call) => {
  const account = user(call);
  // No check on status here: owners also see their expired advertisements, which they need in
  // order to renew them.
  const own = [...call.get('state').advertisements.values()].filter(({ owner_id }) => owner_id === account.id);
  return call.json(items(call, own.sort(newestFirst)));
});

advertisementRoutes.get('/api/user/liked-advertisements', (call) => {
  const account = user(call);
  // A like outlives the LIVE status in liked_by, so an advertisement that expires drops out of
  // this list and returns once it is renewed.
  const liked = [...call.get('state').advertisements.values()].filter(
    ({ status, liked_by }) => status === 'LIVE' && liked_by.has(account.id),
  );
  return call.json(items(call, liked));
});

advertisementRoutes.get('/api/advertisement/:id{[0-9]+}', (call) => {
  const [state, caller, advertisement] = [call.get('state'), call.get('caller'), namedAdvertisement(call)];
  // The caller may be null, since this page is open without an account; there is then nobody to
  // mark it for.
  if (caller) markOpened(state, caller.id, advertisement.id);
  return call.json(fullAdvertisement(state, advertisement, caller));
});

advertisementRoutes.get('/api/advertisement/:id{[0-9]+}/seen', (call) => {
  const account = user(call);
  const advertisement = namedAdvertisement(call);
  // The set keeps an account once however often it comes back, but the three counters below rise
  // with every call. Two visits by one account add one entry and two visits.
  advertisement.seen_by.add(account.id);
  advertisement.visited_count += 1;
  advertisement.visits.visited_today += 1;
  advertisement.visits.visited_this_week += 1;
  return call.json({});
});

advertisementRoutes.get('/api/advertisement/:id{[0-9]+}/like', (call) => {
  const account = user(call);
  namedAdvertisement(call).liked_by.add(account.id);
  return call.json({});
});

advertisementRoutes.delete('/api/advertisement/:id{[0-9]+}/like', (call) => {
  const account = user(call);
  namedAdvertisement(call).liked_by.delete(account.id);
  return call.json({});
});

advertisementRoutes.put('/api/advertisement/:id{[0-9]+}/update-laddered-at', (call) => {
  const advertisement = ownAdvertisement(call);
  // Both checks stand before the first change, so a refused call costs no credit. With one credit
  // left the call succeeds and leaves 0; the next one is refused.
  if (advertisement.status !== 'LIVE') throw invalid({ status: 'فقط آگهی منتشر شده را می توان به روز رسانی کرد.' });
  if (advertisement.update_credits < 1) throw invalid({ update_credits: 'اعتبار به روز رسانی این آگهی تمام شده است.' });
  advertisement.update_credits -= 1;
  advertisement.laddered_at = call.get('state').timestamp;
  return call.json({ laddered_at: advertisement.laddered_at, update_credits: advertisement.update_credits });
});

advertisementRoutes.post('/api/advertisement/:id{[0-9]+}/renew', (call) => {
  const state = call.get('state');
  const advertisement = ownAdvertisement(call);
  if (advertisement.status !== 'EXPIRED') throw invalid({ status: 'این آگهی منقضی نشده است.' });
  advertisement.status = 'LIVE';
  advertisement.published_at = state.timestamp;
  advertisement.expires_at = toDateTime(after(state.now, lifetime));
  matchAdvertisement(state, advertisement);
  return call.json(fullAdvertisement(state, advertisement, call.get('caller')));
});

advertisementRoutes.delete('/api/advertisement/:id{[0-9]+}', (call) => {
  const state = call.get('state');
  const advertisement = ownAdvertisement(call);
  // The map loses the advertisement first, so matching then runs on a state without it; the object
  // itself is still at hand to pass on.
  state.advertisements.delete(advertisement.id);
  matchAdvertisement(state, advertisement);
  return call.json({});
});
