/*
 * Opens editing screens on top of each other in the running app, with a test server behind it, and
 * checks that one form neither loses its values to another nor takes them over. Each test starts
 * with `open`, which sets the shared `app` that the other helpers read. Actions then build the
 * stack, and going back uncovers a lower form, whose fields, store state or sent calls show whose
 * values it holds.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { shownAdvertisement } from '../advertisement/reducer';
import { advertisementShowRequest } from '../advertisement/requests';
import { createSetSelectedRegionsMaster } from '../agent/form/actions';
import { callFailedHttpRequests } from '../core/http/mainLayer';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import { successLogoutAction } from '../core/session/signOut';
import type { Action } from '../core/store/actions';
import type { Dispatch, Thunk } from '../core/store/store';
import { choosePictures } from '../platform/media/pictures';
import { defaultRegion } from '../reference/places/region';
import { eventually } from '../testing/eventually';
import { anyCall } from '../testing/marketplace';
import { press, pressText, renderStack } from '../testing/screens';
import { type Session, signIn } from '../testing/session';
import * as changes from '../wizard/record/changes';
import { changeTotalPrice, createChangeAreaAction } from '../wizard/record/prices';
import {
  createUpdateAdvertisementAction,
  navigateToSeventhStep,
  navigateToSixthStep,
  startAdvertisement,
} from '../wizard/start';
import { handleOpenURL } from './links';

// Without a factory the exports are mocked automatically, so `choosePictures` yields no pictures
// until `addPicture` gives it a result.
vi.mock('../platform/media/pictures');
vi.mock('../platform/map/Map', () => ({ MapView: () => null }));
vi.mock('../kit/pictures/Animation', () => ({ Animation: () => null }));

const NEXT = 'ثبت و ادامه';
let app: Session;

/**
 * Each step has an `act` of its own, so the screens have rendered its result before the next one
 * is dispatched. If a thunk returns a promise, that is awaited too.
 */
async function run(...steps: (Action | Thunk<unknown>)[]) {
  for (const step of steps) await act(async () => (app.store.dispatch as Dispatch)(step));
}
const goBack = (screens: number) => run(...Array.from({ length: screens }, () => createNavigationGoBack()));
/**
 * Followed as an ordinary link, not as a push, because pushes don't open agents or agencies.
 */
const follow = (path: string) => run(handleOpenURL(`https://varno.example/fa/${path}`));
/** The field with this name on every screen of the stack, from the bottom, also on covered ones. */
const fields = (name: string | RegExp) => screen.findAllByLabelText<HTMLInputElement>(name);
const values = async (name: string | RegExp) => (await fields(name)).map(({ value }) => value);
/**
 * Changes the last match, which belongs to the highest screen that has the field. The top screen
 * must have rendered its field by then, or a covered one is changed.
 */
const type = async (name: string | RegExp, value: string) =>
  fireEvent.change((await fields(name)).at(-1)!, { target: { value } });
/**
 * The server's own record, not a copy in the store, so changing it changes what the server holds.
 */
const stored = (id: number) => app.server.state.advertisements.get(id)!;
const pictures = () => app.store.getState().advertisement.store.newImages.images;

async function open(account: number) {
  app = await signIn(account, { isFresh: true });
  renderStack(app.store);
}

/**
 * Adds two screens: the page of the home and the step above it. So `goBack(1)` ends on the page,
 * and `goBack(2)` on what was open before. The second `run` can't be merged into the first, since
 * its argument is read from the store after the home has loaded.
 */
async function edit(id: number, openStep: typeof navigateToSixthStep) {
  await run(advertisementShowRequest(id));
  await run(openStep(shownAdvertisement(app.store.getState())!));
}

beforeEach(() => void vi.clearAllMocks());

/**
 * Fills in a new home by actions instead of passing through the earlier steps. The area of 85 and
 * the price of 1e9 are what the first test looks for in the published home.
 */
const writeFlat = () =>
  run(
    startAdvertisement(),
    changes.createChangeAdvertisementTypeIdAction(1),
    changes.createChangeEstateTypeIdAction(1),
    changes.createChangeApplicationIdsAction([{ id: 1 }]),
    changes.createChangeEstateLocationAction({ latitude: 35.79, longitude: 51.43 }),
    createChangeAreaAction(85),
    changeTotalPrice(1e9),
    createNavigate('AddAdvertisementSixthStep'),
  );

/**
 * Needs the pictures step on top. The upload gets a prepared answer with id 7, so the server
 * doesn't add the picture to its own record of the home.
 */
async function addPicture() {
  app.server.fail(/file\/attach$/, { body: { latest_attached_files: [{ id: 7 }] } });
  const prepare = async () => ({ path: 'a', size: 1, mime: 'image/jpeg', width: 1, height: 1 });
  vi.mocked(choosePictures).mockResolvedValue([{ prepare }]);
  await press('افزودن عکس');
  await press('انتخاب عکس از گالری');
}

it.each([
  ['saved', () => pressText(NEXT)],
  ['left', () => goBack(1)],
])('a new home is kept while the edit of another above it is %s, and is then published', async (_, end) => {
  await open(3);
  await writeFlat();
  await edit(502, navigateToSixthStep);
  await type(/^متراژ/, '321');
  expect(await values(/^متراژ/)).toEqual(['85', '321']);
  await end();
  // Saving takes a while. Going back before the step has closed would close the wrong screen.
  await eventually(() => expect(app.screens().at(-1)).toBe('ManageAdvertisementProfile'));
  await goBack(1);

  await pressText(NEXT);
  await screen.findByText('آپلود تصاویر ملک');
  // Matching an array also checks its length: one home is published, with the 85 of the lower form
  // and not the 321 typed above it.
  expect(app.server.sent('POST /api/advertisement').map(({ body }) => body)).toMatchObject([
    { id: null, estate: { area: 85 }, sale: { total_price: 1e9 } },
  ]);
});

