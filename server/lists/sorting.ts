export type SortKey<Row> = (row: Row) => number | string | null;

/** The order that a query names, if there is one of that name. */
export const namedOrder = <Row>(
  orders: Record<string, SortKey<Row>[]>,
  name: string | null,
  otherwise: SortKey<Row>[],
): SortKey<Row>[] => (name !== null && Object.hasOwn(orders, name) ? orders[name] : otherwise);

/** Rows without a value stand last in both directions. Equal ones are sorted by id, so that none is on two pages. */
export function sorted<Row extends { id: number }>(
  rows: Row[],
  keys: SortKey<Row>[],
  direction: 'asc' | 'desc' = 'desc',
) {
  const sign = direction === 'asc' ? 1 : -1;
  return rows
    .map((row) => ({ row, values: keys.map((key) => key(row)) }))
    .sort((a, b) => {
      for (const [index, value] of a.values.entries()) {
        const other = b.values[index];
        if (value === other) continue;
        if (value === null) return 1;
        if (other === null) return -1;
        return value < other ? -sign : sign;
      }
      return b.row.id - a.row.id;
    })
    .map(({ row }) => row);
}

export const tierWeight = (tier: 'Basic' | 'Pro' | 'Gold' | null) => ({ Gold: 2, Pro: 1, Basic: 0 })[tier ?? 'Basic'];
