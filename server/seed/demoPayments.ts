/*
 * Writes invoices and loose transactions for a buyer and a manager. The manager's agent and first
 * advertisement are looked up in the state, so both must be seeded earlier, while the requests and
 * the agency are named by fixed ids. Status and dates are set on the returned records afterwards,
 * which lets the seed show states and ages that a new record would not have.
 */
import { agentOf } from '../agents/item';
import { after, days, toDateTime } from '../dates';
import { addTransaction, makeInvoice } from '../payments/invoices';
import { packages, type Subject } from '../payments/packages';
import type { Account, State, StoredInvoice } from '../state';

/** Invoices for everything that has packages, in every status, and money that moved either way. */
export function addDemoPayments(state: State, buyer: Account, manager: Account) {
  const agent = agentOf(state, manager)!;
  const advertisement = [...state.advertisements.values()].find(({ owner_id }) => owner_id === manager.id)!;
  // packageIndex is a position in the list of the subject, not a package id. The rows with 5 need
  // at least six packages there, and reordering a list changes what was bought.
  const bought: [Account, Subject, subjectId: number, packageIndex: number, StoredInvoice['status']][] = [
    [buyer, 'requests', 2, 1, 'activated'],
    [buyer, 'requests', 1, 1, 'init'],
    [buyer, 'requests', 4, 1, 'canceled'],
    [manager, 'advertisement', advertisement.id, 2, 'activated'],
    [manager, 'agents', agent.id, 1, 'activated'],
    [manager, 'agents', agent.id, 5, 'canceled'],
    [manager, 'agencies', 1, 4, 'activated'],
    [manager, 'agencies', 1, 5, 'init'],
  ];
  for (const [index, [account, subject, subjectId, packageIndex, status]] of bought.entries()) {
    const invoice = makeInvoice(state, account, subject, subjectId, packages[subject][packageIndex].id);
    invoice.status = status;
    // Five days apart, oldest first: the first invoice is 40 days old and the eighth 5.
    invoice.created_at = toDateTime(after(state.now, -days(40 - index * 5)));
  }
  const moved = [
    ['success', 1, 60_000_000],
    ['success', 0, 9_900_000],
    ['fail', 1, 25_000_000],
    ['init', 1, 12_000_000],
  ] as const;
  for (const account of [buyer, manager]) {
    for (const [index, [status, is_positive, amount]] of moved.entries()) {
      // Only a successful payment with is_positive set gets a trace number, which here is the
      // first row, with 100200300. The four rows are 2, 9, 16 and 23 days old.
      const transaction = addTransaction(state, {
        account_id: account.id,
        invoice_id: null,
        status,
        amount,
        is_positive,
        trace_number: status === 'success' && is_positive ? 100_200_300 + index : null,
      });
      transaction.created_at = toDateTime(after(state.now, -days(2 + index * 7)));
    }
  }
}
