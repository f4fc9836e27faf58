import type { View } from './fabric';
import { isField, isText, writtenText } from './views';

type Font = { fontFamily?: string; fontWeight?: string | number; fontStyle?: string };

/** Expo registers a font for the plain style alone. For any other, `ReactFontManager.kt` takes the system's font. */
const isPlain = ({ fontWeight, fontStyle }: Font) =>
  fontWeight !== 'bold' && !(Number(fontWeight) >= 700) && fontStyle !== 'italic';

function faultsOf(text: View, outer: Font, registered: Set<string>): string[] {
  const own: Font = text.props;
  const font = {
    fontFamily: own.fontFamily ?? outer.fontFamily,
    fontWeight: own.fontWeight ?? outer.fontWeight,
    fontStyle: own.fontStyle ?? outer.fontStyle,
  };
  if (registered.has(font.fontFamily ?? '') && isPlain(font)) {
    return text.children.flatMap((part) => faultsOf(part, font, registered));
  }
  return [
    `The text "${writtenText(text).slice(0, 40)}" asks for a font that is not registered: ${JSON.stringify(font)}.`,
  ];
}

/** The texts and fields among the views that Android would draw in its own font without a warning. */
export const fontFaults = (views: View[], registered: Set<string>) =>
  views.filter((view) => isText(view) || isField(view)).flatMap((text) => faultsOf(text, {}, registered));
