import { createReducer } from '@reduxjs/toolkit';
import { noError, type StoredError, storedError } from '../core/http/errors';
import { signedOut } from '../core/session/actions';
import { isOneOf } from '../core/store/actions';
import type { Num, Str, Tier } from '../reference/values';
import * as actions from './actions';
import type { Invoice, Package, Subject, Transaction } from './types';

export interface PaymentBranch {
  packages: Package[] | null;
  invoice: Invoice | null;
  /** The package that the invoice is for, or is being made for. */
  invoicedPackageId: Num;
  /** The server's invoice may differ from this one, until it is read again. */
  isInvoiceInDoubt: boolean;
  /** A change got no clear answer: it may still be stored, even after the invoice was read again. */
  hasUnansweredChange: boolean;
  /** Which of the periods of the chosen tier the invoice shows. */
  package_index: number;
  /** The packages are being fetched, or the invoice created or changed. Each such call aborts the one before. */
  isFetching: boolean;
  /** The open invoice is being paid. */
  isPaying: boolean;
  isToppingUp: boolean;
  /** Invoices whose payment was begun, until its outcome is known. */
  unsettled: Invoice[];
  error: StoredError;
  payment_type: Subject | null;
  upgrading_id: Num;
  package_title: Tier | null;
  giftCodeText: Str;
  /** In toman, as it was typed. */
  recharge_balance_value: string;
  recharge_balance: Transaction | null;
  /** The transaction whose payment page could not be opened. */
  unopenedTransactionId: Num;
}

const noInvoice = {
  invoice: null,
  invoicedPackageId: null,
  isInvoiceInDoubt: false,
  hasUnansweredChange: false,
  isPaying: false,
  package_index: 0,
};

const initialState: PaymentBranch = {
  ...noInvoice,
  packages: null,
  isFetching: false,
  isToppingUp: false,
  unsettled: [],
  error: noError,
  payment_type: null,
  upgrading_id: null,
  package_title: null,
  giftCodeText: null,
  recharge_balance_value: '',
  recharge_balance: null,
  unopenedTransactionId: null,
};

/** The packages of the chosen tier: its base period first, then the longer ones. */
export const periodsOf = ({ packages, package_title }: PaymentBranch) =>
  packages?.filter(({ title }) => title === package_title) ?? [];

export const isInvoiceBusy = ({ isFetching, isPaying }: PaymentBranch) => isFetching || isPaying;

function showInvoicedPeriod(branch: PaymentBranch) {
  branch.package_index = periodsOf(branch).findIndex(({ id }) => id === branch.invoicedPackageId);
}

const changes = [actions.updateInvoiceTypes, actions.applyGiftCodeTypes, actions.discardGiftCodeTypes];
const steps = [...changes, actions.fetchPackagesTypes, actions.checkEarlierPaymentTypes, actions.storeInvoiceTypes];
const payments = [actions.confirmInvoiceTypes, actions.createTransactionForInvoiceTypes, actions.payInvoiceTypes];
const topUp = actions.rechargeBalanceTypes;
const calls = [...steps, ...payments, topUp];
const bringsInvoice = isOneOf(
  actions.storeInvoiceTypes.success,
  actions.invoiceChecked,
  ...changes.map(({ success }) => success),
);

export const paymentReducer = createReducer(initialState, (on) => {
  on.addCase(actions.setPaymentType, (branch, { data }) => ({ ...branch, payment_type: data }))
    .addCase(actions.setUpgradingId, (branch, { data }) => ({ ...branch, upgrading_id: data }))
    .addCase(actions.setPackageTitle, (branch, { data }) => ({ ...branch, package_title: data }))
    .addCase(actions.createChangePackageIndexAction, (branch, { data }) => {
      branch.package_index += data;
    })
    .addCase(actions.createChangeGiftCodeTextAction, (branch, { data }) => ({ ...branch, giftCodeText: data }))
    .addCase(actions.createChangeRechargeBalanceAction, (branch, { data }) => {
      branch.recharge_balance_value = data;
    })
    .addCase(actions.setUnopenedTransaction, (branch, { data }) => ({ ...branch, unopenedTransactionId: data }))
    // The previous purchase is cleared at once, so that it never shows while the new one loads or after that fails.
    .addCase(actions.fetchPackagesTypes.request, (branch) => ({ ...branch, ...noInvoice, packages: null }))
    .addCase(actions.fetchPackagesTypes.success, (branch, { data }) => ({ ...branch, packages: data }))
    .addCase(actions.storeInvoiceTypes.request, (branch, { package_id }) => ({
      ...branch,
      ...noInvoice,
      invoicedPackageId: package_id,
    }))
    .addCase(actions.updateInvoiceTypes.success, (branch, { package_id }) => {
      if (package_id) branch.invoicedPackageId = package_id;
    })
    .addCase(actions.invoiceOutdated, (branch) => ({ ...branch, isInvoiceInDoubt: true }))
    .addCase(actions.paymentsSettled, (branch, { data }) => {
      branch.unsettled = branch.unsettled.filter(({ id }) => !data.includes(id));
    })
    .addCase(topUp.request, (branch) => ({ ...branch, isToppingUp: true }))
    .addCase(topUp.success, (branch, { data }) => ({ ...branch, isToppingUp: false, recharge_balance: data }))
    .addCase(topUp.failure, (branch) => ({ ...branch, isToppingUp: false }))
    .addCase(signedOut, () => initialState)
    .addMatcher(isOneOf(actions.emptyGiftCodeText, actions.discardGiftCodeTypes.success), (branch) => {
      branch.giftCodeText = null;
    })
    .addMatcher(bringsInvoice, (branch, { data }) => {
      branch.invoice = data;
      branch.isInvoiceInDoubt = false;
      if (data.invoiceable) branch.invoicedPackageId = data.invoiceable.id;
      showInvoicedPeriod(branch);
    })
    .addMatcher(isOneOf(...changes.map(({ failure }) => failure)), (branch, { error }) => {
      if (!branch.invoice) return;
      if (!error || error.status >= 500) {
        branch.isInvoiceInDoubt = true;
        branch.hasUnansweredChange = true;
      }
      showInvoicedPeriod(branch);
    })
    // From here on the user may have paid, even if no answer reaches the app.
    .addMatcher(
      isOneOf(actions.createTransactionForInvoiceTypes.success, actions.payInvoiceTypes.request),
      (branch, { invoice }) => {
        if (!branch.unsettled.some(({ id }) => id === invoice.id)) branch.unsettled.push(invoice);
      },
    )
    .addMatcher(
      isOneOf(...steps.flatMap(({ request, success, failure }) => [request, success, failure])),
      (branch, { type }) => {
        branch.isFetching = steps.some(({ request }) => request.type === type);
      },
    )
    .addMatcher(
      isOneOf(...payments.flatMap(({ request, success, failure }) => [request, success, failure])),
      (branch, { type, invoice }) => {
        if (invoice.id === branch.invoice?.id) branch.isPaying = payments.some(({ request }) => request.type === type);
      },
    )
    .addMatcher(isOneOf(...calls.map(({ request }) => request)), (branch) => ({
      ...branch,
      error: noError,
      unopenedTransactionId: null,
    }))
    .addMatcher(isOneOf(...calls.map(({ success }) => success)), (branch) => ({ ...branch, error: noError }))
    .addMatcher(isOneOf(...calls.map(({ failure }) => failure)), (branch, { error }) => ({
      ...branch,
      error: storedError(error),
    }));
});
