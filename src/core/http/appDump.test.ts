/*
 * Dispatches a sign-in, sends a report and checks that the user's token appears nowhere in the
 * recorded call. The offline reply also shows that a failed report throws nothing.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { createStore } from '../../app/store';
import { serve } from '../../testing/fakeServer';
import { LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../session/actionTypes';
import { appDump } from './appDump';

afterEach(() => vi.unstubAllGlobals());

it('reports as a guest, without the token of the user', () => {
  const calls = serve({ 'POST /api/app-dump': 'offline' });
  const store = createStore();
  store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token: 'secret of the user' });
  appDump(new Error('no such route'), store.getState());
  expect(JSON.stringify(calls)).not.toContain('secret of the user');
  // The state is a JSON string inside the JSON body, so it has to be parsed a second time.
  const { redux_object, ...report } = JSON.parse(calls[0].body as string);
  expect(report).toEqual({ stack_trace: 'no such route', api_result: '{}', payload: '' });
  expect(JSON.parse(redux_object)).toMatchObject({ user: null, config: { numberOfRuns: 0 } });
});
