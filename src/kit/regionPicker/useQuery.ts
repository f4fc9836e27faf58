import { useState } from 'react';
import type { Outcome } from '../../core/http/chain';
import { type Thunk, useAppDispatch } from '../../core/store/store';

/**
 * Sends calls of which each cancels the one before, and tells whether the newest has failed. `answer` is what they
 * fill in the store: once that changes the failure is over, also when the retry was the no-connection screen's.
 */
export function useQuery(answer: object) {
  const dispatch = useAppDispatch();
  const [failedAt, setFailedAt] = useState<object | null>(null);
  const send = async (call: Thunk<Promise<Outcome | null>>) => {
    setFailedAt(null);
    const outcome = await dispatch(call);
    if (outcome !== 'done' && outcome !== 'cancelled') setFailedAt(answer);
  };
  return { send, hasFailed: failedAt === answer };
}
