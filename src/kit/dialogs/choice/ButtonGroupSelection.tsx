import { type DataChoiceProps, useDataChoice } from '../../fields/choice/choice';
import { SelectionField } from '../../fields/choice/SelectionField';

type ButtonGroupSelectionProps = DataChoiceProps & {
  title?: string;
  /** Chips per line in the dialog, 2 by default. */
  numberOfColumns?: number;
};

/** Chooses from a list in a dialog, on the explore screens. Each press there is reported at once. */
export function ButtonGroupSelection(props: ButtonGroupSelectionProps) {
  const { title, numberOfColumns } = props;
  return <SelectionField {...useDataChoice(props)} frame={{ look: 'explore', title }} columns={numberOfColumns} />;
}
