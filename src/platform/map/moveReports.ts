import type { Camera, Size } from './viewport';

const isSame = (a: Camera, b: Camera) =>
  Math.abs(a.longitude - b.longitude) < 1e-5 &&
  Math.abs(a.latitude - b.latitude) < 1e-5 &&
  Math.abs(a.zoom - b.zoom) < 1e-3 &&
  Math.abs(a.bearing - b.bearing) < 0.1;

/** A camera that has not moved for this long stands still. */
const LULL = 250;

interface Listener {
  onMove(camera: Camera, size: Size): void;
  onRest(camera: Camera, size: Size): void;
}

/**
 * Turns the events of the phone's map into one report for each move that comes to rest. That map also sends events when
 * nothing has moved, and none when a command leads to where it already is. When a finger touches it during a flight, it
 * reports the end of the move, but flies on without events until the finger lifts. So some time after the last event,
 * the map is asked where it is.
 */
export class MoveReports {
  /** Where the camera was last heard. */
  camera: Camera = { latitude: 0, longitude: 0, zoom: 0, bearing: 0 };
  size: Size = { width: 0, height: 0 };
  private isPlaced = false;
  /** The map has begun a move, and will say when it is over. */
  private isMoving = false;
  private target?: Camera;
  private rested = this.camera;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly listener: Listener,
    private readonly locate: () => Promise<Camera>,
  ) {}

  /** The map got its size: with the first one it takes its place. */
  place(lookAt: (size: Size) => Camera, size: Size) {
    this.size = size;
    if (this.isPlaced) return;
    this.isPlaced = true;
    this.rest(lookAt(size));
  }

  /** The map was sent to a place and gets there after `duration`, unless it is stopped. */
  sent(target: Camera, duration: number) {
    this.target = target;
    if (!this.isMoving) this.askAfter(duration + LULL);
  }

  began() {
    this.stop();
    this.isMoving = true;
  }

  moved(camera: Camera) {
    const isNews = !isSame(camera, this.camera);
    this.camera = camera;
    if (isNews) this.listener.onMove(camera, this.size);
  }

  /** The map says that it stands still. */
  ended(camera: Camera, isByHand: boolean) {
    this.isMoving = false;
    this.moved(camera);
    this.askAfter(LULL);
    if (this.target ? isByHand || isSame(camera, this.target) : !isSame(camera, this.rested)) this.rest(camera);
  }

  stop() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  private askAfter(delay: number) {
    this.stop();
    const timer = setTimeout(async () => {
      const camera = await this.locate().catch(() => this.camera);
      if (this.timer !== timer) return;
      if (!isSame(camera, this.camera)) {
        this.askAfter(LULL);
        this.moved(camera);
      } else if (this.target || !isSame(camera, this.rested)) this.rest(camera);
    }, delay);
    this.timer = timer;
  }

  private rest(camera: Camera) {
    this.target = undefined;
    this.camera = camera;
    this.rested = camera;
    this.listener.onRest(camera, this.size);
  }
}
