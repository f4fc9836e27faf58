/*
 * Runs the wizard's two save thunks through a signed-in session against a test server, and checks
 * what reached the server, what it stored, and which screens and message the user is left with.
 * The publishing tests start from a flat that is written into the record, the editing tests from a
 * home that the server already has. Many of them hold, lose or refuse an answer and act in
 * between, since the thunks decide by the draft on top and by the earlier tries in the record. The
 * server's state is live: tests read it, and also change it directly to set up a case.
 */
import { describe, expect, it, test, vi } from 'vitest';
import type { StoredAdvertisement } from '../../../server/state';
import { shownAdvertisement } from '../../advertisement/reducer';
import { advertisementShowRequest } from '../../advertisement/requests';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { NO_ANSWER } from '../../core/http/request';
import { createNavigate, createNavigationGoBack, goBackToTabs } from '../../core/navigation/actions';
import { successLogoutAction } from '../../core/session/signOut';
import type { Action } from '../../core/store/actions';
import type { Dispatch, Thunk } from '../../core/store/store';
import { TIME_LIMIT } from '../../platform/timeLimit';
import { ApplicationCatalogue } from '../../reference/estates/applications';
import { notJson, type Reply, refusal } from '../../testing/faults';
import { type Session, signIn, signInAs } from '../../testing/session';
import { createResetAdvertisementAction } from '../actions';
import { navigateToSixthStep, startAdvertisement } from '../start';
import * as changes from './changes';
import { chooseEstateType } from './estateType';
import { changeTotalPrice, createChangeAreaAction } from './prices';
import { requestUpdateAdvertisement, storeAdvertisementDataRequest } from './requests';

/**
 * The account that signs in and owns the new homes. Tests that count homes filter by this id, so
 * homes of other accounts don't disturb them.
 */
const OWNER = 3;
const CREATE = 'POST /api/advertisement';
const PLACE = 'AddAdvertisementFifthStep';
const DETAILS = 'AddAdvertisementSixthStep';
const PICTURES = 'AdvertisementSeventhStep';
const [FLAT, LAND] = [1, 6];
const [RESIDENTIAL, OFFICE] = ApplicationCatalogue;
/**
 * One shared action object: the test that stores one home with all changes looks for it in its
 * table with `includes`, which compares by identity. A second call of the creator wouldn't be
 * found there.
 */
const approximate = changes.createChangeIsLocationVisibleAction(false);

/**
 * Fills the record with a flat for sale and stops on the details step, ready to publish. Given an
 * opened session, it goes on in that one, so that a second flat can meet the homes and tries of
 * the first. `publish` is one press of the button and reads the record at that moment, so changes
 * made after this call are included.
 */
async function writeFlat(opened?: Session) {
  const session = opened ?? (await signIn(OWNER, { isFresh: true }));
  const { dispatch } = session.store;
  dispatch(changes.createChangeAdvertisementTypeIdAction(1));
  dispatch(changes.createChangeEstateTypeIdAction(1));
  dispatch(changes.createChangeApplicationIdsAction([RESIDENTIAL]));
  dispatch(changes.createChangeEstateLocationAction({ latitude: 35.79, longitude: 51.43 }));
  dispatch(createChangeAreaAction(85));
  dispatch(changeTotalPrice(1e9));
  // Both steps are opened, so that the stack is Home, place, details. Going back once then still
  // leaves a step of the same draft on top, which some tests rely on.
  dispatch(createNavigate(PLACE));
  dispatch(createNavigate(DETAILS));
  return { ...session, publish: () => dispatch(storeAdvertisementDataRequest()) };
}

/**
 * Opens a stored home for editing the way a user does. The first request has to be awaited,
 * because the step is filled from the home on show, and before the answer that would be none or
 * another one.
 */
async function edit({ store }: Session, id: number) {
  await store.dispatch(advertisementShowRequest(id));
  await store.dispatch(navigateToSixthStep(shownAdvertisement(store.getState())!));
}

