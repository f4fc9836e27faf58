/*
 * Answers the HTTP calls on agencies: search, founding, editing, pictures and papers, suggestions,
 * and the lists of agents and advertisements. Reading goes through namedAgency and editing through
 * managedAgency, which admits the manager alone. Founding and editing share formValues, which
 * checks the form and returns just the changed fields. A new agency is stored inactive and becomes
 * active through state.approveLater.
 */
import { Hono } from 'hono';
import type { AgencyFilter } from '../../src/explore/types';
import { advertisementItem } from '../advertisements/view';
import { agentItem, agentOf, liveAdvertisements } from '../agents/item';
import { becomeAgent } from '../agents/routes';
import { ownAgent } from '../agents/view';
import { type Env, forbidden, invalid, user } from '../http';
import { readPhoneNumbers } from '../input/phoneNumbers';
import { isWithin, readArea, readPoint } from '../input/shapes';
import { type Body, body, day, flag, query, record, text } from '../input/values';
import { page } from '../lists/paging';
import { sorted, tierWeight } from '../lists/sorting';
import { holdsWords, plain } from '../persian';
import { replacePaper } from '../pictures/papers';
import { sentPicture } from '../pictures/uploads';
import { regionsAt } from '../places/regions';
import type { State, StoredAgency } from '../state';
import { suggest, takeBack } from '../suggestions';
import { managedAgency, namedAgency } from './find';
import { agencyItem, agentIdsOf } from './item';
import { fullAgency } from './view';

/**
 * A filter that is missing lifts its condition. The id is part of the searched text, so an agency
 * can be found by its number as well as its name.
 */
function findAgencies(state: State, filter: Body & Partial<Record<keyof AgencyFilter, unknown>>) {
  const keywords = text(filter.keywords);
  const area = readArea(filter.shape);
  return [...state.agencies.values()].filter(
    (agency) =>
      agency.is_active &&
      (!area || isWithin(agency.location, area)) &&
      (!keywords || holdsWords(plain(`${agency.name} ${agency.id}`), keywords)),
  );
}

/**
 * An absent field stays out of the result, so an edit leaves it as it was. Name and location may
 * be absent but not empty. It throws before anything is stored.
 */
function formValues(values: Body, stored?: StoredAgency): Partial<StoredAgency> {
  const changed: Partial<StoredAgency> = {};
  if (values.name !== undefined) {
    const name = text(values.name);
    if (!name) throw invalid({ name: 'نام آژانس را وارد کنید.' });
    changed.name = name;
  }
  if (values.location !== undefined) {
    changed.location = readPoint(values.location);
    if (!changed.location) throw invalid({ location: 'موقعیت آژانس را روی نقشه مشخص کنید.' });
    // Arrays compare by identity, so the coordinates are compared as text, such as "51.4,35.7". A
    // new agency has no stored location, which gives "undefined" and thus counts as moved. Unmoved
    // agencies keep their regions without a new lookup.
    const hasMoved = String(changed.location.coordinates) !== String(stored?.location?.coordinates);
    // Of the regions around the point, only those without children are kept, the finest level.
    if (hasMoved) changed.regions = regionsAt(changed.location).filter(({ has_children }) => !has_children);
  }
  if (values.established_at !== undefined) changed.established_at = day(values.established_at);
  for (const field of ['website', 'description', 'address'] as const) {
    if (values[field] !== undefined) changed[field] = text(values[field]);
  }
  if (values.phone_numbers !== undefined || values.phone_number === null) {
    changed.phone_numbers = readPhoneNumbers(values.phone_numbers);
  }
  return changed;
}

export const agencyRoutes = new Hono<Env>();

agencyRoutes.post('/api/agency/filter', async (call) => {
  const state = call.get('state');
  // The rate exists only on the finished item, so all the agencies found are built before sorting,
  // not just one page of them.
  const items = findAgencies(state, await body(call)).map((agency) => agencyItem(state, agency, call.get('caller')));
  const byRate = query(call, 'order') === 'overall_rate';
  // Normally the package tier decides and the rate orders agencies within a tier; when the order
  // is overall_rate, the tier is left out.
  const rows = sorted(items, [
    ...(byRate ? [] : [({ package_title }: (typeof items)[number]) => tierWeight(package_title)]),
    ({ overall_rate }) => overall_rate,
  ]);
  // The rows are finished items already, so paging passes them through unchanged.
  return call.json(page(call, rows, (item) => item));
});

agencyRoutes.get('/api/agency/:id{[0-9]+}', (call) =>
  call.json(fullAgency(call.get('state'), namedAgency(call), call.get('caller'))),
);

