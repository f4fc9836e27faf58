/*
 * Follows a payment from the owner's home to the list of transactions. A discount code is entered,
 * the first visit to the gateway is cancelled and the second one pays. Afterwards the app must
 * show the new package, list both attempts, and the server must hold exactly one successful
 * charge.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { press, signIn } from '../steps';

/**
 * This home must belong to user 3, who looks for it among their own homes below.
 */
const HOME = 503;

journey('an owner upgrades a home with a code, at the second try, and is charged once', async ({ page, server }) => {
  const payOnGateway = async (answer: string, result: string) => {
    // The gateway opens as a new page of the same context. Listening starts before the press so
    // that its opening cannot be missed.
    const opened = page.context().waitForEvent('page');
    await press(page, 'پرداخت');
    const gateway = await opened;
    // Checked at both attempts, so the discount must survive the cancelled one.
    await gateway.getByText('۱۰۵٬۶۰۰ تومان').waitFor();
    await press(gateway, answer);
    await gateway.getByRole('heading', { name: result }).waitFor();
    await gateway.close();
    // In a test every page keeps the focus, so these events tell the app that the user has returned.
    await page.evaluate(() => ['blur', 'focus'].map((event) => window.dispatchEvent(new Event(event))));
  };
  const card = page.getByRole('group', { name: 'آگهی ویژه' });

  await signIn(page, 3);
  await press(page, /^آگهی های من/);
  await press(page, new RegExp(`کد آگهی.*${HOME}`));
  await press(page, 'ارتقاء آگهی');
  // The packages run from right to left, so the left arrow brings the next one to the middle.
  await page.getByRole('group', { name: 'بسته ها' }).press('ArrowLeft');
  // The cards move until the chosen one is in the middle.
  const middle = page.viewportSize()!.width / 2;
  const offCentre = async () => card.boundingBox().then((box) => Math.round(box!.x + box!.width / 2 - middle));
  await expect.poll(offCentre).toBe(0);
  await card.getByRole('button', { name: 'خرید' }).click();
  await page.getByRole('textbox', { name: 'کد تخفیف خود را وارد کنید' }).fill('VARNO20');
  await press(page, 'ثبت');
  await page.getByText('مبلغ 24,000 تومان از فاکتور شما کسر گردید').waitFor();

  await payOnGateway('انصراف', 'پرداخت انجام نشد');
  // The same button must work again after the cancelled attempt, without the code being entered
  // anew.
  await payOnGateway('پرداخت', 'پرداخت انجام شد');
  await page.getByText('پرداخت شد').waitFor();

  await press(page, 'بازگشت');
  // After the return the card offers no purchase any more but is marked as the current package.
  const current = card.getByRole('button', { name: 'بسته فعلی' });
  // The chosen card must still be the visible one.
  await expect.poll(async () => (await current.boundingBox())?.x).toBeGreaterThan(0);
  await press(page, 'بستن');
  await page.getByRole('button', { name: '3 بروزرسانی' }).waitFor();
  await press(page, 'بستن');
  await page.getByRole('heading', { name: 'آگهی های من' }).waitFor();
  await press(page, 'بستن');

  await press(page, 'گزینه ها');
  await press(page, 'سابقه خرید');
  await page.getByText(`ارتقاء آگهی شماره ${HOME}`).waitFor();
  await press(page, 'بستن');
  await press(page, 'تراکنش ها');
  await page.getByText('تراکنش موفق').waitFor();
  await page.getByText('تراکنش ناموفق').waitFor();

  // Failed attempts are left out. Comparing the whole list, not just one entry, makes a second
  // successful charge fail the journey.
  const paid = [...server.state.transactions.values()].filter(
    (one) => one.account_id === 3 && one.status === 'success',
  );
  // The server counts in rials, ten to the toman: 105,600 toman on the gateway are 1,056,000 here.
  expect(paid.map(({ amount }) => amount)).toEqual([1_056_000]);
});
