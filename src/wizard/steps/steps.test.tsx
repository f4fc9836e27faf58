/*
 * Drives the wizard by pressing its buttons, and checks the record, the open screens and the
 * requests sent. The helpers share app, which is renewed before each test; confirm replaces it
 * again with a signed-in session. reachTypes and reachApplications walk through the earlier steps,
 * so a test can begin at the step it is about.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { advertisementShowRequest } from '../../advertisement/requests';
import { createNavigate, createNavigationReset } from '../../core/navigation/actions';
import { home } from '../../testing/homes';
import { press, renderStack } from '../../testing/screens';
import { type Session, signIn, signInAs, startSession } from '../../testing/session';
import { finishAdvertisement } from '../pictures/finish';
import { createChangeAdvertisementTypeIdAction } from '../record/changes';
import { navigateToSixthStep, startAdvertisement } from '../start';
import LandingPageComponent from './LandingPageComponent';
import { cancel } from './leave';

// Vitest lifts this call above the imports, so the screens already load the empty animation.
vi.mock('../../kit/pictures/Animation', () => ({ Animation: () => null }));

let app: Session;
const record = () => app.store.getState().advertisement.store;
const goOn = () => press('ثبت و ادامه');
/**
 * A button without the aria-disabled attribute counts as enabled.
 */
const canGoOn = () => screen.getByRole('button', { name: 'ثبت و ادامه' }).getAttribute('aria-disabled') !== 'true';

async function reachTypes(kind = 'فروش') {
  renderStack(app.store, <LandingPageComponent />);
  await press('ثبت آگهی رایگان');
  await press(kind, 'radio');
  await goOn();
}

/**
 * Waits for a checkbox at the end, so that the caller doesn't act before the step is there.
 */
async function reachApplications() {
  await reachTypes();
  await press('آپارتمان', 'radio');
  await goOn();
  await screen.findByRole('checkbox', { name: 'مسکونی' });
}

beforeEach(() => {
  app = startSession();
});

it('keeps applications in the order of their table, and resets them when the estate type is confirmed', async () => {
  await reachApplications();
  expect(canGoOn()).toBe(false);
  await press('تجاری', 'checkbox');
  await press('مسکونی', 'checkbox');
  // Commercial was pressed before residential, yet the ids follow the table and not the presses.
  expect(record().estate.application_ids.map(({ id }) => id)).toEqual([1, 4]);
  await press('بازگشت');
  // Type 1 is still chosen here and isn't pressed again; confirming it is enough to empty the
  // applications.
  await goOn();
  expect(record().estate).toMatchObject({ estate_type_id: 1, application_ids: [] });
});

it('needs a confirmation for a presale, and resets an estate type that a presale cannot have', async () => {
  await reachTypes();
  await press('زمین', 'radio');
  await press('بازگشت');
  await press('پیش فروش', 'radio');
  await goOn();
  // A press outside hides the warning without dismissing it, so the step's goOn doesn't run.
  act(() => screen.getByTestId('outside').click());
  expect(app.screens().at(-1)).toBe('AddAdvertisementSecondStep');

  await goOn();
  await press('متوجه شدم');
  await screen.findByRole('radio', { name: 'آپارتمان' });
  expect(record().estate.estate_type_id).toBeNull();
  expect(canGoOn()).toBe(false);
});

it('closes without a question while no application is chosen', async () => {
  await reachApplications();
  await press('بستن');
  expect(app.screens()).toEqual(['Home']);
});

it('asks before it closes once an application is chosen', async () => {
  await reachApplications();
  await press('مسکونی', 'checkbox');
  await press('بستن');
  await press('خیر');
  // The four are Home and the second, third and fourth steps: answering no closes nothing.
  expect(app.screens()).toHaveLength(4);
  await press('بستن');
  await press('بله');
  expect(app.screens()).toEqual(['Home']);
});

/**
 * Picks kind 1 again, so a late reset of the new draft would show as null.
 */
const sameKindAgain = () => {
  app.store.dispatch(startAdvertisement());
  app.store.dispatch(createChangeAdvertisementTypeIdAction(1));
};

async function edit() {
  await signInAs(3, app);
  await app.store.dispatch(navigateToSixthStep({ id: 505 }));
}

// cancel waits 2000 ms. At 1999 the record still has kind 1; then the next draft begins, and 501
// ms more bring the clock to 2500, past the delay. Only the row that begins nothing ends with
// null.
it.each([
  ['nothing', () => {}, null],
  ['a new home', sameKindAgain, 1],
  ['an edit', edit, 1],
])('resets an ended wizard later, but not a draft begun in the meantime: %s', async (_, begin, kindAfterwards) => {
  vi.useFakeTimers();
  for (const end of [cancel(false), finishAdvertisement(home('sale'))]) {
    sameKindAgain();
    app.store.dispatch(end);
    vi.advanceTimersByTime(1999);
    expect(record().advertisement.advertisement_type_id).toBe(1);
    await begin();
    vi.advanceTimersByTime(501);
    expect(record().advertisement.advertisement_type_id).toBe(kindAfterwards);
  }
});

it('closes one screen when an edit is cancelled, and all screens above the tabs for a new home', () => {
  for (const name of ['MyAdvertisements', 'ManageAdvertisementProfile', 'AddAdvertisementSixthStep'] as const) {
    app.store.dispatch(createNavigate(name));
  }
  // Three screens lie above Home, four in all. Cancelling an edit leaves three, and cancelling a
  // new home then leaves Home alone.
  app.store.dispatch(cancel(true));
  expect(app.screens()).toHaveLength(3);
  app.store.dispatch(cancel(false));
  expect(app.screens()).toEqual(['Home']);
});

async function confirm(account: number) {
  app = await signIn(account);
  // Home 501 must be on show before the render, since the confirmation reads the id only once.
  await app.store.dispatch(advertisementShowRequest(501, false));
  app.store.dispatch(createNavigationReset(['Home', 'AdvertisementEighthStep'], 1));
  renderStack(app.store);
  await screen.findByText('آگهی شما با موفقیت در سیستم ثبت گردید');
}

it('upgrades the confirmed home, even after another one was shown', async () => {
  await confirm(3);
  // Home 502 is now on show, but the upgrade must still name 501.
  await act(() => app.store.dispatch(advertisementShowRequest(502, false)));
  await press('ارتقاء آگهی');
  expect(app.store.getState().payment).toMatchObject({ payment_type: 'advertisement', upgrading_id: 501 });
  expect(app.screens()).toEqual(['Home', 'AdvertisementEighthStep', 'Packages']);
});

// Account 6 has an agent, so its list is requested once on the way; account 3 has none and sends
// no such request.
it.each([
  [3, 'MyAdvertisements', 0],
  [6, 'AgentAdvertisementsList', 1],
])('leads account %i from the confirmation to %s', async (account, list, agentCalls) => {
  await confirm(account);
  await press('آگهی های من');
  expect(app.screens()).toEqual(['Home', list]);
  expect(app.server.sent(/advertisement-cooperation$/)).toHaveLength(agentCalls);
});
