import { useEffect, useState } from 'react';
import type { Action } from '../store/actions';
import { type StoreState, type Thunk, useAppDispatch, useAppSelector } from '../store/store';
import { useIsOnTop } from './screen';

/** The one place of the store in which all pages of a kind find the record they show. Made once, outside the page. */
export interface RecordOnShow<Rec> {
  read: (state: StoreState) => Rec | null;
  /** Makes the record the one on show again, as it was, and may ask the server for a newer copy. */
  putBack: (record: Rec) => Action | Thunk<unknown>;
  /** Whether both are copies of one record: those with the same id, unless told otherwise. */
  isSame?: (one: Rec, other: Rec) => boolean;
}

const haveSameId = (one: unknown, other: unknown) => (one as { id?: unknown }).id === (other as { id?: unknown }).id;

/**
 * The record that this page shows. While the page is on top it turns into whatever record is opened. Covered by other
 * pages it stays what it was, in its newest copy; and once they have gone it puts its record back into the store.
 */
export function useRecordOnShow<Rec>({ read, putBack, isSame = haveSameId }: RecordOnShow<Rec>): Rec | null {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const stored = useAppSelector(read);
  const [page, setPage] = useState({ isOnTop, stored, own: stored });

  let { own } = page;
  if (page.isOnTop !== isOnTop || page.stored !== stored) {
    // What is opened together with a page of its own is not this page's: both arrive in one render.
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