describe('publishing', () => {
  // The second press comes while the first is unanswered, so `save` drops it on `isFetching`.
  // Awaiting the presses one after the other would test an update instead, as the record has an id
  // by then.
  it('sends the home once for two presses, and opens its pictures step', async () => {
    const { store, server, screens, publish } = await writeFlat();
    await Promise.all([publish(), publish()]);
    expect(server.sent(CREATE)).toHaveLength(1);
    expect(shownAdvertisement(store.getState())).toMatchObject({ status: 'REVIEW', sale: { total_price: 1e9 } });
    expect(screens()).toEqual(['Home', PLACE, DETAILS, PICTURES]);
  });

  it.each([
    ['a 500', refusal(500), 'نشد'],
    ['a 422', refusal(422), 'نشد'],
    ['a 401', refusal(401), 'نشد'],
    ['a page of a proxy', notJson, 'خطا در اتصال به سرور'],
  ])('stays on the step with the record after %s', async (_, reply, text) => {
    const { store, server, screens, message, publish } = await writeFlat();
    const written = store.getState().advertisement.store;
    server.fail(CREATE, reply);
    await publish();
    expect([screens(), message()]).toEqual([['Home', PLACE, DETAILS], text]);
    // Comparing the whole record shows that nothing typed was lost and that `isFetching` is back
    // to its old value, so the button works again. Just `tries` may differ: it has to be set,
    // because the next press reads the earlier attempts from it.
    expect(store.getState().advertisement.store).toEqual({ ...written, tries: expect.anything() });
  });

  it('warns that the server may have stored a home whose request was not answered', async () => {
    const { server, message, publish } = await writeFlat();
    server.fail(CREATE, 'silent');
    // The clock is faked after the sign-in and the writing of the flat. It has to move while
    // `publish` is pending: awaiting `publish` first would never end, since no answer comes and
    // the time limit wouldn't pass.
    vi.useFakeTimers();
    await Promise.all([publish(), vi.advanceTimersByTimeAsync(31_000)]);
    expect(message()).toBe('پاسخی نرسید. پیش از ثبت دوباره، فهرست خود را ببینید.');
  });

  it.each([
    ['answer', null],
    ['refusal', refusal(500)],
  ])('a late %s keeps the home on show that is being edited by then', async (_, reply) => {
    const session = await writeFlat();
    const { store, server, screens, publish } = session;
    // The answer is kept back until `release`, which leaves time to open home 501. Its edit uses
    // the same details step, so the screen's name can't tell the two apart; `isDraftOnTop`
    // compares the draft and reports the answer as late.
    const release = server.hold(CREATE);
    if (reply) server.fail(CREATE, reply);
    const publishing = publish();
    store.dispatch(goBackToTabs());
    await edit(session, 501);
    release();
    await publishing;
    expect(shownAdvertisement(store.getState())?.id).toBe(501);
    expect(screens()).toEqual(['Home', 'ManageAdvertisementProfile', DETAILS]);
  });

  // Going back removes the details step, but the place step belongs to the same draft and the
  // record is as it was sent. Both conditions of `goOnToPictures` hold, so the pictures step lands
  // directly above the place step.
  it('opens the pictures step even if the user has gone back one step', async () => {
    const { store, server, screens, publish } = await writeFlat();
    const release = server.hold(CREATE);
    const publishing = publish();
    store.dispatch(createNavigationGoBack());
    release();
    await publishing;
    expect(screens()).toEqual(['Home', PLACE, PICTURES]);
  });

  // Each row gives the steps away from the details step and the action that leads back to it. The
  // first row fails the comparison of the written record, the second one the check for the draft
  // on top; either way the answer must not move the user.
  it.each<[string, (Action | Thunk<unknown>)[], Action]>([
    ['gone back and changed it', [createNavigationGoBack(), approximate], createNavigate(DETAILS)],
    ['opened another home', [advertisementShowRequest(502)], createNavigationGoBack()],
  ])('stores one home, with all changes, when the user has %s before the answer', async (_, away, back) => {
    const { store, server, screens, publish } = await writeFlat();
    const release = server.hold(CREATE);
    const publishing = publish();
    // Awaited one by one, because showing another home is a request of its own. It gets through,
    // as just the create is held.
    for (const step of away) await (store.dispatch as Dispatch)(step);
    const before = screens();
    release();
    await publishing;
    expect(screens()).toEqual(before);

    store.dispatch(back);
    // By now the late answer has given the record its id, so this press updates the stored home.
    // That is why the count of creates stays at 1 although the button was pressed twice.
    await publish();
    expect([server.sent(CREATE).length, screens().at(-1)]).toEqual([1, PICTURES]);
    expect(shownAdvertisement(store.getState())).toMatchObject({
      sale: { total_price: 1e9 },
      is_location_visible: !away.includes(approximate),
    });
  });

  // Two drafts of one home are open at once. The first one is published while the user looks at
  // home 502, the second one edits the new home and saves a price and a place. When the first
  // draft is saved again with a new text, it has to send that text on top of the newest copy, not
  // its own old price of 1e9.
  it('saves it again without undoing the changes of a separate edit', async () => {
    const session = await writeFlat();
    const { store, server, publish } = session;
    const release = server.hold(CREATE);
    const publishing = publish();
    await store.dispatch(advertisementShowRequest(502));
    release();
    await publishing;
    // A map keeps the order of insertion, so the last entry is the new home. This is the server's
    // own object, not a copy: the test adds a picture to it below and reads the result of later
    // saves from it.
    const home = [...server.state.advertisements.values()].at(-1)!;
    await edit(session, home.id);
    store.dispatch(changeTotalPrice(2e9));
    store.dispatch(changes.createChangeEstateLocationAction({ latitude: 35.7, longitude: 51.4 }));
    await store.dispatch(requestUpdateAdvertisement());
    // Added behind the app's back, after the last copy that it received. The picture can reach the
    // record just through the newest copy that the next save reads.
    home.estate.files.push({ id: 77, path: 'added.jpg' });

    for (const _ of ['its page', 'that of the other']) store.dispatch(createNavigationGoBack());
    store.dispatch(changes.createChangeDescriptionAction('تازه'));
    await publish();
    expect(home).toMatchObject({
      description: 'تازه',
      sale: { total_price: 2e9 },
      estate: { location: { coordinates: [51.4, 35.7] } },
    });
    // `goOnToPictures` refills the pictures from the stored home before it opens the step. Without
    // that the step would open without picture 77.
    expect(store.getState().advertisement.store.newImages.images).toMatchObject([{ id: 77 }]);
  });

  // The second press updates a home that the server already stores with 5 floors. The number has
  // to be cleared there, so it isn't enough that the wizard no longer shows it for land.
  it('keeps nothing of the flat when it is saved again as a piece of land', async () => {
    const { store, server, publish } = await writeFlat();
    store.dispatch(changes.createChangeNumberOfFloorsAction(5));
    await publish();
    store.dispatch(createNavigationGoBack());
    store.dispatch(changes.createChangeEstateTypeIdAction(6));
    await publish();
    const { estate } = [...server.state.advertisements.values()].at(-1)!;
    expect(estate).toMatchObject({ estate_type: { title: 'land' }, residential: { number_of_floors: null } });
  });

  it.each([
    ['a land area', changes.createChangeLandAreaAction('12,5')],
    ['a loan', changes.createChangeLoanAmountAction('2 میلیارد')],
  ])('is refused with %s that is not a number, since that would be lost', async (_, typed) => {
    // The text goes into the record as typed, and the refusal is expected at the press. The user
    // stays on the details step, where the value can be corrected.
    const { store, screens, message, publish } = await writeFlat();
    store.dispatch(changes.createChangeEstateTypeIdAction(2));
    store.dispatch(typed);
    await publish();
    expect([screens(), message()]).toEqual([['Home', PLACE, DETAILS], expect.stringContaining('صحیح نیست')]);
  });

  it.each(['offline', 'lost'] as const)(
    'opens the pictures step after the retry of a lost connection (%s), and has published once',
    async (reply) => {
      const { store, server, screens, publish } = await writeFlat();
      const homes = server.state.advertisements;
      const before = homes.size;
      // The 1 limits the failure to the first try, so the retry below gets through. Without a
      // count a failure lasts until the returned function is called.
      server.fail(CREATE, reply, 1);
      await publish();
      await store.dispatch(callFailedHttpRequests());
      // Homes are counted on the server rather than requests, since what matters after a retry is
      // that one home was added, however often the create had to be sent.
      expect([screens().at(-1), homes.size]).toEqual([PICTURES, before + 1]);
      expect(store.getState().advertisement.store.storedHome).toMatchObject({
        id: [...homes.keys()].at(-1),
        agents: [],
      });
    },
  );

  // The homes of an account in the order in which they were added. An update doesn't move an entry
  // of a map, so `slice(before)` gives exactly those added since the count was taken.
  const homesOf = (server: Session['server'], account: number) =>
    [...server.state.advertisements.values()].filter(({ owner_id }) => owner_id === account);

  /** Publishes a flat that the server stores, although the app doesn't hear of it. */
  async function publishUnheard(reply: Reply) {
    const session = await writeFlat();
    const { server, publish } = session;
    const before = homesOf(server, OWNER).length;
    server.fail(CREATE, reply, 1);
    // Fake time covers just the request, so that a late answer runs into the limit at once. Real
    // timers come back before the next steps, which wait for answers in the usual way.
    vi.useFakeTimers();
    await Promise.all([publish(), vi.advanceTimersByTimeAsync(TIME_LIMIT)]);
    vi.useRealTimers();
    // A reply given as an object answers in place of the server and stores nothing. The test
    // therefore posts the sent body itself, as the same owner; this call isn't among those that
    // `server.sent` counts for the app. With 'late' and 'cut' the home is stored already.
    if (typeof reply === 'object')
      await (await server.signIn(OWNER))('POST', '/api/advertisement', server.sent(CREATE)[0].body);
    // Checks the starting point that the callers need: one more home on the server, and an app
    // that is still on the details step.
    expect([homesOf(server, OWNER).length, session.screens().at(-1)]).toEqual([before + 1, DETAILS]);
    return { ...session, made: () => homesOf(server, OWNER).slice(before) };
  }

  const text = changes.createChangeDescriptionAction;
  it.each<[string, Reply, (Action | Thunk)[], object]>([
    ['a time-out', 'late', [], { description: null }],
    ['half an answer', 'cut', [], { description: null }],
    ["a proxy's time-out", { status: 504, text: '<html>' }, [], { description: null }],
    ['a time-out and a new text', 'late', [text('تازه')], { description: 'تازه', sale: { total_price: 1e9 } }],
    [
      'half an answer and another use',
      'cut',
      [changes.createChangeApplicationIdsAction([OFFICE])],
      { estate: { applications: [{ id: OFFICE.id }] } },
    ],
    [
      'half an answer, a new price and a new kind',
      'cut',
      [changes.createChangeAdvertisementTypeIdAction(3), changeTotalPrice(2e9)],
      { sale: null, presale: { total_price: 2e9 } },
    ],
  ])('publishes one home, as it is now, when the button is pressed again after %s', async (_, reply, edits, home) => {
    // The earlier try makes `create` look for the home in the owner's list before it sends
    // anything. With the new price and kind, the record says presale at 2e9 while the listed home
    // says sale at 1e9. It is recognised all the same, because `isMadeOf` also compares the facts
    // of the record as first sent; the difference then follows as an update.
    const { store, server, screens, publish, made } = await publishUnheard(reply);
    for (const change of edits) (store.dispatch as Dispatch)(change);
    await publish();
    // A match against an array also compares its length, so this fails if a second home was
    // published.
    expect(made()).toMatchObject([home]);
    expect([screens().at(-1), server.sent(CREATE).length]).toEqual([PICTURES, 1]);
    expect(store.getState().advertisement.store.storedHome?.id).toBe(made()[0].id);
    // However many edits there were, they go out in one update. Without edits `hasUnsaved` is
    // false and no update is sent.
    expect(server.sent(/^PUT/)).toHaveLength(edits.length ? 1 : 0);
  });

  // The home is sent as land, so the answer knows nothing of the floors, the age and the charge.
  // When `catchUp` merges that answer, it must not take their absence for a change by someone else
  // and empty the values that the user typed for the flat.
  it.each<[string, Reply | null]>([
    ['slow', null],
    ['lost', 'cut'],
  ])('keeps what only a flat has when land becomes a flat again after a %s answer', async (_, reply) => {
    const { store, server, publish } = await writeFlat();
    const dispatch = store.dispatch as Dispatch;
    const before = homesOf(server, OWNER).length;
    dispatch(changes.createChangeNumberOfFloorsAction(5));
    dispatch(changes.createChangeBuildingAgeAction(10));
    dispatch(changes.createChangeChargeAction(200_000));
    dispatch(chooseEstateType(LAND));
    const release = server.hold(CREATE);
    if (reply) server.fail(CREATE, reply, 1);
    const publishing = publish();
    // In the slow case the kind changes back while the answer is held, so the record differs from
    // what was sent and the pictures step stays closed. In the lost case it changes after the
    // failure, and the next press first has to find the home that was stored as land.
    if (!reply) dispatch(chooseEstateType(FLAT));
    release();
    await publishing;
    if (reply) dispatch(chooseEstateType(FLAT));
    await publish();
    expect(homesOf(server, OWNER).slice(before)).toMatchObject([
      { estate: { building_age: 10, residential: { number_of_floors: 5 } }, sale: { charge: 200_000 } },
    ]);
  });

  it('finds the home that it has published on the last page of a long list, too', async () => {
    const { server, publish, made } = await publishUnheard('late');
    const [home] = made();
    for (const other of homesOf(server, OWNER)) if (other !== home) other.created_at = '2999-01-01 00:00:00';
    // Adds 19 homes, 90001 to 90019, with the same facts as the published one. Their status
    // EXPIRED is what keeps `isMadeOf` from taking one of them for it.
    for (let id = 90_001; id < 90_020; id += 1) {
      server.state.advertisements.set(id, {
        ...structuredClone(home),
        id,
        status: 'EXPIRED',
        created_at: '2999-01-01 00:00:00',
      });
    }
    // The oldest date of the owner's homes, against 2999 for the others, puts this one at the end
    // of the list. A search that stops after the first page would miss it and publish a second
    // home.
    home.created_at = '2000-01-01 00:00:00';
    await publish();
    expect(server.sent(CREATE)).toHaveLength(1);
  });

  // The floor is part of the facts that are compared. After the 500 the next press looks for a
  // flat on floor 3, finds the one on floor 2, and has to publish. If the floor were left out of
  // `factsOf`, the second flat would be taken for the first and never be created.
  it('publishes a flat after a 500, although the same flat on another floor is already listed', async () => {
    const session = await writeFlat();
    const { store, server, publish } = session;
    const before = homesOf(server, OWNER).length;
    const floor = changes.createChangeFloorNumberAction;
    store.dispatch(floor(2));
    await publish();
    // Leaves the published draft and starts a new record in the same session, so that the floor 2
    // home is already in the owner's list when the second flat is written.
    store.dispatch(goBackToTabs());
    store.dispatch(startAdvertisement());
    await writeFlat(session);
    store.dispatch(floor(3));
    server.fail(CREATE, refusal(500), 1);
    await publish();
    await publish();
    const floors = homesOf(server, OWNER).map(({ estate }) => estate.residential?.floor_number);
    expect(floors.slice(before)).toEqual([2, 3]);
  });

  it('sends nothing while the list cannot be read, and looks for each home that it has sent', async () => {
    const { store, server, screens, message, publish, made } = await publishUnheard('late');
    // The record no longer matches the stored home, 2e9 against 1e9. The press that fails below
    // must not push the first try out of `tries`, as the home can be found just by that one.
    store.dispatch(changeTotalPrice(2e9));
    const restore = server.fail('GET /api/advertisement', refusal(500));
    await publish();
    // While the list can't be read, nobody knows whether the home exists. Sending it could publish
    // it twice, so the create count stays at 1 and the user is told that no answer came.
    expect([message(), screens().at(-1), server.sent(CREATE).length]).toEqual([NO_ANSWER, DETAILS, 1]);
    restore();
    store.dispatch(text('تازه'));
    await publish();
    expect(made()).toMatchObject([{ sale: { total_price: 2e9 }, description: 'تازه' }]);
    expect(screens().at(-1)).toBe(PICTURES);
  });

  it.each([
    ['the same user', OWNER, 1],
    ['another user, whose home it becomes', 2, 2],
  ])('after a time-out and a sign-out it is published for %s', async (_, account, homes) => {
    const session = await publishUnheard('late');
    const { store, server, publish } = session;
    const before = server.state.advertisements.size;
    // Signing out and in again leaves the draft open with its record and tries. Each try carries
    // the id of its user, which lets `sentBy` tell whose it was.
    store.dispatch(successLogoutAction({ staysOnScreen: true }));
    await signInAs(account, session, { leadsHome: false });
    await publish();
    // `before` already includes the home of the first press. The same user therefore adds 1 - 1 =
    // 0 homes, and the other user 2 - 1 = 1, since the first home isn't theirs.
    expect(server.state.advertisements.size - before).toBe(homes - 1);
    expect([...server.state.advertisements.values()].at(-1)!.owner_id).toBe(account);
  });

  it('finds the home of its user also after another one was refused in between', async () => {
    const session = await publishUnheard('late');
    const { store, server, publish, made } = session;
    // Meant for account 2, which comes first in the loop and uses up the single failure. Its
    // refused try must not replace that of the owner, who presses next and has to find the home.
    server.fail(CREATE, refusal(422), 1);
    for (const account of [2, OWNER]) {
      store.dispatch(successLogoutAction({ staysOnScreen: true }));
      await signInAs(account, session, { leadsHome: false });
      await publish();
    }
    expect([made().length, session.screens().at(-1)]).toEqual([1, PICTURES]);
  });

  it('says that the sign-in has expired when the home is looked for, and finds it after the next one', async () => {
    const session = await publishUnheard('late');
    const { store, server, screens, message, publish } = session;
    // Ends the session on the server while the app still believes that it is signed in. The press
    // gets as far as the search in the list and learns of it there.
    server.state.tokens.clear();
    await publish();
    expect([store.getState().auth.user, screens().at(-1), message()]).toEqual([
      null,
      DETAILS,
      expect.stringContaining('وارد'),
    ]);
    await signInAs(OWNER, session, { leadsHome: false });
    await publish();
    expect([screens().at(-1), server.sent(CREATE).length]).toEqual([PICTURES, 1]);
  });

  it.each([
    ['a 500', refusal(500)],
    ['a page of a proxy', notJson],
  ])(
    'warns that it may be stored when the retry of a lost connection ends with %s, and finds it at the next press',
    async (_, reply) => {
      const { store, server, screens, message, publish } = await writeFlat();
      server.fail(CREATE, 'lost', 1);
      await publish();
      // The retry asks for the list before it sends the home again, because the lost request may
      // have arrived. When this question fails too, the create must not follow, so its count stays
      // at 1.
      const restore = server.fail('GET /api/advertisement', reply);
      await store.dispatch(callFailedHttpRequests());
      expect([screens().at(-1), message(), server.sent(CREATE).length]).toEqual([DETAILS, NO_ANSWER, 1]);
      restore();
      await publish();
      expect([screens().at(-1), server.sent(CREATE).length]).toEqual([PICTURES, 1]);
    },
  );
});

