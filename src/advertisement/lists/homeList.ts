import { type OwnedList, ownedListReducer, withoutRows } from '../../core/lists/ownedList';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import { isOneOf } from '../../core/store/actions';
import type { RequestTypes } from '../../core/store/requestTypes';
import type { Page } from '../../core/types';
import { renewTypes, showTypes, updateLadderedAtTypes } from '../actions';
import { mark } from '../marks';
import type { AboutHomes, AdvertisementItem, HomesOf } from '../types';

export type HomeListTypes = RequestTypes<Page<AdvertisementItem>, AboutHomes>;

export type HomeList = OwnedList<AdvertisementItem, HomesOf>;

const bringsHome = isOneOf(showTypes.success, renewTypes.success);

/** The row after the action, so that the list shows a change that was made on another screen. */
function newest(row: AdvertisementItem, action: Action): AdvertisementItem {
  if (bringsHome(action)) return action.data.id === row.id ? action.data : row;
  if (!updateLadderedAtTypes.success.match(action)) return mark(row, action);
  return action.id === row.id ? { ...row, laddered_at: action.data.laddered_at } : row;
}

function withNewestRows(list: HomeList, action: Action): HomeList {
  // Agents also see those of their homes that aren't public. A guest's pages of that list begin at other rows.
  if (signedOut.match(action) && list.data.some(({ status }) => status !== 'LIVE')) return withoutRows(list);
  const data = list.data.map((row) => newest(row, action));
  return data.some((row, place) => row !== list.data[place]) ? { ...list, data } : list;
}

/** The reducer of a list of homes that several screens fill in turn. */
export const homeListReducer = (requests: HomeListTypes[], resets: Action[] = []) =>
  ownedListReducer(requests, withNewestRows, resets);
