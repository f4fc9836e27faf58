import { useEffect, useState } from 'react';
import type { Action } from '../store/actions';
import { type StoreState, type Thunk, useAppDispatch, useAppSelector } from '../store/store';
import { useIsOnTop } from './screen';

/** The place in the store that all pages of one kind share for the record on show. Create it once, outside the page. */
export interface RecordOnShow<Rec> {
  read: (state: StoreState) => Rec | null;
  /** Puts the record back into that place, and may fetch a newer copy. */
  putBack: (record: Rec) => Action | Thunk<unknown>;
  /** Whether both are copies of the same record. By default they are if their ids are equal. */
  isSame?: (one: Rec, other: Rec) => boolean;
}

const haveSameId = (one: unknown, other: unknown) => (one as { id?: unknown }).id === (other as { id?: unknown }).id;

/**
 * The record that this page shows. While the page is on top, that is the one in the store. While other pages cover it,
 * it keeps its record and takes over only newer copies of it. When they are closed, it puts its record back.
 */
export function useRecordOnShow<Rec>({ read, putBack, isSame = haveSameId }: RecordOnShow<Rec>): Rec | null {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const stored = useAppSelector(read);
  const [page, setPage] = useState({ isOnTop, stored, own: stored });

  let { own } = page;
  if (page.isOnTop !== isOnTop || page.stored !== stored) {
    // A record that is opened with a new page belongs to that page: in the same render, this one is no longer on top.
    const isOpenedHere = isOnTop && page.stored !== stored;
    const isNewerCopy = own !== null && stored !== null && isSame(own, stored);
    if (isOpenedHere || isNewerCopy) own = stored;
    setPage({ isOnTop, stored, own });
  }

  useEffect(() => {
    if (isOnTop && own !== null && own !== stored) dispatch(putBack(own));
  }, [isOnTop, own, stored, dispatch, putBack]);

  return own;
}
