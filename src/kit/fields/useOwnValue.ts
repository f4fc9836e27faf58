import { useState } from 'react';

/**
 * When a field gives up its own value for its parent's:
 * - `changed`: only when the parent passes something new, so that a parent may leave the field to itself;
 * - `differs`: at every render that the parent causes, so that what the parent holds is what stands there.
 */
export type Follow = 'changed' | 'differs';

/**
 * The value that a field shows: the user's or the parent's, by the rule.
 * `props` are the field's own properties; a new record of them is how a render caused by the parent is told from one
 * caused by the field itself.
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
