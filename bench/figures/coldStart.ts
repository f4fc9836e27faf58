/*
 * Compares how long a first visit takes until the app's tab bar has a height with how long the
 * bare page needs for its text. The figure is the ratio of the two medians, so a slow machine
 * weighs on both sides.
 */
import type { Browser } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, sideBySide } from '../bench';

/** Milliseconds from a first visit, with nothing cached, until the element has a size on the screen. */
async function timeUntil(selector: string, address: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await page.goto(address, { waitUntil: 'commit' });
    // A 0 keeps Playwright asking. `performance.now()` counts from the start of the page's own
    // navigation, so the time needs no clock out here.
    const shown = await page.waitForFunction((wanted) => {
      const size = document.querySelector(wanted)?.getBoundingClientRect();
      return size?.height ? performance.now() : 0;
    }, selector);
    return Number(await shown.jsonValue());
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: 'cold start to the tab bar, beside the frameworks alone',
  unit: 'times',
  limit: 1.3,
  async measure({ browser, app, bare }) {
    const [own, frameworks] = await sideBySide(
      () => timeUntil('[role="tablist"]', app, browser),
      () => timeUntil('#root [dir]', bare, browser),
    );
    return { value: own / frameworks, detail: `${own.toFixed(0)} ms beside ${frameworks.toFixed(0)} ms` };
  },
};
