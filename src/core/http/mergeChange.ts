/** Rows with the same id are the same: the form may hold a whole one, and the server's copy only its id. */
const textOf = (item: unknown) => JSON.stringify((item as { id?: unknown } | null)?.id ?? item);

/**
 * The value of a field that the user has changed, although the newest copy of the record may have a new value too. The
 * user's value is kept. But in a list only those items change that the user has added or removed. `before` has the
 * values that the user's one was written on: usually one.
 */
export function mergeChange(written: unknown, before: unknown[], newest: unknown): unknown {
  // Choosing one flag of a group also sets those to false that were null. That is no change.
  if (written === false && before.every((value) => !value)) return newest ?? written;
  if (![written, newest, ...before].every(Array.isArray)) return written;
  const textsOf = (list: unknown) => new Set((list as unknown[]).map(textOf));
  const [own, stored, earlier] = [textsOf(written), textsOf(newest), before.map(textsOf)];
  const wasRemoved = (text: string) => !stored.has(text) && earlier.every((list) => list.has(text));
  const wasAdded = (text: string) => !own.has(text) && !earlier.some((list) => list.has(text));
  const merged = [
    ...(written as unknown[]).filter((item) => !wasRemoved(textOf(item))),
    ...(newest as unknown[]).filter((item) => wasAdded(textOf(item))),
  ];
  // The form lists numbers in ascending order, and texts name the first and the last one. Other items stay in place.
  return merged.sort((one, other) => Number(one) - Number(other));
}
