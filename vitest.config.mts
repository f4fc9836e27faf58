import { defineConfig } from 'vitest/config';

export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    alias: [{ find: /^react-native$/, replacement: 'react-native-web' }],
    // Packages for phones keep what a browser needs in their module build.
    mainFields: ['browser', 'module', 'main'],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json'],
  },
  test: {
    environment: 'jsdom',
    include: ['{src,server,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: 'scripts/testSettings.ts',
    testTimeout: 240_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 45_000 } },
    silent: 'passed-only',
    server: { deps: { inline: [/expo/, /react-native/] } },
  },
});
