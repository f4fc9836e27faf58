/*
 * Runs the app's requests against the device's simulated network. A request moves its response
 * through the states, and whoever needs one waits for it with `reached`: `start` for the headers
 * or a failure, `text` for the end of the body.
 */
import { type Fake, SharedObject } from './fake';

type Init = { method: string; headers: [string, string][] };
type State = 'started' | 'received' | 'completed' | 'failed';

/** Like Expo's `NativeResponse.kt`: even after a broken connection it is complete, and `text` returns what has come. */
class NativeResponse extends SharedObject {
  received = { status: -1, headers: new Headers(), text: '' };
  state: State = 'started';
  private waiting: (() => boolean)[] = [];

  get status() {
    return this.received.status;
  }

  get _rawHeaders() {
    return [...this.received.headers];
  }

  /**
   * The state changes before the waiting checks run, because they read it; those that resolve are
   * dropped.
   */
  enter(state: State) {
    this.state = state;
    this.waiting = this.waiting.filter((isOver) => !isOver());
  }

  reached(...states: State[]) {
    return new Promise<State>((resolve) => {
      const isOver = () => {
        if (states.includes(this.state)) resolve(this.state);
        return states.includes(this.state);
      };
      // A state that is already reached resolves at once; otherwise `enter` repeats the check.
      if (!isOver()) this.waiting.push(isOver);
    });
  }

  async text() {
    await this.reached('completed');
    return this.received.text;
  }
}

export const fetchModule: Fake = (runtime) => ({
  NativeResponse,
  NativeRequest: class extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }

    async start(address: string, { method, headers }: Init, body: Uint8Array<ArrayBuffer> | null) {
      const { device } = runtime;
      const { response } = this;
      // The wait begins before the work does, since "received" can turn into "completed" at once
      // and a later wait would miss it.
      const begun = response.reached('received', 'failed');
      runtime.inBackground(async () => {
        if (response.state === 'failed' || !device.isOnline) return response.enter('failed');
        const url = new URL(address);
        device.sent.push({ method, url, body: Buffer.from(body ?? []).toString() });
        const answer = await device.network(new Request(address, { method, headers, body }));
        const cut = device.cutAnswer?.call.test(`${method} ${url.pathname}`) ? device.cutAnswer : null;
        // With `after` at 10, the first 10 characters arrive; without a cut, `slice` gets
        // undefined and keeps the whole text.
        const text = (await answer.text()).slice(0, cut?.after);
        response.received = { status: answer.status, headers: answer.headers, text };
        response.enter('received');
        // A stalled connection stays at "received", so `text` waits until `cancel` completes it.
        if (cut?.connection !== 'stalls') response.enter('completed');
      });
      if ((await begun) === 'failed') throw new Error('The request was canceled, or its host not found');
    }

    /** Ends a body that is being read. One that was already complete can't be read any more. */
    async cancel() {
      const isReading = this.response.state === 'received';
      // "failed" comes first to release a `start` that still waits; "completed" then lets `text`
      // return the part that came.
      this.response.enter('failed');
      if (isReading) this.response.enter('completed');
    }
  },
});
