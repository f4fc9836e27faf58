/*
 * Drives a `BrowserMap` without a drawn map, to show that it still reports the regions that a
 * search needs. The library either never arrives or fails to create its map, the timers are fake,
 * and the tests call the observer's callback by hand. Each test gives the element a size, sends
 * cameras with `show` and then counts the reported regions.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MapRegion } from '../../reference/geo';
import { BrowserMap } from './browserMap.web';
import { loadMaplibre } from './loadMaplibre.web';
import { cameraFor } from './viewport';

// Never settles, so the first test runs entirely while the library is still loading. The second
// test overrides this for a single call.
vi.mock('./loadMaplibre.web', () => ({ loadMaplibre: vi.fn(() => new Promise(() => {})) }));

const tehran = { latitude: 35.7, longitude: 51.4, latitudeDelta: 0.04, longitudeDelta: 0.026 };
const karaj = { ...tehran, longitude: 50.9 };

const phone = { clientWidth: { value: 390 }, clientHeight: { value: 700 } };

/**
 * The callback of the observer created last, so it can only be called after a `BrowserMap` has
 * been constructed.
 */
let resize: () => void;
beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(tell: () => void) {
        resize = tell;
      }
      observe() {}
      disconnect() {}
    },
  );
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a search need not wait for the map library: placement and commands are reported from the first size on', () => {
  const element = document.createElement('div');
  const rests: MapRegion[] = [];
  const events = { onRegionChangeComplete: (region: MapRegion) => rests.push(region) };
  const map = new BrowserMap(element, tehran, '/style', () => events, vi.fn(), vi.fn());
  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  // The element has no size yet, so neither the first region nor the command is reported.
  expect(rests).toEqual([]);

  Object.defineProperties(element, phone);
  resize();
  resize();
  vi.runAllTimers();
  // The first region comes before the command that waited for a size. The second `resize` with the
  // same size adds no report.
  expect(rests.map(({ longitude }) => longitude)).toEqual([51.4, 50.9]);

  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  expect(rests).toHaveLength(3);

  map.show((size) => cameraFor(tehran, size), 500);
  // Removed before the timers run, so the last command must not be reported any more.
  map.remove();
  vi.runAllTimers();
  expect(rests).toHaveLength(3);
});

test('a browser that cannot draw maps says so once, and its searches go on', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Not an arrow function, since those cannot be called with `new`.
  const refuse = vi.fn(function refuse() {
    throw new Error('WebGL2 is required');
  });
  vi.mocked(loadMaplibre).mockResolvedValueOnce({ Map: refuse } as never);
  const element = Object.defineProperties(document.createElement('div'), phone);
  const [onRegionChangeComplete, onStage, onUndrawable] = [vi.fn(), vi.fn(), vi.fn()];
  const map = new BrowserMap(element, tehran, '/style', () => ({ onRegionChangeComplete }), onStage, onUndrawable);
  resize();
  await vi.runAllTimersAsync();
  resize();
  map.show((size) => cameraFor(karaj, size), 500);
  await vi.runAllTimersAsync();
  expect(onUndrawable).toHaveBeenCalledOnce();
  expect(onStage).not.toHaveBeenCalled();
  // One report for the first region and one for the command, although the map could not be created
  // in between.
  expect(onRegionChangeComplete).toHaveBeenCalledTimes(2);
});
