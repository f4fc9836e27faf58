import type { TestProject } from 'vitest/node';
import { buildWeb } from '../scripts/buildWeb';
import { chromiumPath } from '../scripts/chromium';

/** Runs once before all journeys: makes sure that there is a browser, and builds the app as `npm start` does. */
export default async function setup(project: TestProject) {
  chromiumPath();
  project.provide('build', await buildWeb());
}

declare module 'vitest' {
  interface ProvidedContext {
    build: string;
  }
}