agencyRoutes.post('/api/agency', async (call) => {
  const state = call.get('state');
  const account = user(call);
  const own = agentOf(state, account);
  // An agent can manage one agency at a time, and one that still waits for approval counts too.
  if (own && [...state.agencies.values()].some(({ manager_id }) => manager_id === own.id)) {
    throw forbidden('شما در حال حاضر مدیر یک آژانس هستید.');
  }
  const values = await body(call);
  // The nulls make formValues check both fields even when the body lacks them; absent fields would
  // be skipped. This must run before becomeAgent, so that a bad form doesn't leave a new agent
  // behind.
  const changed = formValues({ name: null, location: null, ...values });
  const is_visible = flag(record(values.agent).is_visible) ?? true;
  // Founders who aren't agents yet become one here, with at most the first of the agency's
  // regions.
  const manager = own ?? becomeAgent(state, account, { is_visible, regions: (changed.regions ?? []).slice(0, 1) });
  if (own) own.is_visible = is_visible;
  // The defaults come first and the checked form last, so the form's values win.
  const agency: StoredAgency = {
    id: state.newId(),
    manager_id: manager.id,
    name: '',
    address: null,
    location: null,
    logo_path: null,
    cover_photo_path: null,
    license_path: null,
    affiliate_card_path: null,
    is_active: false,
    is_verified: false,
    package_title: 'Basic',
    created_at: state.timestamp,
    regions: [],
    phone_numbers: [],
    description: null,
    established_at: null,
    website: null,
    suggested_by: new Set(),
    earlier_suggestions: 0,
    ...changed,
  };
  state.agencies.set(agency.id, agency);
  // The manager is also one of the agency's agents, with both consents given at once, and so
  // counts in its figures.
  state.agencyCooperations.push({
    agency_id: agency.id,
    agent_id: manager.id,
    is_accepted_by_agent: true,
    is_accepted_by_agency: true,
  });
  // Until this runs, search leaves the agency out and namedAgency shows it to its manager alone.
  // It changes the same object that the map holds.
  state.approveLater(() => {
    agency.is_active = true;
    agency.is_verified = true;
    state.alert({ account_id: account.id, type: 'AGENCY_APPROVED', agency_id: agency.id });
  });
  // Picks the few account fields to send, so that the rest of the account stays out of the answer.
  const { id, first_name, surname, display_picture_path, phone_number } = account;
  return call.json({
    ...fullAgency(state, agency, account),
    manager: {
      ...ownAgent(state, manager, account),
      user: { id, first_name, surname, display_picture_path, phone_number },
    },
  });
});

agencyRoutes.put('/api/agency/:id{[0-9]+}', async (call) => {
  const agency = managedAgency(call);
  const values = await body(call);
  // formValues finishes before the first field is assigned, so a rejected form changes nothing.
  Object.assign(agency, formValues(values, agency));
  const is_visible = flag(record(values.agent).is_visible);
  // managedAgency has already refused callers without an agent, hence the certainty here. A
  // visibility that wasn't sent stays as it is, whereas founding takes it as true.
  const own = agentOf(call.get('state'), user(call))!;
  if (is_visible !== null) own.is_visible = is_visible;
  return call.json(fullAgency(call.get('state'), agency, user(call)));
});

/**
 * Gives paths with a hyphen: cover_photo becomes cover-photo. replace changes the first underscore
 * only, which is enough for these four fields.
 */
const uploadPath = (field: string) => `/api/agency/:id{[0-9]+}/upload/${field.replace('_', '-')}`;

for (const field of ['logo', 'cover_photo'] as const) {
  agencyRoutes.post(uploadPath(field), async (call) => {
    // The left side is evaluated first, so the manager check comes before the upload is read.
    managedAgency(call)[`${field}_path`] = await sentPicture(call, field);
    return call.json({});
  });
  agencyRoutes.delete(uploadPath(field), (call) => {
    managedAgency(call)[`${field}_path`] = null;
    return call.json({});
  });
}

for (const field of ['license', 'affiliate_card'] as const) {
  agencyRoutes.post(uploadPath(field), (call) => replacePaper(call, managedAgency(call), field));
}

agencyRoutes.get('/api/agency/:id{[0-9]+}/suggest', (call) => suggest(call, namedAgency(call)));
agencyRoutes.delete('/api/agency/:id{[0-9]+}/suggest', (call) => takeBack(call, namedAgency(call)));

agencyRoutes.get('/api/agency/:id{[0-9]+}/agent-cooperation', (call) => {
  const state = call.get('state');
  const agents = [...agentIdsOf(state, namedAgency(call).id)].map((id) => state.agents.get(id)!);
  return call.json(page(call, agents, (agent) => agentItem(state, agent, call.get('caller'))));
});

agencyRoutes.get('/api/agency/:id{[0-9]+}/advertisement-cooperation/index', (call) => {
  const state = call.get('state');
  // Covers live advertisements for which both the owner and one of the agency's agents gave
  // consent.
  const rows = liveAdvertisements(state, agentIdsOf(state, namedAgency(call).id));
  return call.json(page(call, rows, (advertisement) => advertisementItem(advertisement, call.get('caller'))));
});
