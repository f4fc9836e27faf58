/*
 * Checks that the wizard's uploaded pictures and the server's files agree after uploads, removals
 * and changes of order, including calls that are delayed, refused or cut off. Each test dispatches
 * real thunks on the store of a signed-in session, then compares the entries in `newImages` with
 * the estate's `files` on the simulated marketplace. `app` is shared by the helpers and replaced
 * before each test, and home 501 is the one they all read. Faults and holds must be set up before
 * the call they are meant for, and a held upload has to be released before its promise is awaited.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Advertisement } from '../../advertisement/types';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { successLogoutAction } from '../../core/session/signOut';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply, refusal } from '../../testing/faults';
import { type Session, signIn, signInAs } from '../../testing/session';
import { createResetAdvertisementAction, resetImagesAction, setStoredHome } from '../actions';
import { addImages, chooseAsMainImage, deleteImage, removeAdvertisementImageByKey } from './actions';
import {
  changeImagesSequence,
  dropFailedPicture,
  orderWithMain,
  removeAdvertisementImagesRequest,
  settlePictures,
  storeAdvertisementImagesRequest,
} from './requests';

// Vitest hoists this mock above the imports, so the thunks get it too. It passes the field key and
// the file name on unchanged, which the test of free numbers reads back from the sent form.
vi.mock('../../platform/media/pictures', () => ({
  appendPicture: (form: FormData, key: string, _: unknown, name: string) =>
    form.append(key, new Blob([new Uint8Array([0xff, 0xd8])]), name),
}));

const ATTACH = /file\/attach$/;
let app: Session;
const estate = () => app.server.state.advertisements.get(501)!.estate;
const record = () => app.store.getState().advertisement.store;
const entries = () => record().newImages.images;
/**
 * Entries without an id, such as failed uploads, are skipped, so the result can be compared with
 * `storedIds` even when failed tiles stand between the stored pictures.
 */
const shownIds = () => entries().flatMap(({ id }) => id ?? []);
const storedIds = () => estate().files.map(({ id }) => id);
const states = () => entries().map(({ uri, status }) => `${uri} ${status}`);
const upload = (path: string) =>
  app.store.dispatch(storeAdvertisementImagesRequest(estate().id, { path, size: 2, mime: 'image/jpeg' }));

/** The marketplace handles the next call, but the app gets the result of `answer` instead of its answer. */
function onNextAnswer(answer: (said: Response) => Response | Promise<Response>) {
  // The original method is bound before the spy replaces it, so the call inside the mock still
  // reaches the marketplace. Its state has therefore already changed when `answer` delays,
  // replaces or rejects the result.
  const { app: marketplace } = app.server;
  const request = marketplace.request.bind(marketplace);
  vi.spyOn(marketplace, 'request').mockImplementationOnce(async (...call) => answer(await request(...call)));
}
const loseNextAnswer = () =>
  onNextAnswer(() => {
    throw new TypeError('Failed to fetch');
  });

beforeEach(async () => {
  app = await signIn(3);
  // With no files at the start, the ids and the main picture in a test come from its own uploads.
  estate().files = [];
  // `listedHome` compares this estate id with the one given to the thunks. Without a match,
  // `settlePictures` would stop before sending waiting pictures or a new order.
  app.store.dispatch(setStoredHome({ id: 501, estate: { id: estate().id } } as Advertisement));
});

it('makes the first picked picture the main one although the second reaches the server first', async () => {
  // The server stores b before a. Since b is answered while a is still uploading, `storedOrder`
  // becomes null, and the last upload to end sends the order a, b.
  const release = app.server.hold(ATTACH, 1);
  const first = upload('a');
  await upload('b');
  expect(states()).toEqual(['a upload', 'b done']);
  release();
  await first;
  expect(states()).toEqual(['a done', 'b done']);
  expect(estate().main_picture_id).toBe(entries()[0].id);
});

it('makes it the main one also when the two answers come in another order than the pictures were stored', async () => {
  const release = app.server.hold(ATTACH, 1);
  const first = upload('a');
  let answerSecond = () => {};
  onNextAnswer((said) => new Promise((resolve) => (answerSecond = () => resolve(said))));
  const second = upload('b');
  // Waiting until b is stored fixes the server's order as b, a before a is let through. The
  // answers then come as a, b. Appending the ids in that order would make a look like the main
  // picture already, and no new order would be sent.
  await eventually(() => expect(estate().files).toHaveLength(1));
  release();
  await eventually(() => expect(states()).toEqual(['a done', 'b upload']));
  answerSecond();
  await Promise.all([first, second]);
  expect(estate().files.map(({ id }) => id)).toEqual(entries().map(({ id }) => id));
});

