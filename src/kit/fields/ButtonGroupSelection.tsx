import { type DataChoiceProps, useDataChoice } from './choice';
import { SelectionField } from './SelectionField';

export type ButtonGroupSelectionProps = DataChoiceProps & {
  title?: string;
  /** Chips a row in the dialog, 2 by default. */
  numberOfColumns?: number;
};

/** The explore twin of `ModalMultiSelectComponent`. */
export function ButtonGroupSelection(props: ButtonGroupSelectionProps) {
  return (
    <SelectionField
      {...useDataChoice(props)}
      frame={{ look: 'explore', title: props.title }}
      columns={props.numberOfColumns}
    />
  );
}
