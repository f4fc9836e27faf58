/*
 * Tests buying packages and topping up the balance by pressing buttons on the rendered screens,
 * with a test server behind them. A test signs in and opens an invoice through one of the helpers,
 * then may hold or fail chosen calls, pay on the gateway and return to the app. The browser's
 * windows are replaced by records, so a test can tell which were opened, where they lead and
 * whether they were closed. Many tests compare three things that can disagree: what the screen
 * shows, what the store holds and what the server has stored.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { refetchUser } from '../account/requests';
import { shownAdvertisement } from '../advertisement/reducer';
import { advertisementShowRequest } from '../advertisement/requests';
import { requestFetchAgency } from '../agency/requests';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import * as screenSize from '../kit/theme/screen';
import { reportEvent } from '../platform/notifications/usage';
import { indexRequest } from '../request/list/requests';
import { indexAdvertisements, requestStatistic } from '../request/matches/requests';
import { eventually } from '../testing/eventually';
import { notJson, refusal } from '../testing/faults';
import { anyCall } from '../testing/marketplace';
import { doubleTap, press, renderStack } from '../testing/screens';
import { type Session, signIn } from '../testing/session';
import { startAdvertisement } from '../wizard/start';
import { paymentNavigateByType } from './actions';
import { payInvoice, rechargeBalanceRequest } from './gateway/requests';
import type { Subject } from './types';

// Vitest hoists this above the imports, so the app's own modules get the mocked reporting function
// too.
vi.mock('../platform/notifications/usage');

/**
 * Set by start, so the helpers that read it work only after that.
 */
let app: Session;
/** The browser windows that the app has opened. */
let pages: { address: string; closed: boolean }[];
/**
 * While true, opening a window returns null, as browsers do when they block a pop-up.
 */
let isBlocking: boolean;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.mocked(reportEvent).mockReset();
  // The carousel renders only the cards near the visible area, and jsdom's screen has no width.
  vi.spyOn(screenSize, 'useScreen').mockReturnValue({ width: 390, height: 844 });
  // The list and the flag outlive a test, so they are reset here.
  pages = [];
  isBlocking = false;
  vi.stubGlobal('open', (address: string) => {
    if (isBlocking) return null;
    const page = {
      address,
      closed: false,
      // Closing and redirecting change the recorded object itself. A window that was opened before
      // its address was known therefore shows the later address in the same entry.
      close: () => Object.assign(page, { closed: true }),
      location: { replace: (to: string) => Object.assign(page, { address: to }) },
    };
    pages.push(page);
    return page;
  });
});
afterEach(() => vi.unstubAllGlobals());

/**
 * The advertisement for which account 3 buys packages.
 */
const FREE_HOME = 503;
const PAY = 'پرداخت';
const BALANCE = /استفاده از اعتبار من/;
const HISTORY = 'GET /api/user/invoice';
const state = () => app.store.getState();
const see = (text: string | RegExp) => screen.findByText(text);
const idle = () => waitFor(() => expect(state().payment.isFetching).toBe(false));
/**
 * Closed windows stay in the list, so its length counts what was ever opened and this counts what
 * is left.
 */
const openPages = () => pages.filter(({ closed }) => !closed);
const openShelf = (subject: Subject, id: number) =>
  act(() => app.store.dispatch(paymentNavigateByType(subject, id, 'Packages')));
/**
 * The void keeps act synchronous, since no promise is returned to it.
 */
const goBack = () => act(() => void app.store.dispatch(createNavigationGoBack()));
/**
 * Finds a package by the accessible name of its card. It fails if the card holds more than one
 * button.
 */
const buttonOf = async (card: string) => within(await screen.findByRole('group', { name: card })).getByRole('button');

async function start(account: number) {
  app = await signIn(account, { isFresh: true });
  renderStack(app.store);
}

/**
 * The server's own record of the signed-in user. A change to it stays unknown to the app until the
 * app fetches the user again, which several tests rely on.
 */
const account = () => app.server.state.accounts.get(state().auth.user!.id)!;

/**
 * Changes the server's balance and then lets the app fetch it, so both sides agree when the test
 * goes on.
 */
async function setBalance(rial: number) {
  account().balance = rial;
  await act(() => app.store.dispatch(refetchUser()));
}

/**
 * Waits for the tick because it appears only when the changed invoice has come back.
 */
