import { withRoomForText } from '../text/fontScale';

/** The height of the texts on a card, with a price of two lines. Where the phone enlarges them, the card grows too. */
const TEXTS = 140;

/** The size of an advertisement's or a banner's card on a screen of this width; a full-width one fills a list. */
export function getContainerStyle(screenWidth: number, isFullWidth = false): { width: number; height: number } {
  const width = screenWidth - (isFullWidth ? 25 : 35);
  return { width, height: 0.6869565217391305 * width + withRoomForText(TEXTS) - TEXTS };
}
