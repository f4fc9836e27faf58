/*
 * Checks that edits of one home don't undo each other when they overlap or when the server's
 * answer is slow, cut or lost. The tests drive a signed-in app by dispatching steps in order,
 * while `app.server` holds or fails chosen requests and keeps the stored homes. The usual path is
 * to open a home, begin a wizard step on it, change a field and save. The outcome is mostly read
 * from the server's state, since the store alone can't tell what a save has really changed there.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { shownAdvertisement } from '../../advertisement/reducer';
import { advertisementShowRequest } from '../../advertisement/requests';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { successLogoutAction } from '../../core/session/signOut';
import type { Action } from '../../core/store/actions';
import type { Dispatch, Thunk } from '../../core/store/store';
import { TIME_LIMIT } from '../../platform/timeLimit';
import { type Reply, refusal } from '../../testing/faults';
import { type Session, signIn } from '../../testing/session';
import { navigateToFifthStep, navigateToSixthStep } from '../start';
import * as changes from './changes';
import { changeTotalPrice, createChangeAreaAction } from './prices';
import { requestUpdateAdvertisement } from './requests';

const OWNER = 3;
const HOME = 501;
const SAVE = `PUT /api/advertisement/${HOME}`;
const price = changes.createChangeMortgageFeeAction(5e9);
const address = changes.createChangeAddressAction('کوچه نسترن');
const back = createNavigationGoBack();
/**
 * Made before any store exists and dispatched many times, so it can take the values to send only
 * when it runs.
 */
const save = requestUpdateAdvertisement();

const open = (id = HOME) => advertisementShowRequest(id);
/**
 * Reads the home on show at the moment of dispatch, so `open()` must have finished before it. The
 * `!` hides the case that no home is shown.
 */
const begin =
  (openStep: typeof navigateToSixthStep): Thunk<unknown> =>
  (dispatch, getState) =>
    dispatch(openStep(shownAdvertisement(getState())!));
const details = begin(navigateToSixthStep);
const place = begin(navigateToFifthStep);

let app: Session;
beforeEach(async () => {
  app = await signIn(OWNER, { isFresh: true });
});
/**
 * Waits for each step before the next one starts. Two calls that aren't awaited one after the
 * other do overlap, which the tests use to act while a save is still pending.
 */
async function run(...steps: (Action | Thunk<unknown>)[]) {
  for (const step of steps) await (app.store.dispatch as Dispatch)(step);
}
/**
 * Gives the server's own object, not a copy: a test that writes to it changes the home behind the
 * app's back.
 */
const stored = (id: number) => app.server.state.advertisements.get(id)!;

// Each case makes two edits, one of the mortgage fee and one of the address, and differs only in
// how they overlap. Whichever is saved last, the server must end up with both.
it.each<[string, () => Promise<unknown>]>([
  [
    'whose answer is slow',
    async () => {
      await run(open(), details, price);
      const release = app.server.hold(SAVE);
      // Not awaited, because the answer is held until `release()` and the test would wait for
      // ever. The user goes back and begins the next edit in the meantime.
      const saving = run(save);
      await run(back);
      const beginning = run(place);
      release();
      await Promise.all([saving, beginning]);
      await run(address, save);
    },
  ],
  [
    'whose answer was lost',
    async () => {
      await run(open(), details, price);
      app.server.fail(SAVE, 'late', 1);
      // The fake clock has to be in place before the save starts, or its time limit would run on
      // the real one. Save and clock then advance together, as neither `await` could come first.
      vi.useFakeTimers();
      await Promise.all([run(save), vi.advanceTimersByTimeAsync(TIME_LIMIT)]);
      await run(back, place, address, save);
    },
  ],
  [
    'that waits for a connection',
    async () => {
      await run(open(), details, price);
      app.server.fail(SAVE, 'offline', 1);
      await run(save, open(), place);
      // The second edit can't begin while the save waits for a connection, so `place` is
      // dispatched again after the failed request has been repeated.
      expect(app.screens().at(-1)).toBe('NoInternet');
      await run(callFailedHttpRequests(), place, address, save);
    },
  ],
  ['that was made above it', () => run(open(), place, address, open(), details, price, save, back, save)],
  [
    'that was made elsewhere',
    async () => {
      await run(open(), place, address);
      // The wizard's record was filled before this change and still has the old fee. A save that
      // sent every field as it was filled would put that fee back.
      stored(HOME).rent!.mortgage_fee = 5e9;
      await run(save);
    },
  ],
])('an edit keeps the new price from another edit %s', async (_, edit) => {
  await edit();
  expect(stored(HOME)).toMatchObject({ rent: { mortgage_fee: 5e9 }, estate: { address: 'کوچه نسترن' } });
});

const text = changes.createChangeDescriptionAction;
const luxuries = changes.createChangePropertyLuxuryTypesAction;

