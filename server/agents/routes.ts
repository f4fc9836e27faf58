/*
 * Handles the registration of agents, changes to their profiles, uploads of their papers, and the
 * advertisements and suggestions tied to them. Registration and editing both send the raw body
 * through `formValues`, which returns just the fields to change. `becomeAgent` lays these over the
 * defaults and stores a new record, while an edit assigns them to the stored one. Editing and
 * uploads find the agent with `ownNamedAgent`, the other routes for a single agent with
 * `namedAgent`.
 */
import { Hono } from 'hono';
import { newestFirst } from '../advertisements/filter';
import { advertisementItem } from '../advertisements/view';
import { type Env, forbidden, invalid, user } from '../http';
import { readPhoneNumbers } from '../input/phoneNumbers';
import { type Body, body, day, flag, numbers, record, text } from '../input/values';
import { advertisementTypesOf, applicationsOf } from '../kinds';
import { page } from '../lists/paging';
import { agentGifts, basic } from '../payments/packages';
import { replacePaper } from '../pictures/papers';
import { findRegion } from '../places/regions';
import type { Account, State, StoredAgent } from '../state';
import { suggest, takeBack } from '../suggestions';
import { namedAgent, ownNamedAgent } from './find';
import { agentOf, liveAdvertisements } from './item';
import { agentPage } from './page';
import { languagesOf } from './tables';
import { fullAgent, ownAgent } from './view';

/** What the form changes; a key that was not sent leaves its field alone. */
function formValues(values: Body, numberOfRegions: number, held: StoredAgent['regions'] = []): Partial<StoredAgent> {
  const changed: Partial<StoredAgent> = {};
  // A body with nothing but `is_visible` is a mere switch of visibility. Any other key makes it a
  // whole form, and this decides below what happens to the phone numbers.
  const isForm = Object.keys(values).some((key) => key !== 'is_visible');
  // A value that `flag` can't read counts as visible.
  if (values.is_visible !== undefined) changed.is_visible = flag(values.is_visible) ?? true;
  if (values.biography !== undefined) changed.biography = text(values.biography);
  if (values.start_work_date !== undefined) changed.start_work_date = day(values.start_work_date);
  if (values.language_ids !== undefined) changed.languages = languagesOf(numbers(values.language_ids));
  // Phone numbers follow the form as a whole, not their own key: a form without `phone_numbers`
  // empties the list, whereas a body with only `is_visible` leaves it as it was.
  if (isForm) changed.phone_numbers = readPhoneNumbers(values.phone_numbers);
  if (values.expertise !== undefined) {
    // Both lists are replaced together, so an `expertise` that holds only one of them empties the
    // other.
    const expertise = record(values.expertise);
    changed.expertise_advertisement_types = advertisementTypesOf(numbers(expertise.advertisement_types));
    changed.expertise_applications = applicationsOf(numbers(expertise.applications));
  }
  if (values.region_ids !== undefined) {
    const regions = numbers(values.region_ids).map(findRegion);
    // One unknown id refuses the whole list instead of being dropped silently. An empty list is
    // refused as well, so an agent can't give up the last region.
    if (regions.length === 0 || regions.includes(undefined)) {
      throw invalid({ region_ids: 'لطفا محدوده فعالیت خود را انتخاب کنید.' });
    }
    // Whoever has changed to a smaller package keeps their regions.
    const addsOne = regions.some((region) => !held.some(({ id }) => id === region?.id));
    // The limit counts only when a region is new. With a limit of 3 and 5 regions held, sending 4
    // of those 5 passes, but sending 3 of them plus a new one makes 4 and is refused.
    if (addsOne && regions.length > numberOfRegions) {
      throw invalid({ region_ids: `با عضویت فعلی، حداکثر ${numberOfRegions} محله می توانید انتخاب کنید.` });
    }
    // No undefined entry is left by now; the filter is there to narrow the type.
    changed.regions = regions.filter((region) => region !== undefined);
  }
  return changed;
}