async function tickBalance() {
  await press(BALANCE, 'checkbox');
  await screen.findByRole('checkbox', { checked: true });
}

/**
 * The pay button marks the end of the wait: it is missing until there is an open invoice that
 * isn't in doubt.
 */
async function choose(card: string) {
  await userEvent.click(await buttonOf(card));
  await screen.findByRole('button', { name: PAY });
}

/**
 * Loads the advertisement first, so that the store holds the record whose package the tests later
 * expect to change.
 */
async function invoiceOfHome() {
  await start(3);
  await act(() => app.store.dispatch(advertisementShowRequest(FREE_HOME, false)));
  openShelf('advertisement', FREE_HOME);
  await choose('آگهی ویژه');
}

/**
 * Without an amount, the account keeps the balance that the server gave it.
 */
async function invoiceOfAgent(balance?: number) {
  await start(5);
  if (balance) await setBalance(balance);
  openShelf('agent', state().auth.user!.agent!.id);
  await choose('مشاور ویژه');
}

/**
 * Replaces the whole text at once, and returns when the payment state is no longer fetching,
 * whether the code was accepted or not.
 */
async function applyCode(code: string) {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
  await press('ثبت');
  await idle();
}

/**
 * The window can be opened before the transaction exists, so this waits for the gateway's address
 * in the newest one. It then posts the form as the payer would. The app isn't told, just as with a
 * real gateway: a test must call comeBack or press something to make it look.
 */
async function answerGateway(result: 'success' | 'fail') {
  await waitFor(() => expect(pages.at(-1)?.address).toMatch(/\/gateway\/pay\/\d+$/));
  await app.server.app.request(pages.at(-1)!.address, { method: 'POST', body: new URLSearchParams({ result }) });
}

/**
 * Leaving and entering the window stands for the switch to the browser and back, which makes the
 * app ask for the outcome.
 */
function comeBack() {
  fireEvent.blur(window);
  fireEvent.focus(window);
}

describe('paying on the gateway', () => {
  it('upgrades a home, and then no longer sells it the same package', async () => {
    await invoiceOfHome();
    await applyCode('VARNO20');
    await see('مبلغ 24,000 تومان از فاکتور شما کسر گردید');
    await see('105,600 تومان');
    await press(PAY);
    await answerGateway('success');
    expect(reportEvent).toHaveBeenCalledWith('upgrade_advertisement', { id: FREE_HOME });
    comeBack();
    await see('پرداخت شد');
    // The button must be gone once the invoice is paid, or the same invoice could be sent to the
    // gateway again.
    expect(screen.queryByRole('button', { name: PAY })).toBeNull();
    await waitFor(() => expect(shownAdvertisement(state())?.package_title).toBe('Pro'));
    goBack();
    expect((await buttonOf('آگهی ویژه')).textContent).toBe('بسته فعلی');
  });

  // The invoice is closed before the app returns to the foreground, so this passes only if the
  // lookup doesn't depend on the invoice's screen. Three months are stored as 90 days.
  it("upgrades the user's agent for the chosen period, also after its invoice was closed", async () => {
    await invoiceOfAgent();
    await press('افزایش مدت');
    await see('10٪ تخفیف اشتراک 3 ماهه');
    await idle();
    await press(PAY);
    await answerGateway('success');
    goBack();
    comeBack();
    await waitFor(() => expect(state().auth.user?.agent?.package_title).toBe('Pro'));
    expect(state().auth.userInvoices.invoices?.data[0].invoiceable?.duration).toBe(90);
  });

  it('reserves the window at the press, sends once, and closes it after a refusal', async () => {
    await invoiceOfHome();
    // Holding the call keeps the answer back until release, and the refusal is what then arrives.
    // Between the two, the test can look at the state during the request.
    const release = app.server.hold(/create-for-invoice/);
    app.server.fail(/create-for-invoice/, refusal(500));
    const pay = screen.getByRole('button', { name: PAY });
    fireEvent.click(pay);
    fireEvent.click(pay);
    // The server hasn't answered yet, so the window was opened by the press itself. Browsers tend
    // to block windows that are opened later, outside the user's action.
    expect(openPages()).toHaveLength(1);
    release();
    await press('متوجه شدم');
    expect(app.server.sent(/create-for-invoice/)).toHaveLength(1);
    expect(openPages()).toEqual([]);
    expect(app.screens()).toContain('AgentInvoice');
    expect(screen.queryByRole('alert')).toBeNull();
  });

  // The window is blocked at the first press and again at the first retry. The transaction already
  // exists by then, so the last retry must open its page without creating a second one.
  it('offers a page that did not open again, for the same transaction', async () => {
    await invoiceOfHome();
    isBlocking = true;
    await press(PAY);
    await see(/صفحه پرداخت باز نشد/);
    await press('تلاش مجدد');
    // Waits until the transaction is stored as unopened, as the next retry has to find it there.
    await waitFor(() => expect(state().payment.unopenedTransactionId).not.toBeNull());
    isBlocking = false;
    await press('تلاش مجدد');
    await answerGateway('success');
    expect(app.server.sent(/create-for-invoice/)).toHaveLength(1);
  });

  it('opens the page after a lost connection, whatever the reporting service does', async () => {
    await invoiceOfHome();
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.mocked(reportEvent).mockImplementation(() => {
      throw new Error('down');
    });
    // The last argument limits the failure to one call, so the retry gets through.
    app.server.fail(/create-for-invoice/, 'offline', 1);
    await press(PAY);
    await press('تلاش مجدد');
    await answerGateway('success');
    comeBack();
    await see('پرداخت شد');
  });

  // The app doesn't return to the foreground here, so nothing has told it of the payment. The
  // second press must find the paid invoice by reading it, and must leave no second window open.
  it('finds at a second press that the invoice is paid, when the app missed the return from the gateway', async () => {
    await invoiceOfHome();
    await press(PAY);
    await answerGateway('success');
    await press(PAY);
    await see('پرداخت شد');
    expect(openPages()).toHaveLength(1);
  });

  // The window was reserved at the press, so closing the invoice has to lead to closing that
  // window when the late answer comes.
  it('opens no payment page after the invoice was closed', async () => {
    await invoiceOfHome();
    const release = app.server.hold(/create-for-invoice/);
    await press(PAY);
    await waitFor(() => expect(app.server.sent(/create-for-invoice/)).toHaveLength(1));
    goBack();
    release();
    await waitFor(() => expect(openPages()).toEqual([]));
  });
});

