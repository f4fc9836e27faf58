/*
 * Takes one user from sign-in to sign-out in a single page, through a new picture, a new name, the
 * messages and the options. The steps build on each other: each press starts from the screen that
 * the one before has opened. The server's state is read to confirm the upload, and changed to give
 * a message today's date.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey } from '../journey';

/** Makes the visible part of the page as low as an open keyboard does. */
const leaveInSight = (page: Page, height: number) =>
  page.evaluate((left) => {
    // Covers the browser's own value. Without `configurable`, the second call could not set
    // another height.
    Object.defineProperty(window.visualViewport, 'height', { value: left, configurable: true });
    // Setting the property fires no event, so the page is told here.
    window.visualViewport!.dispatchEvent(new Event('resize'));
  }, height);

journey('a user changes name and picture despite a lost connection, and signs out', async ({ page, server }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();

  await page.getByRole('tab', { name: 'پروفایل' }).click();
  await press('ورود به حساب کاربری');
  await press('ورود با رمز عبور ثابت');
  await page.getByRole('textbox', { name: 'شماره موبایل' }).fill('09120000008');
  await page.getByRole('textbox', { name: 'رمز عبور' }).fill('varno123');
  await page.getByRole('textbox', { name: 'رمز عبور' }).press('Enter');

  await press('ویرایش');
  await press('ویرایش مشخصات کاربری');
  // Waits from before the presses, as the event would be missed if it came first.
  const chooser = page.waitForEvent('filechooser');
  await press('تغییر تصویر');
  await press('انتخاب عکس از گالری');
  await (await chooser).setFiles('assets/png/owl.png');
  await press('تایید');
  const sent = () => [...server.state.accounts.values()].find(({ phone_number }) => phone_number === '09120000008')!;
  await expect.poll(() => sent().display_picture_path).toMatch(/^uploads\//);

  const birthDate = page.getByRole('textbox', { name: /^تاریخ تولد/ });
  await birthDate.click();
  await leaveInSight(page, 500);
  // The field's top must end more than 44 pixels above the lower edge of the 500 in sight.
  await expect.poll(async () => (await birthDate.boundingBox())!.y).toBeLessThan(456);
  await leaveInSight(page, 844);

  // The name holds a zero-width non-joiner, which must still be there in the profile's heading.
  await page.getByRole('textbox', { name: 'نام', exact: true }).fill('علی\u200cرضا');
  await page.context().setOffline(true);
  await press('ثبت و ادامه');
  await page.getByRole('heading', { name: 'اشکال در اتصال به اینترنت' }).waitFor();
  await page.context().setOffline(false);
  // The name isn't typed again: the retry has to send what failed.
  await press('تلاش مجدد');
  await page.getByRole('heading', { name: 'علی\u200cرضا شریفی', exact: true }).waitFor();

  // Shortly after midnight, the newest message of the data would be from yesterday.
  server.state.alerts.find(({ type }) => type === 'ADVERTISEMENT_CALL_REQUEST')!.created_at = server.state.timestamp;
  await press(/^پیام ها/);
  await page.getByText('امروز').waitFor();
  await page.getByText('سارا رضایی درخواست تماس نموده است').waitFor();
  await press('بستن');

  await press(/^گزینه ها$/);
  await press('خروج از حساب کاربری');
  await press('بله');
  await page.getByRole('button', { name: 'ثبت نام رایگان' }).waitFor();
});
