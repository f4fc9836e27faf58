/*
 * Renders a choice field of a form table as segments, a dialog or chips, in either look. The
 * option rows and the chosen ids are read from the store, and a choice goes back as whatever
 * changes `field.choose` returns, so the row holds no selection of its own.
 */
import { ButtonGroupSelection } from '../dialogs/choice/ButtonGroupSelection';
import { ButtonGroup } from '../fields/choice/ButtonGroup';
import { ButtonGroupComponent } from '../fields/choice/ButtonGroupComponent';
import type { Id } from '../fields/choice/choice';
import { ModalMultiSelectComponent } from '../fields/choice/ModalMultiSelectComponent';
import { Segment } from '../fields/choice/Segment';
import { SegmentedControlComponent } from '../fields/choice/SegmentedControlComponent';
import { useChanges, useFieldValue } from './binding';
import type { ChoiceField, OptionRow, RowProps } from './types';

/**
 * Options computed from the values may be a new array at each read. The same ids in the same order
 * count as no change, so a row of which only the label differs doesn't render the field again.
 */
const sameIds = (one: readonly OptionRow[], other: readonly OptionRow[]) =>
  one.length === other.length && one.every(({ id }, position) => id === other[position].id);

export function ChoiceRow<Values>({ field, look, select }: RowProps<Values, ChoiceField<Values>>) {
  const { control, title, options, isSingle, columns = 3, isCollapsible } = field;
  const apply = useChanges();
  const chosen = useFieldValue(select, field.chosen);
  const rows = useFieldValue(select, (values) => (typeof options === 'function' ? options(values) : options), sameIds);
  // Clearing a single choice arrives as `[null]` or `[undefined]` and becomes `[]`. The loose
  // comparison still lets an id of 0 through.
  const choose = (ids: (Id | null | undefined)[]) => apply(field.choose(ids.filter((id) => id != null)));

  if (look === 'explore') {
    const shown = { title, data: rows, selectedItemIds: chosen };
    const choice = isSingle
      ? { ...shown, onChange: (id: Id | null) => choose([id]) }
      : { ...shown, isMultiSelect: true as const, onChange: choose };
    if (control === 'segments') return <Segment {...choice} />;
    if (control === 'dialog') return <ButtonGroupSelection {...choice} />;
    return <ButtonGroup {...choice} numberOfColumns={columns} isFiller isCollapsible={isCollapsible} />;
  }

  // These controls hand back whole rows, the explore ones ids, so both handlers here reduce rows
  // to ids before `choose`.
  const shown = { titleText: title, entries: rows, selectedEntryIds: chosen };
  const choice = isSingle
    ? { ...shown, onChange: (row: OptionRow | null) => choose([row?.id]) }
    : { ...shown, multiSelect: true as const, onChange: (all: OptionRow[]) => choose(all.map(({ id }) => id)) };
  if (control === 'segments') return <SegmentedControlComponent {...choice} />;
  if (control === 'dialog') return <ModalMultiSelectComponent {...choice} />;
  return <ButtonGroupComponent {...choice} grid={columns} filler collapse={isCollapsible} />;
}
