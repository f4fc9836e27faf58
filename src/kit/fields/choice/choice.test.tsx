/*
 * Tests the choice fields through what they render and report. Fields of one look share a suite,
 * because they share a hook: stack fields report rows, explore fields report ids. The last tests
 * cover collapsing, the dialog and double taps. State is read from ARIA attributes, so the tests
 * depend on roles and labels but not on styles.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { ButtonGroup } from './ButtonGroup';
import { ButtonGroupComponent } from './ButtonGroupComponent';
import type { ChosenIds } from './choice';
import { ModalMultiSelectComponent } from './ModalMultiSelectComponent';
import { Segment } from './Segment';
import { SegmentedControlComponent } from './SegmentedControlComponent';

/**
 * The position of a label is its id in both lists below. The first id is thus 0, which must count
 * as an id although it is falsy.
 */
const labels = ['الف', 'ب', 'پ', 'ت', 'ث'];
const entries = labels.map((fa, id) => ({ id, dictionary: { fa } }));
const data = labels.map((fa, id) => ({ id, fa }));
const press = (label: string) => fireEvent.click(screen.getByText(label));
/**
 * Looks for both roles, since a multiple choice renders checkboxes and a single one radios. The
 * switch of a frame has another role and isn't included.
 */
const chosen = () =>
  [...screen.queryAllByRole('checkbox'), ...screen.queryAllByRole('radio')]
    .filter((option) => option.getAttribute('aria-checked') === 'true')
    .map((option) => option.textContent);

const stackFields = { SegmentedControlComponent, ButtonGroupComponent };
const exploreFields = { Segment, ButtonGroup };

describe.each(Object.entries(stackFields))('%s', (_, Field) => {
  // The id 9 matches no row and stays out of the reports. The kept ids go from [9] to [9, 2], [9,
  // 2, 0], [9, 0] and back to [9]; filtering the entries by them gives the rows in list order.
  it('reports rows in their own order, several at a time', () => {
    const onChange = vi.fn();
    render(<Field entries={entries} selectedEntryIds={[9]} multiSelect onChange={onChange} />);
    for (const label of ['پ', 'الف', 'پ', 'الف']) press(label);
    expect(onChange.mock.calls.map(([rows]) => rows)).toEqual([
      [entries[2]],
      [entries[0], entries[2]],
      [entries[0]],
      [],
    ]);
  });

  // The first press replaces id 1 by 2, and the second empties the choice, which is reported as
  // null and not as an empty array.
  it('reports one row, then null when it is pressed again', () => {
    const onChange = vi.fn();
    render(<Field entries={entries} selectedEntryIds={[1]} onChange={onChange} />);
    press('پ');
    press('پ');
    expect(onChange.mock.calls).toEqual([[entries[2]], [null]]);
  });

  // Each render passes a new array, so ids must be compared by content: a second [1] is no change
  // and leaves the choice alone, while [0] replaces it.
  it('keeps the choice of the user until its parent passes other ids', () => {
    const field = (ids: ChosenIds) => <Field entries={entries} selectedEntryIds={ids} />;
    const { rerender } = render(field([1]));
    press('پ');
    rerender(field([1]));
    expect(chosen()).toEqual(['پ']);
    rerender(field([0]));
    expect(chosen()).toEqual(['الف']);
  });

  // The title and the switch would leave text behind if only the options were missing.
  it('renders nothing without entries', () => {
    const { container } = render(<Field entries={[]} titleText="عنوان" hasSwitch />);
    expect(container.textContent).toBe('');
  });
});

describe.each(Object.entries(exploreFields))('%s', (_, Field) => {
  // Unlike rows, ids are reported from the kept list itself: the null stays in front and the new 0
  // goes to the end.
  it('reports ids in the order chosen, and keeps those that match no row', () => {
    const onChange = vi.fn();
    render(<Field data={data} selectedItemIds={[null, 1]} isMultiSelect onChange={onChange} />);
    press('الف');
    expect(onChange.mock.calls).toEqual([[[null, 1, 0]]]);
  });

  // An id of 0 would turn into null if the hook tested for truth instead of for a missing value.
  it('reports one id, 0 included, then null when it is pressed again', () => {
    const onChange = vi.fn();
    render(<Field data={data} onChange={onChange} />);
    press('الف');
    press('الف');
    expect(onChange.mock.calls).toEqual([[0], [null]]);
  });

  // The opposite of the stack fields: passing the same [1] again is enough to undo the press of
  // the user.
  it('shows the choice of its parent again at the next render of the parent', () => {
    const { rerender } = render(<Field data={data} selectedItemIds={[1]} />);
    press('پ');
    expect(chosen()).toEqual(['پ']);
    rerender(<Field data={data} selectedItemIds={[1]} />);
    expect(chosen()).toEqual(['ب']);
  });

  // The frame of an explore field passes no switch state, so a new render of the parent must not
  // turn the switch off.
  it('has a switch that only the user changes', () => {
    const field = () => <Field data={data} title="عنوان" hasSwitch switchTitle="همه" />;
    const { rerender } = render(field());
    fireEvent.click(screen.getByRole('switch'));
    rerender(field());
    expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('true');
  });
});

it('shows "error" for an entry without a text', () => {
  render(<SegmentedControlComponent entries={[{ id: 1 }]} />);
  expect(screen.getByRole('radio').textContent).toBe('error');
});

// The 5 rows shrink to 2 at first. The names of the button are the default texts, as none are
// passed.
it('collapses a button group to its first buttons', () => {
  render(<ButtonGroup data={data} isCollapsible numberOfVisibleItems={2} />);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  press('نمایش بیشتر');
  expect(screen.getAllByRole('radio')).toHaveLength(5);
  press('نمایش کمتر');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

// Ids given as 4, 2, 0 are summed up in the order of the options. A fourth choice makes the
// summary show the first three labels and an ellipsis, and the report holds all four rows.
it('sums up a choice made in the dialog, and reports each press at once', () => {
  const onChange = vi.fn();
  render(
    <ModalMultiSelectComponent
      titleText="سند"
      entries={entries}
      selectedEntryIds={[4, 2, 0]}
      multiSelect
      onChange={onChange}
    />,
  );
  // Looked up while the dialog is closed, because getByRole fails on more than one button.
  const field = screen.getByRole('button');
  expect(field.textContent).toContain('الف، پ، ث');
  fireEvent.click(field);
  press('ب');
  expect(onChange.mock.calls).toEqual([[[entries[0], entries[1], entries[2], entries[4]]]]);
  expect(field.textContent).toContain('الف، ب، پ،...');
});

// The first tap brings new chips onto the screen, where the second tap of the same double tap
// could land. With 2 visible items the third label is hidden until that first tap.
it.each([
  ['opens the dialog', <ModalMultiSelectComponent key="dialog" entries={entries} multiSelect />, ''],
  ['shows more', <ButtonGroup key="more" data={data} isCollapsible numberOfVisibleItems={2} />, 'نمایش بیشتر'],
])('chooses nothing by a double tap that %s', (_, field, name) => {
  render(field);
  // In a click event detail is the number of clicks in a row, so 2 marks the second half of a
  // double tap. The plain press afterwards shows that the chip does react to a separate tap.
  fireEvent.click(screen.getByRole('button', { name }), { detail: 1 });
  fireEvent.click(screen.getByText('پ'), { detail: 2 });
  expect(chosen()).toEqual([]);
  press('پ');
  expect(chosen()).toHaveLength(1);
});
