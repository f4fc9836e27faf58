import { Platform, useWindowDimensions } from 'react-native';

/** The greatest width of the app in a browser: that of a large phone. */
export const FRAME_WIDTH = 430;

export interface Screen {
  width: number;
  height: number;
}

/**
 * The size of the area in which the app renders: the phone's screen, or the phone-wide frame in a browser window.
 * Use it for every size that depends on the screen.
 */
export function useScreen(): Screen {
  const { width, height } = useWindowDimensions();
  if (Platform.OS !== 'web') return { width, height };
  // On phones, a browser's keyboard covers the page without resizing it, but `useWindowDimensions` subtracts it. A
  // getter, since reading `innerHeight` forces a layout of the page.
  return {
    width: Math.min(width, FRAME_WIDTH),
    get height() {
      return window.innerHeight;
    },
  };
}
