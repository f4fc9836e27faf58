/*
 * Renders the list screens on a signed-in store and checks what they show as lists replace each
 * other, fail or shrink. The user's own and liked homes share one place in the store, which is why
 * several tests move between screens or pages. Texts and button labels are the evidence, so a
 * change of wording in a screen breaks them.
 */
import { cleanup, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { requestLoadAgentAdvertisements } from '../../agent/requests';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { openScreen } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { sendAdvertisementDislikeRequest } from '../requests';
import AgentAdvertisementsList from './AgentAdvertisementsList';
import LikedAdvertisements from './LikedAdvertisements';
import MyAdvertisements from './MyAdvertisements';
import { nextLikedPage, sendLikedAdvertisementsFetchRequest } from './requests';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
// Unmounts what a test rendered, so that its texts can't be found by the next one.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

it('shows the own homes again after the liked ones have replaced them in the store', async () => {
  const { store } = await signIn(3);
  openScreen(store, 'MyAdvertisements', <MyAdvertisements />);
  await screen.findByText('کد آگهی 502');
  await screen.findAllByText('تائید شده');

  // Opening this screen resets the shared list, so the own homes must be gone and the notice must
  // be the one for likes.
  openScreen(store, 'LikedAdvertisements', <LikedAdvertisements />);
  await screen.findByText('آگهی در این بخش وجود ندارد');
  expect(screen.queryByText('کد آگهی 502')).toBeNull();
  expect(screen.queryByText('تا کنون آگهی برای شما ثبت نشده است')).toBeNull();

  // Back on top, the first screen finds a list of 'likes' instead of 'user' and fetches its own
  // again.
  store.dispatch(createNavigationGoBack());
  await screen.findByText('کد آگهی 502');
});

it('says that the homes could not be loaded, and offers a retry', async () => {
  const { store, server } = await signIn(3);
  const mend = server.fail(anyCall, refusal(500));
  openScreen(store, 'MyAdvertisements', <MyAdvertisements />);
  const retry = await screen.findByRole('button', { name: 'تلاش مجدد' });
  // A failed request must not pass for an empty list.
  expect(screen.queryByText('تا کنون آگهی برای شما ثبت نشده است')).toBeNull();
  mend();
  await userEvent.click(retry);
  await screen.findByText('کد آگهی 502');
});

// With 10 per page, two pages loaded and 3 likes taken back, 17 remain: floor(17 / 10) + 1 asks
// for page 2 again, where page 3 would skip homes that moved up.
it('loads all liked homes, even when likes are taken back between two pages', async () => {
  const { store } = await signIn(2);
  const list = () => store.getState().auth.advertisements;
  // A set, so that order and repeated rows don't count in the comparison.
  const ids = () => new Set(list().data.map(({ id }) => id));
  const loadNext = () => store.dispatch(sendLikedAdvertisementsFetchRequest({ page: nextLikedPage(list()) }));
  const loadRest = async () => {
    while (list().next_page_url) await loadNext();
  };
  await loadNext();
  await loadRest();
  const all = ids();

  // Without an argument the request is for page 1.
  await store.dispatch(sendLikedAdvertisementsFetchRequest());
  await loadNext();
  const dropped = list().data.slice(0, 3);
  for (const { id } of dropped) await store.dispatch(sendAdvertisementDislikeRequest(id));
  await loadRest();
  expect(ids()).toEqual(all);
});

it('lets an agent add to the own homes, and shows visitors only those of the agent', async () => {
  const { store } = await signIn(5);
  const ownId = store.getState().auth.user!.agent!.id;
  // Must come before rendering, as the screen takes the agent's id from the store on its first
  // render only.
  await store.dispatch(requestLoadAgentAdvertisements(ownId));
  openScreen(store, 'AgentAdvertisementsList', <AgentAdvertisementsList />);
  await screen.findByRole('button', { name: 'ثبت آگهی' });
  await waitFor(() => expect(screen.getAllByText('تائید شده').length).toBeGreaterThan(0));
  // The owner's screen has to go first, or its add button would still be found below.
  cleanup();

  store.dispatch(createNavigationGoBack());
  await store.dispatch(requestLoadAgentAdvertisements(ownId + 1));
  openScreen(store, 'AgentAdvertisementsList', <AgentAdvertisementsList />);
  // Waiting for the visitor's bar gives the checks for absence a rendered screen to look at.
  await screen.findByRole('button', { name: 'بستن' });
  expect(screen.queryByRole('button', { name: 'ثبت آگهی' })).toBeNull();
  expect(screen.queryByText('تائید شده')).toBeNull();
});
