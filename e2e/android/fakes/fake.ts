import { EventEmitter as NodeEmitter } from 'node:events';
import type { Runtime } from '../runtime/runtime';

/** Makes a native module for one run of the app. It has only what the app uses of it. */
export type Fake = (runtime: Runtime) => object;

type Listener = (payload: unknown) => void;

/** What JavaScript and the bundler ask of any object. */
const PROBES = ['then', '__esModule', '$$typeof', 'toJSON'];

/** Reaching for a member that the fake lacks fails the test, whether or not the app catches what a call of it throws. */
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

/** Methods whose effect no test looks at. */
export const ignored = (...names: string[]) => each(names, () => () => {});

/** Members that a library asks for, and that Android doesn't have. */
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

/** An answer to a question for a permission, as Expo's modules give it. */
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
