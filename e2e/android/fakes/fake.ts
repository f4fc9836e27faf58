import { EventEmitter as NodeEmitter } from 'node:events';
import type { Runtime } from '../runtime/runtime';

/** Makes a native module for one run of the app. It has only what the app uses of it. */
export type Fake = (runtime: Runtime) => object;

type Listener = (payload: unknown) => void;

/** Properties that JavaScript and the bundler read from any object. */
const PROBES = ['then', '__esModule', '$$typeof', 'toJSON'];

/** Reading a member that the fake lacks fails the test, even if the app catches the error of the call. */
export const strict = <Module extends object>(runtime: Runtime, name: string, module: Module): Module =>
  new Proxy(module, {
    get(target, member, receiver) {
      if (!(member in target) && typeof member === 'string' && !PROBES.includes(member)) {
        runtime.fault(`The fake of ${name} has no "${member}": a wrong call, or one to add to e2e/android/fakes.`);
      }
      return Reflect.get(target, member, receiver);
    },
  });

const each = <Value>(names: string[], value: (name: string) => Value) =>
  Object.fromEntries(names.map((name) => [name, value(name)]));

/** Methods whose effect no test checks. */
export const ignored = (...names: string[]) => each(names, () => () => {});

/** Members that a library reads although they don't exist on Android. */
export const absent = (...names: string[]) => each(names, () => undefined);

/** Classes that a library extends when it loads, and that the app doesn't use. */
export const unusedClasses = (runtime: Runtime, ...names: string[]) =>
  each(
    names,
    (name) =>
      class {
        constructor() {
          runtime.fault(`${name} has no fake.`);
        }
      },
  );

export function subscribe(events: NodeEmitter, event: string, listener: Listener) {
  events.on(event, listener);
  return { remove: () => void events.off(event, listener) };
}

/** The events of a Turbo Module: each is a method that takes a listener. `runtime.emit` sends them. */
export const emitters = ({ events }: Runtime, ...names: string[]) =>
  each(names, (name) => (listener: Listener) => subscribe(events, name, listener));

/** The answer to a permission request, in the form of Expo's modules. */
export const permission = (granted: boolean) => ({
  granted,
  status: granted ? 'granted' : 'denied',
  canAskAgain: true,
  expires: 'never',
});

/** The base of Expo's native objects. */
export class SharedObject {
  readonly #events = new NodeEmitter();

  addListener(event: string, listener: Listener) {
    return subscribe(this.#events, event, listener);
  }

  release() {}
}
