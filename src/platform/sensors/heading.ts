import * as Location from 'expo-location';

/**
 * Tells where the back of the device points, in degrees clockwise from north, until the returned function is
 * called. `onMissing` is called when the device has no compass or may not use it.
 */
export function watchHeading(onTurn: (degrees: number) => void, onMissing: () => void = () => {}): () => void {
  let stopped = false;
  let subscription: Location.LocationSubscription | undefined;
  const start = async () => {
    if (!(await Location.requestForegroundPermissionsAsync()).granted) throw new Error('denied');
    subscription = await Location.watchHeadingAsync(({ trueHeading, magHeading }) => {
      if (!stopped) onTurn(trueHeading >= 0 ? trueHeading : magHeading);
    });
    if (stopped) subscription.remove();
  };
  start().catch(() => {
    if (!stopped) onMissing();
  });
  return () => {
    stopped = true;
    subscription?.remove();
  };
}
