/*
 * Drives the screens of statistics, matches and agents by their visible texts, as a buyer would,
 * with the store connected to a test server. Each test opens request 1 through `openStatistics`
 * and then checks what is on the screen, what `request.view` holds or which calls the server got.
 * Answers that are held back or made to fail set up the races and errors, so the order of holding,
 * pressing and releasing matters.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { createNavigate } from '../../core/navigation/actions';
import { press, renderStack, swipe } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { indexRequest } from '../list/requests';
import { refreshRequest } from '../refresh';
import { findMatchType } from './matchTypes';
import { requestStatistic, updateRequestStatusAction } from './requests';

// Globals that are stubbed for one test must not last into the next.
afterEach(() => vi.unstubAllGlobals());

const DECK = 'آگهی های یافت شده';
/**
 * Open at its end, so it finds the calls for a match type as well as those for a status, whatever
 * their query.
 */
const MATCHES = /^GET \/api\/request\/1\/advertisements/;
const empty = { text: '' };

/** The buyer's request whose package shows five homes of a type; the first `liked` of all its homes are liked. */
async function openStatistics(liked = 0, isFresh = false) {
  const session = await signIn(2, { isFresh });
  const { store, server } = session;
  // Marks are set by place: 0 clears them all, 25 likes the first 25 homes and `Infinity` likes
  // every one.
  for (const [place, match] of server.state.requests.get(1)!.matches.entries()) {
    match.status = place < liked ? 'STATUS_INTERESTED' : null;
  }
  store.dispatch(createNavigate('RequestStatistics'));
  // Awaited before rendering, so that the record is already stored when the screen first appears.
  await store.dispatch(requestStatistic(1));
  renderStack(store);
  // A function, because a plain value would stay at the state of this moment.
  return { ...session, view: () => store.getState().request.view };
}

describe('the homes of a match type', () => {
  it('can be marked, which changes the statistics; a second press removes the mark', async () => {
    const { server } = await openStatistics();
    await press(/کاملا مطابق/);
    await press('می پسندم', 'checkbox');
    await screen.findByLabelText('1 آگهی پسندیده');
    await press('می پسندم', 'checkbox');
    await screen.findByLabelText('0 آگهی پسندیده');
    // Removing a mark is also a PUT, with STATUS_MAYBE, and both calls carry the type of the home.
    expect(server.sent(/^PUT/).map(({ body }) => body)).toEqual([
      { status: 'STATUS_INTERESTED', type: 'TYPE_EXACT_MATCH' },
      { status: 'STATUS_MAYBE', type: 'TYPE_EXACT_MATCH' },
    ]);
  });

  it('cover the statistics with no loader after a mark, however quickly the buyer goes back', async () => {
    const { server } = await openStatistics();
    await press(/کاملا مطابق/);
    // Holds back the calls whose address ends in the request itself, so the count in the
    // statistics stays old after the mark is saved.
    const release = server.hold(/request\/1$/);
    await press('می پسندم', 'checkbox');
    await screen.findByRole('checkbox', { name: 'می پسندم', checked: true });
    await press('بازگشت');
    // The old count has to be found while the answer is still held, which shows that the screen
    // doesn't wait for it. The new count may come only after the release.
    await screen.findByRole('button', { name: '0 آگهی پسندیده' });
    release();
    await screen.findByRole('button', { name: '1 آگهی پسندیده' });
  });

  it('end with a locked card if the package hides some', async () => {
    const { store } = await openStatistics();
    await press(/با صرف نظر از استخر/);
    // Five homes are visible, so five swipes from the first card reach the sixth, which is the
    // locked one. Of 12 homes, 7 are then hidden.
    await swipe(DECK, 5);
    await screen.findByText('6/12');
    screen.getByText(/^7 آگهی دیگر/);
    await press('ارتقا درخواست');
    expect(store.getState().payment).toMatchObject({ payment_type: 'request', upgrading_id: 1 });
  });

  it('can be filtered by a mark, and then all be shown again from the first card', async () => {
    const { server } = await openStatistics();
    await press(/کاملا مطابق/);
    await swipe(DECK, 3);
    await press('فقط نپسندیده ها', 'checkbox');
    await screen.findByText('متاسفانه هنوز آگهی در این دسته بندی یافت نشده است!');
    // Pressing the same filter again takes it off.
    await press('فقط نپسندیده ها', 'checkbox');
    await screen.findByText(/^1\/\d+$/);
    // Only the first call names a page. The two calls made by the filter leave it out, and the
    // last has no status either.
    expect(server.sent(MATCHES).map(({ query }) => query)).toEqual(['?page=1', '?status=STATUS_NOT_INTERESTED', '']);
  });

  it('begin at the first card when they are filtered, also if the card in view keeps its place', async () => {
    // With all homes liked, the filter returns the same homes. The deck must therefore go back to
    // the first card because the filter changed, not because the rows did.
    await openStatistics(Infinity);
    await press(/کاملا مطابق/);
    await swipe(DECK, 2);
    await screen.findByText(/^3\/\d+$/);
    await press('فقط پسندیده ها', 'checkbox');
    await screen.findByText(/^1\/\d+$/);
  });

  it('are no longer counted as new once the buyer comes back from them', async () => {
    const { store, server, view } = await openStatistics(0, true);
    // Loads the list of requests too, since the count in its row is checked at the end.
    await act(() => store.dispatch(indexRequest()));
    await press(/کاملا مطابق/);
    await swipe(DECK, 2);
    await screen.findByText(/^3\/\d+$/);
    // Counted after the swipes, so that the difference at the end comes from going back alone: one
    // call has to update both the statistics and the row in the list.
    const asked = server.calls.length;
    await press('بازگشت');
    const { matches } = server.state.requests.get(1)!;
    // Taken from the server's own state after going back, so the expected number follows the cards
    // that were really reported as viewed.
    const left = matches.filter(({ is_card_viewed }) => !is_card_viewed).length;
    await screen.findByRole('img', { name: `${matches.length} آگهی، ${left} آگهی جدید` });
    expect(view().requests.data.find(({ id }) => id === 1)?.number_of_new_matched_advertisements).toBe(left);
    expect(server.calls).toHaveLength(asked + 1);
  });

  it('say that they failed, not that there are none', async () => {
    const { server } = await openStatistics();
    // Fails one time only, so that the retry below succeeds.
    server.fail(MATCHES, empty, 1);
    await press(/کاملا مطابق/);
    await press('تلاش مجدد');
    await screen.findByText(/^1\/\d+$/);
  });
});

