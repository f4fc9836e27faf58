import { type Fake, SharedObject } from './fake';

type Init = { method: string; headers: [string, string][] };

class NativeResponse extends SharedObject {
  received = { status: 0, headers: new Headers(), text: '' };

  get status() {
    return this.received.status;
  }

  get _rawHeaders() {
    return [...this.received.headers];
  }

  async text() {
    return this.received.text;
  }
}

export const fetchModule: Fake = (runtime) => ({
  NativeResponse,
  NativeRequest: class extends SharedObject {
    private isCancelled = false;

    constructor(private readonly response: NativeResponse) {
      super();
    }

    start(address: string, { method, headers }: Init, body: Uint8Array<ArrayBuffer> | null) {
      const { device } = runtime;
      return runtime.inBackground(async () => {
        if (this.isCancelled) throw new Error('Canceled');
        if (!device.isOnline) throw new Error('Unable to resolve host');
        device.sent.push({ method, url: new URL(address), body: Buffer.from(body ?? []).toString() });
        const answer = await device.network(new Request(address, { method, headers, body }));
        this.response.received = { status: answer.status, headers: answer.headers, text: await answer.text() };
      });
    }

    cancel() {
      this.isCancelled = true;
    }
  },
});
