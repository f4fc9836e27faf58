import { Platform, useWindowDimensions } from 'react-native';

/** The widest the app gets in a browser: a large phone. */
export const FRAME_WIDTH = 430;

export interface Screen {
  width: number;
  height: number;
}

/**
 * The size of what the app renders in: the phone's screen, or the phone-wide frame of a browser window.
 * Every size that depends on the screen comes from here.
 */
export function useScreen(): Screen {
  const { width, height } = useWindowDimensions();
  if (Platform.OS !== 'web') return { width, height };
  // The keyboard of a phone's browser lies over the page: it takes room from the window's size, but not from the page.
  // Reading it makes the browser lay the page out at once, so only those who ask for it do.
  return {
    width: Math.min(width, FRAME_WIDTH),
    get height() {
      return window.innerHeight;
    },
  };
}
