/*
 * Pulls the app's map over repeated homes and takes the median of each run's longest task. The
 * homes are fetched once and then served from memory, so the runs do not differ in their data.
 */
import { type Figure, median, RUNS } from '../bench';
import { homesAround, openMap, pan } from '../maps';
import { longestTask } from '../tasks';

export const figure: Figure = {
  name: 'longest task while the map is pulled over 5,000 homes',
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const homes = await homesAround(app, 5000);
    const measured: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const longest = await openMap(
        browser,
        app,
        async (page) => {
          // Starts only when the homes have been loaded and drawn.
          await page.waitForLoadState('networkidle');
          // The frame count of `pan` is of no use here: what counts is the longest task while it
          // runs.
          return longestTask(browser, page, () => pan(page));
        },
        (page) => page.route('**/advertisement/filter*', (call) => call.fulfill({ json: homes })),
      );
      measured.push(longest);
    }
    return { value: median(measured) };
  },
};
