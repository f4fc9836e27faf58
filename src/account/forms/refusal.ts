import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useAppSelector } from '../../core/store';
import type { Failure } from '../../core/types';

/** What the server said when it refused an account call. */
export interface Refusal {
  status: number;
  url: string;
  answer: Partial<Failure>;
  /** The fields that a 422 names. */
  fields: string[];
}

/** Whether a sign-in was refused for its password or code. */
export const isWrongSecret = ({ status, answer }: Refusal) => status === 401 && answer.error === 'invalid_credentials';

/** Hears of each account call that is refused while the screen lives, also while it is covered. */
export function useRefusal(hear: (refusal: Refusal) => void): void {
  const error = useAppSelector((state) => state.auth.error);
  const heard = useRef(error);
  const onRefusal = useEffectEvent(hear);
  // Before a message opens, which gives the focus back to the field that had it then.
  useLayoutEffect(() => {
    if (error === heard.current) return;
    heard.current = error;
    if (!error.statusCode) return;
    const answer = (error.data ?? {}) as Partial<Failure>;
    const fields = error.statusCode === 422 ? Object.keys(answer.errors ?? {}) : [];
    onRefusal({ status: error.statusCode, url: error.url, answer, fields });
  }, [error]);
}
