/*
 * Runs server, script and screen tests alike in jsdom, with `react-native` imports answered by
 * `react-native-web`.
 */
import { defineConfig } from 'vitest/config';
import { localEnvironment } from './scripts/settings';

/**
 * Extension order matters: `./button` resolves to `button.web.tsx` before `button.tsx`; the
 * anchored alias leaves `react-native/...` subpaths alone.
 */
export default defineConfig({
  define: { __DEV__: 'true' },
  resolve: {
    alias: [{ find: /^react-native$/, replacement: 'react-native-web' }],
    extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json'],
  },
  test: {
    environment: 'jsdom',
    env: localEnvironment(),
    include: ['{src,server,scripts}/**/*.test.{ts,tsx}'],
    server: { deps: { inline: [/expo/, /react-native/] } },
  },
});