describe('what is paid is what is shown', () => {
  const CHANGED = /فاکتور تغییر کرده است/;

  // Balances are in rial. The first covers the whole price, so the payment would come from the
  // balance; the second covers only a part, so the rest would go to the gateway.
  it.each([
    ['the balance', 50_000_000],
    ['the gateway', 1_000_000],
  ])('%s does not pay for a change that was stored after its 504', async (_, balance) => {
    await invoiceOfAgent(balance);
    await tickBalance();
    app.server.fail(/^PUT/, refusal(504), 1);
    await press('افزایش مدت');
    await press('متوجه شدم');
    await screen.findByRole('button', { name: PAY });
    // Repeats the app's own request from a second session of the same account. The server thus
    // stores the change after the app was told that it had failed, and the app still shows one
    // month.
    const { call, body } = app.server.sent(/^PUT/).at(-1)!;
    await (await app.server.signIn(5))('PUT', call.split(' ')[1], body);

    await see('عضویت حرفه ای 1 ماهه');
    await press(PAY);
    await waitFor(() => expect(app.message()).toMatch(CHANGED));
    await see('عضویت حرفه ای 3 ماهه');
    // The first press may only discover the change. Neither a window nor a payment request is
    // allowed before the user has seen the new period.
    expect([openPages(), app.server.sent(/pay-invoice|for-invoice/)]).toEqual([[], []]);

    await press('متوجه شدم');
    await press(PAY);
    await waitFor(() => expect(app.server.sent(/pay-invoice|for-invoice/)).toHaveLength(1));
  });

  // Here the payment passed its check and then lost its connection, and the period was changed
  // before the retry. The retry must check again instead of sending the old payment, so the
  // balance stays at its full 50,000,000 rial.
  it('does not retry a payment that was checked before such a change was stored', async () => {
    await invoiceOfAgent(50_000_000);
    await tickBalance();
    app.server.fail(/^PUT/, refusal(504), 1);
    await press('افزایش مدت');
    await press('متوجه شدم');
    app.server.fail(/pay-invoice/, 'offline', 1);
    await press(PAY);
    await screen.findByRole('button', { name: 'تلاش مجدد' });
    const { call, body } = app.server.sent(/^PUT/).at(-1)!;
    await (await app.server.signIn(5))('PUT', call.split(' ')[1], body);

    await press('تلاش مجدد');
    await waitFor(() => expect(app.screens()).not.toContain('NoInternet'));
    expect(account().balance).toBe(50_000_000);
    await press(PAY);
    await see('عضویت حرفه ای 3 ماهه');
  });

  // The balance of 1,000,000 rial is 100,000 toman, which leaves 285,000 of 385,000 toman to pay.
  // It is then emptied on the server alone, so the amount on the screen no longer holds and the
  // press must show the new one instead of opening a page.
  it('opens no page for another amount when the balance was spent elsewhere', async () => {
    await invoiceOfAgent(1_000_000);
    await tickBalance();
    await see('285,000 تومان');
    account().balance = 0;
    await press(PAY);
    await see('385,000 تومان');
    await see('(0 تومان)');
    expect([app.message(), openPages()]).toEqual([expect.stringMatching(CHANGED), []]);
    await press('متوجه شدم');
    // The balance is zero but still ticked, and the checkbox must let the user take it off.
    await press(BALANCE, 'checkbox');
    await screen.findByRole('checkbox', { checked: false });
    await press(PAY);
    await answerGateway('success');
  });

  // The app believes that the balance covers everything, while the server has 1,000,000 rial left.
  // After the press it must show 100,000 toman of balance and the remaining 285,000 toman, and
  // open no page.
  it('shows what is left to pay when the balance that covered it all was spent', async () => {
    await invoiceOfAgent(50_000_000);
    await tickBalance();
    account().balance = 1_000_000;
    await press(PAY);
    await see('285,000 تومان');
    await see('(100,000 تومان)');
    expect([app.message(), openPages()]).toEqual([expect.stringMatching(/اعتبار شما/), []]);
  });

  // The invoice is read before each payment, and that read fails in three ways: an error, a
  // history without the invoice, and no connection. The first two end in a message, the last in a
  // retry that carries on with the payment.
  it('pays nothing while the invoice cannot be read, and goes on when the connection is back', async () => {
    await invoiceOfHome();
    app.server.fail(HISTORY, refusal(500), 1);
    await press(PAY);
    await press('متوجه شدم');
    app.server.fail(HISTORY, { body: { current_page: 1, data: [] } }, 1);
    await press(PAY);
    await see(/بسته را دوباره انتخاب کنید/);
    await press('متوجه شدم');
    app.server.fail(HISTORY, 'offline', 1);
    await press(PAY);
    await screen.findByRole('button', { name: 'تلاش مجدد' });
    expect([openPages(), app.server.sent(/for-invoice/)]).toEqual([[], []]);
    await press('تلاش مجدد');
    await answerGateway('success');
  });

  // Two requests overlap: a payment begun for something else and a change of the new invoice. The
  // end of the first must not enable the button while the second is still running.
  it.each([
    ['a top-up', /for-user/, rechargeBalanceRequest],
    ['an earlier invoice', /for-invoice/, payInvoice],
  ])('keeps the button disabled during a change when a late answer for %s comes', async (_, late, send) => {
    await invoiceOfAgent();
    const answer = app.server.hold(late);
    act(() => void app.store.dispatch(send()));
    await waitFor(() => expect(app.server.sent(late)).toHaveLength(1));
    goBack();
    await choose('مشاور ویژه');
    // This call is never released, so the change is still in progress when the button is examined.
    app.server.hold(/discount$/);
    await press('ثبت');
    answer();
    await waitFor(() => expect(openPages()).toEqual([]));
    expect(screen.getByRole('button', { name: PAY }).ariaDisabled).toBe('true');
  });

  // The apply button turns into the discard button as soon as the answer arrives, and the checkbox
  // is reversed likewise. A second tap that counted would undo the first, so exactly one request
  // of each kind and one window are expected.
  it('takes a double tap for one press, however quick the server is', async () => {
    await invoiceOfAgent(1_000_000);
    fireEvent.change(screen.getByRole('textbox'), { target: { value: 'VARNO20' } });
    await doubleTap(screen.getByRole('button', { name: 'ثبت' }), () => screen.findByRole('button', { name: 'لغو' }));
    await doubleTap(screen.getByRole('checkbox'), () => screen.findByRole('checkbox', { checked: true }));
    await doubleTap(screen.getByRole('button', { name: PAY }), () => answerGateway('fail'));
    expect([app.server.sent(/discount$/).length, app.server.sent(/^PUT/).length, pages.length]).toEqual([1, 1, 1]);
  });
});

