/*
 * Walks through the list of homes: filter, endless scrolling, sorting, and opening one home. What
 * the cards say proves the filter and the order, while the recorded page numbers prove that a new
 * order starts again at page 1. Two double taps check that the second tap does not open a home
 * lying underneath.
 */
import { expect } from 'vitest';
import { journey } from '../journey';

journey('a visitor says what to look for, puts the homes in order and opens one', async ({ page }) => {
  const press = (role: 'tab' | 'button' | 'radio' | 'checkbox', name: string) =>
    page.getByRole(role, { name, exact: true }).click();
  const cards = page.getByRole('button', { name: /کد آگهی \d/ });
  const texts = () => cards.allInnerTexts();
  // A price such as "9,000,000 تومان" becomes 9000000. A card without a price gives NaN, which
  // fails the comparison in `isSorted`.
  const prices = async () =>
    (await texts()).map((text) => Number(text.match(/([\d,]+)\sتومان/)?.[1].replaceAll(',', '')));

  await press('tab', 'فهرست');
  await cards.first().waitFor();
  await press('button', 'فیلتر ها');
  await press('radio', 'فروش');
  await press('checkbox', 'آپارتمان');
  // The second tap meets a home of the list.
  await page.getByRole('button', { name: 'مشاهده نتایج' }).dblclick();
  const isAsked = (text: string) => /^(پیش )?فروش آپارتمان/.test(text);
  // Demands more than one card, because `every` is also true for an empty list.
  await expect.poll(async () => (await texts()).map(isAsked)).toSatisfy((all) => all.length > 1 && all.every(Boolean));

  const pages: number[] = [];
  page.on(
    'request',
    (call) => call.url().includes('/filter?') && pages.push(Number(/page=(\d+)/.exec(call.url())?.[1])),
  );
  await page.mouse.move(200, 400);
  await expect.poll(() => page.mouse.wheel(0, 3000).then(() => pages)).toContain(3);
  // Loading must be over before the record is emptied, or a late request of the old order could
  // slip into it.
  await page.getByRole('progressbar', { name: 'در حال بارگذاری' }).first().waitFor({ state: 'detached' });
  await press('button', 'مرتب سازی');
  // Emptied in place, because the request listener keeps pushing into this same array.
  pages.length = 0;
  // The second tap meets a home of the list, under the dialog that fades out.
  await page.getByRole('radio', { name: 'قیمت از کم به زیاد' }).dblclick();
  // Equal neighbours count as sorted.
  const isSorted = (all: number[]) =>
    all.length > 1 && all.every((price, place) => place === 0 || price >= all[place - 1]);
  await expect.poll(prices).toSatisfy(isSorted);
  expect(pages).toEqual([1]);

  const number = (await texts())[0].match(/کد آگهی (\d+)/)![1];
  await cards.first().click();
  await page.getByText(`کد آگهی: ${number}`).waitFor();
  await page.goBack();
  await cards.first().waitFor();
});
