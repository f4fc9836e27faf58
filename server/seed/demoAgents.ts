/*
 * Adds the agents and agencies of the demo accounts under fixed ids, and gives them regions,
 * reviews, colleagues and homes around one neighbourhood. addDemoAgents makes agents 1 to 3;
 * addDemoAgencies makes agents 4 to 6 and agencies 1 to 4. Both hand out homes through offerHomes,
 * which passes over homes that already have an agent, so the order of the calls decides who gets
 * which. The advertisements have to be in the state before either runs.
 */
import { agentOf, reviewsOf } from '../agents/item';
import type { Chance } from '../chance';
import { after, days, toDateTime } from '../dates';
import { findRegion } from '../places/regions';
import type { Account, State, StoredAgent } from '../state';
import { addAgency, cooperate } from './agencies';
import { addAgent, addReviews } from './agents';
import { nearest } from './places';

/** The neighbourhood where the map opens. */
export const homeRegion = 812;

/**
 * The ! holds only as long as homeRegion is an id that findRegion knows.
 */
const home = () => findRegion(homeRegion)!;
const shown = { is_verified: true, is_visible: true };

/** Gives an agent some of the homes around that have none, leaving out those for sale without a price. */
function offerHomes(state: State, agent: StoredAgent, count: number) {
  const around = nearest(home(), 6).map(({ id }) => id);
  // A home that is not for sale gives undefined for the price, which is not null, so it stays in.
  // One without a region is looked up as 0.
  const free = [...state.advertisements.values()].filter(
    ({ cooperations, estate, sale }) =>
      cooperations.length === 0 && sale?.total_price !== null && around.includes(estate.region?.id ?? 0),
  );
  for (const advertisement of free.slice(0, count)) {
    // Filling cooperations is what keeps the next call from giving the same home to another agent.
    advertisement.cooperations = [{ agent_id: agent.id, is_accepted_by_agent: true, is_accepted_by_owner: true }];
  }
}

export function addDemoAgents(
  state: State,
  accounts: Record<'limited' | 'instant' | 'hidden', Account>,
  clients: Account[],
  buyer: Account,
  chance: Chance,
) {
  const limited = addAgent(state, 1, accounts.limited, chance, {
    ...shown,
    package_title: 'Basic',
    request_receive_type: 'REQUEST_RECEIVE_LIMITED',
    number_of_regions: 2,
    regions: nearest(home(), 2),
  });
  const instant = addAgent(state, 2, accounts.instant, chance, {
    ...shown,
    package_title: 'Gold',
    request_receive_type: 'REQUEST_RECEIVE_INSTANT',
    number_of_regions: 10,
    created_at: toDateTime(after(state.now, -days(800))),
    regions: nearest(home(), 7),
    phone_numbers: [
      { phone_number: '02122741900', type: 'OTHER' },
      { phone_number: '09351110006', type: 'OTHER' },
    ],
  });
  addAgent(state, 3, accounts.hidden, chance, {
    is_verified: false,
    is_visible: false,
    package_title: null,
    request_receive_type: null,
    regions: [],
    biography: null,
    phone_numbers: [],
    agent_license_card_path: null,
  });
  addReviews(state, limited, 4, clients, chance);
  addReviews(state, instant, 64, clients, chance, 4.5);
  // The buyer gets a call of their own, so that a review with their account_id is sure to be there
  // for the lookup below.
  addReviews(state, instant, 1, [buyer], chance, 4.5);
  const buyers = reviewsOf(state, instant.id).find(({ account_id }) => account_id === buyer.id)!;
  buyers.description = 'با حوصله چند خانه را نشانمان دادند و تا روز قرارداد پیگیر بودند.';
  addReviews(state, limited, 1, [buyer], chance);
  const waiting = reviewsOf(state, limited.id).find(({ account_id }) => account_id === buyer.id)!;
  waiting.published_at = null;
  // The first call has first choice: with 30 homes free, limited takes 8 and instant the other 22,
  // though it asks for 40.
  offerHomes(state, limited, 8);
  offerHomes(state, instant, 40);
}

export function addDemoAgencies(
  state: State,
  accounts: Record<'manager' | 'waiting' | 'both', Account>,
  agents: StoredAgent[],
  chance: Chance,
) {
  const pro = { ...shown, package_title: 'Pro', request_receive_type: null, number_of_regions: 5 } as const;
  // The agent ids follow the order of this list: manager is 4, waiting 5 and both 6. A new account
  // belongs at the end, or the ids shift.
  const [manager, waiting, both] = [accounts.manager, accounts.waiting, accounts.both].map((account, index) =>
    addAgent(state, 4 + index, account, chance, { ...pro, regions: nearest(home(), 3) }),
  );
  const complete = {
    is_active: true,
    is_verified: true,
    logo_path: 'drawn/logo/2.png',
    cover_photo_path: 'drawn/office/3.png',
  };
  const large = addAgency(state, 1, manager, chance, {
    ...complete,
    name: 'البرز',
    package_title: 'Gold',
    phone_numbers: ['02122714050', '02122714051'].map((phone_number) => ({ phone_number, type: 'OTHER' })),
  });
  addAgency(state, 2, waiting, chance, { name: 'سرو', is_active: false, is_verified: false });
  addAgency(state, 3, both, chance, { name: 'باران', is_active: false, is_verified: false });
  addAgency(state, 4, both, chance, {
    ...complete,
    name: 'نارنجستان',
    logo_path: 'drawn/logo/9.png',
    phone_numbers: [],
  });

  const around = nearest(home(), 9).map(({ id }) => id);
  // An agent counts as local when at least one of their regions is among the nine nearest. The
  // slices below do not overlap, so no local gets two rows with the large agency. With 29 locals,
  // 26 are full members, 2 have asked to join and 1 has been invited; slice simply gives fewer
  // when the list runs out.
  const locals = agents.filter(({ regions }) => regions.some(({ id }) => around.includes(id)));
  for (const agent of locals.slice(0, 26)) cooperate(state, large, agent);
  for (const agent of locals.slice(26, 28)) cooperate(state, large, agent, { by_agent: true, by_agency: false });
  // The account both became an agent above, so agentOf finds one here.
  const asked = [agentOf(state, state.accounts.get(accounts.both.id)!)!, ...locals.slice(28, 30)];
  for (const agent of asked) cooperate(state, large, agent, { by_agent: false, by_agency: true });
  offerHomes(state, manager, 25);
}
