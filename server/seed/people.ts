/*
 * Makes an account from random draws, lays the known fields over it and stores it under its id,
 * replacing any account already there. The same object is returned, so later changes to it reach
 * the state.
 */
import type { Chance } from '../chance';
import { after, days, toDay } from '../dates';
import type { Account, State } from '../state';
import { firstNames, surnames } from './names';

const portraits = 48; // drawn faces of each kind

/** Somebody with a name, a number of their own and mostly a picture. */
export function addPerson(state: State, id: number, chance: Chance, known: Partial<Account> = {}): Account {
  // Settled first, since both the first name and the kind of portrait depend on it.
  const gender = known.gender ?? (chance.is(0.4) ? 'FEMALE' : 'MALE');
  const account: Account = {
    id,
    first_name: chance.pick(firstNames[gender]),
    surname: chance.pick(surnames),
    gender,
    phone_number: `0912${String(5_000_000 + id * 37).slice(-7)}`,
    email: null,
    date_of_birth: toDay(after(state.now, -days(chance.whole(24 * 365, 62 * 365)))),
    display_picture_path: chance.is(0.8)
      ? `drawn/${gender === 'FEMALE' ? 'woman' : 'man'}/${chance.whole(1, portraits)}.png`
      : null,
    balance: 0,
    password: null,
    is_confirmed: true,
    alerts_read: 0,
    ...known,
  };
  state.accounts.set(id, account);
  return account;
}
