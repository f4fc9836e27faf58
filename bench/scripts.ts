import type { Browser } from 'playwright-core';

interface Event {
  name: string;
  pid: number;
  tid: number;
  /** In microseconds: the start, the duration, and the processor time. */
  ts: number;
  dur?: number;
  tdur?: number;
  args: { name?: string };
}

const scripts = ['EvaluateScript', 'FunctionCall', 'RunMicrotasks', 'TimerFire', 'FireAnimationFrame', 'EventDispatch'];

/** The processor time of each script of the page in a trace, in milliseconds. */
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
    // A script inside another one is already counted.
    if (ts < end) return [];
    end = ts + dur;
    return tdur / 1000;
  });
}

/** Traces the browser while `use` runs, and returns the processor time of each script of its page. */
export async function scriptsDuring(browser: Browser, use: () => Promise<unknown>): Promise<number[]> {
  await browser.startTracing(undefined, { categories: ['devtools.timeline'] });
  await use();
  return readScripts(await browser.stopTracing());
}
