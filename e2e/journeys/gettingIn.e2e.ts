import { expect } from 'vitest';
import { journey } from '../journey';
import { openScreen } from '../openScreen';

journey('a new user signs up with few presses', async ({ page, server }) => {
  let presses = 0;
  const press = (role: 'tab' | 'button', name: string) => {
    presses += 1;
    return page.getByRole(role, { name, exact: true }).click();
  };
  /** Types into the field, which has the focus already, and presses the key at the keyboard's corner. */
  const type = async (field: string, text: () => string) => {
    await page.locator(`:focus[placeholder="${field}"]`).waitFor();
    await page.keyboard.type(text());
    await page.keyboard.press('Enter');
    presses += 1;
  };

  await press('tab', 'پروفایل');
  await press('button', 'ثبت نام رایگان');
  await type('نام', () => 'مریم');
  await type('نام خانوادگی', () => 'رضایی');
  await type('شماره موبایل', () => '۰۹۱۲۷۶۵۴۳۲۱');
  await type('# # # # #', () => server.lastCode()!);

  await page.getByRole('heading', { name: 'مریم رضایی' }).waitFor();
  expect(presses).toBeLessThanOrEqual(7);
});

journey('quick login returns to where it began, the second time too', async ({ page, server }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const fill = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text);
  const unfinished = page.getByPlaceholder('شماره موبایل خود را وارد کنید');

  const byCode = async () => {
    await fill('شماره موبایل', '09120000002');
    await press('ورود با دریافت کد');
    const code = page.getByPlaceholder('# # # # #');
    await code.waitFor();
    await code.fill(server.lastCode()!);
    await press('تایید شماره موبایل');
  };
  const byPassword = async () => {
    await press('ورود با رمز عبور ثابت');
    await fill('رمز عبور', 'varno123');
    await fill('شماره موبایل', '09120000002');
    await press('ورود با رمز عبور ثابت');
  };

  await page.getByRole('tab', { name: 'پروفایل' }).click();
  for (const signIn of [byCode, byPassword]) {
    await openScreen(page, 'ForgotPassword');
    await unfinished.fill('0912');
    await openScreen(page, 'QuickLogin');
    await press('ورود به حساب کاربری');
    await signIn();

    await unfinished.waitFor();
    expect(await unfinished.inputValue()).toBe('0912');

    await press('بازگشت');
    await press('گزینه ها');
    await press('خروج از حساب کاربری');
    await press('بله');
  }
  await page.getByRole('button', { name: 'ثبت نام رایگان' }).waitFor();
});
