import { existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { fingerprint } from '../../scripts/buildWeb';
import { runQuietly } from '../../scripts/run';
import { localEnvironment } from '../../scripts/settings';

/** The address of the server in the bundle. The calls never leave the process. */
export const MARKETPLACE = 'https://marketplace.test';
const BUNDLES = 'dist/android';

/** Exports the release bundle as readable JavaScript, unless the last export was made from the same sources. */
async function exportBundle() {
  const environment = localEnvironment(MARKETPLACE);
  const bundle = join(BUNDLES, `${fingerprint(environment)}.js`);
  if (existsSync(bundle)) return bundle;
  console.log('Building the app for Android…');
  rmSync(BUNDLES, { recursive: true, force: true });
  mkdirSync(BUNDLES, { recursive: true });
  const exported = join(BUNDLES, 'export');
  await runQuietly('expo', ['export', '-p', 'android', '--no-bytecode', '--no-minify', '--output-dir', exported], {
    env: { ...process.env, ...environment, NODE_ENV: 'production', BABEL_ENV: 'production' },
  });
  const scripts = join(exported, '_expo/static/js/android');
  renameSync(join(scripts, readdirSync(scripts)[0]), bundle);
  rmSync(exported, { recursive: true });
  return bundle;
}

export default async function setup(project: TestProject) {
  project.provide('androidBundle', await exportBundle());
}

declare module 'vitest' {
  interface ProvidedContext {
    androidBundle: string;
  }
}
