import { type RefObject, useInsertionEffect, useRef } from 'react';

/**
 * A ref to the newest props or callback, for listeners, gestures and timers, which exist longer than one render. It is
 * updated when a render is committed, before all other effects. React's own `useEffectEvent` is only for effects, and
 * in a `memo` component, React 19.2 never updates its callback.
 */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
