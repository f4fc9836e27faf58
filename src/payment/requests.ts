/*
 * Builds the thunks that fetch packages and create, change or discount an invoice. Each one
 * describes a call from the payment branch as it stands at dispatch, and `purchaseRequest` sends
 * it under one shared signal; the answers reach the reducer through the action types. Buying
 * starts in `selectPackage`, which first looks for begun payments on the same record and only then
 * creates an invoice and opens its screen.
 */
import { newestOnly } from '../core/http/newest';
import { type ServerRequest, serverRequest } from '../core/http/request';
import { createNavigate } from '../core/navigation/actions';
import { topRoute } from '../core/navigation/stack';
import { showModal } from '../core/store/message';
import type { Thunk } from '../core/store/store';
import type { Str, Tier } from '../reference/values';
import {
  applyGiftCodeTypes,
  checkEarlierPaymentTypes,
  createChangePackageIndexAction,
  discardGiftCodeTypes,
  emptyGiftCodeText,
  fetchPackagesTypes,
  paymentsSettled,
  setPackageTitle,
  storeInvoiceTypes,
  updateInvoiceTypes,
} from './actions';
import { INVOICES_PATH } from './history/requests';
import { checkOpenInvoice, refreshUpgraded } from './outcome';
import { type PaymentBranch, periodsOf } from './reducer';
import type { Invoice, Subject } from './types';

/**
 * Singular and plural spellings share a root, so the values can be used for paths and also to tell
 * whether two names mean the same kind of record.
 */
const roots: Record<Subject | Invoice['upgradeable_type'], string> = {
  advertisement: '/api/advertisement',
  agent: '/api/user/agent',
  agents: '/api/user/agent',
  agency: '/api/agency',
  agencies: '/api/agency',
  request: '/api/request',
  requests: '/api/request',
};

/**
 * Both fields must be set before a call that uses this path: `agent` with id 7 gives
 * `/api/user/agent/7/invoice`.
 */
const invoicesPath = ({ payment_type, upgrading_id }: PaymentBranch) =>
  `${roots[payment_type!]}/${upgrading_id}/invoice`;

/**
 * Takes the record from the invoice itself, not from `payment_type` and `upgrading_id`.
 */
const discountPath = ({ upgradeable_type, upgradeable_id, id }: Invoice) =>
  `${roots[upgradeable_type]}/${upgradeable_id}/invoice/${id}/discount`;

/**
 * One instance for the whole module. With one per request function, a step could no longer abort a
 * step of another kind.
 */
const signalOfStep = newestOnly();

/** Sends one step of a purchase. The store holds a single purchase, so the request of the step before is aborted. */
const purchaseRequest =
  <Answer, About>(describe: (branch: PaymentBranch) => ServerRequest<Answer, About>): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(serverRequest({ ...describe(getState().payment), signal: signalOfStep() }));

export const packagesRequest = () =>
  purchaseRequest(({ payment_type }) => ({
    method: 'get',
    path: `${roots[payment_type!]}/packages`,
    types: fetchPackagesTypes,
  }));

export const storeInvoiceRequest = (body: { package_id: number }) =>
  purchaseRequest((branch) => ({
    method: 'post',
    path: invoicesPath(branch),
    types: storeInvoiceTypes,
    about: body,
    body,
    // A code typed for the previous invoice must not carry over to the new one.
    then: () => emptyGiftCodeText(),
  }));

/**
 * Needs an open invoice. `about` hands `package_id` to the reducer, which moves
 * `invoicedPackageId` only if one was sent, so a change of `should_use_balance` alone leaves it.
 */
export const updateInvoiceRequest = (body: { package_id?: number; should_use_balance?: boolean }) =>
  purchaseRequest((branch) => ({
    method: 'put',
    path: `${invoicesPath(branch)}/${branch.invoice!.id}`,
    types: updateInvoiceTypes,
    about: { package_id: body.package_id },
    body,
    // The change may have been stored despite the failure: without an error object, or from status
    // 500 up, the reducer marks the invoice as in doubt.
    onFailure: () => checkOpenInvoice(),
  }));

