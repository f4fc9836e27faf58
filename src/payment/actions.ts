/*
 * Defines the actions through which the payment screens and requests change the store. Plain
 * actions carry a choice or an outcome; each call has a request, a success and a failure type and,
 * except for `payInvoiceTypes`, a reader for its answer. A purchase begins with
 * `paymentNavigateByType`, goes on to a package and its invoice, and ends with the calls that
 * confirm and pay that invoice. The type strings must stay distinct, since they are what tells the
 * actions apart.
 */
import { dataOf, listOfRows, readAnyRecord, readInvoice, readPackage, recordWith } from '../core/http/readers';
import { createNavigate } from '../core/navigation/actions';
import { dataAction, defineAction } from '../core/store/actions';
import { pageRequestTypes, recordRequestTypes, requestTypes } from '../core/store/requestTypes';
import type { Thunk } from '../core/store/store';
import type { Num, Tier } from '../reference/values';
import type { Invoice, Package, Subject, Transaction } from './types';

export const SET_PAYMENT_TYPE = 'PAYMENT_SET_PAYMENT_TYPE';
export const SET_UPGRADING_ID = 'PAYMENT_SET_UPGRADING_ID';
export const SET_PACKAGE_TITLE = 'PAYMENT_SET_PACKAGE_TITLE';
export const CHANGE_PACKAGE_INDEX = 'PAYMENT_CHANGE_PACKAGE_INDEX';
/**
 * The payload is the whole text of the code, although the value says TOGGLE.
 */
export const CHANGE_GIFT_CODE = 'PAYMENT_TOGGLE_GIFT_CODE';
export const EMPTY_GIFT_CODE_TEXT = 'PAYMENT_EMPTY_GIFT_CODE_TEXT';
export const ON_SET_BALANCE_PRICE = 'PAYMENT_ON_SET_BALANCE_PRICE';

/**
 * With null no subject is chosen, and `AgentInvoice` then shows only a spinner.
 */
export const setPaymentType = dataAction<Subject | null>(SET_PAYMENT_TYPE);
export const setUpgradingId = dataAction<Num>(SET_UPGRADING_ID);
export const setPackageTitle = dataAction<Tier>(SET_PACKAGE_TITLE);
/**
 * The payload is a step forwards or back, not the index itself.
 */
export const createChangePackageIndexAction = dataAction<1 | -1>(CHANGE_PACKAGE_INDEX);
export const createChangeGiftCodeTextAction = dataAction<string>(CHANGE_GIFT_CODE);
export const emptyGiftCodeText = defineAction(EMPTY_GIFT_CODE_TEXT);
/**
 * Keeps the amount as it was typed, in toman. `rechargeBalanceRequest` converts it: '5000' is sent
 * as 50000 rial.
 */
export const createChangeRechargeBalanceAction = dataAction<string>(ON_SET_BALANCE_PRICE);

/** Replaces the open invoice by its newest copy, read from the history. */
export const invoiceChecked = dataAction<Invoice>('PAYMENT_INVOICE_CHECKED');
/** The server asks for another amount than the open invoice shows. */
export const invoiceOutdated = defineAction('PAYMENT_INVOICE_OUTDATED');
/** The outcome of paying the invoices with these ids is known. */
export const paymentsSettled = dataAction<number[]>('PAYMENT_PAYMENTS_SETTLED');
/**
 * Holds the transaction whose payment page didn't open; null withdraws the question about it.
 */
export const setUnopenedTransaction = dataAction<Num>('PAYMENT_SET_UNOPENED_TRANSACTION');

export const fetchPackagesTypes = recordRequestTypes<Package[]>(
  listOfRows(readPackage),
  'PAYMENT_PACKAGES_FETCH_PACKAGES_REQUEST',
  'PAYMENT_PACKAGES_FETCH_PACKAGES_SUCCESS',
  'PAYMENT_PACKAGES_FETCH_PACKAGES_FAILURE',
);
export const storeInvoiceTypes = recordRequestTypes<Invoice, { package_id: number }>(
  readInvoice,
  'PAYMENT_ON_STORE_INVOICE_REQUEST',
  'PAYMENT_ON_STORE_INVOICE_SUCCESS',
  'PAYMENT_ON_STORE_INVOICE_FAILURE',
);
/**
 * `package_id` is optional here, unlike in `storeInvoiceTypes`: an update need not concern the
 * package.
 */
