/*
 * Reads the position through the browser's geolocation, once or continuously, and turns its errors
 * into `PositionError`. Both functions share the count of running watches, which decides how old a
 * single reading may be.
 */
import type { Position, PositionOptions } from './position';
import { PositionError } from './positionError';

export type { Position, PositionOptions };
export { PositionError };

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude,
  accuracy: coords.accuracy,
});

const toError = (error: GeolocationPositionError) =>
  new PositionError(error.code === error.PERMISSION_DENIED ? 'denied' : 'unavailable');

/** The number of running watches. During one, a browser may send no new reading until the device moves. */
let watches = 0;

export function currentPosition({ timeout = 20_000 }: PositionOptions = {}): Promise<Position> {
  return new Promise((resolve, reject) => {
    if (!navigator.geolocation) return reject(new PositionError('unavailable'));
    // During a watch a cached position of any age is accepted, since waiting for a new one could
    // end in a timeout while the device rests. Otherwise it may be at most 10 seconds old.
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(toPosition(position)),
      (error) => reject(toError(error)),
      { enableHighAccuracy: false, timeout, maximumAge: watches ? Number.POSITIVE_INFINITY : 10_000 },
    );
  });
}

export function watchPosition(
  onMove: (position: Position) => void,
  onError: (error: PositionError) => void = () => {},
): () => void {
  if (!navigator.geolocation) {
    // The error is reported before this function returns, so the caller doesn't have the stop
    // function yet.
    onError(new PositionError('unavailable'));
    return () => {};
  }
  const watch = navigator.geolocation.watchPosition(
    (position) => onMove(toPosition(position)),
    (error) => onError(toError(error)),
    { enableHighAccuracy: true },
  );
  watches++;
  // Call it once for each watch: every call lowers the shared count.
  return () => {
    watches--;
    navigator.geolocation.clearWatch(watch);
  };
}
