import { type Action, isOneOf } from '../store/actions';
import type { RequestTypes } from '../store/requestTypes';
import type { Page } from '../types';
import { mergePages, pageAfter, type StoredPage } from './pages';

/** A list that belongs to the owner in `of`, such as the homes of a user or the reviews of an agent. */
export interface OwnedList<Row, Owner> extends StoredPage<Row> {
  of: Owner | null;
  isLoading: boolean;
  hasFailed: boolean;
}

const empty: OwnedList<never, never> = { data: [], of: null, isLoading: false, hasFailed: false };
const onItsWay = { ...empty, isLoading: true };

/** The stored list if it belongs to this owner, or else an empty one that is loading. */
export const listOf = <Row, Owner>(list: OwnedList<Row, Owner>, owner: Owner | null): OwnedList<Row, Owner> =>
  list.of === owner ? list : onItsWay;

/** The list without its rows. Its page may stay open, and then offers to load them again. */
export const withoutRows = <Row, Owner>({ of, isLoading }: OwnedList<Row, Owner>): OwnedList<Row, Owner> => ({
  ...empty,
  of,
  isLoading,
  hasFailed: !isLoading,
});

/**
 * The reducer of a list that several screens use in turn. Each action of a request says in `of` whose rows it loads. A
 * request for another owner empties the list, and later answers for the former owner are ignored. `patch` handles all
 * other actions.
 */
export function ownedListReducer<Row, Owner>(
  requests: RequestTypes<Page<Row>, { of: Owner }>[],
  patch: (list: OwnedList<Row, Owner>, action: Action) => OwnedList<Row, Owner> = (list) => list,
  resets: Action[] = [],
) {
  const isStart = isOneOf(...requests.map(({ request }) => request));
  const isSuccess = isOneOf(...requests.map(({ success }) => success));
  const isFailure = isOneOf(...requests.map(({ failure }) => failure));
  return (list: OwnedList<Row, Owner> = empty, action: Action): OwnedList<Row, Owner> => {
    if (resets.some(({ type }) => type === action.type)) return empty;
    if (isSuccess(action)) {
      if (action.of !== list.of) return list;
      // A sign-out has removed the rows before this page since it was requested.
      if (Number(action.data.current_page) > pageAfter(list)) return { ...list, isLoading: false, hasFailed: true };
      const merged = mergePages<StoredPage<Row>>(list, action.data);
      return { ...merged, of: list.of, isLoading: false, hasFailed: false };
    }
    if (isFailure(action)) return action.of === list.of ? { ...list, isLoading: false, hasFailed: true } : list;
    if (!isStart(action)) return patch(list, action);
    return { ...(action.of === list.of ? list : empty), of: action.of, isLoading: true, hasFailed: false };
  };
}
