import { refetchUser } from '../../account/requests';
import { addressOf } from '../../core/http/mainLayer';
import { type ServerRequest, serverRequest } from '../../core/http/request';
import { createNavigationResetToHome } from '../../core/navigation/actions';
import { isRouteOpen, topRoute } from '../../core/navigation/stack';
import type { StoreState, Thunk } from '../../core/store/store';
import { reportEvent } from '../../platform/notifications/usage';
import { openLink, reservePage } from '../../platform/sharing/links';
import { onForeground } from '../../platform/shell/appState';
import {
  createTransactionForInvoiceTypes,
  payInvoiceTypes,
  rechargeBalanceTypes,
  setUnopenedTransaction,
} from '../actions';
import { checkInvoice, checkOpenInvoice, refreshUpgraded } from '../outcome';
import { type PaymentBranch, periodsOf } from '../reducer';
import type { Invoice, Transaction } from '../types';

/** Opens the payment page of a transaction; one that doesn't open is offered again. */
export const openGateway =
  (id: number, open = openLink): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await open(addressOf(`/gateway/pay/${id}`)))) dispatch(setUnopenedTransaction(id));
  };

let stopWatching = () => {};

/**
 * Nothing comes back from the payment page, so the server is asked each time the app is in front again, on whatever
 * screen. That ends with the next payment, when the user signs out, or when `check` returns true.
 */
const watchForReturn =
  (check: Thunk<Promise<unknown>>): Thunk =>
  (dispatch, getState) => {
    const payer = getState().auth.user?.id;
    stopWatching();
    const stop = onForeground(async () => {
      if (getState().auth.user?.id !== payer || (await dispatch(check)) === true) stop();
    });
    stopWatching = stop;
  };

/** Tells later whether the screen that is on top now is still open. */
function followTopScreen(getState: () => StoreState) {
  const { key } = topRoute(getState());
  return () => isRouteOpen(getState(), key);
}

type TransactionRequest = Pick<ServerRequest<Transaction>, 'path' | 'types' | 'body' | 'then' | 'onFailure'>;

/** Has a transaction made and opens its payment page, unless the user has left the screen meanwhile. */
const transactionRequest =
  ({ then, onFailure, ...request }: TransactionRequest): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const page = reservePage();
    const isScreenOpen = followTopScreen(getState);
    return dispatch(
      serverRequest({
        ...request,
        method: 'post',
        then: (transaction) => {
          if (!isScreenOpen()) return page.release();
          dispatch(openGateway(transaction.id, page.open));
          return then?.(transaction);
        },
        onFailure: (...failure) => {
          page.release();
          return onFailure?.(...failure);
        },
      }),
    );
  };

const checkPayment =
  (invoice: Invoice): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const isPaid = await dispatch(checkInvoice(invoice.id));
    // Whatever the answer: it may have been lost, or the money may have gone to the balance.
    dispatch(refreshUpgraded(invoice));
    return isPaid;
  };

export const createTransactionForInvoiceRequest = (invoice: Invoice) =>
  transactionRequest({
    path: '/api/user/transaction/create-for-invoice',
    types: createTransactionForInvoiceTypes,
    body: { invoice_id: invoice.id },
    then: (): Thunk => (dispatch, getState) => {
      const { payment_type, upgrading_id } = getState().payment;
      dispatch(watchForReturn(checkPayment(invoice)));
      // Last, so that a failure of the reporting service costs nothing.
      reportEvent(`upgrade_${payment_type}`, { id: upgrading_id! });
    },
    onFailure: () => checkOpenInvoice(),
  });

/** Settles an invoice that discounts or the balance cover whole. */
export const payInvoiceRequest =
  (invoice: Invoice): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const isScreenOpen = followTopScreen(getState);
    return dispatch(
      serverRequest({
        method: 'get',
        path: `/api/user/pay-invoice/${invoice.id}`,
        types: payInvoiceTypes,
        then: () => {
          if (isScreenOpen()) dispatch(createNavigationResetToHome());
          return refreshUpgraded(invoice);
        },
        onFailure: () => checkOpenInvoice(),
      }),
    );
  };

/** What is paid is what is shown: an open invoice for the period on screen, with no change under way or in doubt. */
export const isPayable = (branch: PaymentBranch) =>
  branch.invoice?.status === 'init' &&
  !branch.isFetching &&
  !branch.isInvoiceInDoubt &&
  periodsOf(branch)[branch.package_index]?.id === branch.invoicedPackageId;

export const payInvoice = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { payment } = getState();
  if (!payment.invoice || !isPayable(payment)) return;
  const pay = payment.invoice.payable_price > 0 ? createTransactionForInvoiceRequest : payInvoiceRequest;
  await dispatch(pay(payment.invoice));
};

export const rechargeBalanceRequest = (): Thunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(
    transactionRequest({
      path: '/api/user/transaction/create-for-user',
      types: rechargeBalanceTypes,
      // Typed in toman, sent in rial.
      body: { amount: Number(getState().payment.recharge_balance_value) * 10 },
      then: () => watchForReturn(refetchUser()),
    }),
  );
