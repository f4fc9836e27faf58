import type { Action } from './store';

/** What a list was asked for. */
export interface Search<Filters = object> {
  order: string;
  filters: Filters;
}

export const isSameSearch = (one: Search, other: Search) => JSON.stringify(one) === JSON.stringify(other);

/** Keeps what a list was asked for last: its filters and its order may have changed since. */
export const askedSearch =
  <Filters>(requestType: string) =>
  (asked: Search<Filters> | null = null, { type, search }: Action): Search<Filters> | null =>
    type === requestType ? (search ?? null) : asked;

const typingPause = 500;

/** Puts a search off until its user has stopped typing. Only the newest one is run. */
export function afterTyping() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const put = (search: () => void) => {
    cancel();
    timer = setTimeout(search, typingPause);
  };
  return { put, cancel };
}
