import { newestOnly } from '../../core/http/newest';
import { serverRequest } from '../../core/http/request';
import { pageAfter } from '../../core/lists/pages';
import { likedAdvertisementsTypes, myAdvertisementsTypes } from '../../core/session/actions';
import type { Thunk } from '../../core/store/store';
import type { HomesOf } from '../types';
import { createLikedAdvertisementResetAction, createMyAdvertisementResetAction } from './actions';
import type { HomeList, HomeListTypes } from './homeList';

/** Shared by both lists, since the store holds only the one that was opened last. */
const signalOfUserList = newestOnly();

const pageRequest =
  (of: HomesOf, path: string, types: HomeListTypes) =>
  ({ page } = { page: 1 }) =>
    serverRequest({
      method: 'get',
      path,
      params: { page },
      types,
      about: { of },
      signal: signalOfUserList(),
    });

export const sendMyAdvertisementsFetchRequest = pageRequest('user', '/api/advertisement', myAdvertisementsTypes);
export const sendLikedAdvertisementsFetchRequest = pageRequest(
  'likes',
  '/api/user/liked-advertisements',
  likedAdvertisementsTypes,
);

export const openMyAdvertisements = (): Thunk => (dispatch) => {
  dispatch(createMyAdvertisementResetAction());
  dispatch(sendMyAdvertisementsFetchRequest());
};

export const openLikedAdvertisements = (): Thunk => (dispatch) => {
  dispatch(createLikedAdvertisementResetAction());
  dispatch(sendLikedAdvertisementsFetchRequest());
};

/**
 * The number of the page with the next liked homes. Homes whose like was taken back are no longer in the server's list,
 * so the homes after them have moved to earlier pages.
 */
export function nextLikedPage({ data, per_page, current_page }: HomeList): number {
  const next = pageAfter({ current_page });
  if (!per_page || data.every((home) => home.is_liked)) return next;
  const liked = new Set(data.filter((home) => home.is_liked).map(({ id }) => id));
  return Math.min(next, Math.floor(liked.size / per_page) + 1);
}
