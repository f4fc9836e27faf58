/*
 * Builds the app, serves it with a marketplace in this process, and photographs a series of scenes
 * in Chromium. Each scene becomes a picture with rounded corners, and all of them are laid side by
 * side in one PNG. The scenes run one after another, and the browser and server are closed before
 * the strip is put together.
 */
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { phone } from '../e2e/phone';
import { openTab, signIn } from '../e2e/steps';
import { createMarketplace } from '../server/app';
import { buildWeb } from './buildWeb';
import { launchChromium } from './chromium';
import { command } from './run';
import { createSite, listen } from './site';

const STRIP = 'docs/screens.png';
const [WIDTH, HEIGHT, GAP, RADIUS] = [360, 780, 24, 28];

interface Scene {
  /** The demo account; a guest without it. */
  account?: number;
  path?: string;
  tab?: string;
  /**
   * Names of buttons or radio buttons, pressed in this order once the tab is open.
   */
  presses?: (string | RegExp)[];
}

/** From right to left. */
const scenes: Scene[] = [
  {},
  { path: '/fa/listing/1001' },
  { account: 3, tab: 'آگهی', presses: ['ثبت آگهی رایگان', 'فروش'] },
  { account: 2, tab: 'درخواست' },
  { account: 2, path: '/fa/agent/2' },
];

const pressFirst = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('radio', { name, exact: true }))
    .first()
    .click();

async function shoot(browser: Browser, address: string, { account, path, tab, presses = [] }: Scene) {
  const page = await (await browser.newContext(phone)).newPage();
  await page.goto(address);
  // Signing in starts from the first page, so the scene's own path is opened only afterwards.
  if (account) await signIn(page, account);
  if (path) await page.goto(address + path);
  if (tab) await openTab(page, tab);
  for (const name of presses) await pressFirst(page, name);
  // No event tells when the map and the pictures have been painted.
  await page.waitForTimeout(10_000);
  // `dest-in` keeps the screenshot only where this rectangle is opaque, which makes the corners
  // transparent.
  const corners = `<svg width="${WIDTH}" height="${HEIGHT}"><rect width="100%" height="100%" rx="${RADIUS}"/></svg>`;
  const shot = await page.screenshot();
  await page.context().close();
  return sharp(shot)
    .resize(WIDTH, HEIGHT)
    .composite([{ input: Buffer.from(corners), blend: 'dest-in' }])
    .toBuffer();
}

/** Makes the README's strip of screenshots from the running app. */
command(async () => {
  const { app } = createMarketplace({ print: () => {} });
  // Port 0 takes any free port, so a server that is already running doesn't get in the way.
  const { port, close } = await listen(createSite(await buildWeb(), app.fetch), 0);
  const browser = await launchChromium();
  const shots: Buffer[] = [];
  // `unshift` puts each new picture in front, so the first scene ends up at the right end.
  for (const scene of scenes) shots.unshift(await shoot(browser, `http://localhost:${port}`, scene));
  await browser.close();
  close();

  // Five scenes give a width of 5 × 384 + 24 = 1944 and a height of 828; the pictures start at 24,
  // 408, 792 and so on.
  const size = { width: scenes.length * (WIDTH + GAP) + GAP, height: HEIGHT + 2 * GAP };
  await sharp({ create: { ...size, channels: 3, background: '#DAD5FF' } })
    .composite(shots.map((input, place) => ({ input, left: GAP + place * (WIDTH + GAP), top: GAP })))
    .png({ palette: true })
    .toFile(STRIP);
  console.log(`Wrote ${STRIP}`);
});
