import { randomUUID } from 'node:crypto';
import type { Runtime } from '../runtime/runtime';
import { animated } from './animated';
import { camera, viewShot } from './camera';
import { aes } from './crypto';
import { application, asset, clipboard, constants, fontLoader, secureStore, splashScreen } from './expo';
import { type Fake, SharedObject, strict, subscribe } from './fake';
import { fetchModule } from './fetch';
import { fileSystem } from './fileSystem';
import { location } from './location';
import { mapModules } from './map';
import { imageManipulator, imagePicker } from './pictures';
import { push } from './push';
import { reactNativeModules } from './reactNative';
import { sensorModules } from './sensors';
import { video } from './video';

/** By their native names. Null is a module that a library looks for, but that the app doesn't need. */
type Modules = Record<string, Fake | null>;

const turboModules: Modules = {
  ...reactNativeModules,
  ...mapModules,
  NativeAnimatedModule: animated,
  RNViewShot: viewShot,
  OneSignal: push,
};

const expoModules: Modules = {
  ...sensorModules,
  ExpoApplication: application,
  ExpoAsset: asset,
  ExpoCamera: camera,
  ExpoClipboard: clipboard,
  ExpoCrypto: () => ({}),
  ExpoCryptoAES: aes,
  ExpoFetchModule: fetchModule,
  ExpoFontLoader: fontLoader,
  ExpoImageManipulator: imageManipulator,
  ExpoLinearGradient: () => ({ ViewPrototypes: {} }),
  ExpoLocation: location,
  ExpoSecureStore: secureStore,
  ExpoSplashScreen: splashScreen,
  ExpoVideo: video,
  ExponentConstants: constants,
  ExponentImagePicker: imagePicker,
  FileSystem: fileSystem,
  ExpoFontUtils: null,
  ExpoGo: null,
  ExpoUpdates: null,
  NativeModulesProxy: null,
};

/** The views of Expo's modules, with the props that tests read and the events that they send. */
const expoViews: Record<string, { props?: string[]; events?: string[] }> = {
  ExpoCamera: { props: ['facing'], events: ['CameraReady', 'MountError'] },
  ExpoLinearGradient: {},
  ExpoVideo: {},
};

function viewConfig(module: string) {
  const { props = [], events = [] } = expoViews[module];
  return {
    validAttributes: Object.fromEntries(props.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(events.map((name) => [`top${name}`, { registrationName: `on${name}` }])),
  };
}

/** Every module of Expo has events; `runtime.emit` sends them. */
const expoEvents = ({ events }: Runtime) => ({
  addListener: (event: string, listener: () => void) => subscribe(events, event, listener),
  removeAllListeners: (event: string) => void events.removeAllListeners(event),
  listenerCount: (event: string) => events.listenerCount(event),
});

function install(runtime: Runtime, modules: Modules, complete = (module: object) => module) {
  return Object.fromEntries(
    Object.entries(modules).map(([name, fake]) => [name, fake && strict(runtime, name, complete(fake(runtime)))]),
  );
}

/** The objects that the native side of the app adds to JavaScript's global scope. */
export function nativeGlobals(runtime: Runtime) {
  const expo = install(runtime, expoModules, (module) => ({ ...expoEvents(runtime), ...module }));
  // Expo also looks for its modules among the Turbo Modules.
  const missing = Object.fromEntries(Object.keys(expo).map((name) => [name, null]));
  return {
    nativeFabricUIManager: strict(runtime, 'Fabric', runtime.fabric.manager()),
    nativeModuleProxy: strict(runtime, 'the Turbo Modules', { ...missing, ...install(runtime, turboModules) }),
    __nativeComponentRegistry__hasComponent: () => true,
    expo: {
      modules: strict(runtime, "Expo's modules", expo),
      getViewConfig: viewConfig,
      uuidv4: randomUUID,
      EventEmitter: SharedObject,
      NativeModule: SharedObject,
      SharedObject,
      SharedRef: SharedObject,
    },
  };
}
