/*
 * Drives the request form through its rendered steps against a test server, and checks both the
 * store and the calls that were sent. The first test walks the whole form as a guest, while the
 * others jump straight to a later step with openStep. The map is replaced by a stub that draws
 * nothing and keeps its newest props, so a test moves the map or draws on it by calling those
 * props itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { createNavigate, createNavigationGoBack } from '../../../core/navigation/actions';
import { setShowRequestBadge } from '../../../core/session/actions';
import type { MapProps } from '../../../platform/map/types';
import { refusal } from '../../../testing/faults';
import { press, renderStack } from '../../../testing/screens';
import { type Session, signInAs, startSession } from '../../../testing/session';
import RequestComponent from '../../RequestComponent';
import * as form from '../actions';

/**
 * Vitest moves vi.mock above the imports, so the object shared with the mock is created in
 * vi.hoisted to exist by then. Each render replaces its props, so read map.props afresh for every
 * call and don't keep a handler.
 */
const map = vi.hoisted(() => ({ props: {} as MapProps }));
vi.mock('../../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    map.props = props;
    return null;
  },
}));

const NEXT = /^ثبت و ادامه/;
const OUTLINES = '/api/region/find-by-polygon';
const draftOf = ({ store }: Session) => store.getState().request.store.request;
/**
 * Gives the attribute as text, or null if it is absent. An enabled button is therefore tested as
 * "not 'true'" and not as 'false'.
 */
const foot = async (name: string | RegExp) =>
  (await screen.findByRole('button', { name })).getAttribute('aria-disabled');

/** Opens the step for a guest with a request for a flat to buy. */
function openStep(step: 'RequestFifthStep' | 'RequestSeventhStep') {
  // The choices of the earlier steps are put in the store before rendering, so the step opens at
  // once without going through them.
  const session = startSession();
  const { dispatch } = session.store;
  dispatch(form.createChangeRequestTypeIdAction(1));
  dispatch(form.createChangeEstateTypeIdAction([1]));
  dispatch(form.changeSelectedRegions([812]));
  dispatch(createNavigate(step));
  renderStack(session.store);
  return session;
}

it('takes a guest through all steps, saves once they have signed in, and lists the request', async () => {
  const session = startSession({ isFresh: true });
  const { store, server } = session;
  store.dispatch(setShowRequestBadge(true));
  renderStack(store, <RequestComponent />);
  // Rendering the request page is enough to clear the badge that was set just before.
  expect(store.getState().auth.config.showRequestBadge).toBe(false);

  await press('ثبت درخواست ملک');
  for (const choice of ['رهن و اجاره', 'مسکونی', 'آپارتمان']) {
    // Waiting for the choice itself makes sure the new step is there before its button is checked,
    // which must be disabled until something is chosen.
    await screen.findByRole('radio', { name: choice });
    expect(await foot(NEXT)).toBe('true');
    await press(choice, 'radio');
    await press(NEXT);
  }
  await press('جستجو در لیست', 'tab');
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'تجریش' } });
  await press(/تجریش \(تهران\)/, 'checkbox');
  await press(NEXT);

  await screen.findByText('حدود بودجه رهن (تومان)');
  // A rent request asks for a deposit budget, and the budget question of a purchase must not show
  // beside it.
  expect(screen.queryByText('حدود بودجه شما (تومان)')).toBeNull();
  await press('قابل تبدیل به رهن', 'checkbox');
  await press('پارکینگ', 'checkbox');
  await press('دو واحدی', 'radio');
  await press('نوساز', 'switch');
  await press('بستن');
  await press('خیر');
  await press(NEXT);
  await press(/برای مشاورین نیز ارسال شود/, 'switch');
  await screen.findByText(/هیچ مشاور املاکی/);
  await press('ثبت نهایی درخواست');
  // The sign-in prompt is open, and has set the screen to return to.
  await waitFor(() => expect(store.getState().values.fetchUserReturnKey).not.toBeNull());

  await act(() => signInAs(3, session));
  await screen.findByRole('button', { name: /مشاهده نتایج.*نوساز.*تجریش/ });
  // An array has to match in length too, so this also proves that the request was sent exactly
  // once after the sign-in.
  expect(server.sent('POST /api/request').map(({ body }) => body)).toMatchObject([
    {
      type: 'RENT',
      region_ids: [812],
      is_convertible_to_mortgage: true,
      is_convertible_to_rent: false,
      number_of_units_per_floor: 2,
      is_visible_to_agents: false,
      properties: { special_amenity_parking: {} },
    },
  ]);
});