it('a list of all liked homes has the title of the one in view, and loads its pages from its own address', async () => {
  const { store, server, view } = await openStatistics(25, true);
  await press('25 آگهی پسندیده');
  // Nineteen swipes lead to the 20th card, which is index 19, and that home's type must give the
  // title. By then the second page has been loaded, which makes 25 rows.
  await swipe(DECK, 19);
  await waitFor(() => expect(view().index_advertisements.data).toHaveLength(25));
  await screen.findByText('20/25');
  screen.getByRole('heading', { name: findMatchType(view().index_advertisements.data[19].pivot.type)!.title });
  expect(server.sent(MATCHES).at(-1)).toMatchObject({
    call: 'GET /api/request/1/advertisements/status/STATUS_INTERESTED',
    query: '?page=2',
  });

  // No package limits this list, so the buyer stays where they are.
  await swipe(DECK, 4);
  // A changed limit makes the refreshed record differ from the stored one, yet the deck has to
  // stay at the 24th card.
  server.state.requests.get(1)!.match_advertisement_limit = -1;
  await act(() => store.dispatch(refreshRequest(1)));
  // Waits for the outstanding answers, since a late one could otherwise move the deck after the
  // check.
  await act(() => server.answered());
  await screen.findByText('24/25');
});

describe('the statistics', () => {
  it('of the earlier request are removed when the next one cannot be loaded', async () => {
    const { store, server, view } = await openStatistics();
    await screen.findByText('ویرایش');
    // The record of request 1 is stored at this point, so it would still be on the screen if only
    // a successful answer replaced it.
    server.fail('GET /api/request/2', empty, 1);
    await act(() => store.dispatch(requestStatistic(2)));
    expect(screen.queryByText('ویرایش')).toBeNull();
    await press('تلاش مجدد');
    await waitFor(() => expect(view().view_request?.id).toBe(2));
  });

  it('open the wishes of their request, and are shown again after a change is saved', async () => {
    const { store, server, screens } = await openStatistics(0, true);
    await act(() => store.dispatch(indexRequest()));
    await press('ویرایش');
    await press('نوساز', 'switch');
    await press(/^ثبت و ادامه/);
    await waitFor(() => expect(screens()).toEqual(['Home', 'RequestStatistics']));
    // The switch for a new building is saved as a greatest age of 0.
    expect(server.sent('PUT /api/request/1')).toMatchObject([{ body: { building_age_max: 0 } }]);
    await act(() => server.answered());
    const calls = server.sent(/ \/api\/request\/1$/).map(({ call }) => call);
    // Only calls after the save count, because opening the statistics has already fetched the same
    // record. Exactly one fetch may follow.
    expect(calls.slice(calls.indexOf('PUT /api/request/1') + 1)).toEqual(['GET /api/request/1']);
  });

  it('are not replaced when the answer to a mark in another request comes late', async () => {
    const { store, server, view } = await openStatistics();
    const { advertisement_id, type } = server.state.requests.get(1)!.matches[0];
    const release = server.hold(/^PUT/);
    await act(async () => {
      // Not awaited here, as its PUT is held and can't finish before `release` is called. Request
      // 2 is loaded in between, so the answer for request 1 arrives when another record is in
      // view.
      const marking = store.dispatch(updateRequestStatusAction(1, advertisement_id, { status: 'STATUS_MAYBE', type }));
      await store.dispatch(requestStatistic(2));
      release();
      await marking;
      await server.answered();
    });
    expect(view().view_request?.id).toBe(2);
  });
});

it('a tab shows its own agents, even if the answer for the other tab comes later', async () => {
  const { server } = await openStatistics();
  // Held so that the buyer can change tabs before the agents of the first one arrive.
  const release = server.hold(/agents$/);
  await press('مشاهده مشاورین');
  await press('نشان کرده اند', 'tab');
  release();
  // Four is the number of agents in the second tab; rows of the first tab merged in by a late
  // answer would change it.
  expect(await screen.findAllByText(/^\d+ آگهی$/)).toHaveLength(4);
  expect(server.sent(/agents$/).map(({ query }) => query)).toEqual(['?is_liked=&page=1', '?is_liked=true&page=1']);
});
