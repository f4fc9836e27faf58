import type { Page } from 'playwright-core';

export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

export const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text);

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** Runs in the page. Returns the phone number of the user whom the app has saved as signed in. */
async function savedPhoneNumber() {
  const values = globalThis.openingRecords.result.transaction('values').objectStore('values');
  const [key, record] = [values.get('records-key'), values.get('record:auth')];
  await new Promise((resolve) => record.addEventListener('success', resolve));
  if (!record.result) return null;
  const { nonce, data } = record.result;
  const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: nonce }, key.result, data);
  return JSON.parse(new TextDecoder().decode(plain)).branches.auth.user?.phone_number;
}

/** Signs a guest in as one of the demo accounts, by the number at the end of its phone number. Ends on the profile tab. */
export async function signIn(page: Page, account: number) {
  const phoneNumber = `0912000${String(account).padStart(4, '0')}`;
  await openTab(page, 'پروفایل');
  await press(page, 'ورود به حساب کاربری');
  await press(page, 'ورود با رمز عبور ثابت');
  await page.getByRole('textbox', { name: 'شماره موبایل' }).fill(phoneNumber);
  const password = page.getByRole('textbox', { name: 'رمز عبور' });
  await password.fill('varno123');
  await password.press('Enter');
  await password.waitFor({ state: 'detached' });
  // Waits until the sign-in is saved: a page that is reloaded earlier starts as a guest.
  while ((await page.evaluate(savedPhoneNumber)) !== phoneNumber) await page.waitForTimeout(50);
}

/** Drags along the points. */
export async function drag(page: Page, points: [x: number, y: number][]) {
  await page.mouse.move(...points[0]);
  await page.mouse.down();
  for (const point of points.slice(1)) await page.mouse.move(...point, { steps: 8 });
  await page.mouse.up();
}
