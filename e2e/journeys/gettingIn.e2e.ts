/*
 * Covers two ways into an account. The first journey signs a new user up by keyboard and limits
 * the number of presses. The second leaves a form half filled, logs in over it by code and then by
 * password, and expects to land on that form again with its text kept.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { openScreen } from '../openScreen';
import { fill, press } from '../steps';

journey('a new user signs up with few presses', async ({ page, server }) => {
  let presses = 0;
  const countedPress = (role: 'tab' | 'button', name: string) => {
    presses += 1;
    return page.getByRole(role, { name, exact: true }).click();
  };
  /** Types into the field, which has the focus already, and presses Enter. */
  const type = async (field: string, text: () => string) => {
    // Nothing is clicked here, so the app itself must move the focus to each next field; otherwise
    // this wait times out.
    await page.locator(`:focus[placeholder="${field}"]`).waitFor();
    await page.keyboard.type(text());
    await page.keyboard.press('Enter');
    presses += 1;
  };

  await countedPress('tab', 'پروفایل');
  await countedPress('button', 'ثبت نام رایگان');
  await type('نام', () => 'مریم');
  await type('نام خانوادگی', () => 'رضایی');
  await type('شماره موبایل', () => '۰۹۱۲۷۶۵۴۳۲۱');
  // Passed as a function, because the code exists only after the phone number has been sent. By
  // the time the code field has the focus, the server can be asked for it.
  await type('# # # # #', () => server.lastCode()!);

  await page.getByRole('heading', { name: 'مریم رضایی' }).waitFor();
  // Two taps and four Enter presses make 6, so one more would still pass.
  expect(presses).toBeLessThanOrEqual(7);
});

journey('quick login returns to where it began, the second time too', async ({ page, server }) => {
  const unfinished = page.getByPlaceholder('شماره موبایل خود را وارد کنید');

  const byCode = async () => {
    await fill(page, 'شماره موبایل', '09120000002');
    await press(page, 'ورود با دریافت کد');
    const code = page.getByPlaceholder('# # # # #');
    await code.waitFor();
    await code.fill(server.lastCode()!);
    await press(page, 'تایید شماره موبایل');
  };
  const byPassword = async () => {
    await press(page, 'ورود با رمز عبور ثابت');
    await fill(page, 'رمز عبور', 'varno123');
    await fill(page, 'شماره موبایل', '09120000002');
    await press(page, 'ورود با رمز عبور ثابت');
  };

  await page.getByRole('tab', { name: 'پروفایل' }).click();
  // Both rounds run on the same page, so the second also proves that the first login left nothing
  // behind that spoils the return.
  for (const signIn of [byCode, byPassword]) {
    await openScreen(page, 'ForgotPassword');
    await unfinished.fill('0912');
    await openScreen(page, 'QuickLogin');
    await press(page, 'ورود به حساب کاربری');
    await signIn();

    await unfinished.waitFor();
    // The four digits typed before the login show that this is the same form with its contents,
    // not a fresh one.
    expect(await unfinished.inputValue()).toBe('0912');

    await press(page, 'بازگشت');
    await press(page, 'گزینه ها');
    await press(page, 'خروج از حساب کاربری');
    await press(page, 'بله');
    // The answer to the sign-out closes whatever is open by then.
    await page.getByRole('button', { name: 'ثبت نام رایگان' }).waitFor();
  }
});
