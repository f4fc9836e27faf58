/*
 * Builds the requests behind the two history screens; their results are kept with the account.
 */
import { userInvoicesTypes, userTransactionsTypes } from '../../account/actions';
import { serverRequest } from '../../core/http/request';

/**
 * Shared with `payInvoice`, which reads the invoices again before it pays.
 */
export const INVOICES_PATH = '/api/user/invoice';

export const userTransactionsAction = () =>
  serverRequest({
    method: 'get',
    path: '/api/user/transaction',
    types: userTransactionsTypes,
  });

export const indexUserInvoicesAction = ({ isQuiet = false } = {}) =>
  serverRequest({
    method: 'get',
    path: INVOICES_PATH,
    types: userInvoicesTypes,
    isQuiet,
  });
