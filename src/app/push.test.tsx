import { act, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createNavigateToTab } from '../core/navigation/actions';
import { startPush } from '../platform/notifications/push';
import RequestComponent from '../request/RequestComponent';
import { press, renderStack, swipe } from '../testing/screens';
import { signIn } from '../testing/session';
import { MountOneSignalHandlers } from './push';

vi.mock('../platform/notifications/push', () => ({ startPush: vi.fn(async () => {}) }));

const BUYER = 2;
const AGENT = 6;

/** Opens a user's request tab. `notify` changes its list on the server, and then sends a notification. */
async function openTab(account: number, list: string) {
  const { server, store } = await signIn(account);
  store.dispatch(createNavigateToTab('RequestComponent'));
  renderStack(store, <RequestComponent />);
  MountOneSignalHandlers(store.dispatch);
  const { body } = await server.call('GET', list, undefined, store.getState().auth.accessToken);
  const notify = async (change: (requests: (typeof body)['data']) => void) => {
    change(body.data);
    server.fail(list, { body });
    const asked = server.sent(list).length;
    act(() => vi.mocked(startPush).mock.lastCall![0].onReceived({ body: 'خبر تازه' }));
    await press('متوجه شدم');
    await waitFor(() => expect(server.sent(list)).toHaveLength(asked + 1));
    await act(() => server.answered());
  };
  return { server, store, notify };
}

it("a notification updates the new matches in a buyer's open list, and in the statistics above it", async () => {
  const { server, notify } = await openTab(BUYER, '/api/request');
  const newMatches = (count: number) => screen.findByRole('img', { name: new RegExp(` ${count} آگهی جدید$`) });
  const find = (count: number) =>
    notify((requests) => {
      requests[0].number_of_new_matched_advertisements = count;
    });
  await find(97);
  await newMatches(97);
  act(() => screen.getAllByText('مشاهده نتایج')[0].click());
  await screen.findByText(/در محله های دیگر/);
  await find(98);
  expect(server.sent(/request\/\d+$/)).toHaveLength(2);
});

it("a notification shows a new request in an agent's open list, and without one keeps the current card", async () => {
  const { notify } = await openTab(AGENT, '/api/user/agent/2/request');
  await screen.findByText(/^1\/\d+$/);
  await swipe('درخواست های متقاضیان ملک', 2);
  await notify(() => {});
  await screen.findByText(/^3\/\d+$/);
  await notify((requests) => requests.unshift({ ...requests[0], id: 9999 }));
  await screen.findByText(/^1\/\d+$/);
});
