import { refetchUser } from '../account/requests';
import { refreshShown } from '../advertisement/profile/requests';
import { refreshShownAgency } from '../agency/requests';
import type { Outcome } from '../core/http/chain';
import type { Thunk } from '../core/store/store';
import { onForeground } from '../platform/shell/appState';
import { refreshRequest } from '../request/refresh';
import { invoiceChecked, paymentsSettled } from './actions';
import { indexUserInvoicesAction } from './history/requests';
import type { Invoice } from './types';

/** Agents are missing: the user's own agent is part of the user's record, which is always fetched. */
const refreshRecord: Partial<Record<Invoice['upgradeable_type'], (id: number) => Thunk<Promise<Outcome | null>>>> = {
  advertisement: refreshShown,
  agencies: refreshShownAgency,
  requests: refreshRequest,
};

/** Quietly fetches everything that paying these invoices changes. Returns whether all calls succeeded. */
export const refreshUpgraded =
  (invoices: Invoice[]): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const records = invoices.flatMap(
      ({ upgradeable_type, upgradeable_id }) => refreshRecord[upgradeable_type]?.(upgradeable_id) ?? [],
    );
    const outcomes = await Promise.all([refetchUser(), ...records].map((call) => dispatch(call)));
    return outcomes.every((outcome) => outcome === 'done');
  };

/**
 * Fetches what a paid invoice has upgraded. The invoice stays unsettled until that succeeds, since the app still offers
 * the same package until then.
 */
export const settlePaid =
  (invoice: Invoice): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(refreshUpgraded([invoice]))) dispatch(paymentsSettled([invoice.id]));
  };

/** Reads the history, as no call fetches a single invoice, and brings the open one up to date. Null when that fails. */
const readInvoices =
  ({ isQuiet = true } = {}): Thunk<Promise<Invoice[] | null>> =>
  async (dispatch, getState) => {
    const before = getState().payment.invoice;
    if ((await dispatch(indexUserInvoicesAction({ isQuiet }))) !== 'done') return null;
    const { auth, payment } = getState();
    const invoices = auth.userInvoices.invoices?.data ?? [];
    const found = invoices.find(({ id }) => id === payment.invoice?.id);
    // If the invoice was changed during this call, the answer is outdated. A closed invoice never changes again.
    const isNewest = payment.invoice === before && !payment.isFetching;
    if (found && (isNewest || found.status !== 'init')) dispatch(invoiceChecked(found));
    return invoices;
  };

/** Reads the open invoice again after a failed call, which may have been stored, or refused as paid already. */
export const checkOpenInvoice =
  (options?: { isQuiet: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { invoice } = getState().payment;
    const found = invoice && (await dispatch(readInvoices(options)))?.find(({ id }) => id === invoice.id);
    if (found?.status === 'activated') dispatch(settlePaid(found));
  };

/** Fetches the outcome of the payments that were begun. Returns whether all calls succeeded. */
const checkPayments = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const { unsettled } = getState().payment;
  const invoices = unsettled.length ? await dispatch(readInvoices()) : [];
  // Also when that call failed or no invoice is paid: the money may have been added to the balance.
  const isRefreshed = await dispatch(refreshUpgraded(unsettled));
  if (!invoices || !isRefreshed) return false;
  dispatch(paymentsSettled(invoices.filter(({ status }) => status !== 'init').map(({ id }) => id)));
  return true;
};

/** In milliseconds. When the app returns from the browser, the phone may have no connection for a moment. */
const PAUSES_BEFORE_REPEAT = [2000, 5000, 15_000, 30_000];

let stopWatching = () => {};

/**
 * The payment page can't tell the app how a payment has ended. So the server is asked each time the app returns to the
 * foreground, on any screen, and again after a pause if that fails. This stops when no invoice is unsettled and no
 * top-up was begun, for example after a sign-out.
 */
export const watchForReturn = (): Thunk => (dispatch, getState) => {
  stopWatching();
  let repeat: ReturnType<typeof setTimeout> | undefined;
  const check = async ([pause, ...later]: number[]) => {
    const { unsettled, recharge_balance } = getState().payment;
    if (!unsettled.length && !recharge_balance) return stop();
    if ((await dispatch(checkPayments())) || !pause) return;
    clearTimeout(repeat);
    repeat = setTimeout(() => check(later), pause);
  };
  const stop = onForeground(() => check(PAUSES_BEFORE_REPEAT));
  stopWatching = stop;
};
