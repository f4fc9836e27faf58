/*
 * Three journeys around the page of a home. In the first a signed-in buyer opens a liked home,
 * views its pictures, withdraws the like, reports the home and looks at the ways to make contact,
 * with the like checked on the server. The other two share a home to raise an alert and test how
 * the back button treats it, while it is open and just after it has closed.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { press, signIn } from '../steps';

journey('a buyer looks through a liked home, takes the like back and reports it', async ({ page, server }) => {
  await signIn(page, 2);

  await page.getByRole('button', { name: /^نشان/ }).click();
  const card = page.getByRole('button', { name: /کد آگهی/ }).first();
  // Drops what is not a digit, so "کد آگهی 1001" becomes 1001, the key of the home in the server's
  // state.
  const id = Number((await card.getByText(/^کد آگهی/).textContent())!.replace(/\D/g, ''));
  const home = server.state.advertisements.get(id)!;
  // Gives the home the pictures of home 1001 before it is opened, so the counter of the viewer can
  // be checked against their number.
  home.estate.files = server.state.advertisements.get(1001)!.estate.files;
  const buyer = [...server.state.accounts.values()].find(({ phone_number }) => phone_number === '09120000002')!;
  // Reads the server's state on each call, so polling it shows when the withdrawn like has
  // arrived.
  const isLiked = () => home.liked_by.has(buyer.id);

  await card.click();
  await page.getByText(`کد آگهی: ${id}`).waitFor();
  await page.getByRole('button', { name: 'تصویر ملک' }).first().click();
  await page.getByText(`1 / ${home.estate.files.length}`).waitFor();
  // The pages run from right to left, so the left arrow leads forward, from picture 1 to 2.
  await page.keyboard.press('ArrowLeft');
  await page.getByText(`2 / ${home.estate.files.length}`).waitFor();
  await page.keyboard.press('Escape');

  await press(page, 'پسندیدن');
  await expect.poll(isLiked, { timeout: 30_000 }).toBe(false);
  await press(page, 'ماشین');
  await page.getByText('با ماشین', { exact: true }).waitFor();

  await press(page, 'گزارش اشکال آگهی');
  await page.getByRole('checkbox', { name: 'ملک آگهی شده دیگر موجود نیست' }).click();
  await press(page, 'ثبت گزارش');
  await page.getByText('گزارش شما با موفقیت ثبت شد').waitFor();
  await press(page, 'متوجه شدم');

  await press(page, 'تماس');
  await page.getByRole('button', { name: 'تماس تلفنی' }).waitFor();
  await press(page, 'بستن پنجره');
  // The contact options must be gone first, since the next step back is meant to leave the home
  // itself.
  await page.getByRole('button', { name: 'تماس تلفنی' }).waitFor({ state: 'hidden' });
  await page.goBack();
  await page.getByText(`کد آگهی: ${id}`).waitFor({ state: 'hidden' });
});

journey('the back button closes an alert, and only the next press the page behind it', async ({ page, server }) => {
  // Sharing copies a text, and the alert under test is the one that reports this.
  await page.context().grantPermissions(['clipboard-write']);
  await page.goto(`${server.address}/fa/listing/1001`);
  await page.getByRole('button', { name: 'اشتراک گذاری' }).click();
  const alert = page.getByRole('alertdialog', { name: 'متن کپی شد.' });
  await alert.waitFor();
  await page.goBack();
  await alert.waitFor({ state: 'detached' });
  // The first step back may take away only the alert, so the home has to be there still.
  await page.getByText('کد آگهی: 1001').waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'جستجو' }).waitFor();
});

journey('an alert that has just closed does not take the next press of the back button', async ({ page, server }) => {
  await page.context().grantPermissions(['clipboard-write']);
  await page.goto(`${server.address}/fa/listing/1001`);
  await page.getByRole('button', { name: 'اشتراک گذاری' }).click();
  await page.getByRole('alertdialog').waitFor();
  // Two presses in one task: the second one comes before the dialog's `close` event.
  await page.evaluate(() => {
    for (let press = 0; press < 2; press += 1) {
      // Imitates a press of the back button without real navigation: the entry's state is cleared
      // and the event is dispatched synchronously, which leaves no room for other events between
      // the two rounds.
      history.replaceState(null, '');
      dispatchEvent(new PopStateEvent('popstate'));
    }
  });
  await page.getByRole('tab', { name: 'جستجو' }).waitFor();
});
