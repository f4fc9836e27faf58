/*
 * Checks the choice of a card's button as plain data, then renders the payment screen in an app
 * that can't sell packages and follows a press on the support line through to the phone call.
 */
import { screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { packages } from '../../../server/payments/packages';
import { callNumber } from '../../platform/sharing/links';
import { press, renderStack } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { paymentNavigateByType } from '../actions';
import { shelves } from './shelves';

// Vitest hoists these mocks above the imports, so the screens already see `sellsInApp` as false
// when they load.
vi.mock('../market', () => ({ sellsInApp: false }));
// Without a factory, the exports become spies, so `callNumber` records its argument and dials
// nothing.
vi.mock('../../platform/sharing/links');

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['advertisement', 'Basic', null, { text: 'بسته فعلی', isGrey: true }],
  ['advertisement', 'Basic', 'Basic', null],
  ['advertisement', 'Basic', 'Gold', { text: 'انتخاب', isGrey: true }],
  ['advertisement', 'Pro', 'Pro', { text: 'بسته فعلی' }],
  ['advertisement', 'Pro', 'Gold', { text: 'خرید', isEnabled: true }],
  ['agent', 'Basic', 'Basic', { text: 'بسته پایه', isGrey: true }],
  ['agency', 'Gold', 'Gold', { text: 'بسته فعلی', isGrey: true }],
  ['request', 'Pro', 'Pro', { text: 'انتخاب', isEnabled: true }],
] as const)('the button of an %s card %s, for one that has %s', (subject, title, current, button) => {
  // One agent package serves all subjects, because the buttons depend only on its title and the
  // current tier.
  expect(shelves[subject].card({ ...packages.agents[0], title }, current).button).toEqual(button);
});

it('where the app sells nothing, it asks for no packages and calls the support line', async () => {
  const { store, server } = await signIn(3);
  store.dispatch(paymentNavigateByType('advertisement', 503, 'Packages'));
  renderStack(store);
  await screen.findByRole('heading', { name: 'ارتقا عضویت' });
  // The separator makes this match the large line, not the advice, where the digits are joined.
  await press(/۰۲۱ - ۰۰۰۰۰۰۰۰/);
  expect(callNumber).toHaveBeenCalledWith('021 00000000');
  expect(server.sent(/packages/)).toEqual([]);
});