// The second edit starts from sauna and lobby and adds the fireplace, while the server loses the
// sauna. The list in the form still names the sauna, but only the fireplace is the user's own
// change, so lobby and fireplace must remain.
it('an edit brings nothing back that another edit has removed, also from a list that both have changed', async () => {
  const estate = () => stored(HOME).estate;
  const [ELECTRICITY, SAUNA, LOBBY, FIREPLACE] = [
    'special_amenity_1phase_electricity',
    'luxury_amenity_sauna',
    'luxury_amenity_lobby',
    'luxury_amenity_fireplace',
  ];
  // Tells for each of the four titles, in this order, whether the server has it.
  const features = () =>
    [ELECTRICITY, SAUNA, LOBBY, FIREPLACE].map((title) =>
      estate().properties.some((property) => property.title === title),
    );
  await run(
    open(),
    details,
    changes.createChangeDocumentTypeIdAction(1),
    changes.createChangePropertySpecialAmenityElectricityDataAction({ id: ELECTRICITY }),
    luxuries([SAUNA, LOBBY]),
    save,
  );
  expect(features()).toEqual([true, true, true, false]);

  await run(open(), details, luxuries([SAUNA, LOBBY, FIREPLACE]));
  Object.assign(estate(), {
    document_type: null,
    residential: null,
    properties: estate().properties.filter(({ title }) => title !== ELECTRICITY && title !== SAUNA),
  });
  await run(save);
  expect([estate().document_type, estate().residential, features()]).toEqual([null, null, [false, false, true, true]]);
});

// The lower edit has an unsaved area of 200 when the upper one saves a total of 50e9. Back in the
// lower edit, the record must combine both, with a price per metre of 50e9 / 200 = 250e6, and its
// save must not send the total that it had derived itself.
it('an edit takes over the price that an edit above it has saved, although its new area had changed the price', async () => {
  await run(open(505), details, createChangeAreaAction(200));
  await run(open(505), details, changeTotalPrice(50e9), save, back);
  const { estate, sale } = app.store.getState().advertisement.store;
  expect([estate.area, sale.total_price, sale.price_per_meter]).toEqual([200, 50e9, 250e6]);
  await run(save);
  expect(stored(505)).toMatchObject({ estate: { area: 200 }, sale: { total_price: 50e9 } });
});

it.each<[string, Action | Thunk, Action | Thunk, ...Reply[]]>([
  ['text, after an answer that was cut short', text('قدیم'), text('تازه'), 'cut'],
  ['feature, after the same', luxuries([]), luxuries(['luxury_amenity_sauna']), 'cut'],
  ['price, after a time-out', changeTotalPrice(50e9), changeTotalPrice(60e9), 'late'],
  ['area, after a lost connection', createChangeAreaAction(200), createChangeAreaAction(250), 'lost', 'cut'],
])('an edit can set back a new %s', async (_, old, change, ...replies) => {
  const home = stored(505);
  // The copy is needed because `home` is the server's live object: without it, `before` would
  // change along with the home and the comparisons would prove nothing.
  const values = () => structuredClone([home.description, home.sale, home.estate]);
  await run(open(505), details, old, save);
  const before = values();

  await run(open(505), details, change);
  for (const reply of [...replies, refusal(500)]) app.server.fail('PUT /api/advertisement/505', reply, 1);
  vi.useFakeTimers();
  await Promise.all([run(save, callFailedHttpRequests()), vi.advanceTimersByTimeAsync(TIME_LIMIT)]);
  // Shows that the change did reach the server although the app got no proper answer. Only then
  // does setting it back mean anything: the old value equals the last one that the app saw
  // confirmed, yet it has to be sent.
  expect(values()).not.toEqual(before);
  await run(old, save, save);
  expect(values()).toEqual(before);
});

it('a meter that is put back after a lost answer is shared as before', async () => {
  const ELECTRICITY = 'special_amenity_1phase_electricity';
  const meter = changes.createChangePropertySpecialAmenityElectricityDataAction;
  const pivot = { number: null, access: 'SHARED' } as const;
  stored(HOME).estate.properties = [
    { id: 1, title: ELECTRICITY, category: 'SPECIAL_AMENITY_TYPE', data_type: 'ACCESS', pivot },
  ];
  await run(open(), details, meter(null));
  app.server.fail(SAVE, 'cut', 1);
  await run(save);
  // The removal was carried out although its answer was cut. The next step names only the meter's
  // id, so `SHARED` has to come from the access that the form has kept.
  expect(stored(HOME).estate.properties).toEqual([]);
  await run(meter({ id: ELECTRICITY }), save);
  expect(stored(HOME).estate.properties).toMatchObject([{ title: ELECTRICITY, pivot: { access: 'SHARED' } }]);
});

// The home is opened while signed in and is still on show after the logout. No wizard screen may
// be added above it.
it("an edit doesn't open on a guest's copy, which lacks the exact place", async () => {
  await run(open(), successLogoutAction({ staysOnScreen: true }), navigateToFifthStep({ id: HOME }));
  expect(app.screens()).toEqual(['Home', 'ManageAdvertisementProfile']);
});
