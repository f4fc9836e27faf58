import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    root: '.',
    include: ['e2e/android/*.test.ts'],
    globalSetup: 'e2e/android/setup.ts',
    environment: 'node',
    // The app's own time is simulated, so no test waits for these: they only have to fit a slow and busy machine.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    silent: 'passed-only',
    maxWorkers: 2,
  },
});
