/*
 * Defines the action types for three paged lists of the account: alerts, transactions and
 * invoices. Each call ties the reader for one kind of record to its request, success and failure
 * names.
 */
import { dataOf, readAlert, readInvoice, readTransaction } from '../core/http/readers';
import { pageRequestTypes } from '../core/store/requestTypes';
import type { Invoice, Transaction } from '../payment/types';
import type { Alert } from './types';

/**
 * The names go by position: request, success, failure.
 */
export const userAlertsTypes = pageRequestTypes<Alert>(
  dataOf(readAlert),
  'ON_USER_ALERT_REQUEST',
  'ON_USER_ALERT_SUCCESS',
  'ON_USER_ALERT_FAILURE',
);
export const userTransactionsTypes = pageRequestTypes<Transaction>(
  dataOf(readTransaction),
  'USER_INDEX_TRANSACTION_REQUEST',
  'USER_INDEX_TRANSACTION_SUCCESS',
  'USER_INDEX_TRANSACTION_FAILURE',
);
export const userInvoicesTypes = pageRequestTypes<Invoice>(
  dataOf(readInvoice),
  'USER_INDEX_INVOICE_REQUEST',
  'USER_INDEX_INVOICE_SUCCESS',
  'USER_INDEX_INVOICE_FAILURE',
);
