import { EventEmitter } from 'node:events';
import { readFileSync } from 'node:fs';
import { setImmediate as afterMicrotasks } from 'node:timers/promises';
import { createContext, runInContext, Script } from 'node:vm';
import { inject } from 'vitest';
import { nativeGlobals } from '../fakes';
import { Clock } from './clock';
import type { Device } from './device';
import { EditTexts } from './editText';
import { Fabric } from './fabric';
import { TRIM_TO_HERMES } from './hermes';
import { Keyboard } from './keyboard';

/** The modules of React Native that the native side calls. */
interface Callable {
  AppRegistry: { runApplication: (name: string, parameters: object) => void };
  RCTDeviceEventEmitter: { emit: (event: string, payload: unknown) => void };
}

const LOG_LEVEL_WARNING = 2;
/** More steps than this without any time passing are an endless loop. */
const MOST_STEPS = 10_000;

let bundle: Script | undefined;

/** One run of the app: the Android bundle in its own JavaScript context, with fakes for everything native. */
export class Runtime {
  readonly clock: Clock;
  readonly fabric: Fabric;
  readonly keyboard: Keyboard;
  readonly editTexts: EditTexts;
  /** The events of the libraries' modules. */
  readonly events = new EventEmitter().setMaxListeners(0);
  /** The names under which the app has registered its fonts. */
  readonly fonts = new Set<string>();
  /** The app has left the back button to the system, which closes the app. */
  hasExited = false;
  private readonly faults: string[] = [];
  private readonly jobs: (() => Promise<void>)[] = [];
  private readonly callable = new Map<string, () => unknown>();

  constructor(
    readonly device: Device,
    now: number,
    /** The link that started the app. */
    readonly link: string | null,
  ) {
    this.clock = new Clock(now);
    this.fabric = new Fabric(device.screen, device.fontScale, this.fault);
    this.editTexts = new EditTexts(this.fabric);
    this.keyboard = new Keyboard(this.fabric, this.clock, (event, payload) => this.emit(event, payload));
  }

  start() {
    const file = inject('androidBundle');
    bundle ??= new Script(readFileSync(file, 'utf8'), { filename: file });
    process.on('unhandledRejection', this.fault);
    const context = createContext({
      ...this.clock.globals(),
      ...nativeGlobals(this),
      ...(this.device.pagePath && { location: { pathname: this.device.pagePath } }),
      // Node's classes, so that `instanceof` in the app is true for bytes from a fake.
      ArrayBuffer,
      Uint8Array,
      TextEncoder,
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, create: () => unknown) => this.callable.set(name, create),
      nativeLoggingHook: (message: string, level: number) => level >= LOG_LEVEL_WARNING && this.fault(message),
    });
    runInContext(TRIM_TO_HERMES, context);
    bundle.runInContext(context);
    this.throwFaults();
    this.module('AppRegistry').runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  stop() {
    process.off('unhandledRejection', this.fault);
  }

  /** Fails the test, even when the app catches the error. */
  readonly fault = (fault: unknown) => {
    this.faults.push(String((fault as Error | null)?.stack ?? fault));
  };

  /** Sends an event of a native module to its listeners. */
  emit(event: string, payload?: unknown) {
    this.events.emit(event, payload);
    this.module('RCTDeviceEventEmitter').emit(event, payload);
  }

  /** Runs native work that takes real time, one job after another. The app's clock stands still meanwhile. */
  inBackground<Result>(work: () => Promise<Result>): Promise<Result> {
    return new Promise((resolve, reject) => this.jobs.push(() => work().then(resolve, reject)));
  }

  /** Lets the app run for so many of its own milliseconds, and throws the errors that it made. */
  async run(duration = 0) {
    const end = this.clock.now + duration;
    for (let steps = 0; await this.step(end); steps++) {
      if (steps > MOST_STEPS + duration) throw new Error('The app never comes to rest.');
    }
    this.clock.now = end;
    this.throwFaults();
  }

  private throwFaults() {
    if (this.faults.length) throw new Error([...new Set(this.faults.splice(0))].join('\n\n'));
  }

  private async step(end: number) {
    await afterMicrotasks();
    if (this.fabric.mount() || this.clock.runNext(this.clock.now)) return true;
    const job = this.jobs.shift();
    await job?.();
    return Boolean(job) || this.clock.runNext(end);
  }

  private module<Name extends keyof Callable>(name: Name) {
    return this.callable.get(name)!() as Callable[Name];
  }
}
