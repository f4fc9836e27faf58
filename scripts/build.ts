/*
 * Loads and checks the settings before any work starts, then exports the app for the browser into
 * one fixed folder.
 */
import { existsSync, rmSync } from 'node:fs';
import { missingSettings } from '../app.config';
import { exportWeb } from './buildWeb';
import { quickenPage } from './quickenPage';
import { Complaint, command } from './run';

const SITE = 'dist/site';

/** Builds the page of a real installation, with its own settings. */
command(async () => {
  if (existsSync('.env')) process.loadEnvFile('.env');
  const missing = missingSettings();
  if (missing.length) throw new Complaint(`These settings are missing: ${missing.join(', ')}. The README lists them.`);
  await import('./copyMapWorker');
  // `exportWeb` drops its new build when the folder already exists, so the old one has to go
  // first.
  rmSync(SITE, { recursive: true, force: true });
  await exportWeb('.', SITE, {}, quickenPage);
  console.log(`The page is in ${SITE}.`);
});
