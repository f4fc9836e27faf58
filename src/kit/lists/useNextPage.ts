import { useEffect, useRef } from 'react';
import { pageAfter } from '../../core/lists/pages';
import type { PagedListProps } from './PagedList.types';

type Question = Pick<PagedListProps<unknown>, 'page' | 'isLoading' | 'hasFailed' | 'onLoadPage' | 'nearEnd'> & {
  /** Whether the last row has been rendered. Before that, the list is longer than its measured height. */
  isEndRendered: () => boolean;
};

/**
 * Requests the next page when the user has scrolled close to the end, or when there is nothing to scroll. It depends
 * only on the list's measures, so it works the same for touch, wheel and keyboard.
 */
export function useNextPage({ page, isLoading, hasFailed, onLoadPage, nearEnd = 0.8, isEndRendered }: Question) {
  const next = pageAfter(page);
  const metrics = useRef({ top: 0, visible: 0, total: 0 });
  const asked = useRef<number>(undefined);

  const look = () => {
    const { top, visible, total } = metrics.current;
    if (!visible || !total || !page.next_page_url || isLoading || hasFailed || asked.current === next) return;
    const left = total - visible - top;
    if (left > (top > 0 ? nearEnd * visible : 0) || !isEndRendered()) return;
    asked.current = next;
    onLoadPage(next);
  };

  // After any answer the same page may be requested again, since the list may have been reloaded from its start.
  // biome-ignore lint/correctness/useExhaustiveDependencies: so it may when the page number changes
  useEffect(() => {
    if (!isLoading) asked.current = undefined;
  }, [isLoading, next]);

  return {
    next,
    /** Takes what has changed of the list's measures. */
    measure: (change: Partial<typeof metrics.current>) => {
      Object.assign(metrics.current, change);
      look();
    },
  };
}