it('makes the second the main one when the first finally fails', async () => {
  const releases = [app.server.hold(ATTACH, 1), app.server.hold(ATTACH, 1)];
  const [first, second] = [upload('a'), upload('b')];
  await upload('c');
  releases[1]();
  await second;
  app.server.fail(ATTACH, refusal(413));
  releases[0]();
  await first;
  // The failed a is passed over when the main picture is chosen, so the order b, c is sent. Its
  // success moves b to the front of the list, which leaves a in second place.
  expect(states()).toEqual(['b done', 'a fail', 'c done']);
  expect(estate().main_picture_id).toBe(entries()[0].id);
});

it.each<[string, Reply, string[]]>([
  ['a lost connection', 'offline', ['c fail']],
  ['a 500', refusal(500), ['c fail']],
  ['a lost answer', 'lost', [expect.stringMatching(/jpg done$/)]],
])(
  'keeps the picked order when the first arrives after the second, and the third ends with %s',
  async (_, reply, third) => {
    // The server holds b, a when c ends. The order is still unknown then, so a reread that finds
    // b, a keeps the list as picked, and `settlePictures` sends that order afterwards.
    const releaseFirst = app.server.hold(ATTACH, 1);
    const first = upload('a');
    await upload('b');
    const releaseThird = app.server.hold(ATTACH, 1);
    const failing = upload('c');
    releaseFirst();
    await first;
    app.server.fail(ATTACH, reply, 1);
    releaseThird();
    await failing;
    expect(states()).toEqual(['a done', 'b done', ...third]);
    expect(storedIds()).toEqual(shownIds());
  },
);

it.each<[string, Reply]>([
  ['a 500', refusal(500)],
  ['a 413', refusal(413)],
  ['a 422', refusal(422)],
  ['a lost connection', 'offline'],
  ['an answer that is not JSON', notJson],
  ['an answer without the file', { body: { latest_attached_files: [] } }],
])('fails in its own tile after %s', async (_, reply) => {
  app.server.fail(ATTACH, reply, 1);
  await Promise.all([upload('a'), upload('b')]);
  expect(states()).toEqual(['a fail', 'b done']);
  // Uploads and the rereads after them are quiet, so neither a message nor another screen may
  // appear.
  expect([app.message(), app.screens()]).toEqual([null, ['Home']]);
});

it('takes a free number after a removal', async () => {
  app.server.fail(ATTACH, refusal(500), 1);
  await Promise.all([upload('a'), upload('b')]);
  app.store.dispatch(removeAdvertisementImageByKey('images[1]'));
  // One entry is left, with key `images[2]`. Counting starts at its length plus one, which is 2
  // and taken, so the new picture gets 3.
  await upload('c.png');
  expect(entries()).toMatchObject([
    { key: 'images[2]', name: 'image_2.jpg' },
    { key: 'images[3]', name: 'image_3.png', id: estate().files[1].id },
  ]);
  expect(app.server.sent(ATTACH)[2].body.get('images[3]').name).toBe('image_3.png');
});

