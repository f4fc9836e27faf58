import { type Attitude, attitudeFromAngles, headingOf, radians, turn } from './attitude';
import type { OrientationSensors } from './orientation';

export type { OrientationSensors };

type OrientationEvent = DeviceOrientationEvent & { webkitCompassHeading?: number };
type Reading = { sensors: OrientationSensors; attitude?: Attitude };

/** The time to wait for a first event. Without sensors, most browsers send one empty event, but some send none. */
const PATIENCE = 3000;
const UPRIGHT = 90;

function read({ absolute, alpha, beta, gamma, webkitCompassHeading }: OrientationEvent): Reading {
  const held = attitudeFromAngles(radians(alpha ?? 0), radians(beta ?? UPRIGHT), radians(gamma ?? 0));
  // Safari's angles are relative to the first direction of the phone. It reports north separately.
  if (typeof webkitCompassHeading === 'number') {
    return { sensors: 'compass', attitude: onScreen(turn(held, webkitCompassHeading - headingOf(held))) };
  }
  if (!absolute || alpha === null) return { sensors: 'missing' };
  return { sensors: beta === null || gamma === null ? 'compass' : 'attitude', attitude: onScreen(held) };
}

/** The attitude of the page instead of the phone: a browser rotates the page when the phone is turned on its side. */
function onScreen(attitude: Attitude, angle = screen.orientation?.angle ?? 0): Attitude {
  if (angle <= 0) return attitude;
  const { right, up, forward } = attitude;
  return onScreen({ right: [-up[0], -up[1], -up[2]], up: right, forward }, angle - 90);
}

function listen(listener: (reading: Reading) => void) {
  const type = 'ondeviceorientationabsolute' in window ? 'deviceorientationabsolute' : 'deviceorientation';
  const onEvent = (event: Event) => listener(read(event as OrientationEvent));
  window.addEventListener(type, onEvent);
  return () => window.removeEventListener(type, onEvent);
}

/** Some browsers need the user's permission, and ask for it only during a press. */
async function isAllowed() {
  const events = globalThis.DeviceOrientationEvent as { requestPermission?: () => Promise<string> } | undefined;
  return (await events?.requestPermission?.().catch(() => 'denied')) !== 'denied';
}

export async function askForOrientation(): Promise<OrientationSensors> {
  if (!(await isAllowed())) return 'denied';
  return new Promise((resolve) => {
    const answer = (sensors: OrientationSensors) => {
      clearTimeout(timer);
      stop();
      resolve(sensors);
    };
    const timer = setTimeout(() => answer('missing'), PATIENCE);
    const stop = listen(({ sensors }) => answer(sensors));
  });
}

export const readOrientation = (listener: (attitude: Attitude) => void): (() => void) =>
  listen(({ attitude }) => attitude && listener(attitude));
