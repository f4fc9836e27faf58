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
  /** A change got no clear answer: the server's invoice may differ from this one. */
  isInvoiceInDoubt: boolean;
  /** Which of the periods of the chosen tier the invoice shows. */
  package_index: number;
  isFetching: boolean;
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

const noInvoice = { invoice: null, invoicedPackageId: null, isInvoiceInDoubt: false, package_index: 0 };

const initialState: PaymentBranch = {
  ...noInvoice,
  packages: null,
  isFetching: false,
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

function showInvoicedPeriod(branch: PaymentBranch) {
  branch.package_index = periodsOf(branch).findIndex(({ id }) => id === branch.invoicedPackageId);
}

const changes = [actions.updateInvoiceTypes, actions.applyGiftCodeTypes, actions.discardGiftCodeTypes];
const calls = [
  ...changes,
  actions.fetchPackagesTypes,
  actions.storeInvoiceTypes,
  actions.createTransactionForInvoiceTypes,
  actions.payInvoiceTypes,
  actions.rechargeBalanceTypes,
];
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
    // Nothing of the purchase before may show while the new one is on its way, or after that has failed.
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
    .addCase(actions.rechargeBalanceTypes.success, (branch, { data }) => ({ ...branch, recharge_balance: data }))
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
      if (!error || error.status >= 500) branch.isInvoiceInDoubt = true;
      showInvoicedPeriod(branch);
    })
    .addMatcher(isOneOf(...calls.map(({ request }) => request)), (branch) => ({
      ...branch,
      isFetching: true,
      error: noError,
      unopenedTransactionId: null,
    }))
    .addMatcher(isOneOf(...calls.map(({ success }) => success)), (branch) => ({
      ...branch,
      isFetching: false,
      error: noError,
    }))
    .addMatcher(isOneOf(...calls.map(({ failure }) => failure)), (branch, { error }) => ({
      ...branch,
      isFetching: false,
      error: storedError(error),
    }));
});
