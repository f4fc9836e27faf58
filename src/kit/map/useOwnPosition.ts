/*
 * Runs one position search per call of `find` and turns its outcome into either `onFound` or an
 * alert. `isFinding` spans the whole search, and `hasLeft` silences a result that arrives after
 * the component is gone.
 */
import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../platform/notifications/alerts';
import { currentPosition, type Position, PositionError } from '../../platform/sensors/position';

/**
 * The keys match the values of `PositionError.reason`, which picks the message in `find`.
 */
export const positionProblems = {
  denied: 'برای نمایش موقعیت شما، دسترسی به موقعیت مکانی را در تنظیمات دستگاه فعال کنید.',
  approximate:
    'با موقعیت تقریبی، فاصله و جهت املاک درست نمایش داده نمی\u200cشود. دوباره تلاش کنید و «موقعیت دقیق» را انتخاب کنید، یا آن را در تنظیمات دستگاه فعال کنید.',
  unavailable: 'موقعیت شما پیدا نشد. روشن بودن موقعیت\u200cیاب دستگاه را بررسی کنید و دوباره تلاش کنید.',
};

/** Finds the user's position at each call of `find`, or shows why that failed. After an unmount it does neither. */
export function useOwnPosition(onFound: (position: Position) => void, timeout: number) {
  const [isFinding, setIsFinding] = useState(false);
  const hasLeft = useRef(false);
  useEffect(() => {
    // Effects can run again on the same ref, as in React's strict mode, where the cleanup has
    // already set it to true.
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);
  const find = async () => {
    setIsFinding(true);
    try {
      const position = await currentPosition({ timeout });
      if (!hasLeft.current) onFound(position);
    } catch (error) {
      console.warn(error);
      if (!hasLeft.current) showAlert(positionProblems[error instanceof PositionError ? error.reason : 'unavailable']);
    }
    // Reached after success and failure alike, since the catch swallows the error.
    setIsFinding(false);
  };
  return { isFinding, find };
}
