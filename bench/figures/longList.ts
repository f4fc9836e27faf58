import type { Browser, CDPSession, Page } from 'playwright-core';
import { phone } from '../../e2e/phone';
import { type Figure, median } from '../bench';

const CARDS = 1000;
const MOST_AT_ONCE = 60;
const STEP = 1000;

interface TraceEvent {
  name: string;
  /** Microseconds that the processor spent on it: waiting for a busy machine does not count. */
  tdur?: number;
}
const scripts = ['EvaluateScript', 'EventDispatch', 'FireAnimationFrame', 'FunctionCall', 'RunMicrotasks', 'TimerFire'];

/** Follows what the browser does, and answers with the longest stretch of script in milliseconds. */
async function watchScripts(devtools: CDPSession) {
  let longest = 0;
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, tdur = 0 } of value as unknown as TraceEvent[]) {
      if (scripts.includes(name)) longest = Math.max(longest, tdur / 1000);
    }
  });
  await devtools.send('Tracing.start', { traceConfig: { includedCategories: ['devtools.timeline'] } });
  return async () => {
    const ended = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
    await devtools.send('Tracing.end');
    await ended;
    return longest;
  };
}

/** Searches everywhere: the neighbourhood that the app starts in has too few homes. */
const searchEverywhere = (page: Page) =>
  page.route('**/api/advertisement/filter?*', (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), shape: null } }),
  );

/** Where the list stands, and how many cards exist, when the next picture is drawn. */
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

/** Rolls on, page after page, and answers with the most cards that existed. */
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
    const stop = await watchScripts(await context.newCDPSession(page));
    const most = await rollThrough(page);
    return { most, longest: await stop() };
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