/**
 * Undefined for a home without the feature. The strict comparison with null below keeps that apart
 * from a feature that is listed without a number.
 */
const feature = ({ estate }: StoredAdvertisement, title: string) =>
  estate.properties.find((property) => property.title === title)?.pivot;

/** Homes with details for which the wizard has no control. */
const unshowable = [
  (home) => feature(home, 'special_amenity_elevator')?.number === null,
  (home) => feature(home, 'appliance_bed')?.number,
  (home) => feature(home, 'general_amenity_video_door_phone')?.number,
  (home) => feature(home, 'general_amenity_central_antenna')?.number,
  (home) => feature(home, 'special_amenity_1phase_electricity') && feature(home, 'special_amenity_3phase_electricity'),
] satisfies ((home: StoredAdvertisement) => unknown)[];

describe('editing', () => {
  test('a save without a change changes nothing, whatever the kind of home', async () => {
    const session = await signIn(OWNER, { isFresh: true });
    const { store, server } = session;
    const live = [...server.state.advertisements.values()].filter(({ status }) => status === 'LIVE');
    // Keeps one live home for each pair of kind and estate type, under a key such as "1 6". Of
    // several homes with the same pair the last one stays.
    const kinds = new Map(live.map((home) => [`${home.advertisement_type.id} ${home.estate.estate_type.id}`, home]));
    const unplaced = live.filter(({ estate }) => !estate.location).slice(0, 1);
    for (const home of [...kinds.values(), ...unplaced, ...unshowable.map((isSuch) => live.find(isSuch)!)]) {
      // Hands the home to the signed-in user, whose edit is to be tested. This happens before the
      // copy is taken, so the new owner doesn't count as a difference.
      home.owner_id = store.getState().auth.user!.id;
      const before = structuredClone(home);
      await edit(session, home.id);
      // The outcome is checked as well: a save that was dropped or refused would leave the home
      // unchanged, too, and the comparison below would prove nothing.
      expect(await store.dispatch(requestUpdateAdvertisement())).toBe('done');
      // Opening the home for the edit may count as a visit, so these three fields are taken from
      // the home as it is now. The rest has to equal the copy from before.
      const { seen_by, visited_count, visits } = home;
      expect(home).toEqual({ ...before, seen_by, visited_count, visits });
    }
  });

  it.each([
    [501, undefined],
    [504, 'REVIEW'],
    [507, 'DRAFT'],
  ])('home %i is sent with the status %s, its new copy is shown, and the step closes', async (id, status) => {
    const session = await signIn(OWNER);
    const { store, server, screens } = session;
    await edit(session, id);
    store.dispatch(changes.createChangeDescriptionAction('تازه'));
    await store.dispatch(requestUpdateAdvertisement());
    // For 501 the key is left out of the body, which reads as undefined here; the other two homes
    // are sent with the status that they have.
    expect(server.sent(`PUT /api/advertisement/${id}`)[0].body.status).toBe(status);
    expect(shownAdvertisement(store.getState())?.description).toBe('تازه');
    expect(screens()).toEqual(['Home', 'ManageAdvertisementProfile']);
  });

  it('opens the quick login after a 401, and then saves what was typed before', async () => {
    const session = await signIn(OWNER);
    const { store, server, screens } = session;
    await edit(session, 502);
    store.dispatch(changes.createChangeDescriptionAction('ماندگار'));
    server.fail('PUT /api/advertisement/502', refusal(401), 1);
    // The first call gets the 401, which ends the session in the app. The second finds no user, so
    // `save` opens the quick login and sends nothing. The typed text has to outlast both.
    await store.dispatch(requestUpdateAdvertisement());
    await store.dispatch(requestUpdateAdvertisement());
    expect(screens().slice(-2)).toEqual([DETAILS, 'QuickLogin']);

    await signInAs(OWNER, session);
    store.dispatch(createNavigationGoBack());
    await store.dispatch(requestUpdateAdvertisement());
    expect(server.state.advertisements.get(502)?.description).toBe('ماندگار');
  });

  // When the answer comes, the draft of 501 is closed and 503 is on show. Neither condition for
  // showing the saved copy holds, and closing the draft must not take the page of 503 off the
  // stack instead.
  it('a late answer neither closes nor replaces a home that was opened in the meantime', async () => {
    const session = await signIn(OWNER);
    const { store, server, screens } = session;
    await edit(session, 501);
    const release = server.hold('PUT /api/advertisement/501');
    const saving = store.dispatch(requestUpdateAdvertisement());
    store.dispatch(createNavigationGoBack());
    await store.dispatch(advertisementShowRequest(503));
    release();
    await saving;
    expect(screens()).toEqual(['Home', 'ManageAdvertisementProfile']);
    expect(shownAdvertisement(store.getState())?.id).toBe(503);
  });

  // Here the draft is still open, but below the page of 1001. Its step has to be taken out of the
  // middle of the stack; a plain step back would close the page on top and leave the edit open.
  it('a late answer closes its own step, but not the page that was opened above it', async () => {
    const session = await signIn(OWNER);
    const { store, server, screens } = session;
    await edit(session, 501);
    const release = server.hold('PUT /api/advertisement/501');
    const saving = store.dispatch(requestUpdateAdvertisement());
    await store.dispatch(advertisementShowRequest(1001));
    release();
    await saving;
    expect(screens()).toEqual(['Home', 'ManageAdvertisementProfile', 'AdvertisementProfile']);
    expect(shownAdvertisement(store.getState())?.id).toBe(1001);
  });

  // After the reset the record's id is null, so `update` returns null and `save` has nothing to
  // dispatch. Unlike the publish button, this one doesn't fall back to creating a home.
  it('sends nothing without an id', async () => {
    const { store, server } = await signIn(OWNER);
    store.dispatch(createResetAdvertisementAction());
    await store.dispatch(requestUpdateAdvertisement());
    expect(server.sent(/^PUT/)).toEqual([]);
  });
});
