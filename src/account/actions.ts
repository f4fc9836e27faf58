import { pageRequestTypes } from '../core/store/requestTypes';
import type { Invoice, Transaction } from '../payment/types';
import type { Alert } from './types';

const listTypes = <Row>(family: string) =>
  pageRequestTypes<Row>(`${family}_REQUEST`, `${family}_SUCCESS`, `${family}_FAILURE`);

export const userAlertsTypes = listTypes<Alert>('ON_USER_ALERT');
export const userTransactionsTypes = listTypes<Transaction>('USER_INDEX_TRANSACTION');
export const userInvoicesTypes = listTypes<Invoice>('USER_INDEX_INVOICE');
