/*
 * Puts pages above or below a form that is being written, lets a call fail or a task finish, and
 * checks which screens are left. A test signs in or starts as a guest, dispatches its actions
 * through `run`, and compares the names on the stack with `expectScreens`. Refusals are set up
 * after signing in, so that the sign-in itself succeeds. The stack is rendered just where a test
 * needs messages, buttons or calls made by the screens themselves.
 */
import { act, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { userAlertsRequest } from '../account/messages/requests';
import { refetchUser } from '../account/requests';
import { deleteAdvertisementRequest } from '../advertisement/manage/requests';
import { advertisementShowRequest } from '../advertisement/requests';
import { createViewAgencyAction } from '../agency/requests';
import { createViewAgentProfileAction } from '../agent/requests';
import { createNavigate } from '../core/navigation/actions';
import type { Action } from '../core/store/actions';
import type { Thunk } from '../core/store/store';
import { paymentNavigateByType } from '../payment/actions';
import { payInvoice } from '../payment/gateway/requests';
import { applyDiscountRequest, packagesRequest, selectPackage } from '../payment/requests';
import { requestUpdateRequestAction } from '../request/form/requests';
import { requestStatistic } from '../request/matches/requests';
import { showUserRequest } from '../request/profile/requests';
import { eventually } from '../testing/eventually';
import { refusal } from '../testing/faults';
import { anyCall } from '../testing/marketplace';
import { press, renderStack } from '../testing/screens';
import { type Session, signIn, signInAs, startSession } from '../testing/session';
import { handleOpenURL } from './links';

const STEP = 'AddAdvertisementThirdStep';

let app: Session;
/**
 * The arguments are created before the first one is dispatched. An action that needs the result of
 * an earlier one therefore belongs in a later `run`.
 */
async function run(...actions: (Action | Thunk<unknown>)[]) {
  for (const action of actions) await act(async () => app.store.dispatch(action as Action));
}
/**
 * Compares the whole stack from the bottom up, so a screen too many fails as well. Without names,
 * just the home tabs may be left.
 */
const expectScreens = (...names: string[]) => eventually(() => expect(app.screens()).toEqual(['Home', ...names]));

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

// Each row has the status of the refusal and the actions that run above the form. Where a row
// navigates first, its page is already open when the call fails and has to be closed again,
// without taking the form along.
it.each([
  ['a deleted home', 404, [handleOpenURL('https://host/fa/listing/7', true)]],
  ['a home that fails to load', 500, [handleOpenURL('https://host/fa/listing/7', true)]],
  [
    'a home that has been deleted, on its own page',
    404,
    [createNavigate('AdvertisementProfile'), advertisementShowRequest(7, false)],
  ],
  ['an agent', 404, [createViewAgentProfileAction({ id: 2 })]],
  ['an agency', 404, [createViewAgencyAction(1)]],
  ['a request', 404, [createNavigate('RequestProfile'), showUserRequest(1)]],
  ['its statistics', 404, [createNavigate('RequestStatistics'), requestStatistic(1)]],
  ['the messages, after an expired sign-in', 401, [createNavigate('Messages')]],
  ['an agency, after an expired sign-in', 401, [createNavigate('AgencyProfile'), userAlertsRequest()]],
])('%s leaves the home that is being written as it was', async (_, status, actions) => {
  app = await signIn(3);
  // The row for the messages does nothing but navigate, so its call has to come from the rendered
  // screen.
  renderStack(app.store, null);
  await run(createNavigate(STEP));
  app.server.fail(anyCall, refusal(status));
  await run(...actions);
  // Awaited before the stack is compared. A row that follows a link may show the expected stack
  // even before its call is answered, and the message proves that the call has failed.
  await eventually(() => expect(app.message()).toBe('نشد'));
  await expectScreens(STEP);
});

// From the messages screen the same notification leads to the tab of requests, but it must not
// close a form.
it.each([STEP, 'RequestThirdStep', 'CreateAgentForm', 'CreateAgencyForm'] as const)(
  'a notification about requests leaves %s open',
  async (step) => {
    app = await signIn(3);
    await run(createNavigate(step), handleOpenURL('https://host/fa/request', true));
    await expectScreens(step);
  },
);

it('a late 404 closes the page that sent the request, and not the one that was opened above it', async () => {
  app = await signIn(3);
  // The answer is held until the form lies above the agency's page. Closing whatever is on top
  // would then remove the form and leave the page.
  const release = app.server.hold('/api/agency/999');
  await run(createViewAgencyAction(999), createNavigate(STEP));
  release();
  await expectScreens(STEP);
});

it('deleting a home leads back to the one that is being written', async () => {
  app = await signIn(3, { isFresh: true });
  // The home has to be loaded before it is deleted. Its page closes afterwards, and the form
  // beneath it is on top again.
  await run(createNavigate(STEP), advertisementShowRequest(501), deleteAdvertisementRequest({ id: 501 }));
  await expectScreens(STEP);
});

it('paying for a package leads back to a home that is being written', async () => {
  app = await signIn(5, { isFresh: true });
  // A function, so that each use reads the current state, such as the invoice that arrives later.
  const payment = () => app.store.getState().payment;
  await run(createNavigate(STEP), paymentNavigateByType('agent', 1, 'Packages'), packagesRequest());
  const { id } = payment().packages!.find(({ title }) => title === 'Gold')!;
  await run(selectPackage({ package_id: id }, 'Gold', 'AgentInvoice'));
  // The discount and the payment apply to this invoice, so they have to wait for it.
  await eventually(() => expect(payment().invoice).not.toBeNull());
  await run(applyDiscountRequest({ code: 'HAMRAH100' }), payInvoice());
  await expectScreens(STEP);
});

it('signing in on a page above it leads back to a home that is being written', async () => {
  app = startSession();
  // The login closes together with the page it was opened from, and not just by itself.
  await run(createNavigate(STEP), createNavigate('AdvertisementProfile'), createNavigate('LoginFirstStep'));
  await signInAs(3, app);
  await expectScreens(STEP);
});

// Each row has the screens to open and those that stay. An agency's page is open to guests and
// stays, while the payment screens above it go. A form for a home stays even if the list beneath
// it closes. The search in the last row goes along with the agency form to which it would return.
it.each([
  [[createNavigate('UserOptions'), createNavigate('RechargeBalance')], []],
  [[createNavigate('AgencyProfile'), createNavigate('Packages'), createNavigate('AgentInvoice')], ['AgencyProfile']],
  [[createNavigate('MyAdvertisements'), createNavigate(STEP)], [STEP]],
  [
    [
      createNavigate('CreateAgencyForm'),
      createNavigate('SearchCityAndRegionFirstStep', { redirect_to: 'CreateAgencyAddress' }),
    ],
    [],
  ],
])('a quiet 401 closes the screens that need a user, and no others: %#', async (actions, left) => {
  app = await signIn(3);
  app.server.fail(anyCall, refusal(401));
  // Nothing is rendered here, so the refused call is the one that `refetchUser` sends.
  await run(...actions, refetchUser());
  await expectScreens(...left);
});

it('a 401 in the edit of a request keeps the edit, and closes the statistics beneath it', async () => {
  app = await signIn(2);
  await run(createNavigate('RequestStatistics'), requestStatistic(1));
  // Set after the statistics have loaded, so that the 401 comes from saving the edit.
  app.server.fail(anyCall, refusal(401));
  await run(createNavigate('RequestSixthStep', { shouldUpdate: true }), requestUpdateRequestAction());
  await expectScreens('RequestSixthStep');
});

it('agents can load their own page again as guests after a quiet 401', async () => {
  app = await signIn(5);
  renderStack(app.store, null);
  await run(createViewAgentProfileAction({ id: 1 }));
  await screen.findByText('کد مشاور: 1');
  // Just the user's own data is refused, so the agent's page can still be loaded by the retry.
  app.server.fail('GET /api/user', refusal(401));
  await run(refetchUser());
  await press('متوجه شدم');
  await press('تلاش مجدد');
  await screen.findByText('کد مشاور: 1');
});
