// Expo reads this file without a TypeScript compiler at hand, so it holds no type syntax.
import release from './release.json' with { type: 'json' };

/** They have no value in the code: every installation brings its own. */
const secrets = ['ACCESS_TOKEN', 'CLIENT_SECRET', 'PUSH_APP_ID', 'GEOCODING_API_KEY'];

export const missingSettings = () => secrets.map((name) => `EXPO_PUBLIC_${name}`).filter((name) => !process.env[name]);

function refuseWithoutSecrets() {
  const missing = missingSettings();
  if (missing.length) throw new Error(`These settings are missing: ${missing.join(', ')}. The README lists them.`);
}

/** The site's pages that the app has too, as `src/app/links.ts` follows them. All others belong to the browser. */
export const ownPages = ['listing/', 'agent/', 'agency/', 'alert', 'profile', 'request', 'my-listings', 'add-listing'];

/** Links to those pages open the app: on the same site that shared links name. */
function siteLinks() {
  const site = process.env.EXPO_PUBLIC_WEB_SITE_URL || process.env.EXPO_PUBLIC_BASE_URL;
  if (!site) return [];
  const { protocol, hostname } = new URL(site);
  // Agents and agencies are shared without a language in front.
  const paths = ownPages.map((page) => `/fa/${page}`).concat('/agent/', '/agency/');
  const data = paths.map((pathPrefix) => ({ scheme: protocol.slice(0, -1), host: hostname, pathPrefix }));
  return [{ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] }];
}

export default () => {
  // Only builds need them: Expo's other commands read this file too.
  if (process.env.NODE_ENV === 'production') refuseWithoutSecrets();
  return {
    name: 'وارنو',
    slug: 'varno',
    scheme: 'varno',
    version: release.version,
    orientation: 'portrait',
    platforms: ['android', 'web'],
    icon: './assets/app/icon.png',
    android: {
      package: 'com.varno',
      versionCode: release.build,
      allowBackup: false,
      permissions: [
        // Without it, Android 12 and later give expo-sensors five readings a second: too few for the camera view.
        'android.permission.HIGH_SAMPLING_RATE_SENSORS',
        'android.permission.POST_NOTIFICATIONS',
      ],
      blockedPermissions: [
        // The template asks for them. A development build brings the first one by itself.
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.VIBRATE',
        // Pictures come through the system's picker, which needs no permission.
        'android.permission.READ_EXTERNAL_STORAGE',
        // expo-sensors asks for it, for its step counter.
        'android.permission.ACTIVITY_RECOGNITION',
      ],
      adaptiveIcon: { foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#7B67FF' },
      intentFilters: siteLinks(),
    },
    web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
    plugins: [
      'expo-secure-store',
      '@maplibre/maplibre-react-native',
      ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 288, backgroundColor: '#7B67FF' }],
      ['expo-image-picker', { microphonePermission: false }],
      ['expo-camera', { recordAudioAndroid: false, microphonePermission: false, barcodeScannerEnabled: false }],
      [
        'onesignal-expo-plugin',
        {
          // Only iOS reads the mode, but the plugin demands one.
          mode: 'production',
          disableLocation: true,
          smallIcons: ['./assets/app/notification.png'],
          smallIconAccentColor: '#7B67FF',
        },
      ],
      './scripts/androidProject/plugin.js',
    ],
  };
};
