import type { Browser } from 'playwright-core';

interface Event {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds: when it began, how long it took, and how much of that the processor was at work on it. */
  ts: number;
  dur?: number;
  tdur?: number;
  args: { name?: string };
}

const scripts = ['EvaluateScript', 'FunctionCall', 'RunMicrotasks', 'TimerFire', 'FireAnimationFrame', 'EventDispatch'];

/** The scripts of a trace's page in milliseconds, one after another. What other programs took does not count. */
function readScripts(trace: Buffer): number[] {
  const { traceEvents }: { traceEvents: Event[] } = JSON.parse(trace.toString());
  const pages = traceEvents.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const found = traceEvents
    .filter(
      ({ name, pid, tid }) => scripts.includes(name) && pages.some((page) => page.pid === pid && page.tid === tid),
    )
    .sort((one, other) => one.ts - other.ts);
  let end = 0;
  return found.flatMap(({ ts, dur = 0, tdur = 0 }) => {
    // One script may lie inside another.
    if (ts < end) return [];
    end = ts + dur;
    return tdur / 1000;
  });
}

/** Follows the browser while `use` runs, and returns how long each script of its page took. */
export async function scriptsDuring(browser: Browser, use: () => Promise<unknown>): Promise<number[]> {
  await browser.startTracing(undefined, { categories: ['devtools.timeline'] });
  await use();
  return readScripts(await browser.stopTracing());
}
