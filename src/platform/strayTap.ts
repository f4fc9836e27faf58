interface Tap {
  time: number;
  x: number;
  y: number;
}

/** The most time, in milliseconds, and distance, in pixels, between the two taps of a double tap. */
const DOUBLE_TAP = { time: 300, distance: 40 };

/** For so long, a button that sends something takes another tap for the second one of a slow double tap. */
const SENDING_PAUSE = 500;

let lastPress = {
  target: null as object | null,
  time: Number.NEGATIVE_INFINITY,
  x: 0,
  y: 0,
  handledAt: 0,
};

/**
 * Returns whether a tap is the second one of a double tap, and hits either the same button, which ignores it, or
 * something else, which the first tap has brought under the finger: it has opened or closed a page, or moved a row. Any
 * other tap is recorded as a press. A stray one isn't, so that however quickly someone taps, they are never ignored for
 * longer than one double tap takes. The target is any object that stands for a button, or for a map in a browser.
 */
export function isStrayTap({ time, x, y }: Tap, target: object, ignoresDoubleTap = false) {
  const before = lastPress;
  // `abs`, since the times of a screen reader's presses come from another clock.
  const pause = Math.abs(time - before.time);
  const isStray =
    target === before.target
      ? ignoresDoubleTap && pause < SENDING_PAUSE
      : pause < DOUBLE_TAP.time && Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance;
  if (!isStray) lastPress = { target, time, x, y, handledAt: Date.now() };
  return isStray;
}

/** For how many more milliseconds another tap can be the second one of a double tap. */
export const leftOfDoubleTap = () => lastPress.handledAt + DOUBLE_TAP.time - Date.now();

/** The circle in which another tap can be the second one of a double tap. A press by keyboard has none. */
export function surroundingsOfTap() {
  const { x, y } = lastPress;
  const radius = DOUBLE_TAP.distance;
  if (Number.isNaN(x)) return null;
  return { left: x - radius, top: y - radius, width: 2 * radius, height: 2 * radius, borderRadius: radius };
}
