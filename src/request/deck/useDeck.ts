import { useEffect, useRef, useState } from 'react';
import { nextPage, type StoredPage } from '../../core/lists/pages';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import type { LastCall } from '../lastCall';

interface DeckOptions<Item, Question> {
  list: StoredPage<Item>;
  call: LastCall<Question>;
  load: (question: Question) => Thunk<unknown>;
  /** Whether the user is entitled to further pages. */
  mayLoadMore: boolean;
}

export interface Deck<Item> {
  list: StoredPage<Item>;
  /** Goes up whenever the deck begins anew. */
  edition: number;
  activeSlide: number;
  setActiveSlide: (index: number) => void;
  /** None on a locked card, or in an empty list. */
  inView: Item | undefined;
  /** There while the newest call has failed. */
  retry?: () => void;
}

/**
 * Follows the card in view. A new first page begins at its first card, unless the one in view has kept its place; the
 * last card asks for the next page.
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
  const [seen, setSeen] = useState({ call, list });
  if (seen.call !== call) {
    setSeen({ call, list });
    const inView = list.data[activeSlide];
    const isInPlace = inView && inView.id === seen.list.data[activeSlide]?.id;
    if (!isRunning && !hasFailed && (question?.page ?? 1) === 1 && !isInPlace) {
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
    // A page that brought nothing is the end, whatever it says of a next one.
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
