import { LOGOUT_SUCCESS } from '../core/accountTypes';
import type { Action } from '../core/store';
import {
  ON_ADVERTISEMENT_DISLIKE_SUCCESS,
  ON_ADVERTISEMENT_LIKE_SUCCESS,
  ON_ADVERTISEMENT_SEEN_SUCCESS,
} from './actions';
import type { AdvertisementItem } from './types';

const marks: string[] = [
  ON_ADVERTISEMENT_LIKE_SUCCESS,
  ON_ADVERTISEMENT_DISLIKE_SUCCESS,
  ON_ADVERTISEMENT_SEEN_SUCCESS,
  LOGOUT_SUCCESS,
];
export const isMark = ({ type }: { type: string }) => marks.includes(type);

/** What a user's like or visit changes in every copy of the home that the store holds. Likes and visits leave with them. */
export function mark<Home extends AdvertisementItem>(home: Home, { type, id }: Action): Home {
  if (type === LOGOUT_SUCCESS) return { ...home, is_liked: false, is_seen: false };
  if (home.id !== id) return home;
  switch (type) {
    case ON_ADVERTISEMENT_LIKE_SUCCESS:
      return { ...home, is_liked: true, liked_count: home.liked_count + 1 };
    case ON_ADVERTISEMENT_DISLIKE_SUCCESS:
      return { ...home, is_liked: false, liked_count: home.liked_count - 1 };
    case ON_ADVERTISEMENT_SEEN_SUCCESS:
      return { ...home, is_seen: true, visited_count: home.visited_count + 1 };
    default:
      return home;
  }
}
