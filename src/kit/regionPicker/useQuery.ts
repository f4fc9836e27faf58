import { useState } from 'react';
import type { Outcome } from '../../core/http/chain';
import { type Thunk, useAppDispatch } from '../../core/store/store';

/**
 * Sends calls that each abort the previous one, and returns whether the newest has failed. `answer` is the part of the
 * store that they fill. When it changes, the failure is over, also if the no-connection screen has sent the retry.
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
