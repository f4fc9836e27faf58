import { useLayoutEffect, useRef } from 'react';
import type { StoredError } from '../../core/http/errors';
import { messageOf } from '../../core/http/send';
import { type StoreState, useAppSelector } from '../../core/store/store';
import type { Failure } from '../../core/types';
import { useLatest } from '../../platform/useLatest';

/** What the server said when it refused a call. */
export interface Refusal {
  status: number;
  url: string;
  answer: Partial<Failure>;
  /** The fields that a 422 names. */
  fields: string[];
}

/** Hears of each refusal that `read` finds in the store while the screen lives, also while it is covered. */
export function useRefusal(read: (state: StoreState) => StoredError, hear: (refusal: Refusal) => void): void {
  const error = useAppSelector(read);
  const heard = useRef(error);
  const onRefusal = useLatest(hear);
  // Before a message opens, which gives the focus back to the field that had it then.
  useLayoutEffect(() => {
    if (error === heard.current) return;
    heard.current = error;
    if (!error.statusCode) return;
    const answer: Partial<Failure> = { ...(error.data as Partial<Failure>), message: messageOf(error.data) };
    const fields = error.statusCode === 422 ? Object.keys(answer.errors ?? {}) : [];
    onRefusal.current({ status: error.statusCode, url: error.url, answer, fields });
  }, [error, onRefusal]);
}
