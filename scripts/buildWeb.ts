import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { runQuietly } from './run';
import { localEnvironment } from './settings';

const BUILDS = 'dist/web';
const KEPT_BUILDS = 3;
const sources = ['src', 'assets', 'public', 'index.ts', 'app.config.ts', 'metro.config.js', 'release.json'];
const packages = 'package-lock.json';

function* filesIn(path: string): Generator<string> {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) return yield path;
  for (const name of readdirSync(path).sort()) {
    if (!/\.test\.tsx?$/.test(name)) yield* filesIn(join(path, name));
  }
}

function fingerprint(environment: Record<string, string>) {
  const hash = createHash('sha256').update(JSON.stringify(environment));
  for (const source of [...sources, packages]) {
    for (const file of filesIn(source)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 12);
}

function dropOldBuilds() {
  const builds = readdirSync(BUILDS)
    .map((name) => join(BUILDS, name))
    .sort((a, b) => statSync(b).mtimeMs - statSync(a).mtimeMs);
  for (const old of builds.slice(KEPT_BUILDS)) rmSync(old, { recursive: true, force: true });
}

const firstFonts = /\/(Vazirmatn-UI-FD-Regular|varno_v1)\.\w+\.woff2$/;

/** Lets the page ask for the fonts of its first screen while the scripts that use them are still on the way. */
function preloadFonts(folder: string) {
  const page = join(folder, 'index.html');
  const links = [...filesIn(folder)]
    .filter((file) => firstFonts.test(file))
    .map((file) => `<link rel="preload" as="font" crossorigin href="/${relative(folder, file)}">`);
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${links.join('')}</head>`));
}

/** Leaves a compressed copy beside every text, so that none has to be compressed while somebody waits for it. */
function compressTexts(folder: string) {
  for (const file of filesIn(folder)) {
    if (/\.(js|mjs|css|html|json|svg)$/.test(file))
      writeFileSync(`${file}.gz`, gzipSync(readFileSync(file), { level: 9 }));
  }
}

/** Exports a project for the browser into a folder, which appears only when it is whole. */
export async function exportWeb(project: string, folder: string, environment: Record<string, string>) {
  const unfinished = `dist/unfinished-${process.pid}`;
  try {
    // A test runner, or somebody's shell, may have set another kind of build.
    const env: NodeJS.ProcessEnv = { ...process.env, ...environment, NODE_ENV: 'production', BABEL_ENV: 'production' };
    const parameters = ['expo', 'export', '-p', 'web', '--output-dir', resolve(unfinished)];
    await runQuietly('npx', parameters, { cwd: project, env });
    preloadFonts(unfinished);
    compressTexts(unfinished);
    mkdirSync(dirname(folder), { recursive: true });
    // Another process may have built the same meanwhile.
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
}

/**
 * Builds the app for the browser, unless these very sources and settings were built before. Answers the folder.
 * Each build has a folder of its own, so that one which is being served stays whole.
 */
export async function buildWeb(): Promise<string> {
  await import('./copyMapWorker');
  const environment = localEnvironment();
  const folder = join(BUILDS, fingerprint(environment));
  if (!existsSync(folder)) {
    console.log('Building the app for the browser…');
    await exportWeb('.', folder, environment);
  }
  const now = new Date();
  utimesSync(folder, now, now);
  dropOldBuilds();
  return folder;
}
