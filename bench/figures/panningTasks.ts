import { type Figure, median, RUNS } from '../bench';
import { homesAround, openMap, pan } from '../maps';

type Event = { name: string; pid: number; tid: number; tdur?: number; args: { name?: string } };

/** The longest that the page's own thread was at work without a pause. What other programs take does not count. */
function longestTask(trace: Buffer): number {
  const { traceEvents }: { traceEvents: Event[] } = JSON.parse(trace.toString());
  const pages = traceEvents.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const ofPage = ({ pid, tid }: Event) => pages.some((page) => page.pid === pid && page.tid === tid);
  const tasks = traceEvents.filter((event) => event.name.endsWith('RunTask') && ofPage(event));
  if (!tasks.length) throw new Error('The trace holds no tasks');
  return tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur / 1000), 0);
}

export const figure: Figure = {
  name: 'longest task while the map is pulled over 5,000 homes',
  unit: 'ms',
  limit: 50,
  async measure({ browser, app }) {
    const homes = await homesAround(app, 5000);
    const measured: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      const trace = await openMap(
        browser,
        app,
        async (page) => {
          // The answers have come, and what they brought is drawn.
          await page.waitForLoadState('networkidle');
          await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
          await pan(page);
          return browser.stopTracing();
        },
        (page) => page.route('**/advertisement/filter*', (call) => call.fulfill({ json: homes })),
      );
      measured.push(longestTask(trace));
    }
    return { value: median(measured) };
  },
};
