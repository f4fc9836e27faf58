import type { Browser } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median, RUNS } from '../bench';
import { scriptsDuring } from '../scripts';

/** Milliseconds of script from the press on a card of the list until the home's first screen is rendered. */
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
    const { x, y, width, height } = (await card.boundingBox())!;
    // Clicks at a position, since finding an element by its role would itself run a script in the page.
    const scripts = await scriptsDuring(browser, async () => {
      await page.mouse.click(x + width / 2, y + height / 2);
      await page.waitForFunction(() => document.body.textContent.includes('بازدید آزاد'));
    });
    return scripts.reduce((sum, time) => sum + time, 0);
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