describe('a picture whose answer is lost', () => {
  const stored = ({ path }: { path: string }) => expect.stringMatching(`/${path} done$`);
  const drop = (key: string) => app.store.dispatch(dropFailedPicture(key));

  it('is replaced by the copy on the server, which can be removed', async () => {
    await upload('a');
    let breakOff = () => {};
    onNextAnswer(() => new Promise((_, reject) => (breakOff = () => reject(new TypeError('Failed to fetch')))));
    const lost = upload('b');
    await eventually(() => expect(estate().files).toHaveLength(2));
    // The answer for c comes while b is still open. No reread happens yet, because b could not be
    // told apart from a picture still being sent.
    await upload('c');
    expect(states()).toEqual(['a done', 'b upload', 'c done']);
    breakOff();
    await lost;
    expect(states()).toEqual(['a done', stored(estate().files[1]), 'c done']);
    await app.store.dispatch(removeAdvertisementImagesRequest(estate().id, entries()[1].id!));
    expect(states()).toEqual(['a done', 'c done']);
    expect(estate().files.map(({ id }) => id)).toEqual(entries().map(({ id }) => id));
  });

  it('is found later when a slow server stores it only after the first check', async () => {
    app.server.fail(ATTACH, 'offline', 1);
    await upload('a');
    expect(states()).toEqual(['a fail']);
    // The failed a keeps `mayBeStored`, so the reread after b finds file 77 as the one new picture
    // and puts it in the place of a.
    estate().files.push({ id: 77, path: 'late.jpg' });
    await upload('b');
    expect(states()).toEqual([stored({ path: 'late.jpg' }), 'b done']);
  });

  it('is removed from the server too, once that can be reached again', async () => {
    const reconnect = app.server.fail('GET /api/advertisement/501', refusal(500));
    loseNextAnswer();
    await upload('a');
    expect([states(), estate().files.length, app.message()]).toEqual([['a fail'], 1, null]);
    // The drop marks the entry as `remove`, but the reread fails and turns it back into `fail`.
    // This reread isn't quiet, unlike the one after the upload, hence the message.
    await drop('images[1]');
    expect([states(), app.message()]).toEqual([['a fail'], 'نشد']);
    reconnect();
    await drop('images[1]');
    expect([states(), estate().files]).toEqual([[], []]);
  });

  it.each<[string, () => unknown, string[]]>([
    ['leaves the server after the others are sent', () => {}, ['b done']],
    [
      'is not taken for another that fails',
      () => app.server.fail(ATTACH, 'offline', 1),
      ['b fail', expect.stringMatching(/jpg done$/)],
    ],
  ])('%s when it is dropped before that', async (_, prepare, expected) => {
    const reconnect = app.server.fail('GET /api/advertisement/501', refusal(500));
    loseNextAnswer();
    await upload('a');
    const release = app.server.hold(ATTACH, 1);
    const next = upload('b');
    reconnect();
    await drop('images[1]');
    // The drop returns without reading anything because b is being sent. The mark `remove` stays
    // until b ends. If b succeeds, the one new file must be a, and it is removed. If b fails too,
    // one new file faces two unanswered uploads, so it is listed and kept.
    expect(states()).toEqual(['a remove', 'b upload']);
    prepare();
    release();
    await next;
    expect(states()).toEqual(expected);
    expect(storedIds()).toEqual(shownIds());
  });

  it('is listed beside the failed uploads when it is unknown which of them it is', async () => {
    loseNextAnswer();
    const lost = upload('a');
    app.server.fail(ATTACH, 'offline', 1);
    await Promise.all([lost, upload('b')]);
    expect(states()).toEqual(['a fail', 'b fail', stored(estate().files[0])]);
    // The stored copy already has its own tile, so this reread finds nothing new. Only the tile of
    // a goes, and the copy stays on the server, as it may be b.
    await drop('images[1]');
    expect(states()).toEqual(['b fail', stored(estate().files[0])]);
  });
});

it('sends each picture once after the next sign-in when the sign-in expires during the uploads', async () => {
  app.server.fail(ATTACH, refusal(401), 3);
  await Promise.all(['a', 'b', 'c'].map(upload));
  expect(states()).toEqual(['a fail', 'b fail', 'c fail']);
  await signInAs(3, app);
  // Each repeated upload settles the list again when it ends, and the last of them compares the
  // main picture with the server's.
  await app.store.dispatch(settlePictures(estate().id));
  expect(states()).toEqual(['a done', 'b done', 'c done']);
  expect(estate().files.map(({ id }) => id)).toEqual(entries().map(({ id }) => id));
});

it.each([
  ['a removal', () => removeAdvertisementImagesRequest(estate().id, entries()[0].id!), ['b done', 'c done']],
  [
    'a choice of the main picture',
    () => changeImagesSequence(estate().id, orderWithMain(entries(), 2)),
    ['c done', 'b done', 'a done'],
  ],
])('shows the result of %s whose answer is unreadable', async (_, call, expected) => {
  for (const path of 'abc') await upload(path);
  // The marketplace has carried out the change, so only a reread can show it. For the main picture
  // that gives the server's swapped order c, b, a, not the c, a, b that a readable success would
  // leave.
  onNextAnswer(() => new Response('<html></html>'));
  await app.store.dispatch(call());
  expect(states()).toEqual(expected);
  expect(estate().files.map(({ id }) => id)).toEqual(entries().map(({ id }) => id));
});

it('shows that a removal has arrived although the connection was lost and the retry is refused', async () => {
  for (const path of 'ab') await upload(path);
  app.server.fail(/file\/remove$/, 'lost', 1);
  await app.store.dispatch(removeAdvertisementImagesRequest(estate().id, entries()[0].id!));
  // A 404 alone raises no doubt and would set a listed entry back to `done`. The doubt from the
  // lost connection has to bring the reread that drops the picture.
  app.server.fail(/file\/remove$/, refusal(404), 1);
  await app.store.dispatch(callFailedHttpRequests());
  expect(states()).toEqual(['b done']);
});

