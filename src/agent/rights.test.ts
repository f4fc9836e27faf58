/*
 * Checks the rules on agents, their reviews and their regions as pure functions, without a store
 * or a screen. Most cases are tables in which each row names a viewer and the expected outcome,
 * and small builders make partial records that hold just the fields the rules read.
 */
import { expect, it } from 'vitest';
import type { User } from '../account/types';
import type { ShownAgent } from './actions';
import { canDeleteReview, canEditReview, getMaximumSelectableRegions, may, type Right } from './rights';
import type { Review } from './types';

const agent = { id: 7, user: { id: 70 }, is_verified: true } as ShownAgent;
/**
 * Without a second argument the viewer is a signed-in user who is no agent.
 */
const viewer = (id: number, own: object | null = null) => ({ id, agent: own }) as User;
/**
 * Makes one membership for each flag: managing(false, true) is a waiting one and an active one.
 */
const managing = (...active: boolean[]) => active.map((is_active) => ({ is_active }));

/**
 * The expected strings list the rights in this order. A new right must be added here, or no row
 * checks it.
 */
const all: Right[] = ['manage', 'addWorkplace', 'cooperate', 'recommend', 'call', 'report', 'review'];

it.each([
  ['a guest', null, 'recommend call report review'],
  ['a user', viewer(1), 'recommend call review'],
  ['another agent', viewer(2, { id: 8, manage_agencies: [] }), 'recommend call report'],
  ['a manager who waits', viewer(2, { id: 8, manage_agencies: managing(false) }), 'recommend call report'],
  ['a manager', viewer(2, { id: 8, manage_agencies: managing(false, true) }), 'cooperate recommend call report'],
  ['the agent', viewer(70, { id: 7, manage_agencies: [] }), 'manage addWorkplace'],
  ['the agent as a manager', viewer(70, { id: 7, manage_agencies: managing(true) }), 'manage'],
])('the rights of %s', (_, user, rights) => {
  expect(all.filter((right) => may(user, right, agent)).join(' ')).toBe(rights);
});

it('lets nobody report an agent who is not verified', () => {
  expect(may(null, 'report', { ...agent, is_verified: false })).toBe(false);
});

it.each([
  ['its author', viewer(1), true, true],
  ['its agent', viewer(70, { id: 7 }), false, true],
  ['another agent', viewer(2, { id: 8 }), false, false],
  ['a guest', null, false, false],
])('whether %s may edit and delete a review', (_, user, edits, deletes) => {
  // The review is about agent 7 and written by user 1, so agent 7 may delete it but not edit it.
  const review = { agent_id: 7, user: { id: 1 } } as Review;
  expect([canEditReview(review, user), canDeleteReview(review, user)]).toEqual([edits, deletes]);
});

// A number of regions counts only with a package title, so the 9 is ignored. The selection is
// empty, so the agent's own regions are not read and can be left out.
it.each([
  [null, 2],
  [{ package_title: null, number_of_regions: 9 }, 2],
  [{ package_title: 'Pro', number_of_regions: 5 }, 5],
])('allows the agent %o %i regions', (own, most) => {
  expect(getMaximumSelectableRegions(viewer(1, own), [])).toBe(most);
});

// Regions 1 to 4 are held already, so keeping all of them allows the larger of 2 and 4. Region 9
// is new, which brings the package's limit of 2 back.
it.each([
  [[1, 2, 3, 4], 4],
  [[2, 3, 4], 3],
  [[2, 3, 9], 2],
])('lets an agent with four regions and a package for two choose %j: up to %i', (ids, most) => {
  const regionsOf = (each: number[]) => each.map((id) => ({ id }));
  const own = { package_title: 'Basic', number_of_regions: 2, regions: regionsOf([1, 2, 3, 4]) };
  expect(getMaximumSelectableRegions(viewer(1, own), regionsOf(ids))).toBe(most);
});
