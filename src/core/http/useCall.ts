import { useState } from 'react';
import { type Thunk, useAppDispatch } from '../store/store';

/** Sends a call and tells whether it is still running, so that one press makes one call. */
export function useCall() {
  const dispatch = useAppDispatch();
  const [isRunning, setIsRunning] = useState(false);
  const send = async (call: Thunk<Promise<unknown>>) => {
    setIsRunning(true);
    await dispatch(call);
    setIsRunning(false);
  };
  return { isRunning, send };
}
