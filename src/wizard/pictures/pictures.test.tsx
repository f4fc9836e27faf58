/*
 * Runs the pictures step against a fake server whose answers can be held back, refused or
 * replaced. `open` shows the step for a home that has just been stored, `edit` for one that is
 * being changed. Pictures come from a mocked picker, and `pick` presses the same buttons as a user
 * would. Many tests turn on order: they hold an answer, act in the meantime, release it, and then
 * compare the store, the open screens and the server's data.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { sendMyAdvertisementsFetchRequest } from '../../advertisement/lists/requests';
import { shownAdvertisement } from '../../advertisement/reducer';
import { advertisementShowRequest } from '../../advertisement/requests';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { setFetchUserReturnKey } from '../../core/store/values';
import { choosePictures } from '../../platform/media/pictures';
import { onBackButton } from '../../platform/shell/backButton';
import { eventually } from '../../testing/eventually';
import { refusal } from '../../testing/faults';
import { openScreen, press } from '../../testing/screens';
import { type Session, signIn, signInAs } from '../../testing/session';
import { setPart, setStoredHome, storeAdvertisementTypes } from '../actions';
import { defaultParts } from '../record/parts';
import { navigateToSeventhStep } from '../start';
import ChooseAdvertisementPicturesComponent from './ChooseAdvertisementPicturesComponent';

vi.mock('../../platform/media/pictures');
// The mock records the handler that the app registers, so that `holdsBack` can call it. It returns
// an empty function in place of the one that unsubscribes.
vi.mock('../../platform/shell/backButton', () => ({ onBackButton: vi.fn(() => () => {}) }));

/**
 * Fits the upload address of whichever estate, so a test that cares about the estate must check
 * the full path.
 */
const ATTACH = /file\/attach$/;
let app: Session;
const shown = () => shownAdvertisement(app.store.getState())!;
const show = (id: number) => act(() => app.store.dispatch(advertisementShowRequest(id, false)));
const entries = () => app.store.getState().advertisement.store.newImages.images;
const open = () => openScreen(app.store, 'AdvertisementSeventhStep', <ChooseAdvertisementPicturesComponent />);
/**
 * Calls the first handler registered since the mocks were cleared; true means that the press is
 * held back. As the same handler is asked again after changes, it has to judge by the current
 * state.
 */
const holdsBack = () => vi.mocked(onBackButton).mock.calls[0][0]();

/** `before` may delay the preparation of a picture. */
async function pick(count: number, before: (place: number) => unknown = () => {}) {
  const prepare = async (place: number) => {
    await before(place);
    return { path: `${place}`, size: 1, mime: 'image/jpeg', width: 1, height: 1 };
  };
  // Every picture gets its own `prepare`, bound to its place. The paths are therefore '0', '1' and
  // so on, and each preparation can end at a different time.
  vi.mocked(choosePictures).mockResolvedValue(Array.from({ length: count }, (_, n) => ({ prepare: () => prepare(n) })));
  await press('افزودن عکس');
  await press('انتخاب عکس از گالری');
}

async function edit() {
  // Fills the list of pictures from the shown home. The step must not be drawn before, because it
  // remembers the list it starts with.
  await app.store.dispatch(navigateToSeventhStep(shown()));
  open();
}

beforeEach(async () => {
  // Drops the recorded calls but keeps the implementation given to `vi.fn`. Without this,
  // `holdsBack` would ask a handler of an earlier test.
  vi.clearAllMocks();
  app = await signIn(3);
  await show(501);
  // The step takes the home's ids from `storedHome`; without one it sends nothing.
  app.store.dispatch(setStoredHome(shown()));
});

