export type ItemKey = string | number | null | undefined;

export interface Place<T> {
  key: string;
  item: T;
  /** The item's index in the given list. */
  index: number;
}

/** The items to render, each key once and those without a key always, and for each given item its place among them. */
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
