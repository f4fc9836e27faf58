/*
 * Checks that a position can still be read while a watch is running and the device rests. The fake
 * browser remembers when the watch last read and refuses a position older than `maximumAge`.
 */
import { expect, test, vi } from 'vitest';
import { currentPosition, watchPosition } from './position';

const tehran = { latitude: 35.7, longitude: 51.4, altitude: null, accuracy: 20 };

test('the position is found again while the device rests and the browser has no new reading', async () => {
  let readAt = 0;
  const clearWatch = vi.fn();
  vi.stubGlobal('navigator', {
    geolocation: {
      clearWatch,
      watchPosition: (tell: (reading: object) => void) => {
        readAt = Date.now();
        tell({ coords: tehran });
        return 7;
      },
      // As in Chromium: while `watchPosition` is running, an outdated position isn't read again.
      getCurrentPosition: (
        tell: PositionCallback,
        fail: PositionErrorCallback,
        { maximumAge = 0 }: PositionOptions,
      ) => {
        const isFresh = Date.now() - readAt <= maximumAge;
        if (isFresh) tell({ coords: tehran } as GeolocationPosition);
        else fail({ code: 3, PERMISSION_DENIED: 1 } as GeolocationPositionError);
      },
    },
  });
  // Only the date is faked, so the clock can jump by a minute without holding back real timers.
  vi.useFakeTimers({ toFake: ['Date'] });
  const stop = watchPosition(() => {});
  vi.setSystemTime(Date.now() + 60_000);
  await expect(currentPosition()).resolves.toEqual(tehran);
  stop();
  expect(clearWatch).toHaveBeenCalledWith(7);
  // After `stop` the reading is still 60 seconds old but only 10 are accepted, so the fake fails
  // with code 3, which isn't `PERMISSION_DENIED`.
  await expect(currentPosition()).rejects.toMatchObject({ reason: 'unavailable' });
  vi.useRealTimers();
});