export const applyDiscountRequest = (body: { code: Str }) =>
  purchaseRequest(({ invoice }) => ({
    method: 'post',
    path: discountPath(invoice!),
    types: applyGiftCodeTypes,
    body,
    onFailure: () => checkOpenInvoice(),
  }));

export const discardDiscountRequest = () =>
  purchaseRequest(({ invoice }) => ({
    method: 'delete',
    path: discountPath(invoice!),
    types: discardGiftCodeTypes,
    onFailure: () => checkOpenInvoice(),
  }));

export const navigateToInvoiceByPackageTitle =
  (title: Tier, routeName: 'AgentInvoice'): Thunk =>
  (dispatch) => {
    dispatch(createNavigate(routeName));
    // `periodsOf` filters by this title. If it named another tier when the invoice arrives,
    // `findIndex` would find no match and `package_index` would become -1.
    dispatch(setPackageTitle(title));
  };

const PAID_ALREADY = 'پرداخت قبلی شما انجام شده و بسته آن فعال است. نیازی به پرداخت دوباره نیست.';

/** Runs `sell` only if none of these earlier invoices for the same record has been paid. */
const unlessPaidAlready =
  (earlier: Invoice[], sell: Thunk): Thunk =>
  (dispatch, getState) => {
    // Remembers the screen on top, because the user may leave it before the answer comes. In that
    // case nothing is sold or shown.
    const shelf = topRoute(getState()).key;
    dispatch(
      purchaseRequest(() => ({
        method: 'get',
        path: INVOICES_PATH,
        types: checkEarlierPaymentTypes,
        then: ({ data }) => {
          if (topRoute(getState()).key !== shelf) return;
          // An earlier invoice that is absent from the rows counts as unpaid. With earlier ids 4
          // and 9 and only 9 `activated`, `paid` holds 9, the sale stops, and 4 stays in
          // `unsettled`.
          const paid = earlier.filter(({ id }) => data.some((row) => row.id === id && row.status === 'activated'));
          if (!paid.length) return sell;
          dispatch(paymentsSettled(paid.map(({ id }) => id)));
          dispatch(refreshUpgraded(paid));
          return showModal({ titleText: 'پرداخت شد', text: PAID_ALREADY });
        },
      })),
    );
  };

/** Opens the screen of an invoice while the server is still creating it. */
export const selectPackage =
  (body: { package_id: number }, title: Tier, routeName: 'AgentInvoice'): Thunk =>
  (dispatch, getState) => {
    // The request goes first: its request action clears the previous invoice and marks the branch
    // as fetching before the invoice screen opens.
    const sell: Thunk = () => {
      dispatch(storeInvoiceRequest(body));
      dispatch(navigateToInvoiceByPackageTitle(title, routeName));
    };
    const { unsettled, payment_type, upgrading_id } = getState().payment;
    // Compares roots, not names, since `agent` and `agents` are the same kind of record.
    const earlier = unsettled.filter(
      ({ upgradeable_type, upgradeable_id }) =>
        roots[upgradeable_type] === roots[payment_type!] && upgradeable_id === upgrading_id,
    );
    dispatch(earlier.length ? unlessPaidAlready(earlier, sell) : sell);
  };

/** The period changes on screen at once, the amounts with the answer. After a failure the reducer restores it. */
const changePeriod =
  (step: 1 | -1): Thunk =>
  (dispatch, getState) => {
    const { payment } = getState();
    // Past either end this is undefined and nothing is sent: index 0 with step -1 reads position
    // -1, and index 2 of three periods with step 1 reads position 3.
    const next = periodsOf(payment)[payment.package_index + step];
    if (!next) return;
    dispatch(updateInvoiceRequest({ package_id: next.id }));
    dispatch(createChangePackageIndexAction(step));
  };

export const plusInvoice = () => changePeriod(1);
export const minusInvoice = () => changePeriod(-1);
