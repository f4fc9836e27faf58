export type ItemKey = string | number | null | undefined;

export interface Place<T> {
  key: string;
  item: T;
  /** Where the item stands in the list that was given. */
  index: number;
}

/** The items to render, each id once, those without an id always; and for each item of the list its place in them. */
export function uniqueItems<T>(items: readonly T[], keyOf: (item: T, index: number) => ItemKey) {
  const seen = new Map<string, number>();
  const places: Place<T>[] = [];
  const placeOf = items.map((item, index) => {
    const id = keyOf(item, index);
    const key = id === null || id === undefined ? `row ${index}` : `id ${id}`;
    const known = seen.get(key);
    if (known !== undefined) return known;
    seen.set(key, places.length);
    return places.push({ key, item, index }) - 1;
  });
  return { places, placeOf };
}
