/*
 * Checks, against a fake server, that opening a second agency replaces the first even while a
 * request for the first is still unanswered.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { createStore } from '../app/store';
import { eventually } from '../testing/eventually';
import { serve } from '../testing/fakeServer';
import { screensOf } from '../testing/session';
import { createViewAgencyAction } from './requests';

afterEach(() => vi.unstubAllGlobals());

it('never shows another agency than the one that was opened last', async () => {
  const store = createStore();
  const shown = () => store.getState().agency.view.agency?.id;
  serve({
    'GET /api/agency/1': [{ body: { id: 1, name: 'یک' } }, 'silent'],
    'GET /api/agency/2': { body: { id: 2, name: 'دو' } },
  });
  store.dispatch(createViewAgencyAction(1));
  await eventually(() => expect(shown()).toBe(1));
  store.dispatch(createViewAgencyAction(1));
  store.dispatch(createViewAgencyAction(2));
  // Agency 1 disappears in the same tick, before any answer, because the request action itself
  // clears a record with another id.
  expect(shown()).toBeUndefined();
  await eventually(() => expect(shown()).toBe(2));
  // The silent request for agency 1 must not keep the page busy once agency 2 has arrived.
  expect(store.getState().agency.view.isFetching).toBe(false);
  expect(screensOf(store)).toEqual(['Home', 'AgencyProfile']);
});