describe('a payment whose outcome did not reach the app', () => {
  const PAID_ALREADY = /پرداخت قبلی شما انجام شده/;

  // Leaves a home paid at the gateway while the app's lookup on its return has failed. The pattern
  // tells which calls are lost, until reconnect ends the failure at the end.
  async function payUnheard(lost: RegExp) {
    await invoiceOfHome();
    await press(PAY);
    await answerGateway('success');
    // Installed before the return, so that the pause before the next lookup runs on the fake clock
    // and can't elapse by itself.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const reconnect = app.server.fail(lost, 'offline');
    comeBack();
    // The first request for the advertisement was made when the invoice was prepared. A second one
    // shows that the lookup on return has really taken place before the connection is restored.
    await eventually(() => expect(app.server.sent(`/api/advertisement/${FREE_HOME}`).length).toBeGreaterThan(1));
    await act(() => app.server.answered());
    reconnect();
  }

  // Either every call is lost or only the one for the advertisement. In the second case the app
  // knows that the invoice is paid but still holds the old package, so the invoice must stay
  // unsettled.
  it.each([anyCall, /advertisement/])('is looked up again after a pause: %s', async (lost) => {
    await payUnheard(lost);
    // Equals the first pause before a repeated lookup.
    await act(() => vi.advanceTimersByTimeAsync(2000));
    await eventually(() => expect(shownAdvertisement(state())?.package_title).toBe('Pro'));
    expect(screen.getByText('پرداخت شد')).toBeTruthy();
  });

  it.each([anyCall, /advertisement/])('is looked up before another package is sold: %s', async (lost) => {
    await payUnheard(lost);
    // Going back to real timers drops the planned repeat, so only the press on a package can now
    // bring the outcome to light.
    vi.useRealTimers();
    goBack();
    app.server.fail(HISTORY, refusal(500), 1);
    await userEvent.click(await buttonOf('آگهی ویژه'));
    await press('متوجه شدم');
    await userEvent.click(await buttonOf('آگهی ویژه'));
    await see(PAID_ALREADY);
    await press('متوجه شدم');
    await screen.findByRole('button', { name: 'بسته فعلی' });
    // Counts the requests that create an invoice. The one from the beginning must remain the only
    // one, since the package was already paid.
    expect(app.server.sent(/^POST.*\d\/invoice$/)).toHaveLength(1);
    await choose('آگهی طلایی');
  });

  it('is looked up too when it was made from the balance', async () => {
    await invoiceOfAgent(50_000_000);
    await tickBalance();
    app.server.fail(/pay-invoice/, refusal(504));
    await press(PAY);
    await press('متوجه شدم');
    // Repeats the lost payment from a second session, so the server takes the money although the
    // app received a 504.
    await (await app.server.signIn(5))('GET', app.server.sent(/pay-invoice/)[0].call.split(' ')[1]);
    goBack();
    await userEvent.click(await buttonOf('مشاور ویژه'));
    await see(PAID_ALREADY);
  });

  // A failed payment is settled too: it must not keep the user from buying another tier.
  it('does not prevent a new invoice when it has failed', async () => {
    await invoiceOfHome();
    await press(PAY);
    await answerGateway('fail');
    goBack();
    await choose('آگهی طلایی');
    await see('آگهی طلایی 1 ماهه');
  });
});

