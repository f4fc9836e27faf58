import type { Camera, Size } from './viewport';

const isSame = (a: Camera, b: Camera) =>
  Math.abs(a.longitude - b.longitude) < 1e-5 &&
  Math.abs(a.latitude - b.latitude) < 1e-5 &&
  Math.abs(a.zoom - b.zoom) < 1e-3 &&
  Math.abs(a.bearing - b.bearing) < 0.1;

/** A camera that hasn't moved for this time, in milliseconds, has come to rest. */
const LULL = 250;

interface Listener {
  onMove(camera: Camera, size: Size): void;
  onRest(camera: Camera, size: Size): void;
}

/**
 * Turns the events of the phone's map into one report for each move that comes to rest. The map also sends events when
 * nothing has moved, and none for a command to where it already is. When the user touches it during an animation, it
 * reports the end of the move, but goes on without events until the finger is lifted. So some time after the last
 * event, its camera is read.
 */
export class MoveReports {
  /** The last known camera. */
  camera: Camera = { latitude: 0, longitude: 0, zoom: 0, bearing: 0 };
  size: Size = { width: 0, height: 0 };
  private isPlaced = false;
  /** A move has begun, and its end will be reported. */
  private isMoving = false;
  private target?: Camera;
  private rested = this.camera;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly listener: Listener,
    private readonly locate: () => Promise<Camera>,
  ) {}

  /** Called with each size of the map. The first one sets the initial camera. */
  place(lookAt: (size: Size) => Camera, size: Size) {
    this.size = size;
    if (this.isPlaced) return;
    this.isPlaced = true;
    this.rest(lookAt(size));
  }

  /** A command moves the map to `target`. This takes `duration`, unless the move is interrupted. */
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

  /** The map has reported the end of a move. */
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
