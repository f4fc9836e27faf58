/*
 * Follows payments that leave the app for a browser and come back. The helpers type an amount and
 * play the browser: they take the opened address from the device, post a successful result to the
 * server while the app is in the background, and bring the app to the front, where it has to show
 * the outcome.
 */
import { expect, test } from 'vitest';
import { type Phone, startPhone } from './phone';
import { MARKETPLACE } from './setup';

async function typeTopUp(phone: Phone, amount: string) {
  await phone.signIn(3);
  await phone.press('گزینه ها');
  await phone.press(/^افزایش اعتبار/);
  await phone.type(/^مبلغ مورد نظر/, amount);
}

async function payInBrowser(phone: Phone) {
  await phone.press('پرداخت');
  // Taking the address off the list lets a later payment on the same phone wait for its own page.
  const page = await phone.waitFor('the payment page', () => phone.device.opened.pop());
  await phone.emit('appStateDidChange', { app_state: 'background' });
  await phone.server.app.request(page, { method: 'POST', body: new URLSearchParams({ result: 'success' }) });
  await phone.emit('appStateDidChange', { app_state: 'active' });
}

test('a double tap on pay opens one page', async () => {
  const phone = await startPhone();
  await typeTopUp(phone, '25000');
  const pagesAfterTap = async (pause: number) => {
    await phone.tap('پرداخت');
    await phone.wait(pause);
    return phone.device.opened.length;
  };
  // Uses tap, since press would keep the taps 500 ms apart. The second tap follows after 200 ms
  // and must leave the count at 1. The third comes a second later and opens page 2.
  expect([await pagesAfterTap(200), await pagesAfterTap(1000), await pagesAfterTap(1000)]).toEqual([1, 1, 2]);
});

test('an owner pays for a package and for credit in the browser, and the app learns of both on its return', async () => {
  const phone = await startPhone();
  await typeTopUp(phone, '۲۵۰۰۰');
  await payInBrowser(phone);
  await phone.see('25,000 تومان');
  await phone.back();
  await phone.press('تراکنش ها');
  await phone.see('تراکنش موفق');

  await phone.restart(`${MARKETPLACE}/fa/listing/503`);
  await phone.press(/ارتقاء آگهی/);
  await phone.press('خرید');
  await payInBrowser(phone);
  await phone.see('پرداخت شد');
  expect(phone.server.state.advertisements.get(503)?.package_title).toBe('Pro');
});
