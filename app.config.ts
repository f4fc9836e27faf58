// Expo reads this file without a TypeScript compiler at hand, so it holds no type syntax.
export default {
  name: 'وارنو',
  slug: 'varno',
  version: '1.0.1',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  android: { package: 'com.varno', versionCode: 2 },
  web: { bundler: 'metro', output: 'single' },
};