describe('paying at once', () => {
  it('upgrades a request from the balance', async () => {
    await start(2);
    // Fills the open request, the list and the matching advertisements one after another, so the
    // test can see that the purchase refreshes each of them.
    for (const call of [indexRequest(), requestStatistic(1), indexAdvertisements(1, 'TYPE_GIVE_UP_LUXURIES')]) {
      await act(() => app.store.dispatch(call));
    }
    openShelf('request', 1);
    await choose('ویژه');
    await see('درخواست ویژه 30 روزه');
    await tickBalance();
    await press(PAY);
    // In rial: the balance at the start less the price of the package.
    await waitFor(() => expect(state().auth.user?.balance).toBe(48_000_000 - 990_000));
    await waitFor(() => expect(state().request.view.view_request?.match_advertisement_limit).toBe(-1));
    expect(state().request.view.requests.data.find(({ id }) => id === 1)?.match_advertisement_limit).toBe(-1);
    // One of the two was sent by the preparation above, the other by the refresh after the
    // purchase.
    expect(app.server.sent(/advertisements\/TYPE_/)).toHaveLength(2);
    expect(app.screens()).toEqual(['Home']);
    // The balance covers the price, so no window may be opened, not even for a moment.
    expect(pages).toEqual([]);
  });

  // With a code that covers the price, paying ends at once and the screen under the finger changes
  // to the wizard. The stray second tap must not move the wizard on to its next step.
  it('leads back to a home that is being written', async () => {
    await start(3);
    act(() => void app.store.dispatch(startAdvertisement()));
    await press('فروش', 'radio');
    await act(() => app.store.dispatch(advertisementShowRequest(FREE_HOME, false)));
    openShelf('advertisement', FREE_HOME);
    await choose('آگهی ویژه');
    await applyCode('HAMRAH100');
    await press(PAY);
    // The second tap of a double tap on "pay" lands on the step's button.
    fireEvent.click(await screen.findByRole('button', { name: 'ثبت و ادامه' }), { detail: 2 });
    expect(app.screens()).toEqual(['Home', 'AddAdvertisementSecondStep']);
  });

  it('upgrades an agency with a code that covers the price', async () => {
    await start(8);
    await act(() => app.store.dispatch(requestFetchAgency(1)));
    openShelf('agency', 1);
    await choose('آژانس ویژه');
    // The bottom part of an agency leaves this discount out, as opposed to that of an agent.
    expect(screen.queryByText(/تخفیف عضویت در آژانس/)).toBeNull();
    await applyCode('HAMRAH100');
    await press(PAY);
    await waitFor(() => expect(state().agency.view.agency?.package_title).toBe('Pro'));
  });
});

