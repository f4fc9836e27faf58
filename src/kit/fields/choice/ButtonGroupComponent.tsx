/*
 * Shows entries as a grid of chips in a frame of the stack look. The hook keeps the choice by id
 * but reports whole rows, and the same props object feeds the hook, the frame and the grid.
 */
import { FieldFrame } from '../FieldFrame';
import { type StackFrameProps, stackFrame } from '../frame';
import { type CollapseTexts, CollapsibleChips } from './CollapsibleChips';
import { type Entry, type EntryChoiceProps, useEntryChoice } from './choice';

type ButtonGroupComponentProps<Row extends Entry> = EntryChoiceProps<Row> &
  StackFrameProps &
  CollapseTexts & {
    /** Buttons a row, 2 by default. */
    grid?: number;
    /**
     * Off when absent, and then collapseLength has no effect.
     */
    collapse?: boolean;
    /** Buttons shown while collapsed, 6 by default. */
    collapseLength?: number;
    /** Chosen buttons are filled instead of outlined. */
    filler?: boolean;
  };

export function ButtonGroupComponent<Row extends Entry>(props: ButtonGroupComponentProps<Row>) {
  const choice = useEntryChoice(props);
  // Must stay below the hook: a list that is empty at first and filled later would otherwise
  // change the number of hooks between renders.
  if (!choice.options.length) return null;
  return (
    <FieldFrame {...stackFrame(props)}>
      <CollapsibleChips
        {...choice}
        label={props.titleText}
        columns={props.grid}
        isCollapsible={props.collapse}
        visibleLength={props.collapseLength}
        showMoreText={props.showMoreText}
        showLessText={props.showLessText}
        isFilled={props.filler}
      />
    </FieldFrame>
  );
}
