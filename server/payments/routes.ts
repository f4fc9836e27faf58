/*
 * Serves the package lists, invoices, discount codes, transactions and payment histories of the
 * signed-in account. One loop registers the same set of routes for each subject, and the routes
 * after it work on any invoice or on the balance alone. A change to an invoice is followed by a
 * fresh reckoning before it is answered. An invoice closes either here, when nothing is left to
 * pay, or through a transaction paid at the gateway.
 */
import { Hono } from 'hono';
import type { Transaction } from '../../src/payment/types';
import { agentOf } from '../agents/item';
import { type Call, type Env, invalid, notFound, pathId, user } from '../http';
import { body, flag, number, text } from '../input/values';
import { page } from '../lists/paging';
import type { Account, State, StoredInvoice, StoredTransaction } from '../state';
import { activate, addTransaction, discountCodes, makeInvoice, reckon, showInvoice } from './invoices';
import { findPackage, packages, type Subject } from './packages';

/** Where each thing that has packages lives, and whether it is the caller's. */
const subjects: [path: string, subject: Subject, isOwn: (state: State, id: number, account: Account) => boolean][] = [
  [
    '/api/advertisement',
    'advertisement',
    (state, id, account) => state.advertisements.get(id)?.owner_id === account.id,
  ],
  ['/api/request', 'requests', (state, id, account) => state.requests.get(id)?.account_id === account.id],
  ['/api/user/agent', 'agents', (state, id, account) => state.agents.get(id)?.account_id === account.id],
  [
    '/api/agency',
    'agencies',
    (state, id, account) => {
      const managerId = state.agencies.get(id)?.manager_id;
      // The typeof test matters: for an unknown agency and a caller who is no agent both sides
      // would be undefined, and equal.
      return typeof managerId === 'number' && managerId === agentOf(state, account)?.id;
    },
  ],
];

const showTransaction = ({ account_id: _, invoice_id: __, ...transaction }: StoredTransaction): Transaction =>
  transaction;

/**
 * Gives back an invoice that can still change. One that belongs to another account is answered
 * just like a missing one, and an activated or canceled one is refused.
 */
function openInvoice(call: Call, id: number | null): StoredInvoice {
  const account = user(call);
  const invoice = call.get('state').invoices.get(id ?? 0);
  if (!invoice || invoice.account_id !== account.id) throw notFound('این فاکتور پیدا نشد.');
  if (invoice.status !== 'init') throw invalid({ invoice_id: 'این فاکتور قبلا بسته شده است.' });
  return invoice;
}

export const paymentRoutes = new Hono<Env>();

for (const [path, subject, isOwn] of subjects) {
  const chosenPackage = (value: unknown) => {
    const chosen = findPackage(subject, number(value));
    if (!chosen) throw invalid({ package_id: 'لطفا یکی از بسته ها را انتخاب کنید.' });
    return chosen;
  };
  // Both ids in the address must fit together: an invoice for a request is not found under the
  // advertisement path, nor under another advertisement's id.
  const namedInvoice = (call: Call) => {
    const invoice = openInvoice(call, pathId(call, 'invoice'));
    if (invoice.upgradeable_type !== subject || invoice.upgradeable_id !== pathId(call)) throw notFound();
    return invoice;
  };
  const answer = (call: Call, invoice: StoredInvoice) => {
    reckon(call.get('state'), invoice);
    return call.json(showInvoice(invoice));
  };

  paymentRoutes.get(`${path}/packages`, (call) => {
    user(call);
    return call.json(packages[subject]);
  });

  paymentRoutes.post(`${path}/:id{[0-9]+}/invoice`, async (call) => {
    const state = call.get('state');
    const account = user(call);
    const id = pathId(call);
    if (!isOwn(state, id, account)) throw notFound();
    // The package is checked before the loop below, so a wrong id leaves an earlier open invoice
    // untouched.
    const chosen = chosenPackage((await body(call)).package_id);
    // Closing the earlier ones leaves a single open invoice for each thing. Money paid later on a
    // canceled one goes to the balance.
    for (const invoice of state.invoices.values()) {
      const isSame = invoice.upgradeable_type === subject && invoice.upgradeable_id === id;
      if (isSame && invoice.status === 'init') invoice.status = 'canceled';
    }
    return call.json(showInvoice(makeInvoice(state, account, subject, id, chosen.id)));
  });

  paymentRoutes.put(`${path}/:id{[0-9]+}/invoice/:invoice{[0-9]+}`, async (call) => {
    const invoice = namedInvoice(call);
    const values = await body(call);
    // A field that is absent keeps its value, so changing the package keeps the code and the
    // choice about the balance. The package is checked first, and a wrong one stops the request
    // before either is changed.
    if (values.package_id !== undefined) invoice.invoiceable = chosenPackage(values.package_id);
    if (values.should_use_balance !== undefined) invoice.use_balance = flag(values.should_use_balance) ?? false;
    return answer(call, invoice);
  });

  paymentRoutes.post(`${path}/:id{[0-9]+}/invoice/:invoice{[0-9]+}/discount`, async (call) => {
    const invoice = namedInvoice(call);
    const code = text((await body(call)).code)?.toUpperCase() ?? '';
    // Typed codes are raised to upper case, so 'varno20' works and keys in the table must be upper
    // case. Testing for an own key ensures that reckon finds a percentage for the stored code.
    if (!Object.hasOwn(discountCodes, code)) throw invalid({ code: 'کد تخفیف معتبر نیست.' });
    // An invoice holds one code; a new one replaces the last and does not add to it.
    invoice.discount = { code };
    return answer(call, invoice);
  });

  paymentRoutes.delete(`${path}/:id{[0-9]+}/invoice/:invoice{[0-9]+}/discount`, (call) => {
    const invoice = namedInvoice(call);
    invoice.discount = null;
    return answer(call, invoice);
  });
}

