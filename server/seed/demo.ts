import { hashPassword } from '../accounts/accounts';
import { Chance } from '../chance';
import type { State } from '../state';
import { addPerson } from './people';

/** One account for every role, for whoever tries the app; codes appear on the server's console. */
export const demoAccounts = [
  { phone: '09120000001', role: 'user without password or advertisements', password: null },
  { phone: '09120000002', role: 'user with everything', password: 'varno123' },
];

export function addDemoAccounts(state: State) {
  const chance = new Chance('demo accounts');
  for (const [index, { phone, password }] of demoAccounts.entries()) {
    addPerson(state, index + 1, chance, { phone_number: phone, password: password && hashPassword(password) });
  }
}
