// Expo reads this file without a TypeScript compiler at hand, so it holds no type syntax.
import release from './release.json' with { type: 'json' };

/** They have no value in the code: every installation brings its own. */
const secrets = ['ACCESS_TOKEN', 'CLIENT_SECRET', 'AR_API_KEY', 'PUSH_APP_ID', 'GEOCODING_API_KEY'];

function refuseWithoutSecrets() {
  const missing = secrets.map((name) => `EXPO_PUBLIC_${name}`).filter((name) => !process.env[name]);
  if (missing.length) {
    throw new Error(`The app cannot be built without these settings: ${missing.join(', ')}. The README lists them.`);
  }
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
    android: { package: 'com.varno', versionCode: release.build },
    web: { bundler: 'metro', output: 'single' },
  };
};
