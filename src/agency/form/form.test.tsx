import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import type { StoredAgency } from '../../../server/state';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { createNavigationGoBack } from '../../core/navigation/actions';
import type { MapProps } from '../../platform/map/types';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply, refusal, respond } from '../../testing/faults';
import { press, pressText, renderStack } from '../../testing/screens';
import { type Session, signIn } from '../../testing/session';
import { createNavigateToStoreAgencyAction, createViewAgencyAction } from '../requests';
import { changes } from './actions';
import { NO_ADDRESS } from './agencyForm';
import { defaultState } from './reducer';
import { requestStoreAgency } from './requests';

// Choosing a picture and the real map need a browser: a journey tests both.
vi.mock('../../platform/media/pictures', () => ({
  // A short text takes the place of the file, so an upload needs no real picture.
  appendPicture: (form: FormData, part: string) => form.append(part, 'picture'),
}));
/**
 * The props of the latest rendered map. Tests move the map by calling its handlers.
 */
let map: MapProps;
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: MapProps) => {
    map = props;
    return null;
  },
}));

const CREATE = 'POST /api/agency';
const SUBMIT = 'ثبت آژانس';
const UNDERSTOOD = 'متوجه شدم';
/**
 * Reads the form from the store, unlike the function of the same name in agencyForm.ts, which
 * converts an agency.
 */
const formOf = ({ store }: Session) => store.getState().agency.create.agency;
const userOf = ({ store }: Session) => store.getState().auth.user!;
const field = (name: string) => screen.findByRole<HTMLInputElement>('textbox', { name });
/**
 * Shortens the calls for comparison: 'PUT /api/agency/1' becomes 'PUT', and 'DELETE
 * /api/agency/1/upload/cover-photo' becomes 'DELETE /upload/cover-photo'.
 */
const saves = ({ server }: Session) =>
  server.sent(/^(POST|PUT|DELETE) \/api\/agency/).map(({ call }) => call.replace(/\/api\/agency(\/\d+)?/, '').trim());

/** The form of a new agency with all four pictures. The cover's upload gets the reply once; all others succeed. */
async function fillIn(account: number, coverReply: Reply = {}) {
  const app = await signIn(account, { isFresh: true });
  // The cover's upload matches both patterns. This one answers the first attempt; a later attempt
  // falls to the general one below.
  app.server.fail(/cover-photo/, coverReply, 1);
  app.server.fail(/upload/, {});
  app.store.dispatch(createNavigateToStoreAgencyAction());
  // Place and address are set through the store, which spares these tests the way through the map.
  app.store.dispatch(changes.location({ latitude: 35.79, longitude: 51.43 }));
  app.store.dispatch(changes.address('کوچه یاس'));
  for (const name of ['logo', 'cover_photo', 'license', 'affiliate_card'] as const) {
    app.store.dispatch(changes[name]({ path: name, mime: 'image/png' }));
  }
  renderStack(app.store);
  await userEvent.type(await field('نام آژانس'), 'یاس');
  return app;
}

async function expectRegistered(app: Session) {
  await eventually(() => expect(app.screens()).toEqual(['Home']));
  // The founder must be an agent in the signed-in user's own data as well, not just on the server.
  expect(userOf(app)).toMatchObject({ is_agent: true, agent: { manage_agencies: [{ name: 'یاس' }] } });
  expect(app.store.getState().agent.view.agent?.id).toBe(userOf(app).agent?.id);
  expect(formOf(app)).toEqual(defaultState);
}

/**
 * The order is that of the fields in pictures.ts, and cover_photo turns into cover-photo in the
 * url.
 */
const [LOGO, COVER, ...PAPERS] = ['logo', 'cover-photo', 'license', 'affiliate-card'].map((to) => `POST /upload/${to}`);

it('registers an agency with its pictures, and makes its founder an agent', async () => {
  const app = await fillIn(3);
  // Persian digits with a stray letter and a fifth digit. The date expected below is the first day
  // of 1396, so the letter and the 7 have to be dropped.
  await userEvent.type(await field('سال شروع فعالیت'), '۱۳a۹۶۷');
  // Typing and deleting a digit leaves an emptied field, which has to be sent as null.
  await userEvent.type(await field('شماره تماس ثابت'), '۰{Backspace}');
  await press(SUBMIT);
  await expectRegistered(app);
  expect(saves(app)).toEqual(['POST', LOGO, COVER, ...PAPERS]);
  expect(app.server.sent(CREATE)[0].body).toMatchObject({ established_at: '2017-03-21', phone_number: null });
});

