import { LOGOUT_SUCCESS } from '../../core/accountTypes';
import type { RequestTypes } from '../../core/busy';
import { mergePages, type StoredPage } from '../../core/pages';
import type { Action } from '../../core/store';
import { ON_ADVERTISEMENT_SHOW_SUCCESS, renewTypes, UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS } from '../actions';
import { mark } from '../marks';
import type { AdvertisementItem } from '../types';

/** Whose homes a list holds: the user's own, those that the user likes, or those of the agent with this id. */
export type HomesOf = 'user' | 'likes' | number;

export interface HomeList extends StoredPage<AdvertisementItem> {
  of: HomesOf | null;
  isLoading: boolean;
  hasFailed: boolean;
}

const noHomes: HomeList = { data: [], of: null, isLoading: false, hasFailed: false };

/** The row as it is after the action: whoever comes back to a list finds there what they have just seen or done. */
function newest(row: AdvertisementItem, action: Action): AdvertisementItem {
  switch (action.type) {
    case ON_ADVERTISEMENT_SHOW_SUCCESS:
    case renewTypes[1]:
      return action.data.id === row.id ? action.data : row;
    case UPDATE_ADVERTISEMENT_LADDERED_AT_SUCCESS:
      return action.id === row.id ? { ...row, laddered_at: action.data.laddered_at } : row;
    default:
      return mark(row, action);
  }
}

function withNewestRows(list: HomeList, action: Action): HomeList {
  const data = list.data.map((row) => newest(row, action));
  return data.some((row, place) => row !== list.data[place]) ? { ...list, data } : list;
}

/**
 * The reducer of a list that several screens fill in turn. Each action of a request says in `of` whose homes it is
 * about; the list is emptied for others, and answers about those before them come too late.
 */
export function homeListReducer(requests: RequestTypes[], resets: string[] = []) {
  const [starts, successes, failures] = [0, 1, 2].map((step) => requests.map((types) => types[step]));
  return (list: HomeList = noHomes, action: Action): HomeList => {
    const { type, of, data } = action;
    if (type === LOGOUT_SUCCESS || resets.includes(type)) return noHomes;
    if (starts.includes(type)) return { ...(of === list.of ? list : noHomes), of, isLoading: true, hasFailed: false };
    const isEnd = successes.includes(type) || failures.includes(type);
    if (!isEnd) return withNewestRows(list, action);
    if (of !== list.of) return list;
    if (failures.includes(type)) return { ...list, isLoading: false, hasFailed: true };
    return { ...mergePages<StoredPage<AdvertisementItem>>(list, data), of, isLoading: false, hasFailed: false };
  };
}
