import { type ExploreRow, isSameRow } from '../../actions';

interface Cards {
  rows: readonly ExploreRow[];
  /** The card on show, -1 when there is none. */
  index: number;
}

/** Where the search for the next card begins: after the home of the last card, or at the first home found. */
export type CardOrder = 'onward' | 'fromStart';

export const noCards: Cards = { rows: [], index: -1 };

/**
 * The cards to swipe through: those that were seen since the first one was chosen, and always one more of the homes
 * that were found. Returns the same record when nothing has changed.
 */
export function buildCarouselList(
  selected: ExploreRow | null,
  found: readonly ExploreRow[],
  previous: Cards,
  order: CardOrder = 'onward',
): Cards {
  if (!selected) return noCards;
  const newest = (row: ExploreRow) =>
    isSameRow(row, selected) ? selected : (found.find((other) => isSameRow(other, row)) ?? row);
  const rows = previous.rows.map(newest);
  let index = rows.findLastIndex((row) => isSameRow(row, selected));
  if (index < 0) index = rows.push(selected) - 1;

  if (index === rows.length - 1) {
    const start = order === 'onward' ? index + 1 : 0;
    const following = [...found.slice(start), ...found.slice(0, start)];
    const next = following.find((row) => !rows.some((held) => isSameRow(held, row)));
    if (next) rows.push(next);
  }

  const isUnchanged =
    index === previous.index &&
    rows.length === previous.rows.length &&
    rows.every((row, place) => row === previous.rows[place]);
  return isUnchanged ? previous : { rows, index };
}
