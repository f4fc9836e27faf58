import { useState } from 'react';

/**
 * When a field replaces its own value by its parent's:
 * - `changed`: only when the parent passes a new value, so that the parent need not store the user's changes;
 * - `differs`: at every render of the parent, so that the field always shows the parent's value.
 */
export type Follow = 'changed' | 'differs';

/**
 * The value that a field shows: the user's or the parent's, as `follow` says.
 * `props` are the field's own props: they are a new object exactly when the parent has rendered.
 */
export function useOwnValue<T>(
  props: object,
  fromParent: T,
  follow: Follow,
  same: (one: T, other: T) => boolean = Object.is,
): [T, (value: T) => void] {
  const [held, hold] = useState({ value: fromParent, fromParent, props });
  const outdated =
    follow === 'changed' ? !same(fromParent, held.fromParent) : props !== held.props && !same(fromParent, held.value);

  if (outdated) hold({ value: fromParent, fromParent, props });
  return [outdated ? fromParent : held.value, (value) => hold({ value, fromParent, props })];
}

export const sameItems = <T>(one: readonly T[], other: readonly T[]) =>
  one.length === other.length && one.every((item, position) => item === other[position]);
