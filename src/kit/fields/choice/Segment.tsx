/*
 * Shows data rows as one bar of tabs in a frame of the explore look, with the choice kept and
 * reported as ids by the hook.
 */
import { FieldFrame } from '../FieldFrame';
import { type ExploreFrameProps, exploreFrame } from '../frame';
import { type DataChoiceProps, useDataChoice } from './choice';
import { SegmentBar } from './SegmentBar';

type SegmentProps = DataChoiceProps & ExploreFrameProps;

export function Segment(props: SegmentProps) {
  const choice = useDataChoice(props);
  // Follows the hook, whose calls must not depend on the number of rows.
  if (!choice.options.length) return null;
  return (
    <FieldFrame {...exploreFrame(props)} needsTitle>
      <SegmentBar {...choice} label={props.title} />
    </FieldFrame>
  );
}
