/*
 * Drives the options screen from a signed-in account: each test signs in by number, opens the
 * screen, and then checks buttons, switch, store or open screens. Two tests make the server refuse
 * with 500 first, wait for the global modal as proof that the refusal has arrived, and only then
 * check that nothing changed. Calling the function that server.fail returned lets the same action
 * succeed.
 */
import { cleanup, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { refusal } from '../../testing/faults';
import { anyCall } from '../../testing/marketplace';
import { openScreen, press } from '../../testing/screens';
import { signIn } from '../../testing/session';
import { userAlertsRequest } from '../messages/requests';
import UserOptions from './UserOptions';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * An aria-label wins over the visible text, and getAllByRole throws if the screen has no button at
 * all.
 */
const labels = () =>
  screen.getAllByRole('button').map((button) => button.getAttribute('aria-label') ?? button.textContent);

const founds = 'ثبت آژانس املاک';
const manages = /^مدیریت صفحه /;

// After the account number come three expectations: the founding button, a managing button, and
// the switch. Account 9 gets all three, while account 8 lacks the founding button.
it.each([
  ['a buyer', 2, false, false, false],
  ['an agent', 5, true, false, true],
  ['the manager of an active agency', 8, false, true, true],
  ['the manager of a waiting agency', 9, true, true, true],
])('offers %s only the allowed entries', async (_, account, canFound, canManage, isAgent) => {
  const { store } = await signIn(account);
  openScreen(store, 'UserOptions', <UserOptions />);
  expect(labels().includes(founds)).toBe(canFound);
  expect(labels().some((label) => manages.test(label ?? ''))).toBe(canManage);
  expect(screen.queryByRole('switch') !== null).toBe(isAgent);
});

it('changes the switch for listing the agent only after the server has stored it', async () => {
  const { store, server, screens } = await signIn(5);
  openScreen(store, 'UserOptions', <UserOptions />);
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked');
  // Hides the imported press within this test, because the switch is found by its role and not by
  // a label.
  const press = () => userEvent.click(screen.getByRole('switch'));
  const mend = server.fail(anyCall, refusal(500));
  await press();
  await waitFor(() => expect(store.getState().globalModal.isVisible).toBe(true));
  expect(screens()).toContain('UserOptions');
  expect(isOn()).toBe('true');
  mend();
  await press();
  await waitFor(() => expect(isOn()).toBe('false'));
});

it('signs out at the second try after a refusal, and then removes the messages', async () => {
  const { store, server, screens } = await signIn(8);
  // The messages must be loaded first, or the null at the end would prove nothing.
  await store.dispatch(userAlertsRequest());
  openScreen(store, 'UserOptions', <UserOptions />);
  const leave = async (answer: string) => {
    await press('خروج از حساب کاربری');
    await press(answer);
  };
  // Answering no comes first, so the later steps also show that declining leaves the user signed
  // in.
  await leave('خیر');
  const mend = server.fail(anyCall, refusal(500));
  await leave('بله');
  await waitFor(() => expect(store.getState().globalModal.isVisible).toBe(true));
  expect(screens()).toContain('UserOptions');
  expect(store.getState().auth.user).not.toBeNull();
  mend();
  await leave('بله');
  await waitFor(() => expect(screens()).toEqual(['Home']));
  expect(store.getState().auth).toMatchObject({ user: null, accessToken: null, userAlerts: { alerts: null } });
});
