import { StyleSheet, Text, type TextProps } from 'react-native';
import { colors } from '../theme/colors';
import { IconGlyphMap } from './glyphs';

export type IconName = keyof typeof IconGlyphMap;

export interface IconProps extends Omit<TextProps, 'children'> {
  name: IconName;
  size?: number;
  color?: string;
}

/** A glyph of the app's icon font. It is hidden from screen readers: the button around it needs the name. */
export function IconComponent({ name, size = 12, color, style, ...rest }: IconProps) {
  return (
    <Text aria-hidden allowFontScaling={false} {...rest} style={[styles.glyph, { fontSize: size, color }, style]}>
      {String.fromCodePoint(IconGlyphMap[name])}
    </Text>
  );
}

/** The icon set's own `size` has no effect in the variants below; a font size in `style` has. */
function Sized({ fontSize, size: _, color = colors.dark, style, ...rest }: IconProps & { fontSize: number }) {
  return <IconComponent {...rest} size={fontSize} color={color} style={[styles.spaced, style]} />;
}

const Small = (props: IconProps) => <Sized {...props} fontSize={12} />;
const Normal = (props: IconProps) => <Sized {...props} fontSize={14} />;
const Large = (props: IconProps) => <Sized {...props} fontSize={17} />;
const ExtraLarge = (props: IconProps) => <Sized {...props} fontSize={21} />;
const FAB = ({ style, ...rest }: IconProps) => <Sized {...rest} fontSize={27} style={[styles.centred, style]} />;
const SmallFAB = ({ style, ...rest }: IconProps) => <Sized {...rest} fontSize={17} style={[styles.centred, style]} />;

const styles = StyleSheet.create({
  glyph: { fontFamily: 'varno_v1', fontWeight: 'normal', fontStyle: 'normal' },
  spaced: { margin: 2.5 },
  centred: { textAlign: 'center', textAlignVertical: 'center' },
});

/** The glyphs of the explore screens in their sizes. */
export const Icon = { Default: IconComponent, Small, Normal, Large, ExtraLarge, FAB, SmallFAB };
