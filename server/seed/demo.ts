/*
 * Sets up the fixed accounts for trying out the app, one for each role. addDemoAccounts first
 * creates the people from two parallel lists, then hands them by role to helpers that add agents,
 * agencies, advertisements, likes, requests, payments and alerts. Roles are tied to positions in
 * the list, so its order matters.
 */
import { hashPassword } from '../accounts/accounts';
import { Chance } from '../chance';
import type { Account, State, StoredAgent } from '../state';
import { addDemoAdvertisements, addLikes } from './demoAdvertisements';
import { addDemoAgencies, addDemoAgents } from './demoAgents';
import { addAllAlerts } from './demoAlerts';
import { addDemoPayments } from './demoPayments';
import { addBuyersRequests, addOthersRequests } from './demoRequests';
import { addPerson } from './people';

const password = 'varno123';

/** An account for every role, for whoever tries the app. Codes appear on the server's console. */
export const demoAccounts = [
  { phone: '09120000001', role: 'new user, nothing there yet', password: null },
  { phone: '09120000002', role: 'buyer with requests, likes, payments and a balance', password },
  { phone: '09120000003', role: 'owner with advertisements of every status', password },
  { phone: '09120000004', role: 'owner whose free advertisements are used up', password },
  { phone: '09120000005', role: 'agent who receives a limited number of requests', password },
  { phone: '09120000006', role: 'agent who receives requests instantly, with many reviews', password },
  { phone: '09120000007', role: 'new agent: not yet verified, hidden, without regions', password },
  { phone: '09120000008', role: 'manager of an agency, with messages of every kind', password },
  { phone: '09120000009', role: 'manager of an agency that waits for approval', password },
  { phone: '09120000010', role: 'manager of a waiting and an active agency', password },
];

/**
 * Matched to demoAccounts by position. Both lists need the same order, and every account after the
 * first needs a gender here for its picture.
 */
const names: Partial<Account>[] = [
  { first_name: 'نیما', surname: 'پارسا', gender: 'MALE' },
  { first_name: 'سارا', surname: 'رضایی', gender: 'FEMALE' },
  { first_name: 'حمید', surname: 'کاظمی', gender: 'MALE' },
  { first_name: 'لیلا', surname: 'صادقی', gender: 'FEMALE' },
  { first_name: 'آرش', surname: 'نوری', gender: 'MALE' },
  { first_name: 'مریم', surname: 'یزدانی', gender: 'FEMALE' },
  { first_name: 'امید', surname: 'زارع', gender: 'MALE' },
  { first_name: 'بهرام', surname: 'شریفی', gender: 'MALE' },
  { first_name: 'نگار', surname: 'امینی', gender: 'FEMALE' },
  { first_name: 'کیوان', surname: 'دلاوری', gender: 'MALE' },
];

export function addDemoAccounts(state: State, agents: StoredAgent[], clients: Account[]) {
  // A chance of its own, passed on to several helpers below; changing the order of those calls can
  // change what each one draws.
  const chance = new Chance('demo accounts');
  // Hashed once and shared by all accounts that have a password. An account whose password is null
  // keeps null below.
  const hashed = hashPassword(password);
  // Ids follow the position, from 1 to 10. The first account gets neither picture nor email, as it
  // plays the new user.
  const people = demoAccounts.map(({ phone, password }, index) =>
    addPerson(state, index + 1, chance, {
      ...names[index],
      phone_number: phone,
      password: password && hashed,
      display_picture_path:
        index === 0 ? null : `drawn/${names[index].gender === 'MALE' ? 'man' : 'woman'}/${index}.png`,
      email: index === 0 ? null : `demo${index + 1}@varno.example`,
    }),
  );
  // Taken by position from demoAccounts, skipping the new user. Inserting or moving an account
  // there shifts every role here.
  const [, buyer, owner, busyOwner, limited, instant, hidden, manager, waiting, both] = people;
  buyer.balance = 48_000_000;

  addDemoAgents(state, { limited, instant, hidden }, clients, buyer, chance);
  addDemoAgencies(state, { manager, waiting, both }, agents, chance);
  addDemoAdvertisements(state, { owner, busyOwner, manager }, chance);
  addLikes(state, buyer);
  addBuyersRequests(state, buyer, chance);
  addOthersRequests(state, clients, chance);
  addDemoPayments(state, buyer, manager);
  addAllAlerts(state, manager, buyer);
}
