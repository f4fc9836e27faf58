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

/** An agent is not among them: the user's own comes with the user. */
const refreshRecord: Partial<Record<Invoice['upgradeable_type'], (id: number) => Thunk<Promise<Outcome | null>>>> = {
  advertisement: refreshShown,
  agencies: refreshShownAgency,
  requests: refreshRequest,
};

/** Quietly fetches all that paying these invoices changes, and returns whether it has come. */
export const refreshUpgraded =
  (invoices: Invoice[]): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const records = invoices.flatMap(
      ({ upgradeable_type, upgradeable_id }) => refreshRecord[upgradeable_type]?.(upgradeable_id) ?? [],
    );
    const outcomes = await Promise.all([refetchUser(), ...records].map((call) => dispatch(call)));
    return outcomes.every((outcome) => outcome === 'done');
  };

/** The invoice is paid. That is settled once the app has what it bought: until then its shelf still offers it. */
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
    // A change that was made meanwhile is newer than this answer; a closed invoice changes no more.
    const isNewest = payment.invoice === before && !payment.isFetching;
    if (found && (isNewest || found.status !== 'init')) dispatch(invoiceChecked(found));
    return invoices;
  };

/** After a failed call: it may have arrived all the same, or have been refused because the invoice is paid already. */
export const checkOpenInvoice =
  (options?: { isQuiet: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { invoice } = getState().payment;
    const found = invoice && (await dispatch(readInvoices(options)))?.find(({ id }) => id === invoice.id);
    if (found?.status === 'activated') dispatch(settlePaid(found));
  };

/** Asks what has come of the payments that were begun, and returns whether the server has said it. */
const checkPayments = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const { unsettled } = getState().payment;
  const invoices = unsettled.length ? await dispatch(readInvoices()) : [];
  // Whatever the answer: it may have been lost, or the money may have gone to the balance.
  const isRefreshed = await dispatch(refreshUpgraded(unsettled));
  if (!invoices || !isRefreshed) return false;
  dispatch(paymentsSettled(invoices.filter(({ status }) => status !== 'init').map(({ id }) => id)));
  return true;
};

/** In milliseconds. A phone that comes back from the browser may be without a connection for a moment. */
const PAUSES_BEFORE_REPEAT = [2000, 5000, 15_000, 30_000];

let stopWatching = () => {};

/**
 * Nothing comes back from the payment page, so the server is asked each time the app is in front again, on whatever
 * screen, and again when that fails. It ends when no invoice is unsettled and no top-up was begun, as after a sign-out.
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
