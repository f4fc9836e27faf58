/*
 * Generates the people, agents, agencies and advertisements, and adds the demo accounts at the
 * end. All draws here come from one Chance with a fixed seed, so the order of the steps is part of
 * the data: one more draw changes whatever follows it. People come first because agents are made
 * from them, and agents come before the agencies and homes that they are picked for.
 */
import { Chance } from '../chance';
import type { State, StoredAdvertisement, StoredAgent } from '../state';
import { makeAdvertisement } from './advertisements';
import { addAgency, cooperate } from './agencies';
import { addAgent, addReviews } from './agents';
import { addDemoAccounts } from './demo';
import { addPerson } from './people';

/**
 * Account ids run on without a gap: the agents have 101 to 430 and the others 431 to 1100. settle
 * draws private owners from the second range by number alone, so the people must be added in this
 * order.
 */
const firstPerson = 101;
const agents = 330;
const others = 670;
const agencies = 84;
const advertisements = 5200;

/** Who offers the home: an agent of the area, or an owner with or without agents. */
function settle(advertisement: StoredAdvertisement, locals: StoredAgent[], chance: Chance) {
  if (locals.length > 0 && chance.is(0.38)) {
    const agent = chance.pick(locals);
    advertisement.owner_id = agent.account_id;
    advertisement.shows_owner = chance.is(0.4);
    advertisement.cooperations = [{ agent_id: agent.id, is_accepted_by_agent: true, is_accepted_by_owner: true }];
    return;
  }
  advertisement.owner_id = chance.whole(firstPerson + agents, firstPerson + agents + others - 1);
  advertisement.shows_owner = chance.is(0.62);
  // The weights add up to 10: half of these owners have no agent, three in ten have one, and one
  // in ten each has two or three.
  const count = chance.weighted([
    [0, 5],
    [1, 3],
    [2, 1],
    [3, 1],
  ]);
  advertisement.cooperations = chance.some(locals, count).map(({ id }) => ({
    agent_id: id,
    is_accepted_by_agent: chance.is(0.9),
    is_accepted_by_owner: true,
  }));
}

/** The data that the server starts with: the same every time, with its dates counted from today. */
export function fill(state: State) {
  const chance = new Chance('marketplace');
  const people = Array.from({ length: agents + others }, (_, index) => addPerson(state, firstPerson + index, chance));
  const clients = people.slice(agents);

  const locals = new Map<number, StoredAgent[]>();
  for (const [index, person] of people.slice(0, agents).entries()) {
    const agent = addAgent(state, index + 101, person, chance);
    // The third power pulls the count down, so that few agents have many reviews: a draw of 0.5
    // gives 4 and one of 0.9 gives 25. One in five has none from the start.
    addReviews(state, agent, chance.is(0.2) ? 0 : Math.round(chance.next() ** 3 * 34), clients, chance);
    for (const { id } of agent.regions) locals.set(id, [...(locals.get(id) ?? []), agent]);
  }
  const free = [...state.agents.values()];
  for (let id = 101; id <= 100 + agencies; id++) {
    // splice takes the agent out of free, so nobody manages two of these agencies or joins one
    // after being picked as manager. Those who remain go to addDemoAccounts.
    const manager = free.splice(chance.whole(0, free.length - 1), 1)[0];
    const agency = addAgency(state, id, chance.is(0.96) ? manager : null, chance, { is_active: chance.is(0.94) });
    // An agency without regions compares with undefined and so finds no colleagues.
    const colleagues = free.filter((agent) => agent.regions.some((region) => region.id === agency.regions[0]?.id));
    for (const agent of chance.some(colleagues, chance.whole(0, 5))) cooperate(state, agency, agent);
  }

  for (let id = 1001; id <= 1000 + advertisements; id++) {
    const advertisement = makeAdvertisement(state, id, chance);
    settle(advertisement, locals.get(advertisement.estate.region?.id ?? 0) ?? [], chance);
    state.advertisements.set(id, advertisement);
  }
  // The home that the README links to: chance had put it on the ground floor.
  state.advertisements.get(1001)!.estate.residential!.floor_number = 4;
  addDemoAccounts(state, free, clients);
}
