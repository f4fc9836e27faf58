/*
 * Checks the explore reducers through a real store: the kind of user, the count of app starts and
 * the order and limit of the stored regions.
 */
import { expect, it, test } from 'vitest';
import type { User } from '../account/types';
import { createStore } from '../app/store';
import { LOGOUT_SUCCESS } from '../core/session/actionTypes';
import type { Region } from '../reference/places/region';
import { createIncreaseNumberOfRuns, createSetUserTypeAction, createUserSuccessAction } from './account';
import { ON_REGION_FIND_BY_POINT_SUCCESS } from './actions';

const agentOf = (agencies: object[]) => ({ id: 3, is_agent: true, agent: { id: 8, agencies } });

// The agent has id 8 in both lists of agencies. A pivot that names 9 leaves the user an agent,
// while one that names 8, even on the second agency, makes the user an agency.
it.each([
  ['client', null],
  ['normal', { id: 3, is_agent: false, agent: null }],
  ['agent', agentOf([{ id: 1, pivot: { agent_id: 9 } }, { id: 2 }])],
  ['agency', agentOf([{ id: 1 }, { id: 2, pivot: { agent_id: 8 } }])],
])('knows a %s', (userType, user) => {
  const store = createStore();
  store.dispatch(createIncreaseNumberOfRuns());
  store.dispatch(createSetUserTypeAction(user as User | null));
  expect(store.getState().r.user).toMatchObject({ userType, userInfo: null, number_of_runs: 1 });
});

it('counts the starts of the app on the device, also after a sign-out', () => {
  const store = createStore();
  store.dispatch(createIncreaseNumberOfRuns());
  store.dispatch(createUserSuccessAction({ id: 3 } as User));
  store.dispatch({ type: LOGOUT_SUCCESS });
  store.dispatch(createIncreaseNumberOfRuns());
  expect(store.getState().r.user.number_of_runs).toBe(2);
});

test('the smallest region of the newest place comes first, and what lies around it keeps its place', () => {
  const region = (id: number, type: Region['type'], has_children: boolean) =>
    ({ id, type, has_children }) as unknown as Region;
  const [province, county, city] = [region(1, 'PROVINCE', true), region(2, 'COUNTY', true), region(3, 'CITY', true)];
  const store = createStore();
  const find = (...data: Region[]) => {
    store.dispatch({ type: ON_REGION_FIND_BY_POINT_SUCCESS, data });
    return store.getState().r.advertisement.regions.map(({ id }) => id);
  };
  // The city, province and county are appended in that order, and the childless region is then put
  // in front.
  expect(find(province, county, city, region(10, 'REGION', false))).toEqual([10, 3, 1, 2]);
  // City 3 is appended again, but its earlier place wins when duplicates are dropped.
  expect(find(region(11, 'REGION', false), city)).toEqual([11, 10, 3, 1, 2]);

  // These hundred regions push each other out, so 199 down to 180 are left and the city is cut.
  // Region 150 is long gone when it is found again, and returns in front.
  for (let id = 100; id < 200; id += 1) find(region(id, 'REGION', false), city);
  const kept = find(region(150, 'REGION', false), city);
  expect(kept).toHaveLength(20);
  expect(kept.slice(0, 3)).toEqual([150, 199, 198]);
});
