/*
 * Builds the web app and a second export from bench/bare, serves both on local ports, and measures
 * the chosen figures against them in one Chromium. Each figure brings its own limit, and a value
 * equal to the limit still passes.
 */
import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildWeb, exportWeb } from '../scripts/buildWeb';
import { launchChromium } from '../scripts/chromium';
import { command } from '../scripts/run';
import { localEnvironment } from '../scripts/settings';
import { createSite, listen } from '../scripts/site';
import { createMarketplace } from '../server/app';
import type { Figure } from './bench';

const FIGURES = join(__dirname, 'figures');
const BARE = 'dist/bare';

/** `npm run bench -- coldStart` measures one file; without a name, all of them. */
command(async () => {
  // An empty string is part of every file name, so without an argument the filter below keeps all
  // files.
  const wanted = process.argv[2] ?? '';
  const build = await buildWeb();
  rmSync(BARE, { recursive: true, force: true });
  await exportWeb('bench/bare', BARE, localEnvironment());

  const marketplace = createMarketplace({ print: () => {} }).app;
  // Port 0 lets the system pick a free port, which `address` reads back.
  const app = await listen(createSite(build, marketplace.fetch), 0);
  const bare = await listen(
    createSite(BARE, () => new Response(null, { status: 404 })),
    0,
  );
  const browser = await launchChromium();
  const address = ({ port }: { port: number }) => `http://localhost:${port}`;

  for (const file of readdirSync(FIGURES).filter((name) => name.includes(wanted))) {
    const { figure }: { figure: Figure } = await import(join(FIGURES, file));
    const { value, detail } = await figure.measure({ browser, build, app: address(app), bare: address(bare) });
    const kept = value <= figure.limit;
    const given = detail ? ` (${detail})` : '';
    console.log(
      `${kept ? '✓' : '✗'} ${figure.name}: ${value.toFixed(2)} ${figure.unit}${given}, limit ${figure.limit}`,
    );
    // Only the exit code is set, so the remaining figures still run and the browser is closed.
    if (!kept) process.exitCode = 1;
  }

  await browser.close();
  app.close();
  bare.close();
});
