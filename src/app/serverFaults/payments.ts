/*
 * Holds the rows for paying: making, changing and settling an invoice, topping up the balance, and
 * reading packages, transactions and invoices. The steps build on each other, from the shelf of
 * packages to an invoice and then to a gift code, so later rows send other calls on the way before
 * the one that is made to fail. A payment on the gateway shows as an opened window, which the test
 * records in a list shared with the check here.
 */
import { createNavigate } from '../../core/navigation/actions';
import { paymentNavigateByType } from '../../payment/actions';
import { openedPages } from './page';
import { AGENT, BUYER, type Calls, isOn, run, type Step } from './row';

const PAY = 'پرداخت';
const CHOOSE = 'خرید';
const DISCOUNTED = /از فاکتور شما کسر گردید/;

const shelf = run(paymentNavigateByType('agent', 1, 'Packages'));
const invoice = [shelf, CHOOSE];
/**
 * The pattern `/./` fits the first field in reach that has a name, so this types the code there.
 */
const code = (text: string): Step[] => [...invoice, [/./, text]];
/**
 * Relies on the list being emptied before each test, or an earlier payment would count.
 */
const isOnGateway = () => openedPages.length > 0;

export const payments: Calls = {
  saves: {
    'making an invoice': {
      call: /^POST .*invoice$/,
      account: AGENT,
      open: [shelf],
      send: [CHOOSE],
      again: ['تلاش مجدد'],
      done: PAY,
    },
    'changing its period': {
      call: /^PUT .*invoice/,
      account: AGENT,
      open: invoice,
      send: ['افزایش مدت'],
      done: /3 ماهه/,
      doneUnanswered: /3 ماهه/,
    },
    'using a gift code': {
      call: /^POST .*discount$/,
      account: AGENT,
      open: code('VARNO20'),
      send: ['ثبت'],
      done: DISCOUNTED,
    },
    'taking it off': {
      call: /^DELETE .*discount$/,
      account: AGENT,
      open: [...code('VARNO20'), 'ثبت'],
      send: ['لغو'],
      done: 'ثبت',
    },
    'paying on the gateway': { call: /for-invoice$/, account: AGENT, open: invoice, send: [PAY], done: isOnGateway },
    'paying at once': {
      call: /pay-invoice/,
      account: AGENT,
      open: [...code('HAMRAH100'), 'ثبت'],
      send: [PAY],
      done: isOn('Home'),
      doneUnanswered: 'پرداخت شد',
      readsNoAnswer: true,
    },
    'topping up': {
      call: /for-user$/,
      account: BUYER,
      open: [run(createNavigate('RechargeBalance')), [/./, '5000']],
      send: [PAY],
      done: isOnGateway,
      readsOnlyId: true,
    },
  },
  reads: {
    'the packages': { call: /packages$/, account: AGENT, send: [shelf], done: CHOOSE },
    'the transactions': {
      call: 'GET /api/user/transaction',
      account: BUYER,
      send: [run(createNavigate('Transactions'))],
      done: '#100200300',
    },
    'the invoices': {
      call: 'GET /api/user/invoice',
      account: BUYER,
      send: [run(createNavigate('Invoices'))],
      done: 'بسته درخواست ملک ویژه',
    },
  },
};
