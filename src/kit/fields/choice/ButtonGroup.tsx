/*
 * Shows data rows as a grid of chips in a frame of the explore look. The hook keeps the choice and
 * reports ids, exploreFrame maps the title and the switch, and the other props go to the grid
 * under its own names.
 */
import { FieldFrame } from '../FieldFrame';
import { type ExploreFrameProps, exploreFrame } from '../frame';
import { type CollapseTexts, CollapsibleChips } from './CollapsibleChips';
import { type DataChoiceProps, useDataChoice } from './choice';

type ButtonGroupProps = DataChoiceProps &
  ExploreFrameProps &
  CollapseTexts & {
    /** 2 by default. */
    numberOfColumns?: number;
    /**
     * Off when absent, and then numberOfVisibleItems has no effect.
     */
    isCollapsible?: boolean;
    /** Buttons shown while collapsed, 6 by default. */
    numberOfVisibleItems?: number;
    /** Chosen buttons are filled instead of outlined. */
    isFiller?: boolean;
  };

export function ButtonGroup(props: ButtonGroupProps) {
  const choice = useDataChoice(props);
  // Comes after the hook, because hooks must run in the same order at every render. Without rows
  // the title and the switch disappear too.
  if (!choice.options.length) return null;
  return (
    <FieldFrame {...exploreFrame(props)}>
      <CollapsibleChips
        {...choice}
        label={props.title}
        columns={props.numberOfColumns}
        isCollapsible={props.isCollapsible}
        visibleLength={props.numberOfVisibleItems}
        showMoreText={props.showMoreText}
        showLessText={props.showLessText}
        isFilled={props.isFiller}
      />
    </FieldFrame>
  );
}
