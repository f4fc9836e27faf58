import type { TestProject } from 'vitest/node';
import { buildWeb } from '../scripts/buildWeb';
import { chromiumPath } from '../scripts/chromium';

/** Once before all journeys: the build that `npm start` serves, and a browser to open it in. */
export default async function setup(project: TestProject) {
  chromiumPath();
  project.provide('build', await buildWeb());
}

declare module 'vitest' {
  interface ProvidedContext {
    build: string;
  }
}
