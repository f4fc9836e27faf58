import { sameItems, useOwnValue } from '../useOwnValue';

export type Id = number | string;

/** Ids as screens pass them. A null among them matches no option. */
export type ChosenIds = readonly (Id | null)[];

/** What the controls render, for both kinds of rows. */
interface Option {
  id: Id;
  label: string;
}

export interface Choice {
  options: Option[];
  chosen: ChosenIds;
  isMultiple: boolean;
  press: (id: Id) => void;
}

/** A row of the catalogues, or one that a screen builds like it. */
export interface Entry {
  id: Id;
  dictionary?: { fa: string };
  /** The text of a row without a dictionary. */
  fa?: string | null;
}

/** A row of the explore tables, or one that a screen builds like it. */
export interface DataRow {
  id: Id;
  fa?: string | null;
  title?: string;
}

/** Fields of the stack screens report rows, in the order of `entries`, or null when nothing is chosen. */
export type EntryChoiceProps<Row extends Entry> = { entries: readonly Row[]; selectedEntryIds?: ChosenIds } & (
  | { multiSelect?: false; onChange?: (row: Row | null) => void }
  | { multiSelect: true; onChange?: (rows: Row[]) => void }
);

/** Explore fields report ids, in the order in which they were chosen, or null when nothing is chosen. */
export type DataChoiceProps = { data: readonly DataRow[]; selectedItemIds?: ChosenIds } & (
  | { isMultiSelect?: false; onChange?: (id: Id | null) => void }
  | { isMultiSelect: true; onChange?: (ids: (Id | null)[]) => void }
);

const none: ChosenIds = [];

/** A press on a chosen option removes it. A press on another one adds it, or replaces the choice if it is single. */
function toggle(chosen: ChosenIds, id: Id, isMultiple: boolean): (Id | null)[] {
  if (!isMultiple) return chosen.includes(id) ? [] : [id];
  return chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];
}

export function useEntryChoice<Row extends Entry>(props: EntryChoiceProps<Row>): Choice {
  const { entries, selectedEntryIds = none } = props;
  const [chosen, choose] = useOwnValue<ChosenIds>(props, selectedEntryIds, 'changed', sameItems);

  const press = (id: Id) => {
    const next = toggle(chosen, id, !!props.multiSelect);
    choose(next);
    const rows = entries.filter((entry) => next.includes(entry.id));
    if (props.multiSelect) props.onChange?.(rows);
    else props.onChange?.(rows[0] ?? null);
  };

  const options = entries.map(({ id, dictionary, fa }) => ({ id, label: dictionary?.fa ?? fa ?? 'error' }));
  return { options, chosen, isMultiple: !!props.multiSelect, press };
}

export function useDataChoice(props: DataChoiceProps): Choice {
  const { data, selectedItemIds = none } = props;
  const [chosen, choose] = useOwnValue<ChosenIds>(props, selectedItemIds, 'differs', sameItems);

  const press = (id: Id) => {
    const next = toggle(chosen, id, !!props.isMultiSelect);
    choose(next);
    if (props.isMultiSelect) props.onChange?.(next);
    else props.onChange?.(next[0] ?? null);
  };

  const options = data.map(({ id, fa, title }) => ({ id, label: fa || title || 'error' }));
  return { options, chosen, isMultiple: !!props.isMultiSelect, press };
}
