import { type View, withDescendants } from '../runtime/fabric';
import type { Runtime } from '../runtime/runtime';
import type { Fake } from './fake';

const MAP_VIEWS = ['MLRNMapView', 'MLRNAndroidTextureMapView'];

/** The milliseconds from mounting a map until it has a surface to draw on and its style. */
const LOADING = 300;
const FRAME = 50;

export type Position = { longitude: number; latitude: number; zoom: number; bearing: number };
type Stop = { center?: [number, number]; zoom?: number; bearing?: number; duration?: number; easing?: string };

const between = (from: Position, to: Position, part: number) => {
  const along = (key: keyof Position) => to[key] + (from[key] - to[key]) * (1 - part);
  return { longitude: along('longitude'), latitude: along('latitude'), zoom: along('zoom'), bearing: along('bearing') };
};

/** A map's camera, after `MLRNCamera.kt` and the SDK's `Transform`, `CameraChangeDispatcher` and `MapGestureDetector`. */
export class NativeCamera {
  position: Position = { longitude: 0, latitude: 0, zoom: 0, bearing: 0 };
  isLoaded = false;
  /** While the camera is idle, the map sends no events about the start or the end of a move. */
  private isIdle = true;
  private isByHand = false;
  private flight?: object;

  constructor(
    private readonly runtime: Runtime,
    private readonly tag: number,
  ) {}

  private get map() {
    return this.runtime.fabric.views.find(({ tag }) => tag === this.tag);
  }

  /** Called when the style is loaded. The camera moves to its first place, with the same events as for any move. */
  load() {
    const { map } = this;
    if (!map) return;
    this.isLoaded = true;
    const camera = withDescendants([map]).find(({ name }) => name === 'MLRNCamera');
    this.position = this.targetOf(camera?.props.initialViewState ?? {});
    this.tell('RegionDidChange');
    this.runtime.fabric.send(map, 'DidFinishLoadingStyle');
    this.jump(this.position, false);
    this.runtime.fabric.send(map, 'DidFinishLoadingMap');
  }

  /** A command to move. It is ignored before the map is loaded, and if the camera is already there. */
  setStop(stop: Stop) {
    const target = this.targetOf(stop);
    if (!this.isLoaded || JSON.stringify(target) === JSON.stringify(this.position)) return;
    if (stop.duration && stop.easing) this.fly(target, stop.duration);
    else this.jump(target, false);
  }

  /** The user's fingers move the map, as far as its props allow it. */
  moveByHand(change: Partial<Position>) {
    const { dragPan = true, touchZoom = true, touchRotate = true } = this.map!.props;
    const isAllowed = { longitude: dragPan, latitude: dragPan, zoom: touchZoom, bearing: touchRotate };
    const allowed = Object.entries(change).filter(([key]) => isAllowed[key as keyof Position]);
    this.touchDown();
    if (allowed.length) this.jump({ ...this.position, ...Object.fromEntries(allowed) }, true);
  }

  /** A finger touches the map: it reports the end of a move, but an animation continues. */
  touchDown() {
    this.rest();
  }

  /** The finger is lifted at the same place, which stops an animation. */
  tapUp() {
    this.flight = undefined;
    this.rest();
  }

  private targetOf({ center, zoom = this.position.zoom, bearing = this.position.bearing }: Stop): Position {
    const [longitude, latitude] = center ?? [this.position.longitude, this.position.latitude];
    if (![longitude, latitude, zoom, bearing].every(Number.isFinite) || Math.abs(latitude) > 90) {
      this.runtime.fault(`The map's camera cannot go to ${longitude}, ${latitude} at zoom ${zoom}.`);
    }
    return { longitude, latitude, zoom, bearing };
  }

  private jump(target: Position, isByHand: boolean) {
    this.flight = undefined;
    this.begin(isByHand);
    this.moveTo(target);
    this.rest();
  }

  private fly(target: Position, duration: number) {
    const flight = { from: this.position };
    this.flight = flight;
    this.begin(false);
    const frames = Math.ceil(duration / FRAME);
    for (let frame = 1; frame <= frames; frame++) {
      this.runtime.clock.after(Math.min(duration, frame * FRAME), () => {
        if (this.flight !== flight) return;
        this.moveTo(between(flight.from, target, frame / frames));
        if (frame === frames) this.rest();
      });
    }
  }

  private begin(isByHand: boolean) {
    if (!this.isIdle) return;
    this.isIdle = false;
    this.isByHand = isByHand;
    this.tell('RegionWillChange');
  }

  private moveTo(position: Position) {
    this.position = position;
    if (!this.isIdle) this.tell('RegionIsChanging');
  }

  private rest() {
    if (this.isIdle) return;
    this.isIdle = true;
    this.tell('RegionDidChange');
  }

  private tell(event: string) {
    const { map } = this;
    const { longitude, latitude, zoom, bearing } = this.position;
    const state = { center: [longitude, latitude], zoom, bearing, userInteraction: this.isByHand };
    if (map) this.runtime.fabric.send(map, event, state);
  }
}

/** Returns a function that returns the part of the map with a tag. The part is created at the first call. */
export function oneForEachMap<Part>(make: (runtime: Runtime, tag: number) => Part) {
  const parts = new WeakMap<Runtime, Map<number, Part>>();
  return (runtime: Runtime, tag: number): Part => {
    const all = parts.get(runtime) ?? new Map<number, Part>();
    parts.set(runtime, all);
    if (!all.has(tag)) all.set(tag, make(runtime, tag));
    return all.get(tag)!;
  };
}

export const cameraOf = oneForEachMap((runtime, tag) => new NativeCamera(runtime, tag));

export const isMap = ({ name }: View) => MAP_VIEWS.includes(name);

export const camera: Fake = (runtime) => ({
  async setStop(tag: number, stop: Stop) {
    const map = runtime.fabric.views.filter(isMap).find(({ children }) => children.some((child) => child.tag === tag));
    if (map) runtime.clock.after(0, () => cameraOf(runtime, map.tag).setStop(stop));
  },
});

export const mapView: Fake = (runtime) => {
  for (const name of MAP_VIEWS) {
    runtime.fabric.onMount(name, ({ tag }) => runtime.clock.after(LOADING, () => cameraOf(runtime, tag).load()));
  }
  const positionOf = (tag: number) => cameraOf(runtime, tag).position;
  return {
    getCenter: async (tag: number) => [positionOf(tag).longitude, positionOf(tag).latitude],
    getZoom: async (tag: number) => positionOf(tag).zoom,
    getBearing: async (tag: number) => positionOf(tag).bearing,
  };
};
