/*
 * Shows entries as one bar of tabs in a frame of the stack look, with the choice kept by the hook
 * and reported as rows.
 */
import { FieldFrame } from '../FieldFrame';
import { type StackFrameProps, stackFrame } from '../frame';
import { type Entry, type EntryChoiceProps, useEntryChoice } from './choice';
import { SegmentBar } from './SegmentBar';

type SegmentedControlComponentProps<Row extends Entry> = EntryChoiceProps<Row> & StackFrameProps;

export function SegmentedControlComponent<Row extends Entry>(props: SegmentedControlComponentProps<Row>) {
  const choice = useEntryChoice(props);
  // Hides the whole field, title included, but only after the hook has run.
  if (!choice.options.length) return null;
  return (
    <FieldFrame {...stackFrame(props)}>
      <SegmentBar {...choice} label={props.titleText} />
    </FieldFrame>
  );
}
