import { mergePages, type StoredPage } from '../../core/lists/pages';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import { isOneOf } from '../../core/store/actions';
import type { RequestTypes } from '../../core/store/requestTypes';
import type { Page } from '../../core/types';
import { renewTypes, showTypes, updateLadderedAtTypes } from '../actions';
import { mark } from '../marks';
import type { AboutHomes, AdvertisementItem, HomesOf } from '../types';

export type HomeListTypes = RequestTypes<Page<AdvertisementItem>, AboutHomes>;

export interface HomeList extends StoredPage<AdvertisementItem> {
  of: HomesOf | null;
  isLoading: boolean;
  hasFailed: boolean;
}

const noHomes: HomeList = { data: [], of: null, isLoading: false, hasFailed: false };

const bringsHome = isOneOf(showTypes.success, renewTypes.success);

/** The row as it is after the action: whoever comes back to a list finds there what they have just seen or done. */
function newest(row: AdvertisementItem, action: Action): AdvertisementItem {
  if (bringsHome(action)) return action.data.id === row.id ? action.data : row;
  if (!updateLadderedAtTypes.success.match(action)) return mark(row, action);
  return action.id === row.id ? { ...row, laddered_at: action.data.laddered_at } : row;
}

function withNewestRows(list: HomeList, action: Action): HomeList {
  const data = list.data.map((row) => newest(row, action));
  return data.some((row, place) => row !== list.data[place]) ? { ...list, data } : list;
}

/**
 * The reducer of a list that several screens fill in turn. Each action of a request says in `of` whose homes it is
 * about; the list is emptied for others, and answers about those before them come too late.
 */
export function homeListReducer(requests: HomeListTypes[], resets: Action[] = []) {
  const isStart = isOneOf(...requests.map(({ request }) => request));
  const isSuccess = isOneOf(...requests.map(({ success }) => success));
  const isFailure = isOneOf(...requests.map(({ failure }) => failure));
  return (list: HomeList = noHomes, action: Action): HomeList => {
    if ([signedOut, ...resets].some(({ type }) => type === action.type)) return noHomes;
    if (isSuccess(action)) {
      if (action.of !== list.of) return list;
      const merged = mergePages<StoredPage<AdvertisementItem>>(list, action.data);
      return { ...merged, of: list.of, isLoading: false, hasFailed: false };
    }
    if (isFailure(action)) return action.of === list.of ? { ...list, isLoading: false, hasFailed: true } : list;
    if (!isStart(action)) return withNewestRows(list, action);
    return { ...(action.of === list.of ? list : noHomes), of: action.of, isLoading: true, hasFailed: false };
  };
}
