/** A shorter movement still counts as a press. */
const SLOP = 6;
/** The speed of a swipe is measured over its last milliseconds. */
const LAST_MOMENT = 100;

interface SwipeHandlers {
  onStart: () => void;
  /** Gets the distance from the start of the swipe, positive to the right. */
  onMove: (distance: number) => void;
  /** `speed` is that at the end, in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/**
 * Reports horizontal swipes of a finger or a mouse on the element. Vertical ones are left to the page.
 * Returns a function that stops this.
 */
export function followSwipes(element: HTMLElement, { onStart, onMove, onEnd }: SwipeHandlers): () => void {
  let start: { x: number; y: number } | undefined;
  let distance = 0;
  let trail: { time: number; distance: number }[] = [];
  let isSwiping = false;
  let hasSwiped = false;

  const begin = ({ clientX, clientY }: MouseEvent | Touch) => {
    start = { x: clientX, y: clientY };
    hasSwiped = false;
    trail = [];
  };
  const move = ({ clientX, clientY }: MouseEvent | Touch) => {
    if (!start) return;
    distance = clientX - start.x;
    if (!isSwiping) {
      const rise = Math.abs(clientY - start.y);
      if (Math.max(Math.abs(distance), rise) < SLOP) return;
      if (rise > Math.abs(distance)) return end();
      isSwiping = hasSwiped = true;
      onStart();
    }
    trail.push({ time: performance.now(), distance });
    onMove(distance);
  };
  const end = (isCancelled = false) => {
    const from = trail.find(({ time }) => time > performance.now() - LAST_MOMENT)?.distance ?? distance;
    if (isSwiping) onEnd(isCancelled ? 0 : distance, isCancelled ? 0 : (distance - from) / LAST_MOMENT);
    start = undefined;
    isSwiping = false;
  };

  const listening = new AbortController();
  const options = { signal: listening.signal, passive: false };
  // With a second finger it is a pinch, which is left to the element below, such as a picture to zoom.
  element.addEventListener(
    'touchstart',
    ({ touches }) => (touches.length > 1 ? end(true) : begin(touches[0])),
    options,
  );
  element.addEventListener(
    'touchmove',
    (event) => {
      move(event.touches[0]);
      // Otherwise the browser takes the swipe for its own gesture and goes back a page.
      if (isSwiping && event.cancelable) event.preventDefault();
    },
    options,
  );
  element.addEventListener('touchend', () => end(), options);
  element.addEventListener('touchcancel', () => end(true), options);

  element.addEventListener('mousedown', (event) => event.button === 0 && begin(event), options);
  addEventListener('mousemove', move, options);
  addEventListener('mouseup', () => end(), options);
  element.addEventListener('dragstart', (event) => event.preventDefault(), options);
  // When a mouse ends a swipe, the browser also sends a click to the element below it.
  element.addEventListener(
    'click',
    (event) => {
      if (!hasSwiped) return;
      event.stopPropagation();
      event.preventDefault();
      hasSwiped = false;
    },
    { ...options, capture: true },
  );
  return () => listening.abort();
}
