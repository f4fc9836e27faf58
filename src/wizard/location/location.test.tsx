/*
 * Drives the location step through the callbacks of a mocked map and checks what reaches the store
 * and the fake server. Each test starts from a new signed-in session. `open` shows the step for a
 * new home, while `edit` first loads home 501 and fills the wizard from it. Time matters in the
 * first test, which therefore runs on fake timers.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { shownAdvertisement } from '../../advertisement/reducer';
import { advertisementShowRequest } from '../../advertisement/requests';
import { createNavigate } from '../../core/navigation/actions';
import type { MapProps } from '../../platform/map/types';
import { eventually } from '../../testing/eventually';
import { refusal } from '../../testing/faults';
import { openScreen, press } from '../../testing/screens';
import { type Session, signIn } from '../../testing/session';
import { navigateToFifthStep } from '../start';
import ChooseEstateLocationComponent from './ChooseEstateLocationComponent';

/** The props of the mocked map. The tests call its callbacks. */
let map: MapProps;
// The mock draws nothing and keeps the props of its latest render, so a test that calls `map`
// reaches the current callbacks. It is empty until a screen has been opened.
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    map = props;
    return null;
  },
}));

const HINT = 'مکان دقیق ملک خود را مشخص کنید';
const place = { latitude: 35.75, longitude: 51.41, latitudeDelta: 0.02, longitudeDelta: 0.013 };
let app: Session;
const location = () => app.store.getState().advertisement.store.estate.location;
const shown = () => shownAdvertisement(app.store.getState())!;
const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));

function open() {
  openScreen(app.store, 'AddAdvertisementFifthStep', <ChooseEstateLocationComponent />);
  // Reports the initial region without a drag. This must not count as a choice of the user.
  map.onRegionChangeComplete?.(map.initialRegion);
}

/**
 * The order matters: `shown()` needs the loaded home, and the step must find its record in the
 * store when it is drawn.
 */
async function edit() {
  await app.store.dispatch(advertisementShowRequest(501, false));
  await app.store.dispatch(navigateToFifthStep(shown()));
  open();
}

beforeEach(async () => {
  app = await signIn(3);
});

it('stores the place under the pin after the user has moved the map, and removes it when they go back', () => {
  vi.useFakeTimers();
  open();
  // No drag has happened yet, so even after the full 500 ms the hint is still there.
  map.onRegionChange?.(map.initialRegion);
  wait(500);
  screen.getByText(HINT);
  map.onDrag?.();
  map.onRegionChange?.({ ...place, latitude: 35 });
  wait(499);
  // This second report restarts the delay. After another 499 ms, 998 ms have passed since the
  // first report, yet nothing is stored; one more millisecond stores `place`, not the earlier
  // latitude 35.
  map.onRegionChangeComplete?.(place);
  wait(499);
  expect(location()).toBeNull();
  wait(1);
  expect(location()).toEqual(place);
  expect(screen.queryByText(HINT)).toBeNull();

  // Leaves a move waiting while the user goes back. The full delay then passes to show that it was
  // cancelled.
  map.onRegionChange?.(place);
  fireEvent.click(screen.getByRole('button', { name: 'بازگشت' }));
  wait(500);
  expect([location(), app.screens()]).toEqual([null, ['Home']]);
});

it('does not handle the back button while another screen covers it', async () => {
  await edit();
  act(() => void app.store.dispatch(createNavigate('QuickLogin')));
  // `history.back()` takes effect later, so the test listens for `popstate` first and waits for it
  // before it looks at the location.
  const pressed = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
  history.back();
  await act(() => pressed);
  expect(location()).not.toBeNull();
});

it('saves an edit with a move that is not stored yet, and keeps all changes after a refusal', async () => {
  await edit();
  // The server keeps coordinates as longitude, then latitude, the reverse of how places are
  // usually spoken.
  expect([map.initialRegion.longitude, map.initialRegion.latitude]).toEqual(shown().estate.location?.coordinates);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'کوچه یاس' } });
  await press('آدرس ملک روی نقشه حدودی است.', 'checkbox');
  const is_location_visible = !shown().is_location_visible;

  // Only the first save is refused, so the second press can show that the address, the visibility
  // and the place were kept.
  app.server.fail('PUT /api/advertisement/501', refusal(500), 1);
  map.onDrag?.();
  map.onRegionChange?.(place);
  // Pressed without waiting for the delay: the request holds 51.41 and 35.75 only if the button
  // flushes the move.
  fireEvent.click(screen.getByRole('button', { name: 'ثبت و ادامه' }));
  await eventually(() => expect(app.message()).toBe('نشد'));
  expect(app.server.sent(/^PUT/)[0].body.estate.location.coordinates).toEqual([51.41, 35.75]);

  await press('ثبت و ادامه');
  await eventually(() => expect(app.screens()).toEqual(['Home']));
  expect(shown()).toMatchObject({ is_location_visible, estate: { address: 'کوچه یاس' } });
});
