/*
 * Tests the owner's page as a whole, through its buttons and dialogs, against a simulated server.
 * Most tests fetch a home into the store, open the page, press buttons by their Persian labels and
 * then check the screen, the store or the calls that the server got. The later ones let answers
 * fail or get lost, to prove that a credit is not spent twice and that the page closes when its
 * home is gone.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { successLogoutAction } from '../../core/session/signOut';
import { type Reply, refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { openScreen, press } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { shownAdvertisement } from '../reducer';
import { advertisementShowRequest, createSuccessAction } from '../requests';
import ManageAdvertisement from './ManageAdvertisement';
import { updateLadderedAtRequest } from './requests';

// The map of the visitors' page is replaced by a component that draws nothing.
vi.mock('../profile/walkScore/WalkScoreMap', () => ({ default: () => null }));

/**
 * The helpers below read this variable when they are called, so a test that signs in again needs
 * no helpers of its own.
 */
let owner: Awaited<ReturnType<typeof signIn>>;

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  owner = await signIn(3);
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

const show = (id: number) => owner.store.dispatch(advertisementShowRequest(id, false));
const home = () => shownAdvertisement(owner.store.getState());
const manage = async (id: number) => {
  // The home has to be in the store before the page is mounted, since the page reads it from
  // there.
  await show(id);
  openScreen(owner.store, 'ManageAdvertisementProfile', <ManageAdvertisement />);
};

it('moves a published home to the top for one of its credits, and says how many are left', async () => {
  await manage(501);
  const before = home();
  await press('6 بروزرسانی');
  await press('خیر');
  // The label still says 6, so the no before it has cost nothing.
  await press('6 بروزرسانی');
  await press('بله');
  await screen.findByText('آگهی شما بروزرسانی شد. بروزرسانی باقیمانده: 5');
  await screen.findByRole('button', { name: '5 بروزرسانی' });
  // The credit alone is no proof of a move, so the time of the last move must have changed, too.
  expect(home()?.laddered_at).not.toBe(before?.laddered_at);
});

it('covers the page while a move runs, also when the visit could not be counted, and sends it once', async () => {
  owner.server.fail(/seen$/, refusal(500));
  await manage(501);
  owner.store.dispatch(createSuccessAction({ ...home()!, is_seen: false }));
  // The answer is held back until `release` is called, which keeps the first move running while
  // the second one is dispatched.
  const release = owner.server.hold(/laddered/);
  // Both calls go straight to the store, past the dialog. Only the check of `isManaging` in
  // `manageRequest` can stop the second.
  const moves = [1, 2].map(() => owner.store.dispatch(updateLadderedAtRequest(home()!)));
  await screen.findByRole('progressbar', { name: 'در حال بارگذاری' });
  release();
  await Promise.all(moves);
  expect(owner.server.sent(/laddered/)).toHaveLength(1);
});

it.each([
  ['without credits', 502, true, /^تعداد مجاز بروزرسانی این آگهی به پایان رسیده است/],
  ['that waits for approval', 504, false, 'تا قبل از تائید آگهی امکان بروزرسانی وجود ندارد.'],
])('does not move a home %s', async (_, id, asksFirst, reason) => {
  await manage(id);
  const before = home();
  await press('0 بروزرسانی');
  // The status is checked before the question and the credits after it, so only the home without
  // credits gets as far as a yes.
  if (asksFirst) await press('بله');
  await screen.findByText(reason);
  expect(home()?.laddered_at).toBe(before?.laddered_at);
});

it('shows the days until it expires, but neither a missing price nor a like button', async () => {
  await show(501);
  const shown = home()!;
  // The place in the list serves as the id, which gives 0 and 1.
  const applications = ['application_residential', 'application_commercial'].map((title, id) => ({ id, title }));
  const rent = { ...shown.rent!, mortgage_fee: null, rent_fee: null };
  owner.store.dispatch(createSuccessAction({ ...shown, rent, estate: { ...shown.estate, applications } }));
  openScreen(owner.store, 'ManageAdvertisementProfile', <ManageAdvertisement />);
  await screen.findByText('مسکونی, تجاری');
  await screen.findByText(/^\d+ روز تا انقضا$/);
  // Absence is checked only after the texts above have appeared. On a page that isn't drawn yet,
  // these checks would pass for nothing.
  expect(screen.queryByText(/قیمت توافقی/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'پسندیدن' })).toBeNull();
});

