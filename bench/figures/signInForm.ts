import type { Browser } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median, RUNS } from '../bench';

/** Milliseconds that the page spends on script between the press on the button and the moment its field takes text. */
async function scriptTime(app: string, browser: Browser) {
  const context = await browser.newContext(phone);
  try {
    const page = await context.newPage();
    await page.goto(app);
    await page.getByRole('tab', { name: 'پروفایل' }).click();
    const login = page.getByRole('button', { name: 'ورود به حساب کاربری' });
    await login.waitFor();

    const devtools = await context.newCDPSession(page);
    // Counts the processor time of the page's thread, without the time that it waits for the processor.
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const spent = async () => {
      const { metrics } = await devtools.send('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
    };
    const before = await spent();
    await login.click();
    await page.locator('input:focus').waitFor();
    return (await spent()) - before;
  } finally {
    await context.close();
  }
}

export const figure: Figure = {
  name: 'from the profile tab to a usable sign-in form',
  unit: 'ms of script',
  limit: 100,
  async measure({ browser, app }) {
    const values: number[] = [];
    for (let run = 0; run < RUNS; run++) values.push(await scriptTime(app, browser));
    return { value: median(values) };
  },
};
