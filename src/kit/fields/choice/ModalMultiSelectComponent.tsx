import { type StackFrameProps, stackFrame } from '../frame';
import { type Entry, type EntryChoiceProps, useEntryChoice } from './choice';
import { SelectionField } from './SelectionField';

type ModalMultiSelectComponentProps<Row extends Entry> = EntryChoiceProps<Row> &
  Pick<StackFrameProps, 'titleText' | 'hasSwitch' | 'switchText' | 'onSwitchToggle'>;

/** Chooses from a list in a dialog. Each press there is reported at once. */
export function ModalMultiSelectComponent<Row extends Entry>(props: ModalMultiSelectComponentProps<Row>) {
  return <SelectionField {...useEntryChoice(props)} frame={stackFrame(props)} />;
}
