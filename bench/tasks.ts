/*
 * Records a Chromium trace around one action and finds the longest task on the page's main thread.
 */
import type { Browser, Page } from 'playwright-core';

type Event = { name: string; pid: number; tid: number; tdur?: number; args: { name?: string } };

/** The processor time in milliseconds of the longest task on the page's main thread during the action. */
export async function longestTask(browser: Browser, page: Page, action: () => Promise<unknown>): Promise<number> {
  await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
  await action();
  const trace = await browser.stopTracing();
  const { traceEvents }: { traceEvents: Event[] } = JSON.parse(trace.toString());
  const pages = traceEvents.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  // A thread is matched by process and thread id together.
  const ofPage = ({ pid, tid }: Event) => pages.some((page) => page.pid === pid && page.tid === tid);
  const tasks = traceEvents.filter((event) => event.name.endsWith('RunTask') && ofPage(event));
  // Without this check an empty trace would give 0 and look like a very fast action.
  if (!tasks.length) throw new Error('The trace holds no tasks');
  // `tdur` is in microseconds: 52300 becomes 52.3.
  return tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur / 1000), 0);
}
