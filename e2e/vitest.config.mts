import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    root: '.',
    include: ['e2e/**/*.e2e.ts'],
    globalSetup: 'e2e/setup.ts',
    environment: 'node',
    // Long enough for a slow and busy machine. On a broken page, the timeout in journey.ts ends the test earlier.
    testTimeout: 180_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 30_000 } },
    silent: 'passed-only',
    // Each file drives a browser of its own, which also draws the map without a graphics card.
    maxWorkers: Math.max(1, Math.min(4, Math.floor(availableParallelism() / 2))),
  },
});
