/*
 * Plays the rows of all features against a server whose answers are made to fail, and checks that
 * the user is told, keeps the screen and the typed texts, and can try again. `arrive` signs in and
 * takes the opening steps, `start` holds the call back, `fail` sets the fault before letting it
 * go, and `meetFaults` chains the faults in one session and ends with a retry that succeeds. Saves
 * are also tested for double presses, an expired sign-in and, where the row asks for it, a lost
 * answer. The replaced map and the opened windows are kept in objects of `page.ts`, which the rows
 * read.
 */
import { act } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { somethingFailed } from '../../core/store/message';
import { setIsFirstLaunch } from '../../core/store/values';
import * as screenSize from '../../kit/theme/screen';
import { TIME_LIMIT } from '../../platform/timeLimit';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply, refusal } from '../../testing/faults';
import { doubleTap, renderStack } from '../../testing/screens';
import { type Session, signIn } from '../../testing/session';
import { HomeTabs } from '../navigation/HomeTabs';
import { agencies } from './agencies';
import { agents } from './agents';
import { first } from './first';
import { homes } from './homes';
import {
  controlNames,
  dialogs,
  findControl,
  loaders,
  map,
  openedPages,
  pressAgain,
  sees,
  settle,
  take,
  typed,
} from './page';
import { payments } from './payments';
import { requests } from './requests';
import type { Check, Row, Step } from './row';
import { wizard } from './wizard';

// With this address the search tab shows the first-generation search.
vi.hoisted(() => history.replaceState(null, '', '/first'));
vi.mock('../../platform/map/Map', () => ({
  MapView: (props: typeof map.props) => {
    map.props = props;
    return null;
  },
}));
// Never settles, so the app goes on as if the position were still being looked up.
vi.mock('../../platform/sensors/position', () => ({ currentPosition: () => new Promise(() => {}) }));
vi.mock('../../platform/notifications/usage');
vi.mock('../../kit/pictures/Animation', () => ({ Animation: () => null }));
vi.mock('../../platform/media/pictures', () => ({
  choosePictures: async () => [{ prepare: async () => ({ path: 'home.png', size: 2, mime: 'image/png' }) }],
  appendPicture: (form: FormData, part: string) => form.append(part, new File([], 'home.png')),
}));
// Files from jsdom arrive empty at the server, or make Node refuse the whole form.
vi.mock('../../../server/pictures/uploads', () => ({
  keepPicture: async () => 'uploads/home.png',
  sentFiles: async () => [['images[0]', new File([], 'home.png')]],
  sentPicture: async () => 'uploads/home.png',
}));

const features = { wizard, homes, requests, agents, agencies, payments, first };

const RETRY = 'تلاش مجدد';
/**
 * Told apart by identity in `meetFaults`, so the sets below must use these very objects and not
 * equal copies.
 */
const emptyRecord: Reply = { body: {} };
const onlyId: Reply = { body: { id: 1 } };
// Each set ends with a lost connection and its retry.
const commonFaults = { 'a 500': refusal(500), 'an empty record': emptyRecord };
const readFaults: Record<string, Reply> = { ...commonFaults, 'records that keep only their id': 'bare' };
const saveFaults: Record<string, Reply> = {
  ...commonFaults,
  'a record that keeps only its id': onlyId,
  'a 422': refusal(422),
  'no answer': 'silent',
  'an answer that is not JSON': notJson,
};

beforeEach(() => {
  // Just these two are faked, so a time limit can be passed by advancing the clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Carousels render the cards that are near the screen, and jsdom's has no width.
  vi.spyOn(screenSize, 'useScreen').mockReturnValue({ width: 390, height: 844 });
  openedPages.length = 0;
  // A window opened without an address is counted once `location.replace` gives it one, so a
  // payment isn't taken as opened too early.
  const replace = (address: string) => address && openedPages.push(address);
  vi.stubGlobal('open', (address: string) => {
    replace(address);
    return { close() {}, location: { replace } };
  });
});

async function arrive({ account, open = [] }: Row, { isFresh = false } = {}) {
  const app = await signIn(account, { isFresh });
  app.store.dispatch(setIsFirstLaunch(false));
  renderStack(app.store, <HomeTabs />);
  await settle(app);
  // Settles after each step, since the next control may be on a screen that is still loading.
  for (const step of open) {
    await take(app, step);
    await settle(app);
  }
  return app;
}

/** Takes the steps and holds back the call that they send. Returns a function that lets it continue. */
async function start(app: Session, { call }: Row, steps: Step[]) {
  // The open steps may have sent the same call already, so only a higher count shows a new one.
  const before = app.server.sent(call).length;
  // Held before the steps are taken, so no answer can arrive before the fault has been set.
  const release = app.server.hold(call);
  for (const step of steps) await take(app, step);
  await eventually(() => expect(app.server.sent(call).length, 'calls sent').toBeGreaterThan(before));
  await act(() => vi.dynamicImportSettled());
  return release;
}

/** Makes the call fail. Returns the screens and the typed texts from before its answer. */
async function fail(app: Session, row: Row, steps: Step[], reply: Reply) {
  const release = await start(app, row, steps);
  const before = { screens: app.screens(), typed: typed() };
  app.server.fail(row.call, reply, 1);
  await act(async () => release());
  // The app gets no answer in time here, so the clock is moved to its limit.
  if (reply === 'silent' || reply === 'late') await act(() => vi.advanceTimersByTimeAsync(TIME_LIMIT));
  await settle(app);
  return before;
}

