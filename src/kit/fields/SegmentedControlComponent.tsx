/*
 * Shows a choice among entries as a bar of segments inside the shared field frame.
 */
import { type Entry, type EntryChoiceProps, useEntryChoice } from './choice';
import { FieldFrame } from './FieldFrame';
import { type OlderFrameProps, olderFrame } from './frame';
import { SegmentBar } from './SegmentBar';

export type SegmentedControlComponentProps<Row extends Entry> = EntryChoiceProps<Row> & OlderFrameProps;

export function SegmentedControlComponent<Row extends Entry>(props: SegmentedControlComponentProps<Row>) {
  const choice = useEntryChoice(props);
  // Without options the title goes too. The check comes after the hook, which has to run at each
  // render.
  if (!choice.options.length) return null;
  return (
    <FieldFrame {...olderFrame(props)}>
      <SegmentBar {...choice} label={props.titleText} />
    </FieldFrame>
  );
}
