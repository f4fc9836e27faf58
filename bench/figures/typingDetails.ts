/*
 * Fills in fields of the form for a new home key by key, and reports the median over the runs of
 * the slowest field's longest task. The choices made on the way decide which form is measured, so
 * they come before the last screen is opened.
 */
import type { Browser } from 'playwright-core';
import { openScreen } from '../../e2e/openScreen';
import { phone } from '../../e2e/phone';
import { press } from '../../e2e/steps';
import { type Figure, median, RUNS } from '../bench';
import { longestTask } from '../tasks';

/**
 * The keys are the names by which the fields are found, so they must match the form's titles.
 */
const typed = {
  'قیمت فروش کل (تومان)': '8500000000',
  'متراژ (مترمربع)': '125',
  'توضیحات آگهی': 'bright, quiet and near the park',
};

/** A flat for sale has the most fields. */
async function typeIntoFlat(app: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await page.goto(app);
    await page.getByRole('tab', { name: 'پروفایل' }).click();
    await openScreen(page, 'AddAdvertisementSecondStep');
    await page.getByRole('radio', { name: 'فروش', exact: true }).click();
    await press(page, 'ثبت و ادامه');
    await page.getByRole('radio', { name: 'آپارتمان', exact: true }).click();
    await openScreen(page, 'AddAdvertisementSixthStep');

    const tasks: number[] = [];
    for (const [title, text] of Object.entries(typed)) {
      // The click comes before the measurement, so focusing the field does not count as typing.
      await page.getByRole('textbox', { name: title }).click();
      tasks.push(await longestTask(browser, page, () => page.keyboard.type(text, { delay: 30 })));
    }
    // One slow field is enough to exceed the limit: 20, 60 and 30 ms give 60, not their average.
    return Math.max(...tasks);
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: 'longest task while the details of a new home are typed',
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const values: number[] = [];
    for (let run = 0; run < RUNS; run++) values.push(await typeIntoFlat(app, browser));
    return { value: median(values) };
  },
};
