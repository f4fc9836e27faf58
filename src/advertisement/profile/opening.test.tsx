/*
 * Follows an owner who starts an edit and goes back before the server has answered. The answer is
 * held until the loader has gone, so that a late one could still do harm if the request weren't
 * cancelled.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { openScreen, press } from '../../testing/screens';
import { signIn } from '../../testing/session';
import ManageAdvertisement from '../manage/ManageAdvertisement';
import { advertisementShowRequest } from '../requests';
import { OpeningAdvertisement } from './OpeningAdvertisement';

vi.mock('./walkScore/WalkScoreMap', () => ({ default: () => null }));

it('an edit that opens slowly shows a loader over the page of its home, and going back cancels it', async () => {
  const { store, server, screens } = await signIn(3);
  // The home is loaded before its page is rendered, and before the hold below, which would stop
  // this request too.
  await store.dispatch(advertisementShowRequest(501));
  openScreen(
    store,
    'ManageAdvertisementProfile',
    <>
      <ManageAdvertisement />
      <OpeningAdvertisement />
    </>,
  );
  const release = server.hold('GET /api/advertisement/501');
  await press('ویرایش');
  await press('ویرایش مشخصات آگهی');
  const loader = ['progressbar', { name: 'در حال بارگذاری' }] as const;
  await screen.findByRole(...loader);
  // The page's own text is still there beneath the loader.
  screen.getByText('آمار بازدید و جستجو');

  history.back();
  await waitFor(() => expect(screen.queryByRole(...loader)).toBeNull());
  release();
  await act(() => server.answered());
  // The late answer has not opened the edit screen.
  expect(screens()).toEqual(['Home', 'ManageAdvertisementProfile']);
});
