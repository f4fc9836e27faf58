type Callback = (...parameters: unknown[]) => void;
type Timer = { at: number; run: () => void; interval?: number };

export const FRAME = 16;

/** The app's time. It passes only when told to, so that nothing depends on the speed of the machine. */
export class Clock {
  private readonly timers = new Map<number, Timer>();
  private lastId = 0;

  constructor(public now: number) {}

  after(delay: number, run: () => void, interval?: number): number {
    this.lastId += 1;
    this.timers.set(this.lastId, { at: this.now + Math.max(0, delay || 0), run, interval });
    return this.lastId;
  }

  /** Runs the first timer that is due by the given time, and returns whether there was one. */
  runNext(until: number): boolean {
    const [first] = [...this.timers].filter(([, { at }]) => at <= until).sort(([, a], [, b]) => a.at - b.at);
    if (!first) return false;
    const [id, timer] = first;
    this.now = Math.max(this.now, timer.at);
    if (timer.interval) timer.at = this.now + timer.interval;
    else this.timers.delete(id);
    timer.run();
    return true;
  }

  /** The globals for time that JavaScript has on a phone. */
  globals() {
    const clock = this;
    // The time since the boot must not start at 0, which a scroll view would treat as the time of its last move.
    const boot = this.now - 60_000;
    const sinceBoot = () => this.now - boot;
    const cancel = (id: number) => void this.timers.delete(id);
    return {
      setTimeout: (run: Callback, delay = 0, ...rest: unknown[]) => this.after(delay, () => run(...rest)),
      setInterval: (run: Callback, delay = 0) => this.after(delay, run, Math.max(1, delay)),
      requestAnimationFrame: (run: Callback) => this.after(FRAME, () => run(sinceBoot())),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
      nativePerformanceNow: sinceBoot,
      Date: class extends Date {
        static override now = () => clock.now;

        constructor(...parts: unknown[]) {
          super(...((parts.length ? parts : [clock.now]) as [number]));
        }
      },
    };
  }
}
