import { Chance } from '../chance';
import type { State } from '../state';
import { makeAdvertisement } from './advertisements';
import { addDemoAccounts } from './demo';
import { addPerson } from './people';

const people = 900;
const advertisements = 4600;

/** The data that the server starts with: the same every time, with its dates counted from today. */
export function fill(state: State) {
  const chance = new Chance('marketplace');
  for (let id = 101; id <= 100 + people; id++) addPerson(state, id, chance);

  for (let id = 1001; id <= 1000 + advertisements; id++) {
    const advertisement = makeAdvertisement(state, id, chance);
    advertisement.owner_id = chance.whole(101, 100 + people);
    advertisement.shows_owner = chance.is(0.6);
    state.advertisements.set(id, advertisement);
  }
  addDemoAccounts(state);
}
