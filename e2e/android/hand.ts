import type { Phone } from './phone';
import { keepsDrags } from './runtime/editText';
import type { View } from './runtime/fabric';
import type { Point } from './runtime/layout';
import { isScroller } from './runtime/views';

/** Android's touch slop: a scroller scrolls once a finger has moved further than this along its axis. */
const SLOP = 8;

const axisOf = ({ name }: View) => (name === 'RCTScrollView' ? 'y' : 'x');

/**
 * One gesture of one or more fingers that begins on a view, in coordinates of the screen. As on Android, a scroller
 * around the view can take over the touch from JavaScript, unless it is disabled or the responder blocks it.
 */
export class Hand {
  private start: Point = { x: 0, y: 0 };
  private fingers: Point[] = [];
  private scroller?: View;

  constructor(
    private readonly phone: Phone,
    private readonly view: View,
  ) {}

  /** Puts one more finger on the screen. */
  async down(place: Point) {
    if (!this.fingers.length) this.start = place;
    this.fingers.push(place);
    if (!this.scroller) await this.tell('TouchStart', this.fingers.length - 1);
  }

  /** Moves each finger to its place. */
  async move(...places: Point[]) {
    const [from] = this.fingers;
    this.fingers = places;
    if (!this.scroller) {
      await this.tell('TouchMove', ...places.keys());
      await this.intercept();
    }
    if (this.scroller) await this.scroll(this.scroller, from, places[0]);
  }

  /** Lifts all fingers. A scroller that snaps then scrolls to the nearest of its offsets. */
  async up() {
    const { phone, scroller } = this;
    const { fabric } = phone.runtime;
    if (!scroller) {
      for (; this.fingers.length; this.fingers.pop()) await this.tell('TouchEnd', this.fingers.length - 1);
      return;
    }
    await phone.send(scroller, 'ScrollEndDrag', fabric.scrollEventOf(scroller));
    await phone.send(scroller, 'MomentumScrollBegin', fabric.scrollEventOf(scroller));
    const { x } = fabric.layout.offsetOf(scroller);
    const offsets = (fabric.layout.pathOf(scroller)[0].props.snapToOffsets ?? [x]) as number[];
    fabric.scrollTo(scroller, { x: [...offsets].sort((a, b) => Math.abs(a - x) - Math.abs(b - x))[0] });
    await phone.send(scroller, 'MomentumScrollEnd', fabric.scrollEventOf(scroller));
    // A touch in the next frame would only stop this scrolling.
    await phone.wait(20);
  }

  private async intercept() {
    const { fabric } = this.phone.runtime;
    if (fabric.isNativeResponderBlocked || keepsDrags(this.view)) return;
    const takes = (view: View) =>
      isScroller(view) &&
      view.props.scrollEnabled !== false &&
      Math.abs(this.fingers[0][axisOf(view)] - this.start[axisOf(view)]) > SLOP;
    this.scroller = fabric.layout.pathOf(this.view).findLast(takes);
    if (!this.scroller) return;
    for (const finger of this.fingers.keys()) await this.tell('TouchCancel', finger);
    await this.phone.send(this.scroller, 'ScrollBeginDrag', fabric.scrollEventOf(this.scroller));
  }

  private scroll(scroller: View, from: Point, to: Point) {
    const { fabric } = this.phone.runtime;
    const axis = axisOf(scroller);
    const along = (distance: number) => fabric.layout.toScreen(scroller, { x: distance, y: distance })[axis];
    const way = Math.sign(along(1) - along(0));
    fabric.scrollTo(scroller, { [axis]: fabric.layout.offsetOf(scroller)[axis] - way * (to[axis] - from[axis]) });
    return this.phone.wait();
  }

  private tell(event: string, ...changed: number[]) {
    const common = { target: this.view.tag, timestamp: this.phone.runtime.clock.now };
    const all = this.fingers.map(({ x, y }, identifier) => ({ ...common, identifier, pageX: x, pageY: y }));
    const changedTouches = changed.map((finger) => all[finger]);
    const touches = { TouchEnd: all.slice(0, -1), TouchCancel: [] }[event] ?? all;
    return this.phone.send(this.view, event, { ...changedTouches[0], touches, changedTouches });
  }
}
