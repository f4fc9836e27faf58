import type { Action, ActionCreator } from '../store/actions';

/** The order and the filters with which a list was requested. */
export interface Search<Filters = object> {
  order: string;
  filters: Filters;
}

/** The page of a search to request. Without a number the server sends the first. */
export interface PageQuestion {
  page?: number;
  order: string;
}

/** What the actions of a search carry. */
export interface AboutSearch<Filters> {
  search?: Search<Filters>;
}

export const isSameSearch = (one: Search, other: Search) => JSON.stringify(one) === JSON.stringify(other);

/** Keeps the order and the filters of the last request, since the user may have changed them after it. */
export const askedSearch =
  <Filters>({ match }: Pick<ActionCreator<[], AboutSearch<Filters>>, 'match'>) =>
  (asked: Search<Filters> | null = null, action: Action): Search<Filters> | null =>
    match(action) ? (action.search ?? null) : asked;
