import { refetchUser } from '../../account/requests';
import { addressOf } from '../../core/http/mainLayer';
import { type ServerRequest, serverRequest } from '../../core/http/request';
import { leadHome } from '../../core/navigation/actions';
import { isRouteOpen, topRoute } from '../../core/navigation/stack';
import { showModal } from '../../core/store/message';
import type { StoreState, Thunk } from '../../core/store/store';
import { reportEvent } from '../../platform/notifications/usage';
import { openLink, type ReservedPage, reservePage } from '../../platform/sharing/links';
import {
  confirmInvoiceTypes,
  createTransactionForInvoiceTypes,
  invoiceChecked,
  invoiceOutdated,
  payInvoiceTypes,
  rechargeBalanceTypes,
  setUnopenedTransaction,
} from '../actions';
import { INVOICES_PATH } from '../history/requests';
import { checkOpenInvoice, settlePaid, watchForReturn } from '../outcome';
import { isInvoiceBusy, type PaymentBranch, periodsOf } from '../reducer';
import type { Invoice } from '../types';

/** Opens the payment page of a transaction. If it doesn't open, the user is asked whether to try again. */
export const openGateway =
  (id: number, open = openLink): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await open(addressOf(`/gateway/pay/${id}`)))) dispatch(setUnopenedTransaction(id));
  };

/** Returns a function that tells whether the screen that is on top now is still open. */
function followTopScreen(getState: () => StoreState) {
  const { key } = topRoute(getState());
  return () => isRouteOpen(getState(), key);
}

/** One press on a pay button, with the page that was reserved for the gateway. */
interface Attempt {
  page?: ReservedPage;
  /** False once the screen of the button has been closed, or shows another invoice. */
  isWanted: () => boolean;
}

/** A call of a payment. If it fails or is no longer wanted, `then` is skipped and the reserved page is closed. */
const paymentRequest = <Answer, About>(
  { page, isWanted }: Attempt,
  { then, onFailure, ...request }: ServerRequest<Answer, About>,
) =>
  serverRequest<Answer, About>({
    ...request,
    then: (answer) => (isWanted() ? then?.(answer) : page?.release()),
    onFailure: (...failure) => {
      page?.release();
      return onFailure?.(...failure);
    },
  });

/** Why nothing is paid, and what to do about it. */
const heldBack = {
  changed: 'فاکتور تغییر کرده است و مبلغی از شما کم نشد. فاکتور تازه را بررسی کنید و دوباره «پرداخت» را بزنید.',
  gone: 'این فاکتور دیگر معتبر نیست. لطفا برگردید و بسته را دوباره انتخاب کنید.',
};

const holdBack = (reason: keyof typeof heldBack) =>
  showModal({ titleText: 'پرداخت انجام نشد', text: heldBack[reason] });

/** Reads the user again too: if the balance was spent elsewhere, the invoice's amount has changed. */
const showInvoiceAnew = (): Thunk => (dispatch) => {
  dispatch(checkOpenInvoice());
  dispatch(refetchUser());
};

const createTransactionForInvoiceRequest = (invoice: Invoice, attempt: Attempt) =>
  paymentRequest(attempt, {
    method: 'post',
    path: '/api/user/transaction/create-for-invoice',
    types: createTransactionForInvoiceTypes,
    about: { invoice },
    body: { invoice_id: invoice.id },
    then:
      ({ id, amount }): Thunk =>
      (dispatch, getState) => {
        if (amount !== invoice.payable_price) {
          attempt.page?.release();
          dispatch(invoiceOutdated());
          dispatch(showInvoiceAnew());
          return dispatch(holdBack('changed'));
        }
        const { payment_type, upgrading_id } = getState().payment;
        dispatch(openGateway(id, attempt.page?.open));
        dispatch(watchForReturn());
        // Last, so that an exception in the reporting service can't stop the payment.
        reportEvent(`upgrade_${payment_type}`, { id: upgrading_id! });
      },
    onFailure: showInvoiceAnew,
  });

/** Pays an invoice that discounts or the balance cover completely. */
const payInvoiceRequest =
  (invoice: Invoice, { isWanted }: Attempt): Thunk =>
  (dispatch, getState) => {
    const retry = new AbortController();
    dispatch(
      serverRequest({
        method: 'get',
        path: `/api/user/pay-invoice/${invoice.id}`,
        types: payInvoiceTypes,
        about: { invoice },
        signal: retry.signal,
        then: () => {
          if (isWanted()) dispatch(leadHome());
          return settlePaid(invoice);
        },
        onFailure: () => {
          // The call sends no amount, so a retry would pay the invoice even if the unanswered change has altered it.
          // The retry is cancelled; a new press on the button reads the invoice first.
          if (getState().payment.hasUnansweredChange) retry.abort();
          return showInvoiceAnew();
        },
      }),
    );
  };

/** Whether the invoice is open, up to date and for the period on screen, and no call is changing or paying it. */
export const isPayable = (branch: PaymentBranch) =>
  branch.invoice?.status === 'init' &&
  !isInvoiceBusy(branch) &&
  !branch.isInvoiceInDoubt &&
  periodsOf(branch)[branch.package_index]?.id === branch.invoicedPackageId;

/** The package, its price and how it is paid: a payment is sent only if these are still as shown. */
const termsOf = (invoice: Invoice) =>
  [
    invoice.invoiceable?.id,
    invoice.total_price,
    invoice.gift_discount,
    !!invoice.use_balance,
    invoice.payable_price,
  ].join();

/**
 * Pays the invoice only if the server still has it as it is shown. So it is read first: a change whose request seemed
 * to fail may have reached the server since.
 */
export const payInvoice = (): Thunk => (dispatch, getState) => {
  const { payment } = getState();
  const shown = payment.invoice;
  if (!shown || !isPayable(payment)) return;
  const usesGateway = shown.payable_price > 0;
  const isScreenOpen = followTopScreen(getState);
  const attempt: Attempt = {
    page: usesGateway ? reservePage() : undefined,
    isWanted: () => isScreenOpen() && getState().payment.invoice?.id === shown.id,
  };
  dispatch(
    paymentRequest(attempt, {
      method: 'get',
      path: INVOICES_PATH,
      types: confirmInvoiceTypes,
      about: { invoice: shown },
      then: ({ data }) => {
        const found = data.find(({ id }) => id === shown.id);
        if (found?.status === 'init' && termsOf(found) === termsOf(shown)) {
          return (usesGateway ? createTransactionForInvoiceRequest : payInvoiceRequest)(shown, attempt);
        }
        attempt.page?.release();
        if (found) dispatch(invoiceChecked(found));
        if (found?.status === 'activated') return settlePaid(found);
        dispatch(refetchUser());
        return holdBack(found?.status === 'init' ? 'changed' : 'gone');
      },
    }),
  );
};

export const rechargeBalanceRequest = (): Thunk => (dispatch, getState) => {
  const page = reservePage();
  dispatch(
    paymentRequest(
      { page, isWanted: followTopScreen(getState) },
      {
        method: 'post',
        path: '/api/user/transaction/create-for-user',
        types: rechargeBalanceTypes,
        // Typed in toman, sent in rial.
        body: { amount: Number(getState().payment.recharge_balance_value) * 10 },
        then: ({ id }) => {
          dispatch(openGateway(id, page.open));
          return watchForReturn();
        },
      },
    ),
  );
};
