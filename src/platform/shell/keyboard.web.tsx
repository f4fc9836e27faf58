import { useLayoutEffect, useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

/** The bars of a browser come and go too, but none is this high. */
const LOWEST_KEYBOARD = 120;

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/** A phone's browser lays its keyboard over the page, and tells only how much of the page is left in sight. */
function keyboardHeight() {
  const { height, scale } = window.visualViewport ?? { height: window.innerHeight, scale: 1 };
  const covered = Math.round(window.innerHeight - height * scale);
  return covered < LOWEST_KEYBOARD ? 0 : covered;
}

const useKeyboardHeight = () => useSyncExternalStore(subscribe, keyboardHeight);

export const useIsKeyboardOpen = () => useKeyboardHeight() > 0;

export function KeyboardRoom({ style, ...rest }: ViewProps) {
  const height = useKeyboardHeight();
  // The browser has brought the field into sight before the page became shorter.
  useLayoutEffect(() => {
    if (height) document.activeElement?.scrollIntoView?.({ block: 'nearest' });
  }, [height]);
  return <View {...rest} style={[style, { paddingBottom: height }]} />;
}