it('uploads as many pictures as allowed to its own home, and can be finished only after the uploads', async () => {
  const { estate } = shown();
  app.store.dispatch(setPart.advertisement({ ...defaultParts.advertisement, max_number_of_pictures: 2 }));
  open();
  // Another home is now on show. The uploads must still go to the estate of 501, and finishing
  // must put 501 back on show.
  await show(502);
  const release = app.server.hold(ATTACH);
  // The two rules work in turn: the first upload is refused once with 413, and later ones are
  // answered with id 7.
  app.server.fail(ATTACH, refusal(413), 1);
  app.server.fail(ATTACH, { body: { latest_attached_files: [{ id: 7 }] } });
  // One more than the limit of 2, so the third is left out and the message about the limit
  // appears.
  await pick(3);
  await screen.findByText(/۲ عدد/);
  await press('متوجه شدم');
  screen.getByText('2/2');
  expect(screen.queryByRole('button', { name: 'افزودن عکس' })).toBeNull();
  expect(app.server.sent(`POST /api/estate/${estate.id}/file/attach`)).toHaveLength(2);
  // Both uploads are still held, so the step can't be finished yet.
  expect(screen.getByRole('button', { name: 'ثبت و ادامه' }).getAttribute('aria-disabled')).toBe('true');

  release();
  // Removes the tile of the refused upload. The stored picture is then the main one, as the label
  // of its cross shows.
  await press('حذف تصویر');
  await screen.findByRole('button', { name: 'حذف تصویر اصلی' });
  await press('ثبت و ادامه');
  expect([app.screens(), shown().id]).toEqual([['Home', 'AdvertisementEighthStep'], 501]);
});

it('can neither finish nor pick while pictures are prepared, and shows each as soon as it is ready', async () => {
  open();
  const ready: (() => void)[] = [];
  // Collects the functions that end each preparation, so the test can let the pictures become
  // ready one by one.
  await pick(2, () => new Promise<void>((resolve) => ready.push(resolve)));
  expect(screen.getByRole('button', { name: 'ثبت آگهی بدون تصویر' }).getAttribute('aria-disabled')).toBe('true');

  ready[0]();
  // The limit comes before the count: one of 25.
  await screen.findByText('25/1');
  await waitFor(() => expect(screen.queryByText('انتخاب عکس از گالری')).toBeNull());
  // The second picture is still being prepared, so this press must not open the picker.
  await press('افزودن عکس');
  expect(screen.queryByText('انتخاب عکس از گالری')).toBeNull();

  ready[1]();
  await screen.findByText('25/2');
  await press('ثبت و ادامه');
  expect(app.screens()).toEqual(['Home', 'AdvertisementEighthStep']);
});

// A new home is already stored at this point. Under the sign-in screen the handler has to let go,
// or the user couldn't leave that screen.
it('blocks the back button for a new home, but not while another screen is on top', () => {
  open();
  expect(holdsBack()).toBe(true);
  act(() => void app.store.dispatch(createNavigate('QuickLogin')));
  expect(holdsBack()).toBe(false);
});

it('blocks the back button for an edit while pictures are prepared, which would otherwise be lost', async () => {
  await edit();
  let ready = () => {};
  await pick(1, () => new Promise<void>((resolve) => (ready = resolve)));
  expect(holdsBack()).toBe(true);
  // Once the only picture is prepared, it has been handed over for upload, and going back no
  // longer loses it.
  await act(async () => ready());
  expect(holdsBack()).toBe(false);
});

/**
 * Signs in through the prompt on top. Its key is stored first as the return key, and callers then
 * expect the pictures step to be on top again.
 */
async function signInAgain() {
  const prompt = app.store.getState().nav.routes.at(-1)!;
  expect(prompt.routeName).toBe('QuickLogin');
  app.store.dispatch(setFetchUserReturnKey(prompt.key));
  await act(() => signInAs(3, app));
}

