/*
 * Checks the messages screen against a simulated server and a real store, and the functions behind
 * it, `cardOf` and `dayLabels`, directly. The screen tests sign a user in, open the screen with
 * that store, and then look at the page or at the state. Each test starts from its own sign-in, so
 * changes to the server's data stay within it.
 */
import { cleanup, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { viewAgent } from '../../agent/actions';
import { refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { openScreen } from '../../testing/screens';
import { signIn } from '../../testing/session';
import type { Alert } from '../types';
import { cardOf } from './cards';
import { dayLabels } from './days';
import Messages from './Messages';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

it('offers a retry when the messages could not be loaded, and shows every kind of them', async () => {
  const { store, server } = await signIn(8);
  // Returns the function that ends the failure. It has to be called before the click on retry, or
  // the second request would fail too.
  const mend = server.fail(anyCall, refusal(500));
  openScreen(store, 'Messages', <Messages />);
  const retry = await screen.findByRole('button', { name: 'تلاش مجدد' });
  mend();
  await userEvent.click(retry);
  expect(await screen.findByText('سارا رضایی درخواست تماس نموده است')).toBeTruthy();
  const alerts = store.getState().auth.userAlerts.alerts!.data;
  // The `cards` table has 14 kinds. A new kind needs a message in the test data and a higher count
  // here.
  expect(new Set(alerts.map(({ type }) => type)).size).toBe(14);
  expect(alerts.every((alert) => cardOf(alert))).toBe(true);
});

it('removes the dot for new messages, and updates the user record', async () => {
  const { store, server } = await signIn(8, { isFresh: true });
  const user = () => store.getState().auth.user!;
  // Changed only on the server after the sign-in, so the new title can reach the store only if the
  // user is fetched again after the messages.
  server.state.agencies.get(1)!.package_title = 'Pro';
  expect(user().has_alerts).toBe(true);
  openScreen(store, 'Messages', <Messages />);
  await waitFor(() =>
    expect(user()).toMatchObject({ has_alerts: false, agent: { manage_agencies: [{ package_title: 'Pro' }] } }),
  );
});

it('shows an empty list as an answer, not as a failure', async () => {
  const { store, server } = await signIn(3);
  openScreen(store, 'Messages', <Messages />);
  expect(await screen.findByRole('img', { name: 'پیامی ندارید' })).toBeTruthy();
  // Takes the first screen away but keeps the store, so the second one opens with an answer
  // already there.
  cleanup();
  // The last answer is still shown when a later request fails.
  server.fail(anyCall, refusal(500));
  openScreen(store, 'Messages', <Messages />);
  // The picture is on show during the request too, so the checks wait until it has ended.
  await waitFor(() => expect(store.getState().auth.userAlerts.isFetching).toBe(false));
  expect(screen.getByRole('img', { name: 'پیامی ندارید' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'تلاش مجدد' })).toBeNull();
});

it("opens the reviews of the user's own agent, even if another agent was on show", async () => {
  const { store, screens } = await signIn(8);
  const { agent } = store.getState().auth.user!;
  // Without this, the test couldn't tell whether the button switches to the user's own agent.
  store.dispatch(viewAgent({ id: 1 }));
  const review = { type: 'NEW_AGENT_REVIEW', alertable: { user: { first_name: 'سارا', surname: 'رضایی' } } } as Alert;
  store.dispatch(cardOf(review)!.button!.opens);
  expect(store.getState().agent.view.agent?.id).toBe(agent?.id);
  expect(screens()).toEqual(['Home', 'AgentReviewList']);
  await waitFor(() => expect(store.getState().agent.view.reviews.path).toContain(`/agent/${agent?.id}/review`));
});

// `constructor` is a name that plain objects inherit, so a bare lookup in `cards` would find a
// function. `cardOf` accepts only the table's own keys.
it.each([
  ['of a kind that is unknown', { type: 'constructor', alertable: { id: 1 } }],
  ['about nothing', { type: 'ADVERTISEMENT_APPROVED', alertable: null }],
  ['about a user who has gone', { type: 'ADVERTISEMENT_CALL_REQUEST', alertable: { advertisement_id: 3 } }],
  ['about an agent who has gone', { type: 'AGENT_REVIEW_DISAPPROVED', alertable: { admin_message: null } }],
])('renders no card for a message %s', (_, alert) => {
  // `toBeNull` rejects undefined, which the entry for a missing agent returns, so this covers the
  // `?? null` in `cardOf` as well.
  expect(cardOf(alert as unknown as Alert)).toBeNull();
});

it('labels only the first of successive messages of the same day', () => {
  const at = (...times: string[]) => times.map((created_at) => ({ created_at }) as Alert);
  const alerts = at('2019-04-23 00:10:00', '2019-04-22 23:30:00', '2019-04-22 08:00:00', '2019-04-23 07:00:00');
  // Month 3 is April, so today is 1398/2/3. The first message gets today's label, the two of the
  // 22nd get one date and a null, and the last is labelled again because only its direct
  // predecessor counts.
  expect(dayLabels(alerts, new Date(2019, 3, 23, 12))).toEqual(['امروز', '1398/2/2', null, 'امروز']);
});
