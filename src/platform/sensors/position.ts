import * as Location from 'expo-location';
import { PositionError } from './positionError';

export { PositionError };

export type Position = { latitude: number; longitude: number; altitude: number | null; accuracy: number | null };

export type PositionOptions = { timeout?: number };

const toPosition = ({ coords }: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude,
  accuracy: coords.accuracy,
});

/** Asks the user once whether the app may know where they are. */
async function askForPosition(): Promise<boolean> {
  try {
    return (await Location.requestForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
}

/** Where the device is now. Asks for permission if need be; fails with a `PositionError`. */
export async function currentPosition({ timeout = 20_000 }: PositionOptions = {}): Promise<Position> {
  if (!(await askForPosition())) throw new PositionError('denied');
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

/** Tells of every move until the returned function is called. */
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
    if (!(await askForPosition())) return fail('denied');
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