const holds = (app: Session, check: Check) => !!(typeof check === 'function' ? check(app) : sees(check));

function expectUsable(after: string) {
  expect(loaders(), `loaders after ${after}`).toEqual([]);
  expect(sees(somethingFailed), `a crash after ${after}`).toBe(false);
  expect(controlNames(), `controls after ${after}`).not.toEqual([]);
}

async function expectTold(app: Session, { toldBy }: Row, after: string) {
  expect(toldBy ? sees(toldBy) : app.message(), `told of ${after}`).toBeTruthy();
  // Closed because the steps that follow can only reach the controls of the topmost dialog.
  if (app.message()) await take(app, 'متوجه شدم');
}

/** Tests all faults in one session, one after another. So each also shows that a retry was possible after the last. */
async function meetFaults(app: Session, row: Row, faults: Record<string, Reply>, again: Step[]) {
  // The first fault meets the row's own presses, the later ones the way to retry. For making an
  // invoice, that is one press on the shelf, then the retry button each time.
  let steps = row.send;
  for (const [fault, reply] of Object.entries(faults)) {
    // A fault that the row accepts as a valid answer is left out: `readsNoAnswer` drops two of the
    // six save faults, `readsOnlyId` one.
    if (reply === emptyRecord && row.readsNoAnswer) continue;
    if (reply === onlyId && (row.readsNoAnswer || row.readsOnlyId)) continue;
    const before = await fail(app, row, steps, reply);
    await expectTold(app, row, fault);
    expect({ screens: app.screens(), typed: typed() }, `after ${fault}`).toEqual(before);
    expect(holds(app, row.done), `success after ${fault}`).toBe(false);
    expectUsable(fault);
    steps = again;
  }

  await fail(app, row, again, 'offline');
  if (!row.toldBy) expect([app.screens().at(-1), dialogs()]).toEqual(['NoInternet', []]);
  // Counted after the failure, so the calls returned at the end are those of the retry alone.
  const failed = app.server.sent(row.call).length;
  const release = await start(app, row, row.toldBy ? again : [RETRY]);
  release();
  await settle(app);
  expect([holds(app, row.done), app.message()], 'success after the retry').toEqual([true, null]);
  expectUsable('the retry');
  return app.server.sent(row.call).slice(failed);
}

function testSave(row: Row) {
  it('can be retried after every fault, and is made only once', async () => {
    const app = await arrive(row, { isFresh: true });
    const earlier = app.server.sent(row.call).length;
    const retried = await meetFaults(app, row, saveFaults, row.again ?? row.send);
    const { call, body } = app.server.sent(row.call)[earlier];
    // An array must match in length too: exactly one call, with the same body as the first
    // attempt.
    expect(retried).toMatchObject([{ call, body }]);
  });

  it('is sent once for two presses, and reports an expired sign-in', async () => {
    const app = await arrive(row);
    const earlier = app.server.sent(row.call).length;
    // The second press comes while the first call is still held back, so it tests the button
    // before any answer.
    const before = await fail(app, row, [...row.send, pressAgain(row.send.at(-1))], refusal(401));
    await expectTold(app, row, 'a 401');
    expect([app.server.sent(row.call).length - earlier, app.store.getState().auth.user]).toEqual([1, null]);
    if (row.outlivesSignIn) expect({ screens: app.screens(), typed: typed() }).toEqual(before);
    else expect(app.screens()).toEqual(['Home']);
    expectUsable('a 401');
  });

  // Runs for presses only, since a function or a typed text cannot be tapped.
  const button = row.send.at(-1);
  if (typeof button === 'string' || button instanceof RegExp) {
    it('is sent once for a double tap whose first tap is answered at once', async () => {
      const app = await arrive(row, { isFresh: true });
      for (const step of row.send.slice(0, -1)) await take(app, step);
      let sent = 0;
      await doubleTap(await findControl(button), async () => {
        await settle(app);
        // From here on no call at all may follow, not even one that the second tap sets off on the
        // next screen.
        sent = app.server.calls.length;
      });
      await settle(app);
      expect([app.server.calls.slice(sent), holds(app, row.done)]).toEqual([[], true]);
    });
  }

  const { doneUnanswered } = row;
  if (!doneUnanswered) return;
  it('is shown as done after a time-out if only its answer was lost', async () => {
    const app = await arrive(row, { isFresh: true });
    await fail(app, row, row.send, 'late');
    await expectTold(app, row, 'the time-out');
    // The user has been told of a failure, yet the store or the page must show what the server has
    // saved.
    expect(holds(app, doneUnanswered)).toBe(true);
    expectUsable('the time-out');
  });
}

describe.each(Object.entries(features))('%s', (_, { saves = {}, reads = {} }) => {
  for (const [name, row] of Object.entries(saves)) describe(name, () => testSave(row));
  for (const [name, row] of Object.entries(reads)) {
    it(`reading ${name} can be retried after every fault`, async () => {
      // A read is retried with its page's button unless the row names another way.
      await meetFaults(await arrive(row), row, readFaults, row.again ?? [RETRY]);
    });
  }
});
