/** A drawing with its `var(--name, default)` values filled in. */
export function fill(svg: string, values: Record<string, string | number> = {}): string {
  return svg.replace(
    /var\(--([\w-]+)(?:,\s*([^)]+))?\)/g,
    (_, name, fallback) => `${values[name] ?? fallback ?? 'none'}`,
  );
}
