/*
 * Runs the agent's request tab against a simulated server: paging, limits, marks, filters, the
 * countdown and the profile. Most tests sign in one of three accounts through openList, act by
 * pressing and swiping, and then check the screen, the store or the calls that the server
 * received. Countdown tests draw the timer alone with a fake clock.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { logoutRequest } from '../../account/logout';
import { refetchUser } from '../../account/requests';
import { notJson, refusal } from '../../testing/faults';
import { press, renderStack, renderWithStore, swipe } from '../../testing/screens';
import { signIn } from '../../testing/session';
import RequestComponent from '../RequestComponent';
import {
  indexAgentRequestsTypes,
  type MatchingPage,
  setDirectionAction,
  setRequestStatusFilterAction,
  setTypesFilterAction,
} from './actions';
import { TimerComponent } from './TimerComponent';

afterEach(() => vi.unstubAllGlobals());

const [LIMITED, INSTANT, UNVERIFIED] = [5, 6, 7];
/**
 * The end anchor leaves out calls for a single request and for its marks, which go on after this
 * path. Counts of list calls depend on that.
 */
const LIST = /^GET \/api\/user\/agent\/\d+\/request$/;
const DECK = 'درخواست های متقاضیان ملک';

/**
 * The optional prepare step runs after the sign-in and before the first render, so it can change
 * the store or make the very first load fail.
 */
async function openList(account: number, prepare?: (session: Awaited<ReturnType<typeof signIn>>) => void) {
  const session = await signIn(account);
  // Clears who has opened each request, so that no card starts as visited.
  for (const request of session.server.state.requests.values()) request.opened_by.clear();
  prepare?.(session);
  renderStack(session.store, <RequestComponent />);
  await screen.findByRole('checkbox', { name: 'فقط پسندیده ها' });
  return {
    ...session,
    // Functions rather than values, because each call must read the store or the server as it is
    // at that moment.
    list: () => session.store.getState().request.agent_requests.index_requests,
    lastQuery: () => session.server.sent(LIST).at(-1)!.query,
  };
}

/**
 * Matches a counter such as '20/40' by its place alone, whatever the total is.
 */
const counter = (place: number) => screen.findByText(new RegExp(`^${place}/\\d+$`));
const isTicked = (name: string, checked = true) => screen.findByRole('checkbox', { name, checked });
const openFirstCard = async () => act(async () => (await screen.findAllByText('مشاهده درخواست'))[0].click());

