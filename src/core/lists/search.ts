import type { Action, ActionCreator } from '../store/actions';

/** What a list was asked for. */
export interface Search<Filters = object> {
  order: string;
  filters: Filters;
}

/** The page of a search to ask for. Without a number the server answers with the first. */
export interface PageQuestion {
  page?: number;
  order: string;
}

/** What the actions of a search tell of it. */
export interface AboutSearch<Filters> {
  search?: Search<Filters>;
}

export const isSameSearch = (one: Search, other: Search) => JSON.stringify(one) === JSON.stringify(other);

/** Keeps what a list was asked for last: its filters and its order may have changed since. */
export const askedSearch =
  <Filters>({ match }: Pick<ActionCreator<[], AboutSearch<Filters>>, 'match'>) =>
  (asked: Search<Filters> | null = null, action: Action): Search<Filters> | null =>
    match(action) ? (action.search ?? null) : asked;