it.each([refusal(500), refusal(422), notJson])('goes on with the same agency after an upload got %j', async (reply) => {
  const app = await fillIn(3, reply);
  await press(SUBMIT);
  await press(UNDERSTOOD);
  await press(SUBMIT);
  await expectRegistered(app);
  // The second submit sends a PUT because the agency has its id by then. It skips the logo, which
  // was stored, and repeats the cover, which was not.
  expect(saves(app)).toEqual(['POST', LOGO, COVER, 'PUT', COVER, ...PAPERS]);
});

/** Submits the form. The marketplace stores the registration, but the app gets this reply instead of the answer. */
async function loseAnswer(app: Session, reply: Reply) {
  const send = globalThis.fetch;
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) => {
    // Puts the former fetch back before anything is awaited, so just one call loses its answer.
    vi.stubGlobal('fetch', send);
    // Waiting for the real call makes sure that the server has handled it before the app gets the
    // other reply.
    await send(...call);
    return respond(reply);
  });
  await press(SUBMIT);
  // The callers go on only when the app has dealt with the reply.
  await eventually(() => expect(app.store.getState().agency.create.isFetching).toBe(false));
}

it('goes on with the agency that was stored although the answer was a 504', async () => {
  const app = await fillIn(3);
  await loseAnswer(app, refusal(504));
  await press(UNDERSTOOD);
  // The app learns from the user's data that the registration went through, so the next submit is
  // a PUT and not a second POST.
  await eventually(() => expect(userOf(app).is_agent).toBe(true));
  await press(SUBMIT);
  await expectRegistered(app);
  expect(saves(app)).toEqual(['POST', 'PUT', LOGO, COVER, ...PAPERS]);
});

it('finds out from the refused retry that the registration was stored', async () => {
  const app = await fillIn(3);
  await loseAnswer(app, 'offline');
  // Repeats the request that got no answer, which is the second POST in the list below.
  await act(() => app.store.dispatch(callFailedHttpRequests()));
  await eventually(() => expect(userOf(app).is_agent).toBe(true));
  await act(() => app.store.dispatch(requestStoreAgency()));
  await expectRegistered(app);
  // Although the action for storing was dispatched again, there is a PUT and no third POST: the
  // form goes on with the agency found.
  expect(saves(app)).toEqual(['POST', 'POST', 'PUT', LOGO, COVER, ...PAPERS]);
});

it('never writes a registration over the agency that a manager had before', async () => {
  // This account manages an agency from the start, so having one doesn't prove that the lost
  // registration was stored. There must be no PUT, which would overwrite the older agency.
  const app = await fillIn(9);
  await loseAnswer(app, refusal(504));
  await act(() => app.store.dispatch(requestStoreAgency()));
  expect(saves(app)).toEqual(['POST', 'POST']);
});

it('sends only the rest after a lost connection', async () => {
  const app = await fillIn(3, 'offline');
  await press(SUBMIT);
  await eventually(() => expect(app.screens()).toContain('NoInternet'));
  await act(() => app.store.dispatch(callFailedHttpRequests()));
  await expectRegistered(app);
  // The cover appears twice, for the lost attempt and its repetition. Neither the registration nor
  // the logo is sent again.
  expect(saves(app)).toEqual(['POST', LOGO, COVER, COVER, ...PAPERS]);
});

it('does not close a form that was opened after the submit', async () => {
  const app = await fillIn(3);
  // Holds back the answer, so that the first form can be left and a second one opened while the
  // request is under way.
  const release = app.server.hold(CREATE);
  await press(SUBMIT);
  act(() => {
    app.store.dispatch(createNavigationGoBack());
    app.store.dispatch(createNavigateToStoreAgencyAction());
  });
  release();
  await eventually(() => expect(userOf(app).is_agent).toBe(true));
  // The late success still updates the user, but the new form has to stay open.
  expect(app.screens()).toEqual(['Home', 'CreateAgencyForm']);
});

it('tells a manager once that they have an agency already', async () => {
  const TEXT = 'شما دارای یک آژانس مشاور املاک هستید.';
  const app = await fillIn(9);
  await press(SUBMIT);
  await press(UNDERSTOOD);
  await screen.findByText(TEXT);
  await press(UNDERSTOOD);
  await eventually(() => expect(screen.queryByText(TEXT)).toBeNull());
  // Typing changes the form, which must not bring the message back. The text is added to the name
  // from fillIn, which shows that the refusal left the form as it was.
  await userEvent.type(await field('نام آژانس'), 'من');
  expect(screen.queryByText(TEXT)).toBeNull();
  expect(formOf(app).name).toBe('یاسمن');
});

