export type ItemKey = string | number | null | undefined;

/** The items to draw, each id once, and those without an id always; each with a key of its own. */
export function uniqueItems<T>(items: readonly T[], keyOf: (item: T, index: number) => ItemKey) {
  const seen = new Set<string>();
  const unique: { key: string; item: T; index: number }[] = [];
  items.forEach((item, index) => {
    const id = keyOf(item, index);
    const key = id === null || id === undefined ? `row ${index}` : `id ${id}`;
    if (seen.has(key)) return;
    seen.add(key);
    unique.push({ key, item, index });
  });
  return unique;
}
