import { type Attitude, headingOf } from './attitude';
import { readOrientation } from './orientation';

const listeners = new Set<(attitude: Attitude) => void>();
let newest: Attitude | undefined;
let stopSensors: (() => void) | undefined;

function report(attitude: Attitude) {
  // In free fall or next to a magnet, the calculation divides by zero.
  if (!attitude.forward.every(Number.isFinite)) return;
  newest = attitude;
  for (const listener of [...listeners]) listener(attitude);
}

/**
 * Reports how the phone is held, until the returned function is called. All listeners share the same sensors. A new one
 * gets the last reading at once, since a phone at rest may send no other.
 */
export function watchAttitude(listener: (attitude: Attitude) => void): () => void {
  listeners.add(listener);
  stopSensors ??= readOrientation(report);
  if (newest) listener(newest);
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    stopSensors?.();
    stopSensors = undefined;
    newest = undefined;
  };
}

const SMALLEST_TURN = 1;
const PATIENCE = 5000;

const angleBetween = (a: number, b: number) => Math.abs(((a - b + 540) % 360) - 180);

/**
 * Reports the direction of the camera, in degrees clockwise from north, whenever it has changed by a degree.
 * `onMissing` is called if there is no first reading in time.
 */
export function watchHeading(onTurn: (heading: number) => void, onMissing?: () => void): () => void {
  let told: number | undefined;
  const timer = onMissing && setTimeout(onMissing, PATIENCE);
  const stop = watchAttitude((attitude) => {
    clearTimeout(timer);
    const heading = headingOf(attitude);
    if (told !== undefined && angleBetween(heading, told) < SMALLEST_TURN) return;
    told = heading;
    onTurn(heading);
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}
