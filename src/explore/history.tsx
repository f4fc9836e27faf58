/*
 * Keeps the visited paths of one tab as an array in a reducer and shares the last of them through
 * context. push, replace and goBack each dispatch a step, takeStep turns it into a new array, and
 * that array rebuilds the context value, so the readers of the hook render again.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useReducer } from 'react';

type Entries = readonly string[];

/** The pages of the search tab that were visited, the one on show last. */
interface TabHistory {
  pathname: string;
  canGoBack: boolean;
  push: (path: string) => void;
  /** Changes the page on show without adding a visit. */
  replace: (path: string) => void;
  goBack: () => void;
}

type Step = 'back' | { push: string } | { replace: string };

function takeStep(entries: Entries, step: Step): Entries {
  // The first entry is never removed, because pathname needs one. Going back from ['a', 'b']
  // leaves ['a']; from ['a'] it returns the same array, so nothing changes.
  if (step === 'back') return entries.length > 1 ? entries.slice(0, -1) : entries;
  return 'push' in step ? [...entries, step.push] : [...entries.slice(0, -1), step.replace];
}

const HistoryContext = createContext<TabHistory | null>(null);

export function TabHistoryProvider({ start, children }: PropsWithChildren<{ start: string }>) {
  const [entries, take] = useReducer(takeStep, [start]);
  const history = useMemo<TabHistory>(
    () => ({
      pathname: entries[entries.length - 1],
      canGoBack: entries.length > 1,
      push: (path) => take({ push: path }),
      replace: (path) => take({ replace: path }),
      goBack: () => take('back'),
    }),
    [entries],
  );
  return <HistoryContext value={history}>{children}</HistoryContext>;
}

export function useTabHistory(): TabHistory {
  const history = useContext(HistoryContext);
  if (!history) throw new Error('Only the pages of the search tab have its history');
  return history;
}
