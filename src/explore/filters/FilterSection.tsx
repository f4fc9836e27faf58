/*
 * Draws a filter from its description: the section says which control to use, how to read its
 * value from the temporary record and which actions write a new one. `FilterSection` picks the
 * component by `control`, the component reads through `useTemporary`, and a change goes to the
 * store as the actions that the section makes. Nothing is kept here, so the controls show what the
 * record holds.
 */
import { memo } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ButtonGroupSelection } from '../../kit/dialogs/ButtonGroupSelection';
import { ButtonGroup } from '../../kit/fields/ButtonGroup';
import type { Id } from '../../kit/fields/choice';
import { LabelTextInput } from '../../kit/fields/LabelTextInput';
import { Segment } from '../../kit/fields/Segment';
import { Slider } from '../../kit/fields/Slider';
import { colors } from '../../kit/theme/colors';
import { checkSlidersData } from '../../rules/records';
import { AdvertisementTypeButtons } from './AdvertisementTypeButtons';
import type { TemporaryFilterRecord } from './record';
import type { ChoiceSection, RangeSection, Section, TextSection } from './sections';

/**
 * A reader may build a new array or object on each call. `shallowEqual` compares the contents, so
 * a change elsewhere in the store doesn't redraw the control.
 */
const useTemporary = <Value,>(read: (record: TemporaryFilterRecord) => Value) =>
  useAppSelector(({ r }) => read(r.advertisement.filters.temporary), shallowEqual);

function Choice({ section }: { section: ChoiceSection }) {
  const dispatch = useAppDispatch();
  const chosen = useTemporary(section.chosen);
  const { control, title, options, isSingle, isCollapsible, choose } = section;
  // A choice may need several actions; they are dispatched in the order in which the section gives
  // them.
  const change = (ids: Id[]) => {
    for (const action of choose(ids)) dispatch(action);
  };

  const choice = { title, data: options, selectedItemIds: chosen };
  // Single and multiple controls report differently, and both are turned into a list for `choose`:
  // a single 5 becomes [5], and null, for nothing chosen, becomes [].
  const reports = isSingle
    ? { ...choice, onChange: (id: Id | null) => change(id === null ? [] : [id]) }
    : { ...choice, isMultiSelect: true as const, onChange: (ids: (Id | null)[]) => change(ids as Id[]) };

  switch (control) {
    case 'types':
      return (
        <AdvertisementTypeButtons title={title} types={options} chosenId={chosen[0]} onPress={(id) => change([id])} />
      );
    case 'chips':
      return <ButtonGroup {...reports} numberOfColumns={3} isFiller isCollapsible={isCollapsible} />;
    case 'segments':
      return <Segment {...reports} />;
    case 'dialog':
      return <ButtonGroupSelection {...reports} />;
  }
}

function Range({ section: { title, options, isPrice, range, change } }: { section: RangeSection }) {
  const dispatch = useAppDispatch();
  const { min, max } = useTemporary(range);
  // The ends are the first and last options, so the options must be sorted and not empty: [0, 50,
  // 100] gives 0 and 100. A change without an `endValue` takes the upper end.
  const ends = { min: options[0], max: options[options.length - 1] };
  return (
    <Slider
      title={title}
      optionsArray={options}
      isPrice={isPrice}
      startValue={min}
      endValue={max}
      onChange={({ startValue, endValue = ends.max }) =>
        dispatch(change(checkSlidersData({ startValue, endValue }, ends)))
      }
    />
  );
}

function Words({ section: { title, placeholder, maxLength, text, change } }: { section: TextSection }) {
  const dispatch = useAppDispatch();
  return (
    <LabelTextInput
      title={title}
      placeholder={placeholder}
      placeholderTextColor={colors.lightGray}
      maxLength={maxLength}
      value={useTemporary(text)}
      onChangeText={(typed) => dispatch(change(String(typed)))}
    />
  );
}

/** One of the filters: it shows what the page's record holds and writes there. Hidden, it takes no room. */
export const FilterSection = memo(function FilterSection({ section }: { section: Section }) {
  // A section without `isShown` counts as shown. The condition reads the record, so another
  // filter's change can show or hide this one.
  const isShown = useTemporary((record) => section.isShown?.(record) ?? true);
  if (!isShown) return null;
  switch (section.control) {
    case 'range':
      return <Range section={section} />;
    case 'text':
      return <Words section={section} />;
    default:
      return <Choice section={section} />;
  }
});
