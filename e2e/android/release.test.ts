/*
 * Generates the Android project with Expo's prebuild and reads the resulting files as text:
 * manifest, styles, build script and map fonts. One project, made before the first test of the
 * group, serves all of its tests, which only read it. The last test runs the same generator and a
 * bundle export without a server address, and expects both to refuse. Everything generated goes
 * into one temporary folder that is removed at the end.
 */
import { copyFileSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { dependencies } from '../../package.json';
import { runQuietly } from '../../scripts/run';
import { localEnvironment } from '../../scripts/settings';
import { findMap } from './mapSteps';
import { startPhone } from './phone';
import { MARKETPLACE } from './setup';

const folder = mkdtempSync(join(tmpdir(), 'varno-android-'));
afterAll(() => rmSync(folder, { recursive: true, force: true }));

/**
 * The settings for the address come after the shell's variables and win over them, so a
 * developer's own address can't leak into a test. CI keeps Expo from asking questions.
 */
const environment = (address: string) => ({ ...process.env, ...localEnvironment(address), CI: '1' });

/** Generates the Android project in a folder of its own, as Expo writes into the project that it reads. */
function generateProject(address: string) {
  const project = mkdtempSync(join(folder, 'project-'));
  // These are copies, so a change that prebuild makes to package.json stays out of the repository.
  for (const file of ['app.config.ts', 'package.json', 'release.json']) copyFileSync(file, join(project, file));
  // On Windows only an administrator may make other links than junctions.
  for (const shared of ['assets', 'node_modules', 'scripts']) {
    // The target has to be absolute, since a relative one would be resolved from the new folder.
    // Whatever is written below these links lands in the repository itself.
    symlinkSync(resolve(shared), join(project, shared), 'junction');
  }
  // Without --no-install Expo could install packages into the linked node_modules.
  const parameters = ['prebuild', '-p', 'android', '--no-install'];
  return runQuietly('expo', parameters, { cwd: project, env: environment(address) }).then(() => project);
}

/**
 * Finds opening tags with at least one attribute, also across line breaks. The space after the
 * name keeps longer names out, and no match gives an empty list.
 */
const tags = (xml: string, name: string) => xml.match(new RegExp(`<${name}\\s[^>]*>`, 'g')) ?? [];
/**
 * Shortens android.permission.CAMERA to CAMERA, and leaves names with another prefix whole.
 */
const permissionOf = (tag: string) => /android:name="(?:android\.permission\.)?([^"]+)"/.exec(tag)![1];

describe('the generated project', () => {
  let read: (file: string) => string;
  let manifest: string;

  beforeAll(async () => {
    const project = await generateProject(MARKETPLACE);
    read = (file) => readFileSync(join(project, 'android/app', file), 'utf8');
    manifest = read('src/main/AndroidManifest.xml');
  });

  test("opens the links of the marketplace's site that it can follow, and leaves the others to the browser", () => {
    // Keeps the text between the first autoVerify and the next one or the end of the manifest, so
    // links declared before it don't count.
    const [, verified] = manifest.split('android:autoVerify="true"');
    const link = (path: string) =>
      `<data android:scheme="https" android:host="marketplace.test" android:pathPrefix="${path}"/>`;
    expect(tags(verified, 'data')).toContain(link('/fa/listing/'));
    // The prefix /fa would also catch pages that the app can't show, and take them from the
    // browser.
    expect(tags(verified, 'data')).not.toContain(link('/fa'));
  });

  test("asks only for permissions that are in use, its packages' own included", () => {
    // Looks at direct dependencies only, and passes over those without an Android manifest at this
    // path.
    const ofPackages = Object.keys(dependencies)
      .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
      .filter((file) => existsSync(file))
      .map((file) => readFileSync(file, 'utf8'));
    const all = tags([manifest, ...ofPackages].join('\n'), 'uses-permission');
    // A tag with tools:node="remove" deletes a permission when the manifests are merged, even if a
    // package asks for it. Such names are therefore taken out of the whole list.
    const removed = all.filter((tag) => tag.includes('tools:node="remove"')).map(permissionOf);
    const asked = new Set(all.map(permissionOf).filter((name) => !removed.includes(name)));
    expect([...asked].sort()).toEqual([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'CAMERA',
      'HIGH_SAMPLING_RATE_SENSORS',
      'INTERNET',
      'POST_NOTIFICATIONS',
      // To take a picture, on Android before 10.
      'WRITE_EXTERNAL_STORAGE',
    ]);
  });

  test.each(['allowBackup', 'usesCleartextTraffic', 'supportsRtl'])('switches %s off', (attribute) => {
    expect(tags(manifest, 'application')[0]).toContain(`android:${attribute}="false"`);
  });

  test('has a file for each range of letters where the map looks for it, with the joined Persian ones', async () => {
    // The path of the glyphs comes from the style that the running app gives its map, so the app
    // and the generated project must agree on it.
    const { props } = await findMap(await startPhone());
    const { glyphs } = JSON.parse(String(props.mapStyle));
    // For 0x600, which is 1536, the range in the file name becomes 1536-1791.
    const range = (start: number) =>
      read(glyphs.replace('asset://', 'src/main/assets/').replace('{range}', `${start}-${start + 255}`));
    // 256 blocks of 256 letters cover the codes 0 to 65535.
    const starts = Array.from({ length: 256 }, (_, index) => index * 256);
    // A missing file makes read throw, and an empty one appears in the list by its start.
    expect(starts.filter((start) => !range(start))).toEqual([]);
    // These blocks hold the Latin letters, the Arabic script and its two sets of joined forms. The
    // name of the font in the file shows that its glyphs come from Vazirmatn.
    for (const start of [0, 0x600, 0xfb00, 0xfe00]) expect(range(start)).toContain('Vazirmatn');
  });

  test('has a light theme on a dark phone, and breaks the lines of texts where React Native has measured them', () => {
    const styles = read('src/main/res/values/styles.xml');
    // The s flag lets the dot cross line breaks, and the lazy groups stop at the first closing
    // tag, so theme holds this one style.
    const [, parent, theme] = /<style name="AppTheme" parent="(.+?)">(.+?)<\/style>/s.exec(styles)!;
    expect(parent).toBe('Theme.AppCompat.Light.NoActionBar');
    expect(theme).toContain('<item name="android:forceDarkAllowed" tools:targetApi="29">false</item>');
    expect(theme).toContain('<item name="android:useBoundsForWidth" tools:targetApi="35">false</item>');
    expect(styles).not.toContain('DayNight');
  });

  test('takes the key of a release from the settings, which override the template', () => {
    // The pattern is tied to the end of the file: the script must be applied last, or the
    // template's own signing settings would come after it and win.
    const [, script] = /apply from: '(.+)'\s*$/.exec(read('build.gradle'))!;
    expect(read(script)).toContain('ANDROID_KEYSTORE_FILE');
  });
});

test('without the address of a server, neither a project nor a bundle can be made', async () => {
  const refusal = 'The Android app has no server: set EXPO_PUBLIC_BASE_URL';
  await expect(generateProject('')).rejects.toThrow(refusal);
  // The export reads the repository itself, and only its output would go to the temporary folder.
  const bundle = ['export', '-p', 'android', '--output-dir', join(folder, 'bundle')];
  await expect(runQuietly('expo', bundle, { env: environment('') })).rejects.toThrow(refusal);
});
