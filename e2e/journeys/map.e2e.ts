import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey } from '../journey';
import { drag } from '../steps';

/** The number of shown homes in the map's text. */
async function shownHomes(page: Page) {
  const text = await page.getByText(/^نمایش \d+ از \d+ آگهی$/).textContent();
  return Number(text?.match(/\d+/)?.[0]);
}

/** Swipes a row to the right several times without a pause. */
async function swipe(page: Page, row: Locator, times: number) {
  const { y } = (await row.boundingBox())!;
  const screen = await page.context().newCDPSession(page);
  for (let count = 0; count < times; count += 1) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 120, y: y + 80 }] });
    for (const x of [160, 200, 240]) {
      await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: y + 80 }] });
    }
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }
}

journey('a visitor looks at homes on the map, draws an area, and goes to another city', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const cards = page.getByRole('group', { name: 'آگهی ها' });
  const around = await shownHomes(page);

  // The homes are drawn on a canvas and are no elements, so this taps at different places until it hits one.
  let tries = 0;
  let place: [x: number, y: number] = [0, 0];
  await expect
    .poll(async () => {
      place = [100 + ((tries * 37) % 190), 530 + ((tries * 53) % 110)];
      await page.touchscreen.tap(...place);
      tries++;
      return cards.waitFor({ timeout: 5000 }).then(
        () => true,
        () => false,
      );
    })
    .toBe(true);
  // The second tap of a double tap hits the card, which the first has opened there, and must not open the home.
  await page.mouse.move(...place);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  const codes = cards.getByText(/^کد آگهی/);
  // The card after that of the chosen home is always rendered too.
  await expect.poll(() => codes.count()).toBeGreaterThan(1);
  const next = (await codes.last().textContent())!;
  await cards.press('ArrowLeft');
  await expect.poll(() => codes.last().textContent()).not.toBe(next);
  await cards.getByRole('button').filter({ hasText: next }).click();
  await page.getByRole('button', { name: 'تماس' }).first().waitFor();
  await page.goBack();
  await cards.getByText(next).waitFor();

  // Every swipe must move the row by one card, even without a pause. Each time one more card is rendered.
  const places = () => cards.locator('> div > div').count();
  const before = await places();
  await swipe(page, cards, 5);
  await expect.poll(places).toBe(before + 5);

  await drag(page, [
    [200, 200],
    [200, 260],
  ]);
  await cards.waitFor({ state: 'detached' });

  await press('رسم محدوده');
  await drag(page, [
    [120, 300],
    [250, 280],
    [300, 400],
    [130, 500],
  ]);
  await expect.poll(() => shownHomes(page)).toBeLessThan(around / 2);
  await press('پایان رسم محدوده');
  await expect.poll(() => shownHomes(page)).toBeGreaterThan(around / 2);

  await press(/^انتخاب محدوده/);
  await page.getByRole('searchbox').fill('اصفهان');
  await press(/^اصفهان/);
  await expect.poll(() => shownHomes(page)).toBeLessThan(around / 2);
});
