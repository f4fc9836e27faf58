/** Runs a job `delay` ms after it was scheduled, unless another job replaces it in that time. */
export function createDebounce(delay = 500) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: (() => void) | undefined;
  const cancel = () => {
    clearTimeout(timer);
    waiting = undefined;
  };
  /** Runs the job that is waiting now, if there is one. */
  const flush = () => {
    const job = waiting;
    cancel();
    job?.();
  };
  const schedule = (job: () => void) => {
    cancel();
    waiting = job;
    timer = setTimeout(flush, delay);
  };
  return { schedule, flush, cancel };
}

export type Debounce = ReturnType<typeof createDebounce>;