it('an edit shows the price that another edit above it has saved for the same home', async () => {
  await open(3);
  for (const _ of ['the first', 'the second']) await edit(505, navigateToSixthStep);
  await type(/^قیمت فروش کل/, '50000000000');
  await pressText(NEXT);
  await eventually(() => expect(app.screens().at(-1)).toBe('ManageAdvertisementProfile'));
  // The upper step has closed, so the one field left is that of the lower edit, where nothing was
  // typed.
  expect(await values(/^قیمت فروش کل/)).toEqual(['50,000,000,000']);
});

it("a home's pictures are not mixed with those of another one above it, even during an upload", async () => {
  await open(3);
  const ids = (id: number) => stored(id).estate.files.map((file) => file.id);
  // Read before anything changes, to compare with later. The first picture is the main one, which
  // is deleted at the end.
  const [[main, ...rest], others] = [ids(501), ids(502)];
  await edit(501, navigateToSeventhStep);
  // Keeps the upload unanswered until `release`, so that home 502 can be opened meanwhile. It has
  // to be set before `addPicture` starts the upload.
  const release = app.server.hold(/file\/attach$/);
  await addPicture();
  await eventually(() => expect(pictures().at(-1)?.status).toBe('upload'));

  await edit(502, navigateToSeventhStep);
  await act(async () => release());
  expect(pictures().map(({ id }) => id)).toEqual(others);
  await goBack(2);
  await eventually(() => expect(pictures().map(({ id }) => id)).toEqual([main, ...rest, 7]));
  await press('حذف تصویر اصلی');
  // Picture 7 is not among the rest, since its prepared answer never reached the server's record.
  await eventually(() => expect([ids(501), ids(502)]).toEqual([rest, others]));
});

it("a home's pictures include the one that another edit above has added", async () => {
  await open(3);
  for (const _ of ['the first', 'the second']) await edit(501, navigateToSeventhStep);
  await addPicture();
  await eventually(() => expect(pictures().at(-1)).toMatchObject({ id: 7, status: 'done' }));
  // Done by hand, as the prepared answer leaves the record unchanged, and before going back, so
  // that a list loaded from then on has the picture.
  stored(501).estate.files.push({ id: 7, path: 'added.jpg' });
  await goBack(2);
  await eventually(() => expect(pictures().at(-1)?.id).toBe(7));
});

it("a new home's pictures are uploaded to it, even if the same retry has opened another home", async () => {
  await open(3);
  await writeFlat();
  // Both the publishing and the opening of home 502 fail while offline, so the one retry below
  // repeats them together.
  const reconnect = app.server.fail(anyCall, 'offline');
  await pressText(NEXT);
  await follow('listing/502');
  reconnect();
  await run(callFailedHttpRequests());
  await goBack(1);
  await addPicture();
  // A Map keeps the order of insertion, so the last home is the one just published. Uploads go to
  // the id of its estate, not to that of the advertisement.
  const { estate } = [...app.server.state.advertisements.values()].at(-1)!;
  await eventually(() =>
    expect(app.server.sent(/file\/attach$/)).toMatchObject([{ call: `POST /api/estate/${estate.id}/file/attach` }]),
  );
});

it('the second tap of a double tap that publishes does not press the button of the pictures step', async () => {
  await open(3);
  await writeFlat();
  await pressText(NEXT);
  // A `detail` of 2 is how the browser marks the second click of a double click.
  fireEvent.click(await screen.findByText('ثبت آگهی بدون تصویر'), { detail: 2 });
  expect(app.screens().at(-1)).toBe('AdvertisementSeventhStep');
});

it('the first step of a new home has no values of the home that was edited last', async () => {
  await open(3);
  await edit(502, navigateToSixthStep);
  await goBack(1);
  await run(createUpdateAdvertisementAction(shownAdvertisement(app.store.getState())!));
  expect(app.screens().at(-1)).toBe('AddAdvertisementSecondStep');
  expect(app.store.getState().advertisement.store.advertisement.id).toBeNull();
});

async function editAgency() {
  await follow('agency/1');
  await press('ویرایش');
}

it('the form of an agency is kept under a second one, and a sign-out clears both', async () => {
  await open(8);
  await editAgency();
  await type('نام آژانس', 'یاس');
  await editAgency();
  // The upper form starts with the stored name, because the one typed below has not been saved.
  expect(await values('نام آژانس')).toEqual(['یاس', 'البرز']);
  await goBack(2);
  expect(await values('نام آژانس')).toEqual(['یاس']);

  await editAgency();
  await run(successLogoutAction({ staysOnScreen: true }));
  // Searches the form in use and the kept drafts as text, so a name left at any depth is found.
  expect(JSON.stringify([app.store.getState().agency.create, app.store.getState().drafts])).not.toMatch(/یاس|البرز/);
});

it("the regions in an agent's form are kept under a second one", async () => {
  await open(5);
  const editProfile = async () => {
    await follow(`agent/${app.store.getState().auth.user!.agent!.id}`);
    await press('ویرایش');
    await press('ویرایش مشخصات شغلی');
  };
  await editProfile();
  await run(createSetSelectedRegionsMaster([{ ...defaultRegion, name: 'باغ یاس' }]));
  await editProfile();
  // Text is also found on covered screens. The single match is the first form's, so the second one
  // has not taken over its region.
  expect(await screen.findAllByText(/باغ یاس/)).toHaveLength(1);
  await goBack(2);
  // Unlike the search by text, a search by role skips hidden screens, so this succeeds once the
  // first form is uncovered.
  await screen.findByRole('button', { name: /باغ یاس/ });
});
