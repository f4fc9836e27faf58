/*
 * Opens one home with a lengthened list of pictures, scrolls it down and up again, and reports the
 * median of the longest scripts. Loading is over before the measurement starts.
 */
import type { Browser, Page } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median, RUNS } from '../bench';
import { scriptsDuring } from '../scripts';

/** A home with data for every section of its page. */
const HOME = 1070;
const PICTURES = 30;

/**
 * Takes the real answer and repeats its files under new ids. With 7 files, picture 9 is a copy of
 * file 2. It must be set before the page is opened.
 */
const addPictures = (page: Page) =>
  page.route(`**/api/advertisement/${HOME}`, async (route) => {
    const home = await (await route.fetch()).json();
    const { files } = home.estate;
    home.estate.files = Array.from({ length: PICTURES }, (_, id) => ({ ...files[id % files.length], id }));
    await route.fulfill({ json: home });
  });

/** The longest script in milliseconds while the page is scrolled to its end and back. */
async function longestScript(app: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await addPictures(page);
    await page.goto(`${app}/fa/listing/${HOME}`);
    const end = page.getByRole('button', { name: 'گزارش اشکال آگهی' });
    await end.waitFor();
    await page.waitForLoadState('networkidle');
    await page.mouse.move(200, 600);
    const scripts = await scriptsDuring(browser, async () => {
      for (const way of [1, -1]) {
        // Thirty turns of 150 pixels make 4500 each way. The wait for a frame after each turn
        // keeps them from piling up.
        for (let step = 0; step < 30; step++) {
          await page.mouse.wheel(0, way * 150);
          await page.evaluate(() => new Promise(requestAnimationFrame));
        }
      }
    });
    // The 0 stands in when no script ran, as `Math.max` of nothing is negative infinity.
    return Math.max(0, ...scripts);
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: `longest script while scrolling a home with ${PICTURES} pictures`,
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const values: number[] = [];
    for (let run = 0; run < RUNS; run++) values.push(await longestScript(app, browser));
    return { value: median(values) };
  },
};
