/** Something that takes taps: a button, or a map in a browser. */
export interface Tappable {
  /** The number of the last press before it appeared. */
  cameAfter: number;
  isGone: boolean;
}

interface Tap {
  time: number;
  x: number;
  y: number;
}

/** The most time, in milliseconds, and distance, in pixels, between the two taps of a double tap. */
const DOUBLE_TAP = { time: 300, distance: 60 };

/** For so long, a button that sends something takes another tap for the second one of a slow double tap. */
const SENDING_PAUSE = 500;

let lastPress = {
  number: 0,
  target: null as Tappable | null,
  time: Number.NEGATIVE_INFINITY,
  x: 0,
  y: 0,
  handledAt: 0,
};

export const createTappable = (): Tappable => ({ cameAfter: lastPress.number, isGone: false });

/**
 * Returns whether a tap is the second one of a double tap, and hits either the same button, which ignores it, or
 * something that is there only since the first tap has opened or closed a page. Any other tap is recorded as a press. A
 * stray one isn't, so that however quickly someone taps, they are never ignored for longer than one double tap takes.
 */
export function isStrayTap({ time, x, y }: Tap, target: Tappable, ignoresDoubleTap = false) {
  const before = lastPress;
  // `abs`, since the times of a screen reader's presses come from another clock.
  const pause = Math.abs(time - before.time);
  const isNear = Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance;
  const isOnNewPage = before.target?.isGone || target.cameAfter === before.number;
  const isStray =
    target === before.target
      ? ignoresDoubleTap && pause < SENDING_PAUSE
      : pause < DOUBLE_TAP.time && isNear && isOnNewPage;
  if (!isStray) lastPress = { number: before.number + 1, target, time, x, y, handledAt: Date.now() };
  return isStray;
}

/** For how many more milliseconds another tap can be the second one of a double tap. */
export const leftOfDoubleTap = () => lastPress.handledAt + DOUBLE_TAP.time - Date.now();
