import { useEffect, useRef, useState } from 'react';
import { nextPage, type StoredPage } from '../../core/lists/pages';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import type { LastCall } from '../lastCall';

interface DeckOptions<Item, Question> {
  list: StoredPage<Item>;
  call: LastCall<Question>;
  load: (question: Question) => Thunk<unknown>;
  /** Whether the package allows further pages. */
  mayLoadMore: boolean;
}

export interface Deck<Item> {
  list: StoredPage<Item>;
  /** Increases each time the deck starts again at its first card. */
  edition: number;
  activeSlide: number;
  setActiveSlide: (index: number) => void;
  /** Undefined on a locked card and in an empty list. */
  inView: Item | undefined;
  /** Defined if the newest call has failed. */
  retry?: () => void;
}

/**
 * Keeps track of the card in view. After a new first page the deck starts again at its first card, unless the same list
 * was loaded again and the card in view has kept its place. Reaching the last card loads the next page.
 */
export function useDeck<Item extends { id: number }, Question extends { page?: number | null }>({
  list,
  call,
  load,
  mayLoadMore,
}: DeckOptions<Item, Question>): Deck<Item> {
  const dispatch = useAppDispatch();
  const { question, isRunning, hasFailed } = call;
  const [activeSlide, setActiveSlide] = useState(0);
  const [edition, setEdition] = useState(0);
  const asked = JSON.stringify({ ...question, page: null });
  const [seen, setSeen] = useState({ call, list, answered: asked });
  if (seen.call !== call) {
    const isAnswered = !isRunning && !hasFailed;
    setSeen({ call, list, answered: isAnswered ? asked : seen.answered });
    const inView = list.data[activeSlide];
    const isInPlace = inView && inView.id === seen.list.data[activeSlide]?.id && asked === seen.answered;
    if (isAnswered && (question?.page ?? 1) === 1 && !isInPlace) {
      setActiveSlide(0);
      setEdition(edition + 1);
    }
  }

  const page = nextPage(list);
  const isAtEnd = activeSlide > 0 && activeSlide >= list.data.length - 1;
  const askedAt = useRef<number>(null);
  useEffect(() => {
    if (!isAtEnd) askedAt.current = null;
    if (!isAtEnd || !mayLoadMore || !page || !question || isRunning || hasFailed) return;
    // An empty page is the last one, even if the server names a next one.
    if (askedAt.current === list.data.length) return;
    askedAt.current = list.data.length;
    dispatch(load({ ...question, page }));
  });

  return {
    list,
    edition,
    activeSlide,
    setActiveSlide,
    inView: list.data[activeSlide],
    retry: hasFailed && question ? () => void dispatch(load(question)) : undefined,
  };
}
