import type { Page } from '../types';

export type PaginatedList<T> = Page<T>;

/** What a list holds before its first page: some branches start without paging fields. */
export type StoredPage<T> = Partial<Page<T>> & { data: T[] };

export const paginated_list: Page<never> = {
  current_page: 0,
  data: [],
  first_page_url: null,
  from: 0,
  last_page: 0,
  last_page_url: null,
  next_page_url: null,
  path: '',
  per_page: 0,
  prev_page_url: null,
  to: 0,
  total: 0,
};

export const isPage = (answer: unknown): answer is Page<unknown> =>
  Array.isArray((answer as Page<unknown> | null)?.data);

/**
 * Page 1 replaces the list. The rows of a later page are appended, and only its position in the list is taken over:
 * the other fields, such as the total, stay those of page 1.
 */
export function mergePages<P extends StoredPage<unknown>>(stored: P, page: P): P {
  if (Number(page.current_page) === 1) return page;
  const { current_page, next_page_url, from, to } = page;
  return { ...stored, data: [...stored.data, ...page.data], current_page, next_page_url, from, to };
}

/** The number of the page that follows those of the list. */
export const pageAfter = ({ current_page }: { current_page?: number | string }) => Number(current_page ?? 0) + 1;

/** The number of the next page to request, or null at the end of the list. */
export const nextPage = (list: StoredPage<unknown>) => (list.next_page_url ? pageAfter(list) : null);
