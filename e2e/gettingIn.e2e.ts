/*
 * Walks through the two ways into an account: signing up, and quick login from the middle of
 * another screen. The first journey counts presses to keep signing up short, the second checks
 * that a half-filled form survives. Both take the login code from the server's state, so the code
 * must have been sent before it is read.
 */
import { expect } from 'vitest';
import { journey } from './journey';
import { openScreen } from './openScreen';

journey('a new user signs up', async ({ page, server }) => {
  // Counts taps and the Enter key, but not typed characters. This walk takes 6: two taps and four
  // fields.
  let presses = 0;
  const press = (role: 'tab' | 'button', name: string) => {
    presses += 1;
    return page.getByRole(role, { name, exact: true }).click();
  };
  /** Types into the field that has the focus already, and presses the key at the keyboard's corner. */
  const type = async (field: string, text: string) => {
    await page.locator(`:focus[placeholder="${field}"]`).waitFor();
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
    presses += 1;
  };

  await press('tab', 'پروفایل');
  await press('button', 'ثبت نام رایگان');
  await type('نام', 'مریم');
  await type('نام خانوادگی', 'رضایی');
  await type('شماره موبایل', '۰۹۱۲۷۶۵۴۳۲۱');
  // The code is read before `type` starts its own wait, so the field has to be awaited here first.
  await page.locator(':focus[placeholder="# # # # #"]').waitFor();
  await type('# # # # #', server.lastCode()!);

  await page.getByText('مریم رضایی').waitFor();
  expect(presses).toBeLessThanOrEqual(7);
});

journey('quick login returns to where it began', async ({ page, server }) => {
  await page.getByRole('tab', { name: 'پروفایل' }).click();
  await openScreen(page, 'ForgotPassword');
  const form = page.getByPlaceholder('شماره موبایل خود را وارد کنید');
  await form.fill('0912');

  for (const number of ['09120000001', '09120000002']) {
    await openScreen(page, 'QuickLogin');
    await page.getByRole('button', { name: 'ورود به حساب کاربری' }).click();
    await page.getByPlaceholder('شماره موبایل', { exact: true }).fill(number);
    await page.getByRole('button', { name: 'ورود با دریافت کد' }).click();
    // Waits for the code field before the next line reads the code. In the second round, reading
    // too early could give the first number's code.
    await page.getByPlaceholder('# # # # #').fill('');
    await page.getByPlaceholder('# # # # #').fill(server.lastCode()!);
    await page.getByRole('button', { name: 'تایید شماره موبایل' }).click();
    await form.waitFor();
    expect(await form.inputValue()).toBe('0912');
  }
});