// Both kinds of step are run, as an edit may start with pictures. `earlier` counts those, and
// `slice(earlier)` leaves only the picked ones.
it.each([
  ['a new home', open],
  ['an edit', edit],
])('keeps the pictures of %s when the sign-in expires, and sends them after the next one', async (_, start) => {
  await start();
  const earlier = entries().length;
  // The first upload gets the 401 that ends the session. The three answers after it are used up in
  // order, so the ids 11, 12 and 13 also prove the order of sending.
  app.server.fail(ATTACH, refusal(401), 1);
  for (const id of [11, 12, 13]) app.server.fail(ATTACH, { body: { latest_attached_files: [{ id }] } }, 1);
  const isSignedOut = () => eventually(() => expect(app.store.getState().auth.user).toBeNull());
  // Place 0 is falsy, so the first picture is ready at once and meets the 401. The others wait
  // until the user is signed out, which covers pictures that become ready without a session.
  await pick(3, (place) => place && isSignedOut());
  const failed = { status: 'fail' };
  await eventually(() => expect(entries().slice(earlier)).toMatchObject([failed, failed, failed]));
  await signInAgain();
  await eventually(() => expect(entries().slice(earlier)).toMatchObject([{ id: 11 }, { id: 12 }, { id: 13 }]));
  expect(app.screens()).toEqual(['Home', 'AdvertisementSeventhStep']);
});

it('checks whether the server has a picture that seems to have failed before another is picked', async () => {
  open();
  // An upload without an answer leaves open whether the server has the picture, so the list must
  // be read again before the next pick.
  app.server.fail(ATTACH, 'offline');
  // That reading fails as well for now, so the picker has to stay closed.
  const reconnect = app.server.fail('GET /api/advertisement/501', refusal(500));
  await pick(1);
  await screen.findByText('خطا در آپلود تصویر');
  await press('افزودن عکس');
  await eventually(() => expect(app.message()).toBe('نشد'));
  expect(screen.queryByText('انتخاب عکس از گالری')).toBeNull();

  reconnect();
  // Acts as if the upload had arrived although its answer was lost. The next reading finds file
  // 77, and the failed tile gives way to a stored one.
  app.server.state.advertisements.get(501)!.estate.files.push({ id: 77, path: 'arrived.jpg' });
  await press('افزودن عکس');
  await screen.findByText('انتخاب عکس از گالری');
  expect(screen.queryByText('خطا در آپلود تصویر')).toBeNull();
  expect(entries().at(-1)).toMatchObject({ id: 77, status: 'done' });
});

// The session is lost twice. The first prompt comes from adding a picture and leads back to the
// step; the second comes from the finishing button, and only then does signing in end the wizard.
it('stays open when the sign-in expires, and finishes after the next one only if the user wanted to', async () => {
  open();
  const expire = async () => {
    app.server.fail(ATTACH, refusal(401), 1);
    await pick(1);
    // Takes the failed picture out of the list. Otherwise it would be sent after the sign-in, and
    // the button would not offer to finish without a picture.
    await press('حذف تصویر');
  };
  await expire();
  await press('افزودن عکس');
  await signInAgain();
  expect(app.screens()).toEqual(['Home', 'AdvertisementSeventhStep']);

  await expire();
  await press('ثبت آگهی بدون تصویر');
  await signInAgain();
  expect([app.screens(), shown().id]).toEqual([['Home', 'AdvertisementEighthStep'], 501]);
});

it("changes the main picture of a stored home, also on its owner's page", async () => {
  const third = shown().estate.files[2];
  await edit();
  expect(holdsBack()).toBe(false);
  screen.getByRole('button', { name: 'ثبت نهایی' });
  await press('تغییر تصویر اصلی');
  // While the main picture is being chosen, the tiles have no crosses.
  expect(screen.queryByRole('button', { name: /^حذف/ })).toBeNull();
  const release = app.server.hold(/update-sequence$/);
  // The first of these clicks chooses the third picture. Its request is held, so the later clicks
  // are ignored, and finishing doesn't send the order either: one request in total.
  for (const button of screen.getAllByRole('button', { name: 'انتخاب' }).slice(1)) act(() => button.click());
  await press('ثبت نهایی');
  release();
  // The owner's page is refreshed after the held call has ended, although the step has closed by
  // then.
  await eventually(() => expect(shown().estate.files[0]).toEqual(third));
  expect([app.screens(), app.server.sent(/update-sequence$/).length]).toEqual([['Home'], 1]);
});

