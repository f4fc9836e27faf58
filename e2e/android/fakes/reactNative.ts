import { WINDOW } from '../runtime/device';
import { frameOf, type View } from '../runtime/fabric';
import { absent, type Fake, ignored } from './fake';

type Report = (...values: unknown[]) => void;

const constants = (values: object) => ({ getConstants: () => values });
const listening = ignored('addListener', 'removeListeners');
const pixels = { ...WINDOW, scale: 1, fontScale: 1, densityDpi: 160 };

const dom: Fake = () => ({
  linkRootNode: () => ({}),
  measure(view: View, report: Report) {
    const { x, y, width, height } = frameOf(view);
    report(x, y, width, height, x, y);
  },
  measureInWindow: (view: View, report: Report) => report(...Object.values(frameOf(view))),
  measureLayout: (view: View, _parent: View, _fail: Report, report: Report) => report(...Object.values(frameOf(view))),
  getBoundingClientRect: (view: View) => Object.values(frameOf(view)),
  ...ignored('setNativeProps'),
});

const dialogs: Fake = ({ device, clock }) => {
  const answers = { buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1 };
  return {
    ...constants(answers),
    showAlert({ message }: { message: string }, _fail: Report, answer: Report) {
      device.alerts.push(message);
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
      runtime.hasExited = true;
    },
  }),
  DeviceInfo: () => constants({ Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
  DialogManagerAndroid: dialogs,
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
  PermissionsAndroid: ({ device }) => ({
    shouldShowRequestPermissionRationale: async () => false,
    requestPermission: async (name: string) =>
      name === 'android.permission.CAMERA' && device.allows.camera ? 'granted' : 'denied',
  }),
  PlatformConstants: () => constants({ Version: 35, reactNativeVersion: { major: 0, minor: 85, patch: 3 } }),
  RNCSafeAreaContext: () =>
    constants({
      initialWindowMetrics: { insets: { top: 24, bottom: 24, left: 0, right: 0 }, frame: { x: 0, y: 0, ...WINDOW } },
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
    ...constants({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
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