paymentRoutes.post('/api/user/transaction/create-for-invoice', async (call) => {
  const state = call.get('state');
  const invoice = openInvoice(call, number((await body(call)).invoice_id));
  // The amount is fixed in the transaction at this moment, while the invoice stays open and no
  // balance is set aside. If the invoice changes before payment, the gateway sees that the amounts
  // differ.
  reckon(state, invoice);
  // With nothing left to pay, the pay-invoice route closes the invoice without a transaction of
  // this kind.
  if (invoice.payable_price <= 0) throw invalid({ invoice_id: 'مبلغی برای پرداخت باقی نمانده است.' });
  return call.json(showTransaction(toPay(state, user(call), invoice.payable_price, invoice.id)));
});

paymentRoutes.post('/api/user/transaction/create-for-user', async (call) => {
  const amount = number((await body(call)).amount);
  // Rejects zero, negative, fractional and unsafe large amounts, since this number is later added
  // to the balance as it is.
  if (amount === null || !Number.isSafeInteger(amount) || amount <= 0)
    throw invalid({ amount: 'مبلغ وارد شده صحیح نیست.' });
  return call.json(showTransaction(toPay(call.get('state'), user(call), amount, null)));
});

/**
 * Starts an incoming payment that moves no money until the gateway settles it. A null invoice_id
 * marks a plain top-up. The handlers above may use this constant because they run only after the
 * module has loaded.
 */
const toPay = (state: State, account: Account, amount: number, invoice_id: number | null) =>
  addTransaction(state, {
    account_id: account.id,
    invoice_id,
    status: 'init',
    amount,
    is_positive: 1,
    trace_number: null,
  });

paymentRoutes.get('/api/user/pay-invoice/:id{[0-9]+}', (call) => {
  const state = call.get('state');
  const known = state.invoices.get(pathId(call));
  // Answering before openInvoice matters, as that would refuse an activated invoice. The repeat
  // succeeds without charging the balance again.
  if (known?.account_id === user(call).id && known.status === 'activated') return call.json({}); // a repeated call
  const invoice = openInvoice(call, pathId(call));
  reckon(state, invoice);
  // Passes only if discounts or the balance cover everything. With 1,320,000 due and 2,000,000 in
  // the account, use_balance brings this to 0; without it the full sum stays due and the call is
  // refused.
  if (invoice.payable_price > 0)
    throw invalid({
      invoice_id: 'اعتبار شما برای این فاکتور کافی نیست. مبلغ قابل پرداخت را بررسی کنید و دوباره «پرداخت» را بزنید.',
    });
  activate(state, invoice);
  return call.json({});
});

const histories = [
  ['/api/user/invoice', (state: State) => [...state.invoices.values()], showInvoice],
  ['/api/user/transaction', (state: State) => [...state.transactions.values()], showTransaction],
] as const;

for (const [path, records, show] of histories) {
  paymentRoutes.get(path, (call) => {
    const account = user(call);
    const own = records(call.get('state')).filter(({ account_id }) => account_id === account.id);
    // Newest first, with the higher id ahead when two records share a timestamp.
    own.sort((a, b) => b.created_at.localeCompare(a.created_at) || b.id - a.id);
    // The cast is needed because the compiler does not tie each show function to its own kind of
    // record; the rows of histories keep them paired.
    return call.json(page(call, own, show as (record: (typeof own)[number]) => unknown));
  });
}
