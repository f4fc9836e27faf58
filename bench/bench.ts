import type { Browser } from 'playwright-core';

/** What a measurement works with: the built app, and a page that holds only the frameworks, the fonts and a text. */
type Bench = {
  browser: Browser;
  /** The folder of the build, and where it is served. */
  build: string;
  app: string;
  bare: string;
};

/** One figure: `npm run bench` measures every file of bench/figures. */
export type Figure = {
  name: string;
  unit: string;
  /** The most that it may be. */
  limit: number;
  measure: (bench: Bench) => Promise<{ value: number; detail?: string }>;
};

export const RUNS = 5;

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Measures two things alternately, so that both run under the same load, and returns their medians. */
export async function sideBySide(first: () => Promise<number>, second: () => Promise<number>) {
  const values: [number[], number[]] = [[], []];
  for (let run = 0; run < RUNS; run++) {
    values[0].push(await first());
    values[1].push(await second());
  }
  return values.map(median) as [number, number];
}
