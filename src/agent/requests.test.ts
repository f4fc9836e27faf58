/*
 * Runs the agent requests through the real store with faked server answers. One test covers an
 * answer that arrives after another agent was opened, the other a changed picture of the user.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { createStore } from '../app/store';
import { UPDATE_USER_PICTURE_SUCCESS } from '../core/session/actionTypes';
import { serve } from '../testing/fakeServer';
import type { ShownAgent } from './actions';
import { createViewAgentProfileAction, requestFetchAgentAction } from './requests';

afterEach(() => vi.unstubAllGlobals());

it('keeps the agent on show when an answer about another one comes late', async () => {
  const store = createStore();
  const shown = () => store.getState().agent.view.agent;
  // Agent 2 gets an error, so nothing but the record put on show can supply its fields.
  serve({
    'GET /api/user/agent/1': { body: { id: 1, user: { first_name: 'علی' }, biography: 'یک' } },
    'GET /api/user/agent/2': { status: 422 },
  });
  store.dispatch(createViewAgentProfileAction({ id: 1 }));
  await store.dispatch(requestFetchAgentAction({ id: 1 }));
  expect(shown()).toMatchObject({ id: 1, biography: 'یک' });

  // Not awaited yet: agent 2 has to be on show before this answer arrives, or the test would prove
  // nothing.
  const late = store.dispatch(requestFetchAgentAction({ id: 1 }));
  store.dispatch(createViewAgentProfileAction({ id: 2 }));
  await Promise.all([late, store.dispatch(requestFetchAgentAction({ id: 2 }))]);
  expect(shown()).toEqual({ id: 2 });
  // Checks that the flag is released after both a dropped answer and a failed one.
  expect(store.getState().agent.view.isFetching).toBe(false);
});

it('puts a new picture on the own agent only', () => {
  const store = createStore();
  const pictureOf = (userId: number) => {
    const agent = { id: 5, user: { id: userId, display_picture_path: 'old' } } as ShownAgent;
    // False skips the navigation, as only the record matters here.
    store.dispatch(createViewAgentProfileAction(agent, false));
    store.dispatch({ type: UPDATE_USER_PICTURE_SUCCESS, userId: 1, data: { display_picture_path: 'new' } });
    return store.getState().agent.view.agent?.user?.display_picture_path;
  };
  // The action is about user 1, so the agent of user 2 keeps the old picture.
  expect([pictureOf(1), pictureOf(2)]).toEqual(['new', 'old']);
});
