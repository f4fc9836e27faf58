import type { Browser, Page } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median } from '../bench';
import { scriptsDuring } from '../scripts';

const CARDS = 1000;
const MOST_AT_ONCE = 60;
const STEP = 1000;

/** Searches everywhere: the neighbourhood that the app starts in has too few homes. */
const searchEverywhere = (page: Page) =>
  page.route('**/api/advertisement/filter?*', (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), shape: null } }),
  );

/** The scroll position of the list and the number of its cards at the next frame. */
const look = (page: Page) =>
  page
    .getByLabel('آگهی ها')
    .evaluate(
      (list) =>
        new Promise<{ top: number; cards: number }>((resolve) =>
          requestAnimationFrame(() =>
            resolve({ top: list.scrollTop, cards: list.querySelectorAll('[aria-label="پسندیدن"]').length }),
          ),
        ),
    );

/** Scrolls through all pages of the list, and returns the highest number of cards that existed at once. */
async function rollThrough(page: Page) {
  const hearts = page.getByRole('button', { name: 'پسندیدن' });
  const [first, second] = [await hearts.nth(0).boundingBox(), await hearts.nth(1).boundingBox()];
  const end = CARDS * (second!.y - first!.y);
  let most = 0;
  await page.mouse.move(200, 500);
  for (let top = 0; top < end; ) {
    await page.mouse.wheel(0, STEP);
    const now = await look(page);
    most = Math.max(most, now.cards);
    // The last rows are rendered in an idle moment. At rest, Chromium has none until two seconds after a turn of the wheel.
    if (now.top === top) await page.waitForTimeout(2500);
    top = now.top;
  }
  return most;
}

async function scroll(app: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await searchEverywhere(page);
    await page.goto(app);
    await page.getByRole('tab', { name: 'فهرست' }).click();
    await page.getByRole('button', { name: 'پسندیدن' }).first().waitFor();
    let most = 0;
    const scripts = await scriptsDuring(browser, async () => {
      most = await rollThrough(page);
    });
    return { most, longest: Math.max(0, ...scripts) };
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: `longest script while scrolling through ${CARDS} homes`,
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const longest: number[] = [];
    let most = 0;
    for (let run = 0; run < 3; run++) {
      const walk = await scroll(app, browser);
      longest.push(walk.longest);
      most = Math.max(most, walk.most);
    }
    return {
      value: most > MOST_AT_ONCE ? Number.POSITIVE_INFINITY : median(longest),
      detail: `${most} cards at once, of ${MOST_AT_ONCE} allowed`,
    };
  },
};
