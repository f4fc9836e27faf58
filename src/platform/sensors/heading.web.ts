/**
 * Reports the compass heading of the device from the browser's orientation events. The first event
 * that yields a heading cancels the timer for `onMissing`; events without a usable north are
 * skipped and leave it running. A refused or failed permission request stops the listening and
 * calls `onMissing` at once.
 */
type CompassEvent = DeviceOrientationEvent & { webkitCompassHeading?: number };

const PATIENCE = 5_000;

function headingOf(event: CompassEvent) {
  if (typeof event.webkitCompassHeading === 'number') return event.webkitCompassHeading;
  if (!event.absolute || event.alpha === null) return null;
  // `alpha` grows counter-clockwise, so it is subtracted from 360, and the rotation of the screen
  // is added. With `alpha` 30 on a screen turned by 90, 420 % 360 gives 60.
  return (360 - event.alpha + (screen.orientation?.angle ?? 0)) % 360;
}

/** Some browsers want to be asked before they tell how the device is held. */
async function allowed() {
  const ask = (globalThis.DeviceOrientationEvent as { requestPermission?: () => Promise<string> } | undefined)
    ?.requestPermission;
  return !ask || (await ask.call(DeviceOrientationEvent)) === 'granted';
}

export function watchHeading(onTurn: (degrees: number) => void, onMissing: () => void = () => {}): () => void {
  const type = 'ondeviceorientationabsolute' in window ? 'deviceorientationabsolute' : 'deviceorientation';
  const timer = setTimeout(onMissing, PATIENCE);
  const onEvent = (event: Event) => {
    const heading = headingOf(event as CompassEvent);
    if (heading === null) return;
    clearTimeout(timer);
    onTurn(heading);
  };
  const stop = () => {
    clearTimeout(timer);
    window.removeEventListener(type, onEvent);
  };
  window.addEventListener(type, onEvent);
  allowed()
    .catch(() => false)
    .then((may) => {
      if (may) return;
      stop();
      onMissing();
    });
  return stop;
}
