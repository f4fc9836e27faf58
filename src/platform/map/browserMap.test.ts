import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MapRegion } from '../../reference/geo';
import { BrowserMap } from './browserMap.web';
import { cameraFor } from './viewport';

vi.mock('./loadMaplibre.web', () => ({ loadMaplibre: () => new Promise(() => {}) }));

const tehran = { latitude: 35.7, longitude: 51.4, latitudeDelta: 0.04, longitudeDelta: 0.026 };
const karaj = { ...tehran, longitude: 50.9 };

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
  const map = new BrowserMap(element, tehran, '/style', () => events, vi.fn());
  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  expect(rests).toEqual([]);

  Object.defineProperties(element, { clientWidth: { value: 390 }, clientHeight: { value: 700 } });
  resize();
  resize();
  vi.runAllTimers();
  expect(rests.map(({ longitude }) => longitude)).toEqual([51.4, 50.9]);

  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  expect(rests).toHaveLength(3);

  map.show((size) => cameraFor(tehran, size), 500);
  map.remove();
  vi.runAllTimers();
  expect(rests).toHaveLength(3);
});
