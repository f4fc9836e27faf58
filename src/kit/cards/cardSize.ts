/** The size of an advertisement's or a banner's card on a screen of this width; a full-width one fills a list. */
export function getContainerStyle(screenWidth: number, isFullWidth = false): { width: number; height: number } {
  const width = screenWidth - (isFullWidth ? 25 : 35);
  return { width, height: 0.6869565217391305 * width };
}