it('sends the order of parallel uploads again at the end if it was refused before', async () => {
  const { estate } = app.server.state.advertisements.get(501)!;
  estate.files = [];
  await show(501);
  await edit();
  app.server.fail(ATTACH, {
    // A getter, because the file must be stored when an answer is made, not when the rule is set.
    // The ids follow the order of arrival: 91, then 92.
    get body() {
      estate.files.push({ id: 91 + estate.files.length, path: 'new.jpg' });
      return { latest_attached_files: estate.files.slice(-1) };
    },
  });
  // Holds one upload so that the other is stored before it. The order on the server then differs
  // from the list, which makes a sequence request necessary.
  const release = app.server.hold(ATTACH, 1);
  // Refuses that first sequence request; finishing the step has to send the order again.
  app.server.fail(/update-sequence$/, refusal(500), 1);
  await pick(2);
  await eventually(() => expect(estate.files).toHaveLength(1));
  release();
  await eventually(() => expect(app.message()).toBe('نشد'));
  // Read before finishing, since this picture must end up as the main one on the server and as the
  // first on the page.
  const [first] = entries();
  await press('ثبت و ادامه');
  await eventually(() => expect([estate.main_picture_id, shown().estate.files[0].id]).toEqual([first.id, first.id]));
});

it("shows a removal on the owner's page also when the step is left by going back", async () => {
  const [, ...rest] = shown().estate.files;
  await edit();
  await press('حذف تصویر اصلی');
  // Goes back without the finishing button, so the refresh has to come from the unmounting of the
  // step.
  act(() => void app.store.dispatch(createNavigationGoBack()));
  await eventually(() => expect(shown().estate.files).toEqual(rest));
});

it('opens again only when what was picked before has been sent, and shows that too', async () => {
  const { files } = app.server.state.advertisements.get(501)!.estate;
  await edit();
  const release = app.server.hold(ATTACH);
  // File 78 reaches the server's data only when the held answer is released, so a home read before
  // that lacks it.
  app.server.fail(ATTACH, {
    get body() {
      files.push({ id: 78, path: 'slow.jpg' });
      return { latest_attached_files: files.slice(-1) };
    },
  });
  await pick(1);
  act(() => void app.store.dispatch(createNavigationGoBack()));
  // Not awaited here: it can't end while the upload is held.
  const opening = app.store.dispatch(navigateToSeventhStep(shown()));
  // In this time the home could have been read too early.
  await act(() => app.store.dispatch(sendMyAdvertisementsFetchRequest()));
  release();
  await act(() => opening);
  expect(entries().at(-1)).toMatchObject({ id: 78, status: 'done' });
  expect(app.screens().at(-1)).toBe('AdvertisementSeventhStep');
});

it('reports an upload that fails after the user has gone back', async () => {
  await edit();
  const release = app.server.hold(ATTACH);
  // A refusal with an answer, while the session goes on. The step has closed, so a message
  // replaces the failed tile.
  app.server.fail(ATTACH, refusal(413), 1);
  await pick(1);
  await screen.findByLabelText('در حال ارسال');
  act(() => void app.store.dispatch(createNavigationGoBack()));
  release();
  await eventually(() => expect(app.message()).toBe('خطا در آپلود تصویر'));
});

it('shows a message when the quota is used up, and clears the failure', async () => {
  open();
  const error = { status: 403, data: {}, config: { url: '' } };
  // Puts the refusal straight into the store, without a request. The modal copies it into its own
  // state before clearing it, so the text stays although the failure is gone.
  act(() => void app.store.dispatch(storeAdvertisementTypes.failure(error)));
  // The pattern allows no blank within the number, which would put its parts in the wrong order in
  // this sentence.
  await screen.findByText(/پشتیبانی به شماره ۰۲۱۰+ تماس بگیرید/);
  expect(app.store.getState().advertisement.view.advertisement).toBeNull();
});