async function edit(stored: Partial<StoredAgency> = {}) {
  const app = await signIn(8, { isFresh: true });
  // Changes the server's record before the profile is opened, so the app loads the changed agency.
  Object.assign(app.server.state.agencies.get(1)!, stored);
  app.store.dispatch(createViewAgencyAction(1));
  renderStack(app.store);
  await press('ویرایش');
  await field('نام آژانس');
  return app;
}

it('changes nothing but what was edited, and shows the result', async () => {
  const app = await edit();
  // A deep copy, so that later changes to the server's record can't alter what it is compared
  // with.
  const before = structuredClone(app.server.state.agencies.get(1)!);
  await userEvent.type(await field('نام آژانس'), ' نو');
  await press('حذف تصویر زمینه');
  await press(/من را نیز/, 'checkbox');
  await press(SUBMIT);
  // The notice about missing papers comes up here, and closing it starts the save.
  await screen.findByText(/^شما جواز کسب/);
  await press('بستن پنجره');
  await screen.findByText('درباره البرز نو');
  expect(app.screens()).toEqual(['Home', 'AgencyProfile']);
  // Removing the cover leads to one deletion, and the untouched pictures cause no calls.
  expect(saves(app)).toEqual(['PUT', 'DELETE /upload/cover-photo']);
  expect(app.server.state.agencies.get(1)).toEqual({ ...before, name: 'البرز نو', cover_photo_path: null });
  await eventually(() => expect(userOf(app).agent?.is_visible).toBe(false));
});

it('keeps the changes of an earlier edit that is still being saved', async () => {
  const app = await edit();
  const saved = () => app.server.state.agencies.get(1)!;
  // The first save is held, so the second edit begins before the server has the new name.
  const release = app.server.hold('PUT /api/agency/1', 1);
  await userEvent.type(await field('نام آژانس'), ' نو');
  await press(SUBMIT);
  await press(UNDERSTOOD);
  act(() => void app.store.dispatch(createNavigationGoBack()));

  await press('ویرایش');
  await userEvent.type(await field('درباره آژانس'), ' سلام');
  await press(SUBMIT);
  await press(UNDERSTOOD);
  release();
  await eventually(() => expect(saved().description).toMatch(/ سلام$/));
  // The second edit touched the description alone. Its save must not put the old name back.
  expect(saved().name).toBe('البرز نو');
});

it('asks for the place of an agency that has none', async () => {
  await edit({ location: null });
  await press(SUBMIT);
  await screen.findByText('لطفا موقعیت آژانس را انتخاب کنید');
});

async function openMap() {
  for (const text of ['افزودن آدرس آژانس', 'تهران', /^آرژانتین/]) await pressText(text);
  const confirm = (await screen.findByText('ثبت و ادامه')).closest('button')!;
  // Reports the region the map started with, without a drag before it. That must not count as
  // choosing a place.
  act(() => map.onRegionChangeComplete?.(map.initialRegion));
  // Returns a function because the button's state changes later; each call reads it afresh.
  return () => confirm.getAttribute('aria-disabled') !== 'true';
}

it('takes a new place only from a move of the map, and returns to the same form', async () => {
  const app = await edit();
  const { location } = formOf(app);
  let mayConfirm = await openMap();
  expect(mayConfirm()).toBe(false);
  await userEvent.click(screen.getAllByLabelText('بستن').at(-1)!);
  expect(app.screens()).toEqual(['Home', 'AgencyProfile', 'CreateAgencyForm']);
  // Compares by identity, so even an equal copy of the location would fail: closing the map must
  // leave it untouched.
  expect(formOf(app).location).toBe(location);

  mayConfirm = await openMap();
  const place = { ...map.initialRegion, latitude: map.initialRegion.latitude + 0.001 };
  // The drag is what sets this move apart from the first report in openMap.
  map.onDrag?.();
  map.onRegionChangeComplete?.(place);
  await eventually(() => expect(mayConfirm()).toBe(true));
  await userEvent.clear(screen.getByLabelText('جزئیات آدرس'));
  await pressText('ثبت و ادامه');
  await screen.findByText(NO_ADDRESS);
  await pressText(UNDERSTOOD);
  await userEvent.type(screen.getByLabelText('جزئیات آدرس'), 'یاس');
  // Confirms straight after the map has moved, when the delayed change may still be waiting.
  // CreateAgencyAddress flushes it on unmounting, so the last place has to reach the form.
  const last = { ...place, longitude: place.longitude + 0.001 };
  map.onRegionChange?.(last);
  await pressText('ثبت و ادامه');
  expect(app.screens().at(-1)).toBe('CreateAgencyForm');
  expect(formOf(app)).toMatchObject({ location: last, address: 'یاس' });

  mayConfirm = await openMap();
  // The place chosen before now lies in the first view of the map, so it can be confirmed without
  // another move.
  expect(mayConfirm()).toBe(true);
});