describe('the list', () => {
  it('loads a further page with the filters of the first one, and starts again when it is sorted', async () => {
    const { store, server, list, lastQuery } = await openList(INSTANT);
    expect(lastQuery()).toBe('?region_ids=&types=&order=id&direction=desc');
    // Stored without a load, so the list on the screen still belongs to the empty filter.
    act(() => void store.dispatch(setTypesFilterAction(['PREPURCHASE'])));
    // From card 1, 19 swipes lead to card 20, the last of the first page, and that triggers the
    // second page.
    await swipe(DECK, 19);
    await waitFor(() => expect(list().data).toHaveLength(40));
    // Page 2 still has no types although PREPURCHASE is stored by now. Mixing both filters in one
    // list would repeat or skip requests.
    expect(lastQuery()).toBe('?page=2&region_ids=&types=&order=id&direction=desc');
    await counter(20);
    await press('می پسندم', 'checkbox');
    await isTicked('می پسندم');
    // Card 20 has the index 19.
    expect(server.sent(/like$/)[0].call).toContain(`/request/${list().data[19].id}/like`);

    await press('مرتب سازی');
    await press('قدیمی ترین', 'radio');
    await counter(1);
    // Sorting begins a new list, so this is where the stored type takes effect.
    expect(lastQuery()).toBe('?page=1&region_ids=&types=PREPURCHASE&order=id&direction=asc');
  });

  it('ends with a locked card for a limited membership', async () => {
    const { store, server, screens } = await openList(LIMITED);
    // One swipe more than the 20 loaded requests allow, which leads to the locked card in place
    // 21.
    await swipe(DECK, 20);
    await counter(21);
    expect(screen.queryByRole('checkbox', { name: 'می پسندم' })).toBeNull();
    await press('ارتقا عضویت');
    expect(screens().at(-1)).toBe('Packages');
    expect(store.getState().payment).toMatchObject({ payment_type: 'agent', upgrading_id: 1 });
    // Reaching the end must not request a second page for a limited agent.
    expect(server.sent(LIST)).toHaveLength(1);
  });

  it('goes on before the locked card after the membership was upgraded', async () => {
    const { store, server } = await signIn(LIMITED, { isFresh: true });
    renderStack(store, <RequestComponent />);
    await swipe(DECK, 20);
    await counter(21);
    server.state.agents.get(1)!.request_receive_type = 'REQUEST_RECEIVE_INSTANT';
    await act(() => store.dispatch(refetchUser()));
    // The 40 requests are two pages, so the list was not only loaded again but also continued
    // without a swipe.
    await waitFor(() => expect(store.getState().request.agent_requests.index_requests.data).toHaveLength(40));
    await counter(20);
  });

  it('marks the stored direction in the dialog', async () => {
    await openList(LIMITED, ({ store }) => store.dispatch(setDirectionAction('asc')));
    await press('مرتب سازی');
    await screen.findByRole('radio', { name: 'قدیمی ترین', checked: true });
  });

  it('tells an unverified agent why it is empty', async () => {
    const { server } = await openList(UNVERIFIED);
    screen.getByText(/شما تا زمان تایید هویت/);
    act(() => screen.getByRole('checkbox', { name: 'فقط پسندیده ها' }).click());
    // With no requests and no filter on, a press on the mark filter sends nothing.
    expect(server.sent(LIST)).toHaveLength(1);
  });

  it('says that it could not be loaded, not that it is empty, and offers a retry', async () => {
    // The failure is set up in the prepare step and lasts for one call, so the retry succeeds.
    await openList(INSTANT, ({ server }) => server.fail(LIST, { text: '' }, 1));
    expect(screen.queryByText(/هیچ درخواست ملکی/)).toBeNull();
    await press('تلاش مجدد');
    await counter(1);
  });

  it('requests a further page that fails only once, until the user presses the retry', async () => {
    const { server, list } = await openList(INSTANT);
    server.fail(LIST, { text: '' }, 1);
    await swipe(DECK, 19);
    await screen.findByText('تلاش مجدد');
    // The first page and one failed attempt at the second. A deck that tried again by itself would
    // raise this count.
    expect(server.sent(LIST)).toHaveLength(2);
    await press('تلاش مجدد');
    await waitFor(() => expect(list().data).toHaveLength(40));
  });

  it('is emptied when the agent signs out', async () => {
    const { store, list } = await openList(LIMITED);
    await act(() => store.dispatch(logoutRequest()));
    expect(list().data).toEqual([]);
  });
});

