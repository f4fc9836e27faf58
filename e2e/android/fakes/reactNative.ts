/*
 * Stands in for native modules that React Native's JavaScript looks up by name. The entries map
 * such a name to a function that builds the module from the runtime. Fixed facts are handed over
 * through `getConstants`, and other answers are read from the simulated device. What the app does
 * outwardly, such as showing an alert, opening an address or sharing a text, is appended to lists
 * on the device.
 */
import { DENSITY, SYSTEM_BARS } from '../runtime/device';
import { dom } from './dom';
import { absent, type Fake, ignored } from './fake';

type Report = (...values: unknown[]) => void;

const constants = (values: object) => ({ getConstants: () => values });
const listening = ignored('addListener', 'removeListeners');

const deviceInfo: Fake = ({ device: { screen, fontScale } }) => {
  // The device keeps its screen in dp, but these constants are in physical pixels. With a density
  // of 2, a width of 360 dp becomes 720 pixels, and 160 * 2 gives 320 dpi.
  const size = { width: screen.width * DENSITY, height: screen.height * DENSITY };
  const pixels = { ...size, scale: DENSITY, fontScale, densityDpi: 160 * DENSITY };
  return constants({ Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } });
};

const dialogs: Fake = ({ device, clock }) => {
  // The same object serves as the module's constants and as the source of the answer below, so the
  // values that JavaScript compares cannot drift apart.
  const answers = { buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1 };
  return {
    ...constants(answers),
    showAlert({ message }: { message: string }, _fail: Report, answer: Report) {
      device.alerts.push(message);
      // Every alert is answered with its positive button. The answer goes through the clock, so it
      // comes only after `showAlert` has returned, and a test must let the clock run to see its
      // effect.
      clock.after(0, () => answer(answers.buttonClicked, answers.buttonPositive));
    },
  };
};

/** React Native's own modules, and that of the safe area. */
export const reactNativeModules: Record<string, Fake | null> = {
  AppState: () => ({
    ...constants({ initialAppState: 'active' }),
    ...listening,
    getCurrentAppState: (report: Report) => report({ app_state: 'active' }),
  }),
  DeviceEventManager: (runtime) => ({
    invokeDefaultBackPressHandler() {
      // Leaving the app only sets this flag; the runtime itself goes on.
      runtime.hasExited = true;
    },
  }),
  DeviceInfo: deviceInfo,
  DialogManagerAndroid: dialogs,
  // An exception that reaches React Native's global handler becomes a fault of the runtime, with
  // only its message kept.
  ExceptionsManager: ({ fault }) => ({ reportException: ({ message }: { message: string }) => fault(message) }),
  FileReaderModule: () => ({}),
  I18nManager: () => ({ ...constants({ isRTL: false }), ...ignored('allowRTL', 'forceRTL') }),
  ImageLoader: () => ({}),
  IntentAndroid: ({ device, link }) => ({
    getInitialURL: async () => link,
    openURL: async (address: string) => void device.opened.push(address),
  }),
  NativeDOMCxx: dom,
  NativeMicrotasksCxx: () => ({ queueMicrotask }),
  // Each flag keeps the value that it has in JavaScript.
  NativeReactNativeFeatureFlagsCxx: () => new Proxy({}, { has: () => true }),
  // Only the camera can be granted here. A request for another permission is denied, whatever the
  // device allows.
  PermissionsAndroid: ({ device }) => ({
    shouldShowRequestPermissionRationale: async () => false,
    requestPermission: async (name: string) =>
      name === 'android.permission.CAMERA' && device.allows.camera ? 'granted' : 'denied',
  }),
  PlatformConstants: ({ device }) =>
    constants({ Version: device.apiLevel, reactNativeVersion: { major: 0, minor: 85, patch: 3 } }),
  // The frame is the whole screen in dp, with the system bars given as insets rather than
  // subtracted from it.
  RNCSafeAreaContext: ({ device }) =>
    constants({
      initialWindowMetrics: { insets: { ...SYSTEM_BARS, left: 0, right: 0 }, frame: { x: 0, y: 0, ...device.screen } },
    }),
  ShareModule: ({ device }) => ({
    async share({ message }: { message: string }) {
      device.shared.push(message);
      return { action: 'sharedAction' };
    },
  }),
  SoundManager: () => ignored('playTouchSound'),
  SourceCode: () => constants({ scriptURL: 'assets://index.android.bundle' }),
  StatusBarManager: () => ({
    ...constants({ HEIGHT: SYSTEM_BARS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    ...ignored('setColor', 'setHidden', 'setStyle', 'setTranslucent'),
  }),
  ...absent(
    'ActionSheetManager',
    'BlobModule',
    'EXDevLauncher',
    'FrameRateLogger',
    'KeyboardObserver',
    'LinkingManager',
    'ModalManager',
    'ExpoModulesCore',
    'NativeUnimoduleProxy',
    'NativePerformanceCxx',
  ),
};
