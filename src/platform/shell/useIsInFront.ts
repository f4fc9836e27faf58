import { useEffect, useState } from 'react';
import { onBackground, onForeground } from './appState';

/** False from when the user leaves the app until they come back. */
export function useIsInFront(): boolean {
  const [isInFront, setIsInFront] = useState(true);
  useEffect(() => onBackground(() => setIsInFront(false)), []);
  useEffect(() => onForeground(() => setIsInFront(true)), []);
  return isInFront;
}