export const updateInvoiceTypes = recordRequestTypes<Invoice, { package_id?: number }>(
  readInvoice,
  'PAYMENT_ON_UPDATE_INVOICE_REQUEST',
  'PAYMENT_ON_UPDATE_INVOICE_SUCCESS',
  'PAYMENT_ON_UPDATE_INVOICE_FAILURE',
);
export const applyGiftCodeTypes = recordRequestTypes<Invoice>(
  readInvoice,
  'PAYMENT_APPLY_GIFT_CODE_REQUEST',
  'PAYMENT_APPLY_GIFT_CODE_SUCCESS',
  'PAYMENT_APPLY_GIFT_CODE_FAILURE',
);
export const discardGiftCodeTypes = recordRequestTypes<Invoice>(
  readInvoice,
  'PAYMENT_DISCARD_GIFT_CODE_REQUEST',
  'PAYMENT_DISCARD_GIFT_CODE_SUCCESS',
  'PAYMENT_DISCARD_GIFT_CODE_FAILURE',
);
export const checkEarlierPaymentTypes = pageRequestTypes<Invoice>(
  dataOf(readInvoice),
  'PAYMENT_CHECK_EARLIER_PAYMENT_REQUEST',
  'PAYMENT_CHECK_EARLIER_PAYMENT_SUCCESS',
  'PAYMENT_CHECK_EARLIER_PAYMENT_FAILURE',
);

/** The actions of a paying call carry its invoice, since another one may be open when the answer comes. */
type Paying = { invoice: Invoice };

/**
 * Reads a page, not one record: `payInvoice` looks for the shown invoice in `data` by its id and
 * compares the terms before it goes on to pay.
 */
export const confirmInvoiceTypes = pageRequestTypes<Invoice, Paying>(
  dataOf(readInvoice),
  'PAYMENT_CONFIRM_INVOICE_REQUEST',
  'PAYMENT_CONFIRM_INVOICE_SUCCESS',
  'PAYMENT_CONFIRM_INVOICE_FAILURE',
);
/**
 * Both fields are needed afterwards: `id` opens the gateway, and an `amount` that differs from the
 * invoice's `payable_price` stops the payment.
 */
export const createTransactionForInvoiceTypes = recordRequestTypes<Transaction, Paying>(
  recordWith<Transaction>('id', 'amount'),
  'PAYMENT_CREATE_TRANSACTION_FOR_INVOICE_REQUEST',
  'PAYMENT_CREATE_TRANSACTION_FOR_INVOICE_SUCCESS',
  'PAYMENT_CREATE_TRANSACTION_FOR_INVOICE_FAILURE',
);
/**
 * Has no reader, because what follows a success uses the invoice that was paid and not the answer.
 */
export const payInvoiceTypes = requestTypes<unknown, Paying>(
  'PAYMENT_PAY_INVOICE_REQUEST',
  'PAYMENT_PAY_INVOICE_SUCCESS',
  'PAYMENT_PAY_INVOICE_FAILURE',
);
export const rechargeBalanceTypes = recordRequestTypes<Transaction>(
  readAnyRecord,
  'PAYMENT_ON_RECHARGE_BALANCE_REQUEST',
  'PAYMENT_ON_RECHARGE_BALANCE_SUCCESS',
  'PAYMENT_ON_RECHARGE_BALANCE_FAILURE',
);

/** Opens a payment screen for what is to be upgraded. */
export const paymentNavigateByType =
  (type: Subject | null, id: Num, routeName: 'Packages'): Thunk =>
  (dispatch) => {
    // Subject and id are set before navigating, so that the screen finds the new ones in its first
    // render.
    dispatch(setPaymentType(type));
    dispatch(setUpgradingId(id));
    dispatch(createNavigate(routeName));
  };
