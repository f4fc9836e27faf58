import { useLayoutEffect, useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';

/** In pixels. Smaller differences come from the browser's own bars. */
const LOWEST_KEYBOARD = 120;

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/** On a phone, the browser's keyboard covers the page, and only the visible part of the page can be measured. */
function keyboardHeight() {
  const { height, scale } = window.visualViewport ?? { height: window.innerHeight, scale: 1 };
  const covered = Math.round(window.innerHeight - height * scale);
  return covered < LOWEST_KEYBOARD ? 0 : covered;
}

const useKeyboardHeight = () => useSyncExternalStore(subscribe, keyboardHeight);

export const useIsKeyboardOpen = () => useKeyboardHeight() > 0;

export function KeyboardRoom({ style, ...rest }: ViewProps) {
  const height = useKeyboardHeight();
  // The browser has scrolled to the field before the page became shorter, so it has to be scrolled to again.
  useLayoutEffect(() => {
    if (height) document.activeElement?.scrollIntoView?.({ block: 'nearest' });
  }, [height]);
  return <View {...rest} style={[style, { paddingBottom: height }]} />;
}
