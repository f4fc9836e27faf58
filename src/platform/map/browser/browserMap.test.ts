// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MapRegion } from '../../../reference/places/geo';
import { isStrayTap } from '../../strayTap';
import { cameraFor } from '../viewport';
import { BrowserMap } from './browserMap.web';
import { loadMaplibre } from './loadMaplibre.web';

// By default the library never finishes loading. Tests that need it replace this answer.
vi.mock('./loadMaplibre.web', () => ({ loadMaplibre: vi.fn(() => new Promise(() => {})) }));

const tehran = { latitude: 35.7, longitude: 51.4, latitudeDelta: 0.04, longitudeDelta: 0.026 };
/**
 * Differs from the other region in longitude alone, so the longitude tells which one was reported.
 */
const karaj = { ...tehran, longitude: 50.9 };

/**
 * Property descriptors for an element, since jsdom has no layout and gives every element a size of
 * 0.
 */
const phone = { clientWidth: { value: 390 }, clientHeight: { value: 700 } };

/**
 * Belongs to the observer made last, so it must be called before another `BrowserMap` is made.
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

test('regions are reported before the map library has loaded, as soon as the element has a size', () => {
  const element = document.createElement('div');
  const rests: MapRegion[] = [];
  const events = { onRegionChangeComplete: (region: MapRegion) => rests.push(region) };
  const map = new BrowserMap(element, tehran, '/style', () => events, vi.fn(), vi.fn());
  // The element has no size yet, so this command waits behind the initial region.
  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  expect(rests).toEqual([]);

  Object.defineProperties(element, phone);
  resize();
  // The first call has emptied the queue, so the second must not report the two regions again.
  resize();
  vi.runAllTimers();
  expect(rests.map(({ longitude }) => longitude)).toEqual([51.4, 50.9]);

  // The camera is already there, but a command is still answered with a report, the third.
  map.show((size) => cameraFor(karaj, size), 500);
  vi.runAllTimers();
  expect(rests).toHaveLength(3);

  map.show((size) => cameraFor(tehran, size), 500);
  // The report is already scheduled at this point. It must be dropped when its timer fires.
  map.remove();
  vi.runAllTimers();
  expect(rests).toHaveLength(3);
});

test('without WebGL the failure is reported once, and regions are still reported', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // A `function`, because an arrow function can't be called with `new`.
  const refuse = vi.fn(function refuse() {
    throw new Error('WebGL2 is required');
  });
  vi.mocked(loadMaplibre).mockResolvedValueOnce({ Map: refuse } as never);
  const element = Object.defineProperties(document.createElement('div'), phone);
  const [onRegionChangeComplete, onStage, onUndrawable] = [vi.fn(), vi.fn(), vi.fn()];
  const map = new BrowserMap(element, tehran, '/style', () => ({ onRegionChangeComplete }), onStage, onUndrawable);
  resize();
  await vi.runAllTimersAsync();
  // The failed attempt has let go of the library, so another size must not lead to a second
  // attempt and a second notice.
  resize();
  map.show((size) => cameraFor(karaj, size), 500);
  await vi.runAllTimersAsync();
  expect(onUndrawable).toHaveBeenCalledOnce();
  expect(onStage).not.toHaveBeenCalled();
  // One report is for the initial region and one is for the command above.
  expect(onRegionChangeComplete).toHaveBeenCalledTimes(2);
});

/**
 * Shared by the tests below. The last entry is the map made most recently.
 */
const drawn: FakeMap[] = [];
class FakeMap {
  listeners = new Map<string, Set<(event: object) => void>>();
  /**
   * The constructor ignores the centre in its options and `jumpTo` sets this one, so a changed
   * centre shows that a used map was moved to its new region.
   */
  center = { lng: 0, lat: 0 };
  remove = vi.fn();
  constructor(private options: { container: HTMLElement }) {
    drawn.push(this);
  }
  on(type: string, listener: (event: object) => void) {
    const all = this.listeners.get(type) ?? new Set();
    this.listeners.set(type, all.add(listener));
    // Really removes the listener, so that a closed page can be shown to hear nothing more.
    return { unsubscribe: () => all.delete(listener) };
  }
  /**
   * Takes any event as due at the next timer. `BrowserMap` waits for `style.load` this way.
   */
  once = (_: string, listener: () => void) => void setTimeout(listener);
  fire = (type: string, event = {}) => this.listeners.get(type)?.forEach((listener) => void listener(event));
  jumpTo = ({ center: [lng, lat] }: { center: number[] }) => {
    this.center = { lng, lat };
  };
  getCenter = () => this.center;
  getZoom = () => 14;
  getBearing = () => 0;
  getContainer = () => this.options.container;
  /**
   * Finds no features, so a press goes to the map's own `onPress`.
   */
  queryRenderedFeatures = () => [];
  getCanvas = () => ({ getContext: () => ({ isContextLost: () => false }) });
  getCanvasContainer = () => document.createElement('div');
  isMoving = () => false;
  stop() {}
  resize() {}
  setMissingStyleImageResolver() {}
  touchZoomRotate = { enable() {}, disable() {}, disableRotation() {} };
  keyboard = this.touchZoomRotate;
  dragPan = this.touchZoomRotate;
  dragRotate = this.touchZoomRotate;
  scrollZoom = this.touchZoomRotate;
  doubleClickZoom = this.touchZoomRotate;
}

