import { mkdirSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, inject, test } from 'vitest';
import { launchChromium } from '../scripts/chromium';
import { createSite, listen } from '../scripts/site';
import { createMarketplace } from '../server/app';
import { stampClicks } from '../src/testing/stampClicks';
import { phone } from './phone';

const FAILURES = 'e2e/failures';

/** The marketplace of one journey, with the data it always starts with. */
type Server = {
  address: string;
  /** Its data, which a journey may read and change. */
  state: ReturnType<typeof createMarketplace>['state'];
  /** The newest code it sent, by text message or e-mail. */
  lastCode: () => string | undefined;
};

type Surroundings = { page: Page; server: Server };

let browser: Browser;

beforeAll(async () => {
  browser = await launchChromium();
});

afterAll(() => browser?.close());

async function startServer(): Promise<Server & { close: () => void }> {
  const { app, state } = createMarketplace({ print: () => {}, approval_delay: 500 });
  const { port, close } = await listen(createSite(inject('build'), app.fetch), 0);
  return { address: `http://localhost:${port}`, state, lastCode: () => state.codes.at(-1)?.code, close };
}

/**
 * A test that uses the built app as one visitor does. It gets a phone-sized page on which the app has just started, and
 * a marketplace of its own. After a failure there is a screenshot in e2e/failures.
 */
export function journey(name: string, walk: (surroundings: Surroundings) => Promise<void>, options = phone) {
  test(name, async () => {
    const server = await startServer();
    const context = await browser.newContext(options);
    context.setDefaultTimeout(60_000);
    await context.addInitScript(stampClicks);
    const page = await context.newPage();
    const said: string[] = [];
    page.on('pageerror', (error) => said.push(String(error)));
    page.on('console', (line) => line.type() === 'error' && said.push(line.text()));
    try {
      await page.goto(server.address);
      await walk({ page, server });
    } catch (error) {
      mkdirSync(FAILURES, { recursive: true });
      await page.screenshot({ path: `${FAILURES}/${name.replace(/\W+/g, '-')}.png` }).catch(() => {});
      if (said.length) console.error(`The page said:\n${said.join('\n')}`);
      throw error;
    } finally {
      await context.close();
      server.close();
    }
  });
}