it('shows the page for visitors after the owner has been signed out', async () => {
  await manage(501);
  await screen.findByRole('button', { name: 'حذف آگهی' });
  owner.store.dispatch(successLogoutAction({ staysOnScreen: true }));
  // The sign-out has removed the home from the store, so a notice with a retry comes first. The
  // retry fetches 501 again, now for a visitor.
  await press('تلاش مجدد');
  await screen.findByRole('button', { name: 'پسندیدن' });
  expect(screen.queryByRole('button', { name: 'حذف آگهی' })).toBeNull();
});

it('renews an expired home', async () => {
  await manage(506);
  await screen.findByText('باطل شده');
  await press('تمدید آکهی');
  await press('بله');
  await screen.findByText('تائید شده');
  expect(screen.queryByRole('button', { name: 'تمدید آکهی' })).toBeNull();
});

it('deletes the home that the question was about, and closes its page once the server has done so', async () => {
  await manage(503);
  await press('حذف آگهی');
  // Another home takes the place of 503 while the question is open, and the question has to
  // disappear with it.
  await show(507);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'بله' })).toBeNull());

  await show(503);
  // Calls are refused from here until `mend`, so the deletion fails and the page must stay open.
  const mend = owner.server.fail(anyCall, refusal(422));
  await press('حذف آگهی');
  await press('بله');
  await waitFor(() => expect(owner.store.getState().globalModal.isVisible).toBe(true));
  expect(owner.screens()).toEqual(['Home', 'ManageAdvertisementProfile']);

  mend();
  await press('حذف آگهی');
  await press('بله');
  await waitFor(() => expect(owner.screens()).toEqual(['Home']));
  // After the deletion 507 can still be shown, but asking for 503 must leave 507 in its place.
  await show(507);
  expect(home()?.id).toBe(507);
  await show(503);
  expect(home()?.id).toBe(507);
});

it.each<[string, number, string, RegExp, Reply]>([
  ['a move to the top', 501, '6 بروزرسانی', /باقیمانده: 5$/, 'lost'],
  ['a move to the top', 501, '6 بروزرسانی', /باقیمانده: 5$/, 'cut'],
  ['a renewal', 506, 'تمدید آکهی', /^تائید شده$/, 'lost'],
  ['a renewal', 506, 'تمدید آکهی', /^تائید شده$/, 'cut'],
])(
  'when the answer to %s of %i is lost, the retry finds that it was done, and does not repeat it',
  async (_, id, button, done, reply) => {
    // The cases use the same homes again and expect 6 credits or an expired home at the start, so
    // each signs in anew.
    owner = await signIn(3, { isFresh: true });
    const { server, store } = owner;
    const call = /update-laddered-at|renew/;
    await manage(id);
    server.fail(call, reply, 1);
    await press(button);
    await press('بله');
    // The failure shows itself in one of two ways, as the page for a missing connection or as a
    // message.
    await waitFor(() => expect(owner.screens().at(-1) === 'NoInternet' || owner.message()).toBeTruthy());
    // A lost answer is retried from the stored failed requests. After a cut one, the owner presses
    // and confirms again.
    if (reply === 'lost') await act(() => store.dispatch(callFailedHttpRequests()));
    else {
      await press(button);
      await press('بله');
    }
    await screen.findByText(done);
    // The retry finds the work done: `laddered_at` differs from the one sent, or the status is no
    // longer `EXPIRED`. `answerIfDone` then returns the newest record, and no second call goes
    // out.
    expect(server.sent(call)).toHaveLength(1);
  },
);

it.each([
  ['تمدید آکهی', 506],
  ['6 بروزرسانی', 501],
  ['حذف آگهی', 501],
])('closes the page of a home that no longer exists: %s', async (button, id) => {
  owner = await signIn(3, { isFresh: true });
  await manage(id);
  // The home vanishes only on the server. The store keeps its record, so the page still offers the
  // buttons.
  owner.server.state.advertisements.delete(id);
  await press(button);
  await press('بله');
  // The move and the renewal name the page to close in their requests, while the deletion leads
  // home by itself.
  await waitFor(() => expect(owner.screens()).toEqual(['Home']));
  // A home that is already deleted is no error for the delete button.
  expect(owner.message()).toEqual(button === 'حذف آگهی' ? null : expect.stringContaining('پیدا نشد'));
});