describe('the invoice', () => {
  // A server error, a rejected input and an answer that isn't JSON must all end alike: one
  // message, the old period and a button that can pay again.
  it.each([refusal(500), refusal(422), notJson])(
    'shows the old period again after a failed change: %j',
    async (reply) => {
      await invoiceOfAgent();
      app.server.fail(/^PUT/, reply);
      await press('افزایش مدت');
      await press('متوجه شدم');
      await see('عضویت حرفه ای 1 ماهه');
      await screen.findByRole('button', { name: PAY });
      expect(screen.queryByRole('alert')).toBeNull();
    },
  );

  // The retry must repeat the change itself and not just reload the screen, so the stored duration
  // becomes 90 days.
  it('changes the period after all when the connection is back', async () => {
    await invoiceOfAgent();
    app.server.fail(/^PUT/, 'offline', 1);
    await press('افزایش مدت');
    await press('تلاش مجدد');
    await see('عضویت حرفه ای 3 ماهه');
    expect(state().payment.invoice?.invoiceable?.duration).toBe(90);
  });

  it('is not paid while a change that got no answer may have arrived', async () => {
    await invoiceOfAgent();
    const { id, upgradeable_id } = state().payment.invoice!;
    const call = await app.server.signIn(5);
    // Stores the longer period from another session first. The app's own request then gets a 504,
    // so the server and the screen disagree about the period.
    await call('PUT', `/api/user/agent/${upgradeable_id}/invoice/${id}`, { package_id: 23 });
    app.server.fail(/^PUT/, refusal(504));
    // The reading that follows the failed change fails as well, which leaves the invoice in doubt.
    // The pay button then gives way to the one that reads the invoice again.
    app.server.fail('/api/user/invoice', refusal(504), 1);
    await press('افزایش مدت');
    await press('متوجه شدم');
    expect(screen.queryByRole('button', { name: PAY })).toBeNull();
    await press('بروزرسانی فاکتور');
    await see('عضویت حرفه ای 3 ماهه');
    await screen.findByRole('button', { name: PAY });
  });

  it('stays within the periods of its tier, and the next one starts afresh', async () => {
    await invoiceOfAgent();
    // Starts at 1 month. The first step is below the range and the last above it, so only 1 to 3
    // and 3 to 6 are sent, which makes two requests.
    for (const step of ['کاهش مدت', 'افزایش مدت', 'افزایش مدت', 'افزایش مدت']) {
      await press(step);
      await idle();
    }
    await see('6 ماه');
    expect(app.server.sent(/^PUT/)).toHaveLength(2);
    await applyCode('VARNO20');

    goBack();
    app.server.fail(/^POST.*invoice$/, refusal(500), 1);
    // While the new invoice is held back, no amount of the previous invoice may be visible. The
    // refusal comes after the release and is followed by a retry.
    const release = app.server.hold(/^POST.*invoice$/);
    await userEvent.click(await buttonOf('مشاور طلایی'));
    expect(screen.queryByText('مبلغ قابل پرداخت')).toBeNull();
    release();
    await press('متوجه شدم');
    await press('تلاش مجدد');
    await see('عضویت طلایی 1 ماهه');
    // The code that was applied to the previous invoice must not be carried over.
    expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
  });

  // A rejected code and a failed request have different texts. After the failure the typed code is
  // still there, so the second press on apply sends it without typing.
  it('tells a wrong code from a failed request, keeps what was typed, and takes a code off', async () => {
    await invoiceOfHome();
    await applyCode('WRONG');
    await press('متوجه شدم');
    await see('کد تخفیف وارد شده معتبر نمی باشد');
    app.server.fail(/discount$/, refusal(500), 1);
    await applyCode('VARNO20');
    await press('متوجه شدم');
    await see('کد هدیه را بررسی کنید');
    await press('ثبت');
    await press('لغو');
    await screen.findByRole('button', { name: 'ثبت' });
    expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
    expect(screen.queryByRole('alert')).toBeNull();
  });

  // An expired session must not leave an invoice on the screen that can no longer be paid.
  it('is closed by a 401', async () => {
    await invoiceOfHome();
    app.server.fail(/discount$/, refusal(401));
    await applyCode('VARNO20');
    expect(app.screens()).toEqual(['Home']);
  });

  // Going back twice passes the second invoice and its packages. The packages below must then
  // belong to the first advertisement again, or the next invoice would upgrade the wrong one.
  it('is closed, and leads back to its own packages, when another purchase was opened above it', async () => {
    await invoiceOfHome();
    openShelf('advertisement', 501);
    await choose('آگهی ویژه');
    goBack();
    goBack();
    await choose('آگهی طلایی');
    expect(state().payment.invoice?.upgradeable_id).toBe(FREE_HOME);
  });
});

