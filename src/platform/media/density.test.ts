// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllGlobals();
  // `density.web` works out its suffix once, on loading, so each case needs a fresh module,
  // imported after the ratio is stubbed. The ratio 2.625 rounds up to 3, and 4 is capped there.
  vi.resetModules();
});

test.each([
  [1, '/png/pin.286fef.png'],
  [1.5, '/png/pin.286fef@2x.png'],
  [2.625, '/png/pin.286fef@3x.png'],
  [4, '/png/pin.286fef@3x.png'],
])('a page on a screen of density %d gets the file %s', async (ratio, uri) => {
  vi.stubGlobal('devicePixelRatio', ratio);
  const { forScreen } = await import('./density.web');
  expect(forScreen({ uri: '/png/pin.286fef.png', width: 40, height: 40 })).toEqual({ uri, width: 40, height: 40 });
});
