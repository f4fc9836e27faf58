/*
 * Checks the histories at two levels. The first test opens each whole screen on a store and a test
 * server, to see that a failed fetch isn't presented as an empty history. The others render single
 * cards and compare their complete text, including values that the types don't allow.
 */
import { render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { createNavigate } from '../../core/navigation/actions';
import { refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { press, renderStack } from '../../testing/screens';
import { signIn } from '../../testing/session';
import type { Invoice, Transaction } from '../types';
import { PurchaseHistory } from './PurchaseHistory';
import { TransactionCard } from './TransactionCard';

afterEach(() => vi.unstubAllGlobals());

it.each(['Transactions', 'Invoices'] as const)('%s tells a failure from an empty history', async (route) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { store, server } = await signIn(3);
  // One failure only, so that the retry below gets an answer.
  server.fail(anyCall, refusal(500), 1);
  store.dispatch(createNavigate(route));
  renderStack(store);
  // Closes the global message first; the screen's own notice, with its retry button, remains.
  await press('متوجه شدم');
  expect(screen.queryByText('تراکنشی یافت نشد')).toBeNull();
  await press('تلاش مجدد');
  await screen.findByText('تراکنشی یافت نشد');
});

/**
 * Ten minutes before midnight, so a shift to a later time zone would show as 1398/3/12.
 */
const created_at = '2019-06-01 23:50:00';

// The amounts are stored in rial and shown in toman: 50,000 becomes 5,000. The last row has an
// unlisted status and no date, and expects the pending text with nothing after it.
it.each([
  [{ is_positive: 0, trace_number: 7, status: 'success' }, '5,000- تومان |#7کاهش از اعتبارتراکنش موفق1398/3/11'],
  [{ is_positive: 1, trace_number: null, status: 'fail' }, '5,000 تومان بانک پاسارگادتراکنش ناموفق1398/3/11'],
  [{ is_positive: 2, status: 'unheard of', created_at: null }, '5,000- تومان کاهش از اعتباردرحال بررسی'],
])('the card of the transaction %j', (fields, text) => {
  // `fields` is spread last, so that a row can replace the date by null.
  const { container } = render(<TransactionCard data={{ amount: 50_000, created_at, ...fields } as Transaction} />);
  // The first character belongs to the icon, which is drawn before the texts.
  expect(container.textContent?.slice(1)).toBe(text);
});

it.each([
  ['agencies', { title: 'Pro' }, 'بسته مشاور حرفه ایارتقاء حساب آژانس'],
  ['requests', { title: 'Pro' }, 'بسته درخواست ملک ویژهدرخواست ملک'],
  ['advertisement', null, 'بسته آگهی ارتقاء آگهی شماره 315'],
  ['unheard of', { title: 'Gold' }, ''],
])('the card of an invoice for %s, %j', (upgradeable_type, invoiceable, text) => {
  const invoice = { upgradeable_type, upgradeable_id: 315, invoiceable, total_price: 250_000, created_at } as Invoice;
  expect(render(<PurchaseHistory data={invoice} />).container.textContent).toBe(`${text}25,000 تومان1398/3/11`);
});
