/*
 * Walks through the request form to its region map, draws a closed curve over made-up regions with
 * the mouse, and reports the median of the longest tasks. The walk and the wait for the map stay
 * outside the measurement, which covers `drawCircle` alone.
 */
import type { Page } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { openTab, press } from '../../e2e/steps';
import { stampClicks } from '../../src/testing/stampClicks';
import { type Figure, median, RUNS } from '../bench';
import { madeUpRegions } from '../regions';
import { longestTask } from '../tasks';

const regions = madeUpRegions(15, 20);

async function openRegionMap(page: Page) {
  await openTab(page, 'درخواست');
  await press(page, 'ثبت درخواست ملک');
  for (const name of ['خرید', 'مسکونی', 'آپارتمان']) {
    await page.getByRole('radio', { name, exact: true }).click();
    await press(page, 'ثبت و ادامه');
  }
  await page.getByText(`${regions.length} محله`).waitFor();
  // Time for the map to load, and to draw what it fetches when it has stopped moving.
  await page.waitForTimeout(4000);
}

async function drawCircle(page: Page) {
  await press(page, 'رسم محدوده');
  // The curve's own point at angle 0: 195 + 150 = 345 across and 420 down. It goes on in 210 small
  // moves, up to angle 6.27.
  await page.mouse.move(345, 420);
  await page.mouse.down();
  for (let angle = 0; angle < 2 * Math.PI; angle += 0.03) {
    await page.mouse.move(195 + 150 * Math.cos(angle), 420 + 220 * Math.sin(angle));
  }
  await page.mouse.up();
  // The button is enabled again at the end, so the work that follows the release of the mouse is
  // measured too.
  await page.getByRole('button', { name: 'ثبت و ادامه', disabled: false }).waitFor();
}

export const figure: Figure = {
  name: 'longest task while an area is drawn on a map of 300 outlines',
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const measured: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const page = await browser.newPage(phone);
      await page.addInitScript(stampClicks);
      // Set before the page opens, so that the region request meets this answer whenever it is
      // sent.
      await page.route('**/region/find-by-polygon*', (call) => call.fulfill({ json: { data: regions } }));
      await page.goto(app);
      await openRegionMap(page);
      measured.push(await longestTask(browser, page, () => drawCircle(page)));
      await page.close();
    }
    return { value: median(measured) };
  },
};
