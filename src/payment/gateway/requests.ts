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

/** Opens the payment page of a transaction; one that doesn't open is offered again. */
export const openGateway =
  (id: number, open = openLink): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await open(addressOf(`/gateway/pay/${id}`)))) dispatch(setUnopenedTransaction(id));
  };

/** Tells later whether the screen that is on top now is still open. */
function followTopScreen(getState: () => StoreState) {
  const { key } = topRoute(getState());
  return () => isRouteOpen(getState(), key);
}

/** A payment from the press on: the page that it may open, and whether the screen that began it still wants it. */
interface Attempt {
  page?: ReservedPage;
  isWanted: () => boolean;
}

/** A call of a payment. What it leads to is dropped, and the page with it, when it fails or its user has left. */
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

/** The balance too: it is what changes an invoice from outside. */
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
        // Last, so that a failure of the reporting service costs nothing.
        reportEvent(`upgrade_${payment_type}`, { id: upgrading_id! });
      },
    onFailure: showInvoiceAnew,
  });

/** Settles an invoice that discounts or the balance cover whole. */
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
          // The call names no amount: a retry would pay whatever the invoice has become. A new press reads it first.
          if (getState().payment.hasUnansweredChange) retry.abort();
          return showInvoiceAnew();
        },
      }),
    );
  };

/** An open invoice for the period on screen, with no call of its own under way and no change in doubt. */
export const isPayable = (branch: PaymentBranch) =>
  branch.invoice?.status === 'init' &&
  !isInvoiceBusy(branch) &&
  !branch.isInvoiceInDoubt &&
  periodsOf(branch)[branch.package_index]?.id === branch.invoicedPackageId;

/** What is bought, and who pays how much of it. */
const termsOf = (invoice: Invoice) =>
  [
    invoice.invoiceable?.id,
    invoice.total_price,
    invoice.gift_discount,
    !!invoice.use_balance,
    invoice.payable_price,
  ].join();

/** Pays what is shown, or nothing. The invoice is read first: a change that seemed lost may have arrived since. */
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