it('saves nothing at a later sign-in if the user has left the prompt of the submit button', async () => {
  const session = openStep('RequestSeventhStep');
  await press('ثبت نهایی درخواست');
  // Going back brings the seventh step on top again, which makes useSubmit forget that it was
  // waiting for a sign-in.
  act(() => void session.store.dispatch(createNavigationGoBack()));
  await act(() => signInAs(3, session));
  expect(session.server.sent('POST /api/request')).toEqual([]);
});

it('goes on with one to five regions, and keeps the chosen ones on top of the list', async () => {
  const session = openStep('RequestFifthStep');
  expect(await foot('حداقل باید یک محله را انتخاب کنید')).toBe('true');
  await press('جستجو در لیست', 'tab');
  // Takes the last unchecked row each time, since chosen rows move to the top. Six clicks go one
  // over the limit of five.
  for (let count = 0; count < 6; count++) {
    await userEvent.click((await screen.findAllByRole('checkbox', { checked: false })).at(-1)!);
  }
  expect(await foot('حداکثر 5 محله را می توانید انتخاب کنید')).toBe('true');
  const rows = screen.getAllByRole('checkbox').slice(0, 6);
  expect(rows.map((row) => row.getAttribute('aria-checked'))).toEqual(Array(6).fill('true'));
  // Unchecks one of the six. Five are left, so region 812 from openStep does not count among them.
  await userEvent.click(rows[0]);
  await press(NEXT);
  expect(draftOf(session).region_ids).toHaveLength(5);
});

it('requests outlines only when zoomed in far enough, and offers a retry after a failure', async () => {
  const { server, screens } = openStep('RequestFifthStep');
  await screen.findByText(/\d+ محله/);
  const rest = (span: number) =>
    act(() =>
      map.props.onRegionChangeComplete?.({
        latitude: 35.75,
        longitude: 51.4,
        latitudeDelta: span,
        longitudeDelta: span,
      }),
    );
  // A span of 0.07 degrees is too wide: the call count stays at the one made on opening. The 0.06
  // below is close enough to send a call.
  rest(0.07);
  await screen.findByText('کمی زوم کنید');
  expect(server.sent(OUTLINES)).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'رسم محدوده' })).toBeNull();

  // The failure is limited to one call, so the retry succeeds.
  server.fail(OUTLINES, refusal(500), 1);
  rest(0.06);
  await press(/تلاش مجدد/);
  await screen.findByText(/\d+ محله/);
  expect(screens().at(-1)).toBe('RequestFifthStep');
});

it('replaces the regions by a drawn area, but not by a tap', async () => {
  const session = openStep('RequestFifthStep');
  await screen.findByText(/\d+ محله/);
  const stored = () => session.store.getState().request.store;
  // A region is chosen first, so that the empty list after the start of drawing shows that drawing
  // has cleared it.
  act(() => void session.store.dispatch(form.regionActions.selectRegion(stored().regions[0])));
  await press('رسم محدوده');
  expect(stored().selectedRegions).toEqual([]);
  expect(screen.getByRole('tab', { name: 'جستجو در لیست' }).getAttribute('aria-disabled')).toBe('true');

  // A tap ends without any points. Drawing must stay on, so that the user can still draw an area.
  act(() => map.props.onDraw?.([], true));
  expect(map.props.isDrawMode).toBe(true);
  const ring = [
    [51.41, 35.78],
    [51.45, 35.78],
    [51.45, 35.8],
    [51.41, 35.8],
  ];
  // The map hands over objects, but the request stores pairs with the longitude first, inside one
  // more array. The four corners are kept as drawn, without repeating the first at the end.
  act(() =>
    map.props.onDraw?.(
      ring.map(([longitude, latitude]) => ({ longitude, latitude })),
      true,
    ),
  );
  expect(draftOf(session).drawn_polygon).toEqual({ type: 'polygon', coordinates: [ring] });
  expect(await foot(NEXT)).not.toBe('true');

  // Ending the drawing discards the area and loads the outlines a second time.
  await press('پایان رسم محدوده');
  expect(draftOf(session).drawn_polygon).toBeNull();
  await waitFor(() => expect(session.server.sent(OUTLINES)).toHaveLength(2));
});
