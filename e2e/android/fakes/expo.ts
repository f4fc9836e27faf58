/*
 * Small fakes of Expo modules that need little or no logic. What the app changes through them is
 * kept in the runtime or its device, not in the fakes, so a test can read it or set it beforehand.
 */
import release from '../../../release.json';
import { absent, type Fake } from './fake';

export const application: Fake = () => ({
  applicationId: 'com.varno',
  applicationName: 'وارنو',
  nativeApplicationVersion: release.version,
  nativeBuildVersion: String(release.build),
});

export const asset: Fake = () => ({ downloadAsync: async (name: string) => `file:///cache/${name}` });

export const clipboard: Fake = ({ device }) => ({
  async setStringAsync(text: string) {
    device.clipboard = text;
    return true;
  },
});

/**
 * The absent members are present but undefined, because `strict` faults on a name that the object
 * lacks.
 */
export const constants: Fake = () => ({ executionEnvironment: 'bare', ...absent('name', 'appOwnership', 'manifest') });

export const fontLoader: Fake = ({ fonts }) => ({
  // This is a copy, so a list once handed out doesn't grow with later fonts.
  getLoadedFonts: () => [...fonts],
  loadAsync: async (name: string) => void fonts.add(name),
});

export const secureStore: Fake = ({ device: { keystore } }) => ({
  // A key that was never stored gives null rather than undefined.
  getValueWithKeyAsync: async (key: string) => keystore.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => void keystore.set(key, value),
  ...absent(
    'AFTER_FIRST_UNLOCK',
    'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
    'ALWAYS',
    'ALWAYS_THIS_DEVICE_ONLY',
    'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
    'WHEN_UNLOCKED',
    'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
  ),
});

export const splashScreen: Fake = () => ({ preventAutoHideAsync: async () => true, hide() {} });
