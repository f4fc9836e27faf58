import { pageRequestTypes } from '../core/store/requestTypes';
import type { Invoice, Transaction } from '../payment/types';
import type { Alert } from './types';

export const userAlertsTypes = pageRequestTypes<Alert>(
  'ON_USER_ALERT_REQUEST',
  'ON_USER_ALERT_SUCCESS',
  'ON_USER_ALERT_FAILURE',
);
export const userTransactionsTypes = pageRequestTypes<Transaction>(
  'USER_INDEX_TRANSACTION_REQUEST',
  'USER_INDEX_TRANSACTION_SUCCESS',
  'USER_INDEX_TRANSACTION_FAILURE',
);
export const userInvoicesTypes = pageRequestTypes<Invoice>(
  'USER_INDEX_INVOICE_REQUEST',
  'USER_INDEX_INVOICE_SUCCESS',
  'USER_INDEX_INVOICE_FAILURE',
);
