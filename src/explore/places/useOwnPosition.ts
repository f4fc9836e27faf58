/*
 * Gives a component a function that reads the device's position and a flag that is true meanwhile.
 * A reading ends in `onFound` or in an alert.
 */
import { useState } from 'react';
import { showAlert } from '../../platform/notices';
import { currentPosition, type Position, PositionError } from '../../platform/position';

const texts = {
  denied: 'برای نمایش موقعیت شما، دسترسی به موقعیت مکانی را در تنظیمات دستگاه فعال کنید.',
  unavailable: 'موقعیت شما پیدا نشد. روشن بودن موقعیت\u200cیاب دستگاه را بررسی کنید و دوباره تلاش کنید.',
};

/** Finds out where the user is, once for each press, and tells them when that fails. */
export function useOwnPosition(onFound: (position: Position) => void, timeout: number) {
  const [isFinding, setIsFinding] = useState(false);
  const find = async () => {
    setIsFinding(true);
    try {
      onFound(await currentPosition({ timeout }));
    } catch (error) {
      console.warn(error);
      // An error that is no `PositionError`, even one thrown by `onFound`, gets the general text.
      showAlert(texts[error instanceof PositionError ? error.reason : 'unavailable']);
    }
    setIsFinding(false);
  };
  return { isFinding, find };
}
