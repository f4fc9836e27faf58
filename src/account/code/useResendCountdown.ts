import { useEffect, useRef, useState } from 'react';
import { useIsOnTop } from '../../core/navigation/screen';
import { timerStarted } from '../../core/session/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { useLatest } from '../../platform/useLatest';

const WAIT = 60;

/**
 * The seconds until another code can be requested. They start again with each code that is sent. `onSent` is called for
 * each, also for the one that was sent just before the screen opened.
 */
export function useResendCountdown(onSent: (isOpening: boolean) => void): number {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const hasNewCode = useAppSelector((state) => state.auth.resendVerificationToken.shouldStartTimer) && isOnTop;
  const [seconds, setSeconds] = useState(WAIT);
  const end = useRef(0);
  const isOpening = useRef(true);

  const restart = () => {
    end.current = Date.now() + WAIT * 1000;
    setSeconds(WAIT);
  };

  // Timers stop while the app is in the background, so each tick calculates the rest from the clock.
  useEffect(() => {
    const tick = () => setSeconds(Math.max(0, Math.ceil((end.current - Date.now()) / 1000)));
    const ticker = setInterval(tick, 1000);
    return () => clearInterval(ticker);
  }, []);

  const start = useLatest(() => {
    if (isOpening.current || hasNewCode) restart();
    if (hasNewCode) {
      dispatch(timerStarted());
      onSent(isOpening.current);
    }
    isOpening.current = false;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new code starts it again
  useEffect(() => start.current(), [hasNewCode]);

  return seconds;
}