describe('marks', () => {
  it('are set by one press and removed by a second, and do not change after a refusal', async () => {
    const { server } = await openList(LIMITED);
    await press('نمی پسندم', 'checkbox');
    await isTicked('نمی پسندم');
    await press('می پسندم', 'checkbox');
    await isTicked('می پسندم');
    await press('می پسندم', 'checkbox');
    await isTicked('می پسندم', false);
    // From here on the server refuses each like, so the last press must leave the box unticked.
    server.fail(/like$/, refusal(422));
    await press('می پسندم', 'checkbox');
    await screen.findByText('نشد');
    expect(screen.getByLabelText('می پسندم').getAttribute('aria-checked')).toBe('false');
    // Keeps only calls with something after the request number and takes the last part of their
    // path. The second press goes straight from dislike to like, without a removal between them.
    const calls = server.sent(/request\/\d+\//).map(({ call }) => call.split('/').at(-1));
    expect(calls).toEqual(['dislike', 'like', 'remove-status', 'like']);
  });

  it('are set on one card while that of the last one is still being saved', async () => {
    const { server } = await openList(LIMITED);
    // Holds back the answers to likes until release is called, so that two of them are open at
    // once.
    const release = server.hold(/like$/);
    await press('می پسندم', 'checkbox');
    await swipe(DECK);
    await press('می پسندم', 'checkbox');
    // The button is blocked by the pending call of its own card. The press before it was accepted
    // although the first card was still waiting.
    expect(screen.getByLabelText('می پسندم').getAttribute('aria-disabled')).toBe('true');
    release();
    await isTicked('می پسندم');
    // Two different paths show that each card was marked, and not one card twice.
    expect(new Set(server.sent(/like$/).map(({ call }) => call)).size).toBe(2);
  });

  it('a filter that was on from the start and finds nothing can be switched off', async () => {
    // The filter is on before the first load, so the deck is empty from the start and the buttons
    // must still be there to switch it off.
    const { lastQuery } = await openList(LIMITED, ({ store }) => store.dispatch(setRequestStatusFilterAction('liked')));
    screen.getByText('درخواست نشان شده برای نمایش در این بخش وجود ندارد');
    await press('فقط پسندیده ها', 'checkbox');
    await counter(1);
    expect(lastQuery()).not.toContain('status');
  });
});

it('the filter page reloads the list when it is confirmed', async () => {
  const { list, server } = await openList(INSTANT);
  await press('فیلتر ها');
  for (const name of ['محدوده', 'نوع درخواست']) await screen.findByRole('heading', { name });
  await press(/نوع درخواست/);
  await press('رهن و اجاره', 'checkbox');
  // The last of the matching texts belongs to the selection dialog. Confirming there only stores
  // the choice, so the count of list calls stays at one.
  act(() => screen.getAllByText('تایید').at(-1)!.click());
  expect(server.sent(LIST)).toHaveLength(1);
  // This press is the one on the filter page itself, and it loads the list.
  await press('تایید');
  await waitFor(() => expect(new Set(list().data.map(({ type }) => type))).toEqual(new Set(['RENT'])));
});

it('the countdown starts again with every first page, and is calculated from the clock', async () => {
  const { store } = await signIn(LIMITED);
  vi.useFakeTimers();
  renderWithStore(store, <TimerComponent />);
  const answer = (current_page: number) => {
    // Holds just the fields this test needs, hence the cast. 3725 seconds are 1 hour, 2 minutes
    // and 5 seconds.
    const page = { current_page, data: [], interval_until_next_update: 3725 } as unknown as MatchingPage;
    act(() => void store.dispatch(indexAgentRequestsTypes.success(page)));
  };
  const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  answer(1);
  wait(1000);
  answer(2);
  // Page 2 has arrived, yet the clock shows 3725 - 1 = 3724 seconds: only a first page starts the
  // countdown again.
  expect(screen.getByRole('timer').textContent).toBe('01:02:04');
  answer(1);
  expect(screen.getByRole('timer').textContent).toBe('01:02:05');
  // Moves the clock without firing timers, as if the app had been asleep. Together with the next
  // second that makes 3725, so the time is up. Counting ticks would still show more than an hour.
  vi.setSystemTime(Date.now() + 3_724_000);
  wait(1000);
  screen.getByRole('button', { name: 'بروزرسانی' });
});

describe('the profile', () => {
  it('has no button to call the buyer of the earlier request when the next one cannot be loaded', async () => {
    const { server } = await openList(LIMITED);
    await openFirstCard();
    await screen.findByRole('button', { name: 'تماس با درخواست کننده' });
    await press('بازگشت');
    // The second profile gets one unreadable answer. The data of the first buyer must not remain
    // on the page, or the agent would call the wrong person.
    server.fail(/request\/\d+$/, notJson, 1);
    await openFirstCard();
    const retry = await screen.findByText('تلاش مجدد');
    expect(screen.queryByLabelText(/تماس/)).toBeNull();
    act(() => retry.click());
    await screen.findByLabelText('تماس');
  });

  it('lists the wishes, and has no button to call a buyer without a number', async () => {
    const { server, list } = await openList(LIMITED);
    const request = list().data[0];
    const properties = [{ title: 'luxury_amenity_sauna', category: 'LUXURY_TYPE' }];
    // Here fail serves to replace the answer with a valid body: one luxury amenity and a buyer
    // whose number is null.
    server.fail(/request\/\d+$/, { body: { ...request, properties, user: { ...request.user, phone_number: null } } });
    await openFirstCard();
    expect(await screen.findAllByText('سونا')).toHaveLength(2);
    screen.getByText('امکانات عمومی برای این دخواست ثبت نشده است.');
    // Without a number neither the button for calls nor the one for messages may appear.
    expect(screen.queryByLabelText(/تماس|پیامک/)).toBeNull();
  });
});
