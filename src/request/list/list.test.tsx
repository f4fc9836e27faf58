/*
 * Checks the list of a buyer's own requests through the rendered page and a test server whose
 * stored requests can be changed directly. Most tests trim that data before rendering, then hold
 * or fail a chosen call to look at the page in between. The expiry rule is tested on its own with
 * a fixed time.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { refusal } from '../../testing/faults';
import { press, renderStack } from '../../testing/screens';
import { signIn } from '../../testing/session';
import * as form from '../form/actions';
import { requestStoreRequestAction } from '../form/requests';
import RequestComponent from '../RequestComponent';
import { hasExpired } from './expiry';

const PAUSE = { name: 'توقف درخواست' };
const RESUME = { name: 'فعال سازی مجدد' };

/** Signs in as the demo buyer, and keeps only the requests with these ids. */
async function buyerOf(...ids: number[]) {
  const session = await signIn(2, { isFresh: true });
  // Works on the server's data, so it has to happen before the page is rendered and loads the
  // list. Only ids 1 to 5 are considered here.
  for (const id of [1, 2, 3, 4, 5]) if (!ids.includes(id)) session.server.state.requests.delete(id);
  return session;
}

it.each([
  ['2024-03-20 15:00:00', true],
  ['2024-03-20 16:00:00', false],
  ['soon', false],
  [null, false],
])('at 15:30, a request that ends %s has expired: %s', (expires_at, isOver) => {
  // Months count from 0, so 2 is March. An end at 15:00 lies before 15:30 and has passed, one at
  // 16:00 has not, and an unreadable or missing end never does.
  expect(hasExpired({ expires_at }, new Date(2024, 2, 20, 15, 30))).toBe(isOver);
});

it('pauses one request at a time, and shows each as the server has stored it', async () => {
  const { store, server } = await buyerOf(1, 2);
  renderStack(store, <RequestComponent />);
  // Holding the answer keeps the first change running long enough to look at the other card.
  const release = server.hold(/pause/);
  await userEvent.click((await screen.findAllByRole('button', PAUSE))[0]);
  // The card being changed shows a loader and has lost this name, so exactly one button is found:
  // that of the second request, which must be disabled too.
  expect(screen.getByRole('button', PAUSE).getAttribute('aria-disabled')).toBe('true');
  release();
  await screen.findByRole('button', RESUME);
  await press(PAUSE.name);
  await waitFor(() => expect(screen.getAllByRole('button', RESUME)).toHaveLength(2));

  server.fail(/un-pause/, refusal(500));
  await userEvent.click(screen.getAllByRole('button', RESUME)[0]);
  await screen.findByText('نشد');
  // After the failed call both requests are still shown as paused, so the card does not run ahead
  // of the server.
  expect(screen.getAllByText(RESUME.name)).toHaveLength(2);
});

it('offers only to view or delete an expired request, and shows the start page after the last is gone', async () => {
  const { store, server } = await buyerOf(4);
  // The request is made both paused and expired, to show that expiry wins and no resume button
  // appears.
  server.state.requests.get(4)!.paused_at = '2020-01-01 10:00:00';
  renderStack(store, <RequestComponent />);
  await screen.findByText('منقضی شده');
  expect(screen.queryByRole('button', RESUME)).toBeNull();
  await press('گزینه های درخواست');
  await screen.findByRole('button', { name: 'مشاهده درخواست' });
  expect(screen.queryByRole('button', { name: /ویرایش اطلاعات|تغییر/ })).toBeNull();
  await press('حذف درخواست');
  await press('بله');
  await screen.findByRole('button', { name: 'ثبت درخواست ملک' });
});

it('says that the list failed, and loads it on a retry', async () => {
  const { store, server } = await buyerOf(1);
  // Only the first load fails, so the retry gets the list.
  server.fail('GET /api/request', { text: '' }, 1);
  renderStack(store, <RequestComponent />);
  await press('تلاش مجدد');
  await screen.findByText('#1');
});

it('is not covered while statistics are loading that the buyer has left again', async () => {
  const { store, server } = await buyerOf(1);
  renderStack(store, <RequestComponent />);
  const release = server.hold(/request\/1$/);
  await press(/مشاهده نتایج/);
  await screen.findByRole('progressbar');
  // The statistics are still being held back here, so the loader has to vanish because the screen
  // was left and not because the answer came.
  act(() => void store.dispatch(createNavigationGoBack()));
  await screen.findByText('#1');
  expect(screen.queryByRole('progressbar')).toBeNull();
  release();
});

it('lists a new request even if the list cannot be loaded again, so that nobody creates it twice', async () => {
  const { store, server } = await buyerOf(1);
  renderStack(store, <RequestComponent />);
  await screen.findByText('#1');
  // Set only after the first load, so that just the reload following the save fails.
  server.fail('GET /api/request', refusal(500));
  await act(async () => {
    store.dispatch(form.createChangeRequestTypeIdAction(1));
    store.dispatch(form.createChangeEstateTypeIdAction([1]));
    store.dispatch(form.changeSelectedRegions([812]));
    await store.dispatch(requestStoreRequestAction());
  });
  await press('متوجه شدم');
  // A Map keeps the order of insertion, so the last key is the new request. getByText throws if
  // its number is not on the page, which makes this line the check itself.
  screen.getByText(`#${[...server.state.requests.keys()].at(-1)}`);
});
