/*
 * Tests the filter page and its working copy against a real session store and the session's test
 * server. The page is opened as a screen and used through its visible texts, and the results are
 * read from the stored filters, the requests sent and the screens left open. One test skips the
 * page and confirms working copies directly, to go through the filters one by one.
 */
import { screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { initialState } from '../../explore/filters/record';
import { convertMapRegionToPolygon } from '../../reference/places/geometry';
import { openScreen } from '../../testing/screens';
import { type Session, startSession } from '../../testing/session';
import * as setters from '../search/actions';
import FiltersComponent from './FiltersComponent';

import { confirmFilters, createWorkingCopy } from './workingCopy';

const shape = convertMapRegionToPolygon({
  latitude: 35.79,
  longitude: 51.43,
  latitudeDelta: 0.04,
  longitudeDelta: 0.026,
});

let session: Session;
const filters = () => session.store.getState().advertisement.view.filters;
const open = () => openScreen(session.store, 'AdvertisementViewFilters', <FiltersComponent />);
/**
 * Presses one text after another, since a later text may appear only after an earlier press.
 */
const press = async (...texts: string[]) => {
  for (const text of texts) await userEvent.click(await screen.findByText(text));
};
const CONFIRM = 'مشاهده نتایج';

// Each test gets a new session whose filters differ from the initial ones only in the shape. The
// page does not edit the shape, so the expected filters below contain it.
beforeEach(() => {
  session = startSession();
  session.store.dispatch(setters.createChangeShapeAction(shape));
});
// Runs after a failed test too, so the faked clock cannot leak into the next one.
afterEach(() => {
  vi.useRealTimers();
});

test('confirming stores the choices, searches with them and goes back', async () => {
  // Only Date is faked; the timers stay real, so that waiting for elements and user events still
  // works. The day is a Wednesday, which puts the start of the current week on the Saturday four
  // days before.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-03-20T15:00+03:30') });
  open();
  await press('رهن و اجاره', 'قابل تبدیل به رهن', 'ویژه', 'هفته جاری', 'آگهی شده توسط مالک', 'آگهی شده توسط مشاور');
  // All choices are made by now, yet the stored filters still hold nothing but the shape.
  expect(filters()).toEqual({ ...initialState, shape });
  await press(CONFIRM);
  expect(session.server.sent('/api/advertisement/filter').map(({ body }) => body)).toEqual([
    {
      ...initialState,
      shape,
      advertisement_type_ids: [2],
      is_convertible_to_mortgage: true,
      is_convertible_to_rent: false,
      is_special: true,
      published_at: { from: '2024-03-16 00:00:00', to: null },
      _published_at_type: 'current_week',
      is_created_by_owner: true,
      is_created_by_agent: true,
    },
  ]);
  expect(session.screens()).toEqual(['Home']);
  // The working copy runs the same reducer as this branch of the app's store, so the type chosen
  // on the page must not turn up here.
  expect(session.store.getState().r.advertisement.filters.temporary.advertisement_type_ids).toEqual([]);
});

test('choosing a type resets all other fields, and sale includes presale', async () => {
  session.store.dispatch(setters.createChangeKeywordsAction('پارکت'));
  session.store.dispatch(setters.createChangeAreaAction({ min: 50, max: 80 }));
  open();
  await press('فروش');
  // The reset is already visible on the page, before anything is confirmed.
  expect(screen.queryByDisplayValue('پارکت')).toBeNull();
  await press(CONFIRM);
  expect(filters()).toEqual({ ...initialState, shape, advertisement_type_ids: [1, 3] });
});

// Uses different values for each range and list, so a value that lands in the wrong filter makes
// the comparison fail.
test('confirming writes every condition back to its own filter', () => {
  const ranges = {
    area: { min: 50, max: 80 },
    land_area: { min: 100, max: 300 },
    total_price: { min: 2e8, max: 9e8 },
    building_age: { min: 2, max: 5 },
    rent_fee: { min: 1e6, max: 3e6 },
    mortgage_fee: { min: 5e7, max: 1e8 },
  };
  const lists = { estate_type_ids: [1], application_ids: [2], set_beds: [3], set_bedrooms: [4] };
  // Takes the names from the initial state, so a new filter that starts with is_ or has_ is tested
  // without a change here.
  const switches = Object.keys(initialState).filter((name) => /^(is|has)_/.test(name));
  // Turns on one switch at a time. With all of them on at once, two switches written to each
  // other's filter would go unnoticed.
  for (const name of switches) {
    const chosen = { ...initialState, shape, ...ranges, ...lists, [name]: true };
    session.store.dispatch(confirmFilters(createWorkingCopy(chosen).getState()));
    expect(filters()).toEqual(chosen);
  }
});

test('clearing the page and closing it leaves the stored filters as they were', async () => {
  session.store.dispatch(setters.createChangeIsSpecialAction(true));
  const before = filters();
  open();
  await press('پاک کردن');
  await userEvent.click(screen.getByLabelText('بستن'));
  // `toBe` compares identity, so even writing equal values back into a new object would fail.
  expect(filters()).toBe(before);
  expect(session.screens()).toEqual(['Home']);
  expect(session.server.calls).toEqual([]);
});

test('parking and the elevator are offered in two fields, which always show the same choice', async () => {
  // Parking is offered by two fields, and the last title by none.
  const stored = ['special_amenity_parking', 'general_amenity_warehouse', 'a feature that no field offers'];
  session.store.dispatch(setters.createChangePropertiesAction(stored));
  open();
  const chips = within(screen.getByRole('group', { name: 'املاک دارای' }));
  await userEvent.click(chips.getByText('پارکینگ'));
  await userEvent.click(chips.getByText('آسانسور'));
  await press(CONFIRM);
  // Parking is gone although two lists held it, the elevator appears once although two lists hold
  // it now, and the title without a field is dropped.
  expect(filters().properties).toEqual(['general_amenity_warehouse', 'special_amenity_elevator']);
});
