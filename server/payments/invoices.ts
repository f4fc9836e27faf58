/*
 * Keeps the arithmetic and the life of an invoice. It starts as 'init' in makeInvoice, is priced
 * by reckon as often as something changes, and ends in activate, which hands out the package and
 * takes the balance's part. The functions change the stored records in place and share the account
 * balance, so an invoice has to be reckoned right before its amounts are relied on.
 */
import type { Invoice, Package } from '../../src/payment/types';
import { agentOf } from '../agents/item';
import type { Account, State, StoredInvoice, StoredTransaction } from '../state';
import { agentGifts, findPackage, packages, type Subject } from './packages';

/** Codes that take part of the price away, in percent. */
export const discountCodes: Record<string, number> = { VARNO20: 20, HAMRAH100: 100 };

const valueAddedTax = 0.1;
const share = (amount: number, percent: number) => Math.round((amount * percent) / 100);

/**
 * A null tier counts as Basic. A tier sold for several periods gives its first entry, which is
 * enough here because the discounts read from it are the same for each period.
 */
const ofTier = (subject: Subject, tier: Package['title'] | null) =>
  packages[subject].find((entry) => entry.title === (tier ?? 'Basic'))!;

/** What the caller's own membership takes off: an agent's for advertisements, an agency's for both. */
function memberships(state: State, account: Account, subject: Subject) {
  const agent = agentOf(state, account);
  if (!agent || (subject !== 'advertisement' && subject !== 'agents')) return { agent: 0, agency: 0 };
  // A cooperation counts only when both sides have accepted it. Of several agencies the largest
  // discount applies, not their sum, and the 0 in Math.max covers an agent without one.
  const agencies = state.agencyCooperations
    .filter((held) => held.agent_id === agent.id && held.is_accepted_by_agent && held.is_accepted_by_agency)
    .map((held) => ofTier('agencies', state.agencies.get(held.agency_id)!.package_title).discount);
  return {
    agent: subject === 'advertisement' ? ofTier('agents', agent.package_title).discount_on_advertisement : 0,
    agency: Math.max(0, ...agencies),
  };
}

/** Calculates an open invoice again after a change of its package, its code, its use of the balance, or the balance. */
export function reckon(state: State, invoice: StoredInvoice) {
  // Each discount is taken from what the former one left, so their order shapes the amounts. Three
  // months of the agents' Pro cost 10,500,000; 10% for the term leaves 9,450,000, 10% from a Pro
  // agency 8,505,000, and VARNO20 6,804,000. Tax makes that 7,484,400, and 500,000 from the
  // balance leaves 6,984,400 to pay. The balance is only planned for here; activate subtracts it.
  const account = state.accounts.get(invoice.account_id)!;
  const { price, long_term_discount_percent } = invoice.invoiceable!;
  const membership = memberships(state, account, invoice.upgradeable_type);
  let left = price;
  const takeOff = (percent: number) => {
    const amount = share(left, percent);
    left -= amount;
    return amount;
  };
  invoice.total_price = price;
  invoice.long_term_discount = takeOff(long_term_discount_percent);
  invoice.agent_package_discount = takeOff(membership.agent);
  invoice.agency_package_discount = takeOff(membership.agency);
  invoice.gift_discount = takeOff(invoice.discount ? discountCodes[invoice.discount.code] : 0);
  const withTax = Math.round(left * (1 + valueAddedTax));
  invoice.balance_used = invoice.use_balance ? Math.min(account.balance, withTax) : 0;
  invoice.payable_price = withTax - invoice.balance_used;
}

function giveAdvertisement(state: State, id: number, bought: Package) {
  const advertisement = state.advertisements.get(id);
  if (!advertisement) return;
  advertisement.package_title = bought.title;
  advertisement.is_special = bought.title !== 'Basic';
  // Buying a smaller package does not shrink the limit: 40 pictures from Gold stay 40 after a Pro
  // with 30. The credits below add up instead.
  advertisement.number_of_pictures = Math.max(advertisement.number_of_pictures, bought.number_of_pictures);
  advertisement.update_credits += bought.number_of_laddered;
}

/**
 * What activation writes to the bought-for record, by subject. For a missing agent, agency or
 * request the fields land on a throwaway object, so nothing is stored. Packages without
 * has_full_request_to_matched leave the request's limit as it was.
 */
const gifts: Record<Subject, (state: State, id: number, bought: Package) => void> = {
  advertisement: giveAdvertisement,
  agents: (state, id, bought) => Object.assign(state.agents.get(id) ?? {}, agentGifts(bought)),
  agencies: (state, id, bought) => Object.assign(state.agencies.get(id) ?? {}, { package_title: bought.title }),
  requests: (state, id, { has_full_request_to_matched }) =>
    has_full_request_to_matched && Object.assign(state.requests.get(id) ?? {}, { match_advertisement_limit: -1 }),
};

export function addTransaction(state: State, entry: Omit<StoredTransaction, 'id' | 'created_at'>) {
  const transaction: StoredTransaction = { id: state.newId(), created_at: state.timestamp, ...entry };
  state.transactions.set(transaction.id, transaction);
  return transaction;
}

/** The invoice is settled: what it was for gets its package, and the balance pays its part. */
export function activate(state: State, invoice: StoredInvoice) {
  // Relies on balance_used from a reckon done just before, with no second look at the balance. The
  // new status is what makes later payments and edits treat the invoice as closed.
  const account = state.accounts.get(invoice.account_id)!;
  invoice.status = 'activated';
  // The balance's part gets its own outgoing transaction, already 'success'. When nothing came
  // from the balance no record is written.
  if (invoice.balance_used > 0) {
    account.balance -= invoice.balance_used;
    addTransaction(state, {
      account_id: account.id,
      invoice_id: invoice.id,
      status: 'success',
      amount: invoice.balance_used,
      is_positive: 0,
      trace_number: null,
    });
  }
  gifts[invoice.upgradeable_type](state, invoice.upgradeable_id, invoice.invoiceable!);
}

/**
 * The packageId must belong to the subject, since a failed lookup is not handled here; the invoice
 * route checks it first. The zero amounts are overwritten by reckon before the invoice is stored.
 */
export function makeInvoice(
  state: State,
  account: Account,
  subject: Subject,
  upgradeable_id: number,
  packageId: number,
): StoredInvoice {
  const invoice: StoredInvoice = {
    id: state.newId(),
    account_id: account.id,
    upgradeable_type: subject,
    upgradeable_id,
    invoiceable: findPackage(subject, packageId)!,
    status: 'init',
    created_at: state.timestamp,
    total_price: 0,
    long_term_discount: 0,
    agent_package_discount: 0,
    agency_package_discount: 0,
    gift_discount: 0,
    discount: null,
    payable_price: 0,
    use_balance: false,
    balance_used: 0,
  };
  reckon(state, invoice);
  state.invoices.set(invoice.id, invoice);
  return invoice;
}

/**
 * Leaves out the owner and the planned balance share, and returns a new object, so the stored
 * invoice keeps both.
 */
export const showInvoice = ({ account_id: _, balance_used: __, ...invoice }: StoredInvoice): Invoice => invoice;
