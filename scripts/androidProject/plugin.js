// What the generated Android project needs beyond the settings that app.config.ts can name.
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
} = require('expo/config-plugins');
const { copyGlyphs } = require('./glyphs');
const { refuseWithoutServer } = require('./server');

const SIGNING = "apply from: '../../scripts/androidProject/signing.gradle'";

const withManifest = (config) =>
  withAndroidManifest(config, (mod) => {
    refuseWithoutServer();
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$, {
      // The screens lay themselves out from right to left. Switched off only at run time, a phone that is set to
      // Persian would mirror them at the first start.
      'android:supportsRtl': 'false',
      // Android before 9 allows it by default. A development build sets it again, to reach the local marketplace.
      'android:usesCleartextTraffic': 'false',
      // Without this, a library whose manifest says otherwise would stop the build.
      'tools:replace': 'android:allowBackup,android:supportsRtl,android:usesCleartextTraffic',
    });
    return mod;
  });

/** The items of the app's theme, each with the first API level that has it. */
const THEME = [
  // The app has no dark theme, so Android must not darken its colours by itself.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
  // React Native measures a text by the advance widths of its letters. Android 15 would break the lines by the drawn
  // shapes, which can be wider. The last word would then be on a line that is cut off (react-native issue 56402).
  { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
];

const withTheme = (config) =>
  withAndroidStyles(config, (mod) => {
    const { assignStylesValue, getAppThemeGroup, getStyleParent } = AndroidConfig.Styles;
    const parent = getAppThemeGroup();
    getStyleParent(mod.modResults, parent).$.parent = 'Theme.AppCompat.Light.NoActionBar';
    for (const item of THEME) mod.modResults = assignStylesValue(mod.modResults, { add: true, parent, ...item });
    return mod;
  });

const withSigning = (config) =>
  withAppBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(SIGNING)) mod.modResults.contents += `\n${SIGNING}\n`;
    return mod;
  });

const withGlyphs = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      copyGlyphs(mod.modRequest.projectRoot, mod.modRequest.platformProjectRoot);
      return mod;
    },
  ]);

module.exports = (config) => withGlyphs(withSigning(withTheme(withManifest(config))));
