/*
 * Plays visits to the filters page through its controls, with a new store and a history of two
 * pages. Each test begins with the page already open and presses what a user would press. The
 * results are read in two places: in `found`, which holds the applied filters as the opening page
 * saw them, and in the draft that the store keeps.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test } from 'vitest';
import { createStore } from '../../app/store';
import { useAppStore } from '../../core/store/store';
import { press, renderWithStore } from '../../testing/screens';
import { TabHistoryProvider, useTabHistory } from '../history';
import FiltersPage from './FiltersPage';
import { initialTemporaryFilters } from './record';

let store: ReturnType<typeof createStore>;
let found: unknown;

/** The page that opens the filters. Like the list, it reads them as soon as it is shown again. */
function Opener() {
  const { getState } = useAppStore();
  const { push } = useTabHistory();
  // Read during the render and without a subscription, so `found` shows what was applied when this
  // page came back. A dispatch that came later would not correct it.
  found = getState().r.advertisement.filters.data;
  return <button type="button" aria-label="open" onClick={() => push('filters')} />;
}
const Pages = () => (useTabHistory().pathname === 'filters' ? <FiltersPage /> : <Opener />);

const edited = () => store.getState().r.advertisement.filters.temporary;

beforeEach(async () => {
  store = createStore();
  renderWithStore(
    store,
    <TabHistoryProvider start="list">
      <Pages />
    </TabHistoryProvider>,
  );
  await press('open');
});

test('the choices are already applied when the page before is shown again', async () => {
  await press('فروش', 'radio');
  await press('ویلا', 'checkbox');
  await press('آپارتمان', 'checkbox');
  // This slider is there because the villa, id 2, has land, and the next one because sale was
  // chosen. The presses above must therefore come first.
  fireEvent.keyDown(screen.getByRole('slider', { name: 'حداقل مساحت زمین (مترمربع)' }), { key: 'PageUp' });
  fireEvent.keyDown(screen.getByRole('slider', { name: 'حداکثر قیمت فروش کل (تومان)' }), { key: 'ArrowLeft' });
  await press('آگهی شده توسط مالک', 'radio');
  await press('نوع ساختمان');
  const dialog = within(await screen.findByRole('dialog'));
  await userEvent.click(dialog.getByRole('checkbox', { name: 'برج' }));
  await userEvent.click(dialog.getByText('تایید'));
  // One letter more than the field takes: of the 51 typed, 50 are kept.
  await userEvent.type(screen.getByRole('textbox'), 'ب'.repeat(51));
  await press('مشاهده نتایج');

  expect(found).toMatchObject({
    advertisement_type_ids: [1, 3],
    estate_type_ids: [2, 1],
    land_area: { min: 10, max: null },
    total_price: { min: null, max: 400_000_000_000 },
    is_created_by_owner: true,
    properties: ['building_type_tower'],
    keywords: 'ب'.repeat(50),
  });
});

test('closing keeps what was chosen for the next visit, and clearing empties every control', async () => {
  await press('رهن و اجاره', 'radio');
  await press('امروز', 'radio');
  await press('بستن');
  // Closing applies nothing, so the opening page still finds the defaults.
  expect(found).toMatchObject({ advertisement_type_ids: [], _published_at_type: null });

  await press('open');
  // `getByRole` throws when nothing matches, so these two lines are checks without an `expect`.
  screen.getByRole('radio', { name: 'رهن و اجاره', checked: true });
  screen.getByRole('radio', { name: 'امروز', checked: true });
  await press('پاک کردن');
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
  expect(edited()).toEqual(initialTemporaryFilters);
});
