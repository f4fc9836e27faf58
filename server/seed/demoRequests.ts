/*
 * Creates requests of buyers and matches each one with the advertisements as it is added.
 * addBuyersRequests makes five for the demo buyer and then reworks the matches of the first;
 * addOthersRequests draws requests for other clients, numbered from 100. Both go through
 * addRequest, so the advertisements must be in the state first, and the agents too for the list of
 * those who opened the purchase.
 */
import type { BuyerRequestRecord } from '../../src/request/types';
import type { Chance } from '../chance';
import { after, days, minutes, toDateTime } from '../dates';
import { applicationsOf, estateTypesOf } from '../kinds';
import { findRegion } from '../places/regions';
import { matchRequest, newestFirst } from '../requests/match';
import { newRequest } from '../requests/newRequest';
import type { Account, Match, State, StoredRequest } from '../state';
import { homeRegion } from './demoAgents';
import { nearest } from './places';

const billion = 1_000_000_000;

function addRequest(
  state: State,
  id: number,
  account: Account,
  type: BuyerRequestRecord['type'],
  age: number,
  known: Partial<StoredRequest>,
  advertisements = newestFirst(state),
) {
  // Later spreads win, so request 5 ends up with estate type 12 instead of the 1 set here. The
  // same object is stored, matched and returned, so what a caller changes on it afterwards also
  // changes in the state.
  const request = {
    ...newRequest(id, account.id, type, after(state.now, -age)),
    estate_types: estateTypesOf([1]),
    applications: applicationsOf([1]),
    ...known,
  };
  state.requests.set(id, request);
  matchRequest(state, request, advertisements);
  return request;
}

const around = (count: number) => nearest(findRegion(homeRegion)!, count);

/** A buyer's requests of every type and state. The newest is shown first, so the odd ones are older. */
export function addBuyersRequests(state: State, buyer: Account, chance: Chance) {
  const wished = { price_min: 9 * billion, price_max: 45 * billion, area_min: 50, area_max: 190 };
  const purchase = addRequest(state, 1, buyer, 'PURCHASE', days(4), {
    ...wished,
    regions: around(4),
    properties: [
      { title: 'special_amenity_parking', category: 'SPECIAL_AMENITY_TYPE' },
      { title: 'luxury_amenity_fireplace', category: 'LUXURY_TYPE' },
    ],
    description: 'ترجیحا نورگیر جنوب و نزدیک مترو.',
  });
  // The matches of this type beyond the first twelve, which are taken out below: of 20 such
  // matches, 8 go.
  const extra = purchase.matches.filter(({ type }) => type === 'TYPE_GIVE_UP_LUXURIES').slice(12);
  const lacksPicture = ({ advertisement_id }: Match) =>
    !state.advertisements.get(advertisement_id)!.estate.main_picture;
  // False counts as 0 and sorts first, so homes with a picture lead. The sort is stable, so within
  // both groups the order from matchRequest remains.
  purchase.matches = purchase.matches
    .filter((match) => !extra.includes(match))
    .sort((a, b) => Number(lacksPicture(a)) - Number(lacksPicture(b)));
  const marks = ['STATUS_INTERESTED', 'STATUS_NOT_INTERESTED', 'STATUS_MAYBE', null] as const;
  // Indexes are those of the new order, so this has to follow the sort. From 8 to 31 the four
  // marks take turns: 8 is interested, 9 not interested, 10 maybe and 11 has none.
  for (const [index, match] of purchase.matches.entries()) {
    // The first few wait to be judged.
    match.status = index >= 8 && index < 32 ? marks[index % marks.length] : null;
    // A judged match has to count as viewed: 10 is no multiple of 3 but has a mark and gets 1,
    // while 11 has neither and gets 0. Multiples of 6 are multiples of 3, so a viewed profile also
    // has a viewed card.
    match.is_card_viewed = index % 3 === 0 || match.status ? 1 : 0;
    match.is_profile_viewed = index % 6 === 0 ? 1 : 0;
  }
  const agents = chance.some(
    [...state.agents.values()].filter(({ is_visible }) => is_visible),
    9,
  );
  for (const [index, agent] of agents.entries()) purchase.opened_by.set(agent.id, index % 2 ? 'liked' : null);

  const [west, south, east, north] = [51.415, 35.775, 51.455, 35.805];
  // Longitude comes first in each pair. The corners go round the edge in order; swapping two would
  // make the sides cross.
  const ring: [number, number][] = [
    [west, south],
    [east, south],
    [east, north],
    [west, north],
  ];
  addRequest(state, 2, buyer, 'RENT', days(9), {
    drawn_polygon: { type: 'polygon', coordinates: [ring] },
    mortgage_fee_max: 4 * billion,
    rent_fee_max: 90_000_000,
    match_advertisement_limit: -1,
  });
  addRequest(state, 3, buyer, 'PREPURCHASE', days(15), {
    regions: around(5),
    price_max: 60 * billion,
    paused_at: toDateTime(after(state.now, -days(2))),
  });
  addRequest(state, 4, buyer, 'PURCHASE', days(75), { ...wished, regions: around(2) });
  // The description says that nothing has been found yet, so the limits have to stay narrow: one
  // region, and a mortgage of at most 1000 beside the 4 billion of request 2.
  addRequest(state, 5, buyer, 'RENT', days(20), {
    regions: around(1),
    estate_types: estateTypesOf([12]),
    applications: applicationsOf([10]),
    mortgage_fee_max: 1000,
    description: 'هنوز موردی پیدا نشده است.',
  });
}

/** What other people look for where the demo agents work. */
export function addOthersRequests(state: State, clients: Account[], chance: Chance) {
  const regions = around(9);
  // Put in order once and handed to each request; by default addRequest would call newestFirst
  // again every time.
  const advertisements = newestFirst(state);
  for (const [index, client] of chance.some(clients, 48).entries()) {
    const type = chance.weighted([
      ['PURCHASE', 5],
      ['RENT', 5],
      ['PREPURCHASE', 1],
    ] as const);
    const budget = chance.whole(12, 70) * billion;
    const bedrooms = chance.whole(1, 3);
    // The Set drops the first region if it is drawn again. With a budget of 24 billion, a tenant
    // pays at most 2 billion as mortgage, and a buyer looks from 14.4 to 24 billion. Two bedrooms
    // give "2,3" and an area from 90 to 180, each left out by chance.
    const wishes = {
      regions: [...new Set([regions[index % 3], ...chance.some(regions, chance.whole(0, 3))])],
      number_of_bedrooms_set: chance.is(0.6) ? `${bedrooms},${bedrooms + 1}` : null,
      area_min: chance.is(0.7) ? bedrooms * 45 : null,
      area_max: chance.is(0.5) ? bedrooms * 90 : null,
      ...(type === 'RENT'
        ? { mortgage_fee_max: Math.round(budget / 12), rent_fee_max: chance.whole(2, 12) * 10_000_000 }
        : { price_min: budget * 0.6, price_max: budget }),
    };
    addRequest(state, 100 + index, client, type, minutes(chance.whole(20, 50 * 24 * 60)), wishes, advertisements);
  }
}
