/*
 * Checks what a push notification does to the request tab of a buyer and of an agent. `startPush`
 * is replaced by a mock, and `openTab` returns the handlers that the app passed to it, so a test
 * can call `onReceived` and `onOpened` as the push service would. The tests usually prepare the
 * server's next answer first, then send the notification, dismiss its message and look at the
 * cards.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { createNavigateToTab } from '../core/navigation/actions';
import { startPush } from '../platform/notifications/push';
import RequestComponent from '../request/RequestComponent';
import { press, renderStack, swipe } from '../testing/screens';
import { type Session, signIn } from '../testing/session';
import { handleOpenURL } from './links';
import { MountOneSignalHandlers } from './push';

// The mock has to return a promise, because `MountOneSignalHandlers` calls `catch` on the result.
vi.mock('../platform/notifications/push', () => ({ startPush: vi.fn(async () => {}) }));

const BUYER = 2;
const AGENT = 6;
const DECK = 'درخواست های متقاضیان ملک';

/** Opens a user's request tab. `list` is what the server answers for its path. */
async function openTab(account: number, path: string, prepare?: (session: Session) => void) {
  const session = await signIn(account);
  const { server, store } = session;
  // Fetched before `prepare` runs, so `list` is the answer without the changes made there. Tests
  // use it as a template for later answers.
  const { body: list } = await server.call('GET', path, undefined, store.getState().auth.accessToken);
  prepare?.(session);
  store.dispatch(createNavigateToTab('RequestComponent'));
  renderStack(store, <RequestComponent />);
  MountOneSignalHandlers(store.dispatch, (deeplink) => store.dispatch(handleOpenURL(deeplink, true)));
  await act(() => server.answered());
  // The mock is shared by the tests of this file, so the last call is the one that belongs to the
  // handlers mounted above.
  return { server, list, handlers: vi.mocked(startPush).mock.lastCall![0] };
}

it("a notification updates the new matches in a buyer's open list, and in the statistics above it", async () => {
  const LIST = '/api/request';
  const { server, list, handlers } = await openTab(BUYER, LIST);
  // The space before the count and the `$` at the end make it match as a whole number: 97 is not
  // found in 197.
  const newMatches = (count: number) => screen.findByRole('img', { name: new RegExp(` ${count} آگهی جدید$`) });
  const find = async (count: number) => {
    list.data[0].number_of_new_matched_advertisements = count;
    server.fail(LIST, { body: list });
    // Counted before the notification, so that the wait below proves that it caused exactly one
    // more request for the list.
    const asked = server.sent(LIST).length;
    act(() => handlers.onReceived({ body: 'خبر تازه' }));
    await press('متوجه شدم');
    await waitFor(() => expect(server.sent(LIST)).toHaveLength(asked + 1));
    await act(() => server.answered());
  };
  await find(97);
  await newMatches(97);
  act(() => screen.getAllByText('مشاهده نتایج')[0].click());
  await screen.findByText(/در محله های دیگر/);
  await find(98);
  // The pattern matches the path of a single request and not that of the list, so reloads of the
  // list are not counted.
  expect(server.sent(/request\/\d+$/)).toHaveLength(2);
});

it("a notification leaves a buyer's card of a later page in view, and updates its new matches", async () => {
  const OWN = 'درخواست ها';
  const { server, handlers } = await openTab(BUYER, '/api/request', ({ server }) => {
    const { requests } = server.state;
    // Adds 25 copies of request 1, enough to reach beyond the first page.
    for (let id = 101; id <= 125; id++) requests.set(id, { ...requests.get(1)!, id });
  });
  // These 19 swipes and the 5 below lead from the first card to the 25th. That is 101, as the ids
  // run down from 125.
  await swipe(OWN, 19);
  await act(() => server.answered());
  await swipe(OWN, 5);
  const card = await screen.findByText('#101');
  // Changed on the server after the card was found, so a count of 0 can only come from a new load.
  server.state.requests.get(101)!.matches = [];

  act(() => handlers.onReceived({ body: 'خبر تازه' }));
  await press('متوجه شدم');
  await screen.findByRole('img', { name: /^0 آگهی/ });
  // The element found before the notification is still in the document, so the card was updated in
  // place and not mounted again.
  expect(card.isConnected).toBe(true);
});

describe("an agent's cards", () => {
  // The 2 in the path is the agent's id, which differs from the number 6 of the account that signs
  // in.
  const LIST = '/api/user/agent/2/request';
  // The `^` keeps place 4 from matching 24; the total after the slash may be anything.
  const inView = (place: number) => screen.findByText(new RegExp(`^${place}/\\d+$`));

  it('stay as they are when a notification arrives, until the agent follows one to the requests', async () => {
    const { server, handlers, list } = await openTab(AGENT, LIST);
    await swipe(DECK, 19);
    await act(() => server.answered());
    await swipe(DECK, 4);
    await inView(24);
    // Puts a new request in front, so a reload of the cards would show up as a change of place.
    server.fail(LIST, { body: { ...list, data: [{ ...list.data[0], id: 9999 }, ...list.data] } });

    act(() => handlers.onReceived({ body: 'خبر تازه' }));
    await press('متوجه شدم');
    act(() => handlers.onOpened({ deeplink: 'https://varno/fa/alert' }));
    await act(() => server.answered());
    await inView(24);

    act(() => handlers.onOpened({ deeplink: 'https://varno/fa/request' }));
    await inView(1);
  });

  it('are joined by a new request when a notification arrives while only their first page is loaded', async () => {
    const { server, handlers, list } = await openTab(AGENT, LIST);
    await screen.findByText(`1/${list.total}`);
    // Leaves out the last request, so the page keeps its length while the total grows by one.
    const data = [{ ...list.data[0], id: 9999 }, ...list.data.slice(0, -1)];
    server.fail(LIST, { body: { ...list, data, total: list.total + 1 } });

    act(() => handlers.onReceived({ body: 'خبر تازه' }));
    await press('متوجه شدم');
    await screen.findByText(`1/${list.total + 1}`);
  });

  it('are loaded by a notification if there were none', async () => {
    // Planned in `prepare`, so that the first load of the tab finds no requests. The load after
    // the notification must then bring the real list.
    const { server, handlers } = await openTab(AGENT, LIST, ({ server }) =>
      server.fail(LIST, { body: { current_page: 1, data: [], total: 0 } }, 1),
    );
    await screen.findByText(/هیچ درخواست ملکی/);
    act(() => handlers.onReceived({ body: 'خبر تازه' }));
    await act(() => server.answered());
    await inView(1);
  });
});