/** A new agent first has to be approved, and sees no buyers' requests until then. */
export function becomeAgent(state: State, account: Account, known: Partial<StoredAgent>): StoredAgent {
  // The order of the spreads matters: `known` comes last, so whatever the form supplied replaces
  // the empty defaults above it.
  const agent: StoredAgent = {
    id: state.newId(),
    account_id: account.id,
    ...agentGifts(basic('agents')),
    is_verified: false,
    is_union_member: false,
    is_visible: true,
    created_at: state.timestamp,
    number_of_deleted_reviews: 0,
    start_work_date: null,
    biography: null,
    regions: [],
    phone_numbers: [],
    languages: [],
    expertise_advertisement_types: [],
    expertise_applications: [],
    id_card_path: null,
    agent_license_card_path: null,
    suggested_by: new Set(),
    earlier_suggestions: 0,
    ...known,
  };
  state.agents.set(agent.id, agent);
  // The callback keeps hold of this very object. Later edits must go on changing the stored record
  // in place, since a replacement in `state.agents` would never become verified.
  state.approveLater(() => {
    agent.is_verified = true;
    state.alert({ account_id: account.id, type: 'AGENT_APPROVED', agent_id: agent.id });
  });
  return agent;
}

export const agentRoutes = new Hono<Env>();

agentRoutes.post('/api/user/agent/filter', async (call) => call.json(agentPage(call, await body(call))));

agentRoutes.get('/api/user/agent/:id{[0-9]+}', (call) =>
  call.json(fullAgent(call.get('state'), namedAgent(call), call.get('caller'))),
);

agentRoutes.post('/api/user/agent', async (call) => {
  const state = call.get('state');
  const account = user(call);
  if (agentOf(state, account)) throw forbidden('شما قبلا به عنوان مشاور ثبت نام کرده اید.');
  // The empty default makes `region_ids` compulsory here: if the body lacks it, `formValues` sees
  // an empty list and refuses. Its presence also makes every registration count as a whole form,
  // so the phone numbers are always read.
  const values = { region_ids: [], ...(await body(call)) };
  const agent = becomeAgent(state, account, formValues(values, basic('agents').number_of_regions));
  return call.json(ownAgent(state, agent, account));
});

agentRoutes.put('/api/user/agent/:id{[0-9]+}', async (call) => {
  const agent = ownNamedAgent(call);
  // The regions already held are passed along so that `formValues` can tell a new one from a kept
  // one. All checks are done before the assignment, so a refused form changes nothing.
  Object.assign(agent, formValues(await body(call), agent.number_of_regions, agent.regions));
  return call.json(ownAgent(call.get('state'), agent, user(call)));
});

agentRoutes.post('/api/user/agent/:id{[0-9]+}/upload/id-card', (call) =>
  replacePaper(call, ownNamedAgent(call), 'id_card'),
);
agentRoutes.post('/api/user/agent/:id{[0-9]+}/upload/agent-license-card', (call) =>
  replacePaper(call, ownNamedAgent(call), 'agent_license_card'),
);

agentRoutes.get('/api/user/agent/:id{[0-9]+}/advertisement-cooperation', (call) => {
  const state = call.get('state');
  const caller = call.get('caller');
  const agent = namedAgent(call);
  // The agent sees every advertisement that names them in a cooperation, whatever its state.
  // Everybody else, guests included, gets the selection of `liveAdvertisements`.
  const rows =
    agent.account_id === caller?.id
      ? [...state.advertisements.values()]
          .filter(({ cooperations }) => cooperations.some((held) => held.agent_id === agent.id))
          .sort(newestFirst)
      : liveAdvertisements(state, new Set([agent.id]));
  return call.json(page(call, rows, (advertisement) => advertisementItem(advertisement, caller)));
});

agentRoutes.get('/api/user/agent/:id{[0-9]+}/suggest', (call) => suggest(call, namedAgent(call)));
agentRoutes.delete('/api/user/agent/:id{[0-9]+}/suggest', (call) => takeBack(call, namedAgent(call)));
