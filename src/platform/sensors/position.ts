import * as Location from 'expo-location';
import { PositionError } from './positionError';

export { PositionError };

export type Position = { latitude: number; longitude: number; altitude: number | null; accuracy: number | null };

export type PositionOptions = {
  timeout?: number;
  /** Fails if the user has allowed only an approximate position on Android, which is off by a kilometre or more. */
  mustBePrecise?: boolean;
};

const toPosition = ({ coords }: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude,
  accuracy: coords.accuracy,
});

/** Asks for the missing permission. Returns why the position can't be used, or null. */
async function askForPosition(mustBePrecise = false) {
  const wanting = ({ granted, android }: Location.LocationPermissionResponse) => {
    if (!granted) return 'denied';
    return mustBePrecise && android?.accuracy === 'coarse' ? 'approximate' : null;
  };
  try {
    // Only asked if necessary: Android would urge users who allow an approximate position to allow the precise one.
    if (!wanting(await Location.getForegroundPermissionsAsync())) return null;
    return wanting(await Location.requestForegroundPermissionsAsync());
  } catch {
    return 'denied';
  }
}

/** The current position. Asks for the permission if necessary. Fails with a `PositionError`. */
export async function currentPosition({ timeout = 20_000, mustBePrecise }: PositionOptions = {}): Promise<Position> {
  const refusal = await askForPosition(mustBePrecise);
  if (refusal) throw new PositionError(refusal);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new PositionError('unavailable')), timeout);
  });
  try {
    return toPosition(
      await Promise.race([Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced }), late]),
    );
  } catch {
    throw new PositionError('unavailable');
  } finally {
    clearTimeout(timer);
  }
}

/** Reports every change of the position until the returned function is called. */
export function watchPosition(
  onMove: (position: Position) => void,
  onError: (error: PositionError) => void = () => {},
): () => void {
  let stopped = false;
  let subscription: Location.LocationSubscription | undefined;
  const fail = (reason: PositionError['reason']) => {
    if (!stopped) onError(new PositionError(reason));
  };
  const start = async () => {
    const refusal = await askForPosition();
    if (refusal) return fail(refusal);
    subscription = await Location.watchPositionAsync(
      { accuracy: Location.Accuracy.High, distanceInterval: 1 },
      (location) => {
        if (!stopped) onMove(toPosition(location));
      },
    );
    if (stopped) subscription.remove();
  };
  start().catch(() => fail('unavailable'));
  return () => {
    stopped = true;
    subscription?.remove();
  };
}
