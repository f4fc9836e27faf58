/*
 * Creates and edits advertisements and moves them between their statuses. A new one passes the
 * quota check, starts from default values, is filled from the request and is stored only after
 * that succeeded. An edit is read into a copy first, so a refused request changes nothing. Both
 * can end in sendToStaff, which sets REVIEW and registers a callback that later makes the
 * advertisement LIVE.
 */
import { Hono } from 'hono';
import type { Estate } from '../../src/advertisement/types';
import { agentOf } from '../agents/item';
import { after, toDateTime } from '../dates';
import { type Env, forbidden, user } from '../http';
import { body } from '../input/values';
import { advertisementTypesOf, estateTypesOf } from '../kinds';
import { basic } from '../payments/packages';
import { matchAdvertisement } from '../requests/match';
import type { Account, State, StoredAdvertisement } from '../state';
import { ownAdvertisement } from './find';
import { readAdvertisement, readNewAdvertisement } from './payload';
import { freeAdvertisements } from './quota';
import { lifetime } from './routes';
import { fullAdvertisement } from './view';

/**
 * The estate shares the id of its advertisement. The type is only a starting value that reading
 * the request replaces.
 */
const noEstate = (id: number): Estate => ({
  id,
  estate_type: estateTypesOf([1])[0],
  applications: [],
  region: null,
  location: null,
  area: 0,
  building_age: null,
  elevation: null,
  main_picture: null,
  main_picture_id: null,
  residential: null,
  document_type: null,
  address: null,
  files: [],
  land_area: null,
  land_ownership_area: null,
  width: null,
  height: null,
  street_width: null,
  number_of_owners: null,
  is_rebuilt: null,
  has_build_allowance: null,
  is_usable: null,
  commercial: null,
  factory: null,
  garden: null,
  properties: [],
});

/**
 * Builds the record without storing it. When the creator is an agent, the cooperation with that
 * agent starts as accepted by both sides.
 */
function newAdvertisement(state: State, account: Account): StoredAdvertisement {
  const id = state.newId();
  const agent = agentOf(state, account);
  return {
    id,
    status: 'DRAFT',
    advertisement_type: advertisementTypesOf([1])[0],
    sale: null,
    rent: null,
    presale: null,
    estate: noEstate(id),
    package_title: 'Basic',
    is_special: false,
    visited_count: 0,
    created_at: state.timestamp,
    published_at: null,
    laddered_at: null,
    expires_at: null,
    description: null,
    banner: null,
    is_location_visible: true,
    is_empty: null,
    evacuation_date: null,
    allowed_pets: [],
    number_of_pictures: basic('advertisement').number_of_pictures,
    update_credits: 0,
    admin_message: null,
    owner_id: account.id,
    shows_owner: true,
    cooperations: agent ? [{ agent_id: agent.id, is_accepted_by_agent: true, is_accepted_by_owner: true }] : [],
    liked_by: new Set(),
    seen_by: new Set(),
    earlier_likes: 0,
    public_location: null,
    visits: { visited_today: 0, visited_this_week: 0, searched_count: 0 },
  };
}

/** Staff looks at it; once it is live, buyers hear of it. */
export function sendToStaff(state: State, advertisement: StoredAdvertisement) {
  advertisement.status = 'REVIEW';
  // The callback holds the stored object itself, so it sees later edits. It checks again because
  // the owner may have gone back to DRAFT or the advertisement may have been removed by then. If
  // two callbacks are waiting, the first makes it LIVE and the second does nothing.
  state.approveLater(() => {
    if (advertisement.status !== 'REVIEW' || !state.advertisements.has(advertisement.id)) return;
    advertisement.status = 'LIVE';
    advertisement.admin_message = null;
    advertisement.published_at = state.timestamp;
    // The lifetime runs from the approval, not from the creation.
    advertisement.expires_at = toDateTime(after(state.now, lifetime));
    state.alert({
      account_id: advertisement.owner_id,
      type: 'ADVERTISEMENT_APPROVED',
      advertisement_id: advertisement.id,
    });
    matchAdvertisement(state, advertisement);
  });
}

function checkFreeQuota(state: State, account: Account) {
  // Drafts do not count, and a missing package title counts as Basic. Reaching the limit is enough
  // to refuse: with a limit of 3 and three such advertisements, a fourth is turned down.
  const free = [...state.advertisements.values()].filter(
    ({ owner_id, status, package_title }) =>
      owner_id === account.id && ['REVIEW', 'LIVE'].includes(status) && (package_title ?? 'Basic') === 'Basic',
  );
  if (free.length >= freeAdvertisements[agentOf(state, account) ? 'agent' : 'owner']) {
    throw forbidden('سقف تعداد مجاز آگهی رایگان شما به اتمام رسیده است.');
  }
}

export const editingRoutes = new Hono<Env>();

editingRoutes.post('/api/advertisement', async (call) => {
  const state = call.get('state');
  const account = user(call);
  checkFreeQuota(state, account);
  const values = await body(call);
  const advertisement = newAdvertisement(state, account);
  readNewAdvertisement(values, advertisement);
  // Stored only after the reading, which throws on bad input, so a refused request leaves no
  // half-filled record behind.
  state.advertisements.set(advertisement.id, advertisement);
  // Any status other than DRAFT, a missing one included, sends it to staff.
  if (values.status !== 'DRAFT') sendToStaff(state, advertisement);
  return call.json(fullAdvertisement(state, advertisement, account));
});

editingRoutes.put('/api/advertisement/:id{[0-9]+}', async (call) => {
  const state = call.get('state');
  const advertisement = ownAdvertisement(call);
  const values = await body(call);
  // The estate needs its own copy because the reader assigns into it. The copy is made after the
  // body has arrived, so no other call can change the advertisement between here and the
  // assignment below, which keeps the same stored object.
  const changed = { ...advertisement, estate: { ...advertisement.estate } };
  readAdvertisement(values, changed);
  Object.assign(advertisement, changed);
  // DRAFT takes precedence. A disapproved advertisement goes back to staff after any other edit,
  // while a live one stays live unless REVIEW is asked for.
  if (values.status === 'DRAFT') advertisement.status = 'DRAFT';
  else if (values.status === 'REVIEW' || advertisement.status === 'DISAPPROVE') sendToStaff(state, advertisement);
  matchAdvertisement(state, advertisement);
  return call.json(fullAdvertisement(state, advertisement, user(call)));
});
