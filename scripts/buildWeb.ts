import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { filesIn } from './files';
import { quickenPage } from './quickenPage';
import { runQuietly } from './run';
import { localEnvironment } from './settings';

const BUILDS = 'dist/web';
const KEPT_BUILDS = 12;
const sources = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'release.json',
  'scripts/quickenPage.ts',
];
const packages = 'package-lock.json';

/** A hash of everything that a build depends on: another one means that the app has to be built again. */
export function fingerprint(environment: Record<string, string>) {
  const hash = createHash('sha256').update(JSON.stringify(environment));
  for (const source of [...sources, packages]) {
    for (const file of filesIn(source)) {
      if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
    }
  }
  return hash.digest('hex').slice(0, 12);
}

function dropOldBuilds() {
  const builds = readdirSync(BUILDS)
    .map((name) => join(BUILDS, name))
    .sort((a, b) => statSync(b).mtimeMs - statSync(a).mtimeMs);
  for (const old of builds.slice(KEPT_BUILDS)) rmSync(old, { recursive: true, force: true });
}

/** Exports a project for the browser. The folder is created only when the whole export has succeeded. */
export async function exportWeb(
  project: string,
  folder: string,
  environment: Record<string, string>,
  finish: (folder: string) => void = () => {},
) {
  const unfinished = `dist/unfinished-${process.pid}`;
  try {
    // A test runner or the shell may have set NODE_ENV to something else.
    const env: NodeJS.ProcessEnv = { ...process.env, ...environment, NODE_ENV: 'production', BABEL_ENV: 'production' };
    await runQuietly('expo', ['export', '-p', 'web', '--output-dir', resolve(unfinished)], { cwd: project, env });
    finish(unfinished);
    mkdirSync(dirname(folder), { recursive: true });
    // Another process may have finished the same build in the meantime.
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
}

/**
 * Builds the app for the browser, unless the same sources and settings were built before. Returns the folder.
 * Each build has a folder of its own, so that a build never changes while it is served.
 */
export async function buildWeb(): Promise<string> {
  await import('./copyMapWorker');
  const environment = localEnvironment();
  const folder = join(BUILDS, fingerprint(environment));
  if (!existsSync(folder)) {
    console.log('Building the app for the browser…');
    await exportWeb('.', folder, environment, quickenPage);
  }
  const now = new Date();
  utimesSync(folder, now, now);
  dropOldBuilds();
  return folder;
}