it('packages that fail to load leave no cards of the purchase before, and can be loaded again', async () => {
  await invoiceOfAgent();
  goBack();
  goBack();
  // An answer of the right status but without the expected content must count as a failure. The
  // cards for the agent must not remain, as they would be offered for the request.
  app.server.fail(/packages$/, { body: {} }, 1);
  openShelf('request', 1);
  await press('متوجه شدم');
  expect(screen.queryByRole('group')).toBeNull();
  await press('تلاش مجدد');
  expect((await buttonOf('پایه')).textContent).toBe('پیش فرض');
});

it('a top-up is typed in whole toman, sent in rial, and shows in the balance', async () => {
  await start(3);
  act(() => void app.store.dispatch(createNavigate('RechargeBalance')));
  const field = await screen.findByRole<HTMLInputElement>('textbox');
  await userEvent.type(field, '۹۹۹');
  fireEvent.click(screen.getByRole('button', { name: /^مبلغ شارژ/ }));
  // The fraction is refused as a whole, so the field keeps 999 and is neither cut to 1000 nor
  // cleared.
  fireEvent.change(field, { target: { value: '1000.5' } });
  expect(field.value).toBe('999');
  await userEvent.clear(field);
  // Persian and Latin digits may be mixed in one amount, and the field groups them as 1,000.
  await userEvent.type(field, '۱۰00');
  expect(field.value).toBe('1,000');
  await press(PAY);
  await answerGateway('success');
  // One toman is ten rial, so 1,000 is sent as 10,000. That this is the only request also shows
  // that the earlier amount of 999 was not sent.
  expect(app.server.sent(/create-for-user/).map(({ body }) => body)).toEqual([{ amount: 10_000 }]);
  comeBack();
  await see('1,000 تومان');
});
