/*
 * Cuts one page out of a full list and adds the counts and links for moving through it.
 */
import type { Page } from '../../src/core/types';
import type { Call } from '../http';
import { number, query } from '../input/values';

const largestWindow = 5000; // a map may show that many at once

/**
 * Missing, unreadable or too small values give the fallback; 2.7 becomes 2.
 */
function positive(call: Call, name: string, otherwise: number) {
  const value = number(query(call, name));
  return value !== null && value >= 1 ? Math.floor(value) : otherwise;
}

/** One page of `rows`; only the rows on it are made into records. */
export function page<Row, Out>(call: Call, rows: Row[], show: (row: Row) => Out, rowsPerPage = 20): Page<Out> {
  const current = positive(call, 'page', 1);
  const size = Math.min(positive(call, 'window_size', rowsPerPage), largestWindow);
  // An empty list still has one page.
  const last = Math.max(1, Math.ceil(rows.length / size));
  // With 45 rows and a size of 20, page 3 starts at 40 and shows rows 41 to 45. A page beyond the
  // last is empty, with null for `from` and `to`.
  const start = (current - 1) * size;
  const data = rows.slice(start, start + size).map(show);

  const address = new URL(call.req.url);
  const path = address.origin + address.pathname;
  // Every call changes the shared `address` but returns a finished text, so earlier links stay
  // right. Other query values are kept.
  const link = (target: number) => {
    address.searchParams.set('page', String(target));
    return address.href;
  };
  return {
    data,
    current_page: current,
    last_page: last,
    per_page: size,
    total: rows.length,
    from: data.length > 0 ? start + 1 : null,
    to: data.length > 0 ? start + data.length : null,
    next_page_url: data.length > 0 && current < last ? link(current + 1) : null,
    prev_page_url: current > 1 ? link(current - 1) : null,
    first_page_url: link(1),
    last_page_url: link(last),
    path,
  };
}
