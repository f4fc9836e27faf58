/*
 * Keeps likes, visits and sign-outs in step with copies of homes that are already in the store,
 * without fetching them again. `isMark` tells whether an action matters here, and `mark` or
 * `markRow` applies it.
 */
import { signedOut } from '../core/session/actions';
import { type Action, isOneOf } from '../core/store/actions';
import { type ExploreRow, isBanner } from '../explore/actions';
import { dislikeTypes, likeTypes, seenTypes } from './actions';
import type { AdvertisementItem } from './types';

const isMarkOfOne = isOneOf(likeTypes.success, dislikeTypes.success, seenTypes.success);
export const isMark = (action: Action): boolean => isMarkOfOne(action) || signedOut.match(action);

/** Applies a like or a visit to a copy of the home in the store. A sign-out removes both marks. */
export function mark<Home extends AdvertisementItem>(home: Home, action: Action): Home {
  // This comes before the comparison of ids, because a sign-out concerns all homes. The counts
  // stay, since they belong to the home and not to the user.
  if (action.type === signedOut.type) return { ...home, is_liked: false, is_seen: false };
  // The same object is returned, so a home that isn't meant counts as unchanged.
  if (!isMarkOfOne(action) || home.id !== action.id) return home;
  if (action.type === seenTypes.success.type) return { ...home, is_seen: true, visited_count: home.visited_count + 1 };
  const is_liked = action.type === likeTypes.success.type;
  // With 4 likes, a like gives 5 and a dislike gives 3.
  return { ...home, is_liked, liked_count: home.liked_count + (is_liked ? 1 : -1) };
}

/**
 * A banner among the rows is not a home and passes through as it is.
 */
export const markRow = (row: ExploreRow, action: Action) => (isBanner(row) ? row : mark(row, action));
