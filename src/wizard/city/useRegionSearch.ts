import { useEffect, useState } from 'react';
import { createDebounce } from '../../core/debounce';
import { newestOnly } from '../../core/http/newest';
import type { StoredPage } from '../../core/lists/pages';
import { useAppSelector, useAppStore } from '../../core/store/store';
import type { Region } from '../../reference/places/region';
import { type RegionQuestion, requestLoadRegions } from './requests';

const noRows: StoredPage<Region> = { data: [] };

/** The regions that match a text and a city. It never returns the rows of an earlier search. */
export function useRegionSearch() {
  const { dispatch } = useAppStore();
  const regions = useAppSelector((state) => state.regions.regions);
  const [typing] = useState(() => createDebounce());
  const [nextSignal] = useState(() => newestOnly());
  /** `before`: the rows in the store when the search began. Once these are replaced, the search has its answer. */
  const [asked, setAsked] = useState<RegionQuestion & { before: unknown; hasEnded?: boolean }>();

  useEffect(
    () => () => {
      typing.cancel();
      nextSignal();
    },
    [typing, nextSignal],
  );

  const ask = (question: RegionQuestion) => {
    const signal = nextSignal();
    setAsked({ ...question, before: regions });
    typing.schedule(async () => {
      await dispatch(requestLoadRegions(question, signal));
      if (!signal.aborted) setAsked((now) => now && { ...now, hasEnded: true });
    });
  };
  const askNow = (question: RegionQuestion) => {
    ask(question);
    typing.flush();
  };

  const isOpen = !asked || asked.before === regions;
  return {
    page: isOpen && (asked?.page ?? 1) === 1 ? noRows : regions,
    isLoading: isOpen && !asked?.hasEnded,
    hasFailed: isOpen && !!asked?.hasEnded,
    search: (name: string, parentId: number | null) => ask({ name, parentId, page: 1 }),
    loadPage: (page: number) => asked && askNow({ name: asked.name, parentId: asked.parentId, page }),
  };
}
