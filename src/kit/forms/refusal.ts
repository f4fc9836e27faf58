import { useLayoutEffect, useRef } from 'react';
import type { StoredError } from '../../core/http/errors';
import { messageOf } from '../../core/http/send';
import { type StoreState, useAppSelector } from '../../core/store/store';
import type { Failure } from '../../core/types';
import { useLatest } from '../../platform/useLatest';

/** The server's answer to a call that it has refused. */
export interface Refusal {
  status: number;
  url: string;
  answer: Partial<Failure>;
  /** The fields that a 422 names. */
  fields: string[];
}

/** Calls `hear` for each new refusal that `read` finds in the store, also while other screens cover this one. */
export function useRefusal(read: (state: StoreState) => StoredError, hear: (refusal: Refusal) => void): void {
  const error = useAppSelector(read);
  const heard = useRef(error);
  const onRefusal = useLatest(hear);
  // A layout effect, so that it runs before a message opens: `hear` may focus a field, which then gets the focus back.
  useLayoutEffect(() => {
    if (error === heard.current) return;
    heard.current = error;
    if (!error.statusCode) return;
    const answer: Partial<Failure> = { ...(error.data as Partial<Failure>), message: messageOf(error.data) };
    const fields = error.statusCode === 422 ? Object.keys(answer.errors ?? {}) : [];
    onRefusal.current({ status: error.statusCode, url: error.url, answer, fields });
  }, [error, onRefusal]);
}
