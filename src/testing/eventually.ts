import { vi } from 'vitest';

// Taken before a test replaces it by a fake.
const { setTimeout } = globalThis;

/** The milliseconds between two checks. */
const GLANCE = 50;
/** The app is idle after so many idle checks in a row. One is not enough, since Node doesn't list its threads' work. */
const QUIET_LOOKS = 20;
/** The most checks that are made, for an app that is never idle, such as one with a ticking clock. */
const MOST_LOOKS = 900;

/** How many timers the running searches of the testing library have. */
let ownTimers = 0;

/** Whether the app has neither a timer nor a call pending. */
function isAtRest() {
  const pending = process.getActiveResourcesInfo().filter((resource) => /Timeout|Immediate|Req/.test(resource));
  return pending.length <= ownTimers && !(vi.isFakeTimers() && vi.getTimerCount());
}

/** Waits until `look` returns something true, or until the app is idle. */
async function untilRest(look: () => unknown) {
  for (let looks = 0, quiet = 0; looks < MOST_LOOKS && quiet < QUIET_LOOKS; looks++) {
    if (await look()) return;
    await new Promise((resolve) => setTimeout(resolve, GLANCE).unref());
    // Node doesn't list code that is being loaded either.
    await vi.dynamicImportSettled();
    quiet = isAtRest() ? quiet + 1 : 0;
  }
}

/** Waits until the check no longer throws. If the app is idle before that, throws the last error. */
export async function eventually<Result>(check: () => Result | Promise<Result>): Promise<Result> {
  let outcome: { result: Result } | undefined;
  let lastError: unknown;
  await untilRest(async () => {
    if (vi.isFakeTimers()) vi.advanceTimersByTime(GLANCE);
    try {
      outcome = { result: await check() };
    } catch (error) {
      lastError = error;
    }
    return outcome;
  });
  if (!outcome) throw lastError;
  return outcome.result;
}

/** The timeout of the testing library's searches, in milliseconds. */
export const PATIENCE = 120_000;

/** Makes a search fail as soon as the app is idle, without waiting for that timeout. */
export async function searchUntilRest<Result>(search: () => Promise<Result>): Promise<Result> {
  const start = globalThis.setTimeout;
  let giveUp: (() => void) | undefined;
  globalThis.setTimeout = ((run: () => void, duration?: number) => {
    if (duration === PATIENCE) giveUp = run;
    return start(run, duration);
  }) as typeof start;
  const searching = search();
  globalThis.setTimeout = start;
  if (!giveUp) return searching;

  let isOver = false;
  ownTimers += 2;
  untilRest(() => isOver).then(giveUp);
  return searching.finally(() => {
    isOver = true;
    ownTimers -= 2;
  });
}