/** A map on a page of its own, drawn by the fake library. */
async function open(region: MapRegion) {
  vi.mocked(loadMaplibre).mockResolvedValue({ Map: FakeMap } as never);
  // With no sources and no layers, the base is complete without `addSource` or `addLayer`, which
  // the fake lacks. A map is kept for reuse only once its base is complete.
  vi.stubGlobal('fetch', async () => Response.json({ version: 8, sources: {}, layers: [] }));
  const element = Object.defineProperties(document.createElement('div'), phone);
  const events = { onRegionChangeComplete: vi.fn(), onPress: vi.fn() };
  const map = new BrowserMap(element, region, '/style', () => events, vi.fn(), vi.fn());
  resize();
  // Runs the promises as well as the timers, so the library, the style and the base have all
  // loaded when `open` returns.
  await vi.runAllTimersAsync();
  return { element, map, ...events };
}

test('the map of a closed page is reused for the next one, and reports only to that', async () => {
  const first = await open(tehran);
  first.map.remove();
  const second = await open(karaj);
  expect(drawn).toHaveLength(1);
  expect(second.element.contains(drawn[0].getContainer())).toBe(true);
  expect(drawn[0].center.lng).toBe(karaj.longitude);

  // The first page has unsubscribed and stays at its one initial report. The second gets its
  // initial report and this one.
  drawn[0].fire('moveend');
  await vi.runAllTimersAsync();
  expect(first.onRegionChangeComplete).toHaveBeenCalledTimes(1);
  expect(second.onRegionChangeComplete).toHaveBeenCalledTimes(2);

  // The map of a page that is still open isn't reused.
  const third = await open(tehran);
  expect(drawn).toHaveLength(2);
  second.map.remove();
  third.map.remove();
  // Closing the second page put its map aside, and closing the third put aside a newer one. The
  // older is then destroyed and the newer kept.
  expect(drawn.map(({ remove }) => remove.mock.calls.length)).toEqual([1, 0]);
});

test('the second tap of a double tap is ignored if its first tap closed a page over the map, or opened a card', async () => {
  const { map, onPress } = await open(tehran);
  const preventZoom = vi.fn();
  const place = { x: 195, y: 500 };
  const tap = (time: number, isSecond = false) => {
    const originalEvent = { timeStamp: time, pageX: place.x, pageY: place.y };
    const event = { originalEvent, lngLat: {}, point: {}, preventDefault: preventZoom };
    // A browser sends `click` for both taps and adds `dblclick` after the second, so the map has
    // judged the tap before it has to decide about the zoom.
    for (const type of isSecond ? ['click', 'dblclick'] : ['click']) drawn.at(-1)!.fire(type, event);
  };
  // A tap on something other than the map, here a new object. The map's tap follows 120 ms later
  // at the same place and is ignored: no press, and the zoom is prevented.
  isStrayTap({ time: 1000, ...place }, {});
  tap(1120, true);
  expect([onPress.mock.calls.length, preventZoom.mock.calls.length]).toEqual([0, 1]);
  // Now both taps are on the map.
  tap(2000);
  tap(2120, true);
  // Two taps on the same map both count as presses, and the zoom isn't prevented a second time.
  expect([onPress.mock.calls.length, preventZoom.mock.calls.length]).toEqual([2, 1]);

  const card = {};
  // The map was last tapped at 2120. A tap on the card 120 ms later is stray, while one 350 ms
  // later counts.
  expect([2240, 2470].map((time) => isStrayTap({ time, ...place }, card))).toEqual([true, false]);
  map.remove();
});
