import { type RefObject, useInsertionEffect, useRef } from 'react';

/**
 * The newest props or callback, for what lives longer than one render: a listener, a gesture, a timer. It changes with
 * what is on the screen, before any other effect runs, and never by a render that React drops. React's own
 * `useEffectEvent` is for effects only, and in React 19.2 it stays at the first callback in a `memo` component.
 */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