it('no longer shows a picture whose removal was answered only after the sign-in had expired', async () => {
  for (const path of 'ab') await upload(path);
  let answer = () => {};
  onNextAnswer((said) => new Promise((resolve) => (answer = () => resolve(said))));
  const removing = app.store.dispatch(removeAdvertisementImagesRequest(estate().id, entries()[0].id!));
  // The server must have removed the file before the sign-out. Without a user nothing can be
  // reread, so a doubt lasts until `settlePictures` runs after the next sign-in.
  await eventually(() => expect(estate().files).toHaveLength(1));
  app.store.dispatch(successLogoutAction({ staysOnScreen: true }));
  answer();
  await removing;
  await signInAs(3, app);
  await app.store.dispatch(settlePictures(estate().id));
  expect(states()).toEqual(['b done']);
});

it('ignores a late answer about a picture whose key the next home uses again', async () => {
  app.server.fail(ATTACH, refusal(500), 1);
  const old = upload('old');
  app.store.dispatch(resetImagesAction());
  const release = app.server.hold(ATTACH);
  // Both pictures get the key `images[1]`, so the late failure is told apart by its `uri` as well.
  // This upload is held, and awaiting it here would block the test.
  void upload('new');
  await old;
  expect(states()).toEqual(['new upload']);
  release();
  await eventually(() => expect(states()).toEqual(['new done']));
});

it('swaps the new main picture with the first on the server, but only moves it to the front on screen', async () => {
  for (const path of 'abcd') await upload(path);
  const [a, b, c, d] = entries().map(({ id }) => id);
  const chooseThird = () => app.store.dispatch(changeImagesSequence(estate().id, orderWithMain(entries(), 2)));

  app.server.fail(/update-sequence$/, refusal(500), 1);
  await chooseThird();
  expect([entries()[0].id, record().newImages.imageSequenceIsFetching]).toEqual([a, false]);

  await chooseThird();
  // Places 0 and 2 are swapped in the order sent, while the reducer only moves c in front of a, b,
  // d.
  expect(estate().files.map(({ id }) => id)).toEqual([c, b, a, d]);
  expect(entries().map(({ id }) => id)).toEqual([c, a, b, d]);
});

it('sends the order after a removal only if the server would have another main picture', async () => {
  for (const path of 'abcde') await upload(path);
  const removeMain = () => app.store.dispatch(removeAdvertisementImagesRequest(estate().id, entries()[0].id!));
  // The server's order is now b, c, d, e and b also leads the list, so nothing needs sending.
  await removeMain();
  expect(app.server.sent(/update-sequence$/)).toEqual([]);

  await app.store.dispatch(changeImagesSequence(estate().id, orderWithMain(entries(), 2)));
  // Choosing d left d, b, c, e on screen but d, c, b, e on the server. Without d the server would
  // lead with c, so the order b, c, e is sent.
  await removeMain();
  expect(states()).toEqual(['b done', 'c done', 'e done']);
  expect(estate().main_picture_id).toBe(entries()[0].id);
});

it('puts a picture back when its removal fails', async () => {
  await upload('a');
  const remove = () => app.store.dispatch(removeAdvertisementImagesRequest(estate().id, entries()[0].id!));
  app.server.fail(/file\/remove$/, refusal(500), 1);
  const failing = remove();
  expect(states()).toEqual(['a remove']);
  await failing;
  expect([states(), app.message()]).toEqual([['a done'], 'نشد']);
  await remove();
  expect([entries(), estate().files]).toEqual([[], []]);
});

it('keeps separate lists of picked and uploaded pictures, each with its own reset', async () => {
  const { dispatch } = app.store;
  dispatch(addImages([...'abc'].map((path) => ({ path, size: 1 }))));
  // Choosing c swaps it with a, giving c, b, a, and deleting b leaves c, a. The unknown path x has
  // place -1, which must be ignored: `splice(-1, 1)` would delete the last picture.
  for (const action of [chooseAsMainImage('c'), chooseAsMainImage('x'), deleteImage('b'), deleteImage('x')])
    dispatch(action);
  dispatch(resetImagesAction());
  expect(record().images.images).toMatchObject([{ path: 'c' }, { path: 'a' }]);
  await upload('a');
  dispatch(createResetAdvertisementAction());
  expect([record().images.images, states()]).toEqual([[], ['a done']]);
});
