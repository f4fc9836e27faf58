import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { clamp } from '../../core/clamp';

/** The largest font size setting of the phone that texts follow. Bars, buttons and cards have no room for more. */
export const MAX_FONT_SCALE = 1.3;

/** How much the phone enlarges texts. */
export const textScale = () => clamp(1, PixelRatio.getFontScale(), MAX_FONT_SCALE);

/** A height or width that is just enough for a text, enlarged as the text is. */
export const withRoomForText = (size: number) => size * textScale();

/** The props of a text with this style. Android limits the font size by itself, but not the line height. */
export function withCappedScale(style: StyleProp<TextStyle>) {
  const excess = PixelRatio.getFontScale() / MAX_FONT_SCALE;
  const lineHeight = excess > 1 && StyleSheet.flatten(style)?.lineHeight;
  return {
    maxFontSizeMultiplier: MAX_FONT_SCALE,
    style: lineHeight ? [style, { lineHeight: lineHeight / excess }] : style,
  };
}
