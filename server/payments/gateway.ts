/*
 * Shows a stored transaction as a payment page and books the answer its form sends back. While the
 * status is 'init' a GET offers the amount with two buttons, and later it shows the outcome. The
 * POST settles or fails the transaction, where settling reckons the invoice afresh and then
 * activates it or credits the account.
 */
import { randomInt } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { type Env, notFound, pathId } from '../http';
import type { State, StoredTransaction } from '../state';
import { webPage } from '../webPage';
import { activate, reckon } from './invoices';

/** Money that no longer fits its invoice, because that has changed or closed, goes to the balance. */
function settle(state: State, transaction: StoredTransaction) {
  transaction.status = 'success';
  transaction.trace_number = randomInt(100_000_000, 1_000_000_000);
  const invoice = state.invoices.get(transaction.invoice_id ?? 0);
  if (invoice?.status === 'init') {
    reckon(state, invoice);
    // The return keeps the same money from reaching the balance too. If VARNO20 lowers an invoice
    // from 1,320,000 to 1,056,000 after its transaction was made, the amounts differ and the paid
    // 1,320,000 is credited instead.
    if (invoice.payable_price === transaction.amount) return activate(state, invoice);
  }
  state.accounts.get(transaction.account_id)!.balance += transaction.amount;
}

/**
 * Ten rial make one toman, and a remainder is dropped: 1,320,000 shows as 132,000 in Persian
 * digits.
 */
const amount = (rial: number) => `${Math.floor(rial / 10).toLocaleString('fa-IR')} تومان`;

const results = {
  success: html`<h1>پرداخت انجام شد</h1><p>می توانید به برنامه برگردید.</p>`,
  fail: html`<h1>پرداخت انجام نشد</h1><p>مبلغی از حساب شما کم نشده است. می توانید به برنامه برگردید.</p>`,
};

const path = '/gateway/pay/:id{[0-9]+}';

export const gatewayRoutes = new Hono<Env>();

gatewayRoutes.get(path, (call) => {
  const transaction = call.get('state').transactions.get(pathId(call));
  if (!transaction) throw notFound('این تراکنش پیدا نشد.');
  if (transaction.status !== 'init') return call.html(webPage('درگاه پرداخت', results[transaction.status]));
  return call.html(
    webPage(
      'درگاه پرداخت',
      html`<h1>درگاه پرداخت</h1>
      <p>مبلغ قابل پرداخت</p><strong>${amount(transaction.amount)}</strong>
      <form method="post">
        <button name="result" value="success">پرداخت</button>
        <button name="result" value="fail">انصراف</button>
      </form>`,
    ),
  );
});

gatewayRoutes.post(path, async (call) => {
  const state = call.get('state');
  const { result } = await call.req.parseBody();
  const transaction = state.transactions.get(pathId(call));
  if (!transaction) throw notFound('این تراکنش پیدا نشد.');
  // A second submit finds another status and moves no money. Nothing is awaited between this check
  // and the change of status.
  if (transaction.status === 'init') {
    if (result === 'success') settle(state, transaction);
    else transaction.status = 'fail';
  }
  // The browser follows with a GET, so reloading the outcome does not send the form again.
  return call.redirect(call.req.path);
});
