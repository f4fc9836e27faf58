import type { Browser } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median, RUNS } from '../bench';
import { scriptClock } from '../scripts';

/** Milliseconds of script between the press on a card of the list and the moment the home's first screen is whole. */
async function scriptTime(app: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await page.goto(app);
    await page.getByRole('tab', { name: 'جستجو' }).click();
    await page.getByRole('tab', { name: 'فهرست' }).click();
    const card = page.getByRole('button', { name: /کد آگهی/ }).first();
    await card.waitFor();
    await page.waitForLoadState('networkidle');

    const spent = await scriptClock(page);
    await card.click();
    await page.getByText('بازدید آزاد').waitFor();
    const a = await spent();
    await page.locator('.maplibregl-marker').first().waitFor();
    const b = await spent();
    console.log(a, b);
    return b;
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: 'from a card to the first screen of its home',
  unit: 'ms of script',
  limit: 150,
  async measure({ browser, app }) {
    const values: number[] = [];
    for (let run = 0; run < RUNS; run++) values.push(await scriptTime(app, browser));
    return { value: median(values) };
  },
};
