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
    // Only tests that render get a page. Another test that needs one says so: `// @vitest-environment jsdom`.
    projects: [
      { extends: true, test: { name: 'logic', environment: 'node', include: ['{src,server,scripts}/**/*.test.ts'] } },
      { extends: true, test: { name: 'screens', environment: 'jsdom', include: ['src/**/*.test.tsx'] } },
    ],
    setupFiles: 'src/testing/setup.ts',
    testTimeout: 240_000,
    hookTimeout: 120_000,
    silent: 'passed-only',
    // Inlined, user-event shares the testing library with the tests, and its presses run inside React's `act`.
    server: { deps: { inline: [/expo/, /react-native/, /@testing-library/] } },
  },
});
