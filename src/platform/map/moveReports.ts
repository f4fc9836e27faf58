import type { Camera, Size } from './viewport';

const isSame = (a: Camera, b: Camera) =>
  Math.abs(a.longitude - b.longitude) < 1e-5 &&
  Math.abs(a.latitude - b.latitude) < 1e-5 &&
  Math.abs(a.zoom - b.zoom) < 1e-3;

/**
 * Turns what the phone's map says into one report for each move that comes to rest. That map also speaks when nothing
 * has moved, stays silent when it is told to go where it is, and reports a move that another one cut short.
 */
export class MoveReports {
  camera: Camera = { latitude: 0, longitude: 0, zoom: 0 };
  size: Size = { width: 0, height: 0 };
  private isPlaced = false;
  private early: (() => void)[] = [];
  private target?: Camera;
  private rested = this.camera;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly report: (camera: Camera, size: Size) => void) {}

  /** The map got its size: with the first one it takes its place. */
  place(lookAt: (size: Size) => Camera, size: Size) {
    this.size = size;
    if (this.isPlaced) return;
    this.isPlaced = true;
    this.rest(lookAt(size));
    for (const command of this.early.splice(0)) command();
  }

  /** Runs a command now, or as soon as the map has a size. */
  whenPlaced(command: () => void) {
    if (this.isPlaced) command();
    else this.early.push(command);
  }

  /** The map was sent to a place and gets there after `duration`. */
  sent(target: Camera, duration: number) {
    clearTimeout(this.timer);
    if (!duration) this.camera = target;
    this.target = target;
    this.timer = setTimeout(() => this.rest(target), duration + 250);
  }

  moved(camera: Camera) {
    this.camera = camera;
  }

  /** The map says that it stands still. */
  ended(camera: Camera, isByHand: boolean) {
    const isNews = this.target ? isByHand || isSame(camera, this.target) : !isSame(camera, this.rested);
    this.camera = camera;
    if (isNews) this.rest(camera);
  }

  stop() {
    clearTimeout(this.timer);
  }

  private rest(camera: Camera) {
    clearTimeout(this.timer);
    this.target = undefined;
    this.camera = camera;
    this.rested = camera;
    this.report(camera, this.size);
  }
}
