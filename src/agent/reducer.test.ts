/*
 * Runs sequences of actions through the agent reducer without a store and checks the state that
 * results. A table covers how single actions change the agent on show, and two further tests cover
 * the list of reviews and the manager of a stored agency.
 */
import { expect, it } from 'vitest';
import { storeAgencyTypes } from '../agency/form/actions';
import { signedOut } from '../core/session/actions';
import type { Action } from '../core/store/actions';
import type { Page } from '../core/types';
import {
  agencyCooperationTypes,
  agentReviewsTypes,
  deleteReviewTypes,
  type ShownAgent,
  suggestTypes,
  unSuggestTypes,
  updateReviewTypes,
  viewAgent,
} from './actions';
import { agentReducer } from './reducer';
import type { Review } from './types';

const published = { id: 1, agent_id: 7, published_at: '2024-03-20' } as Review;
const waiting = { id: 2, agent_id: 7, published_at: null } as Review;
/**
 * The counts are kept apart from the lists: three reviews are counted though just one is loaded.
 * The user's id of 70 differs from the agent's 7, so that mixing them up would show.
 */
const agent = {
  id: 7,
  user: { id: 70 },
  is_suggested: true,
  number_of_suggestions: 4,
  number_of_reviews: 3,
  number_of_deleted_reviews: 0,
  cooperation: { is_accepted_by_agent: true, is_accepted_by_agency: false },
  reviews: [published],
  my_reviews: [waiting],
} as ShownAgent;

/**
 * Starts from the reducer's own initial state on each call, so no case depends on another.
 */
const shownAfter = (...actions: Action[]) =>
  actions.reduce(agentReducer, agentReducer(undefined, { type: 'START' })).view.agent;
const deleted = (deletedReview: Review, deletingUserId: number) =>
  deleteReviewTypes.success({}, { deletedReview, deletingUserId });

// Each row names only the fields that should change, and an empty object means that the agent
// stays as it was. Thus taking back a recommendation turns 4 into 3, but recommending again leaves
// 4, since is_suggested is already true.
it.each<[string, Action, Partial<ShownAgent>]>([
  [
    'a recommendation taken back',
    unSuggestTypes.success({}, { of: 7 }),
    { is_suggested: false, number_of_suggestions: 3 },
  ],
  ['a recommendation that is counted already', suggestTypes.success({}, { of: 7 }), {}],
  ['an answer about another agent', unSuggestTypes.success({}, { of: 8 }), {}],
  [
    'the yes of an agency',
    agencyCooperationTypes.store.success({}, { of: 7, agencyId: 1 }),
    { cooperation: { is_accepted_by_agent: true, is_accepted_by_agency: true } },
  ],
  [
    'the end of a cooperation',
    agencyCooperationTypes.delete.success({}, { of: 7, agencyId: 1 }),
    { cooperation: null },
  ],
  ['a review deleted by its author', deleted(published, 1), { reviews: [], number_of_reviews: 2 }],
  [
    'a review deleted by the agent',
    deleted(published, 70),
    { reviews: [], number_of_reviews: 2, number_of_deleted_reviews: 1 },
  ],
  ['a review deleted before it was published', deleted(waiting, 1), { my_reviews: [] }],
  ['a deleted review of another agent', deleted({ ...published, id: 9, agent_id: 8 }, 1), {}],
  ['the viewer signing out', signedOut({}, { userId: 1 }), { my_reviews: [], is_suggested: false, cooperation: null }],
])('the agent on show after %s', (_, action, changes) => {
  expect(shownAfter(viewAgent(agent), action)).toEqual({ ...agent, ...changes });
  // With no agent on show, the same action must not create one or fail on null.
  expect(shownAfter(action)).toBeNull();
});

it('a sign-out removes the review that the user has edited from the list, until it is published again', () => {
  const listAfter = (...actions: Action[]) =>
    actions.reduce(agentReducer, agentReducer(undefined, { type: 'START' })).view.reviews.data;
  const page = { data: [published, { ...published, id: 3 }], current_page: 1 } as Page<Review>;
  // The edit clears published_at on review 3, as for a review that waits for approval.
  const edit = [
    agentReviewsTypes.request({ of: 7 }),
    agentReviewsTypes.success(page, { of: 7 }),
    updateReviewTypes.success({ id: 3, published_at: null }),
  ];
  // While signed in the edited review stays listed. The sign-out then drops it, and review 1
  // remains.
  expect(listAfter(...edit)).toHaveLength(2);
  expect(listAfter(...edit, signedOut({}, { userId: 1 }))).toEqual([published]);
});

it('shows the manager of an agency that has just been stored', () => {
  const agency = { id: 1, manager: { id: 9 } } as Parameters<typeof storeAgencyTypes.success>[0];
  // Agent 7 is replaced as a whole, not merged: an exact match with the id alone proves that no
  // old field is left.
  expect(shownAfter(viewAgent(agent), storeAgencyTypes.success(agency))).toEqual({ id: 9 });
});
