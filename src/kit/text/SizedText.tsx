/*
 * Builds four text sizes on one component. `Small` sets the font, the defaults and the bold
 * variant, and the others only pass it a font size, so a change to `Small` affects all of them.
 */
import { Text as PlainText, type TextProps as PlainTextProps, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '../theme/colors';
import { textProps } from './textProps';

export interface TextProps extends PlainTextProps {
  textAlign?: TextStyle['textAlign'];
  fontWeight?: 'normal' | 'bold';
  color?: string;
}

function Small({ textAlign = 'center', fontWeight = 'normal', color = colors.dark, style, ...rest }: TextProps) {
  // Flattened because `style` may be an array or nested. Bold comes last in the list below, so
  // that its family and normal weight win over the caller's style.
  const bold = fontWeight === 'bold' || StyleSheet.flatten(style)?.fontWeight === 'bold';
  return <PlainText {...textProps(rest, [styles.base, { textAlign, color }, style, bold && styles.bold])} />;
}

/**
 * The size precedes the caller's `style`, so a `fontSize` given there still wins.
 */
const ExtraSmall = ({ style, ...rest }: TextProps) => <Small {...rest} style={[styles.extraSmall, style]} />;
const Normal = ({ style, ...rest }: TextProps) => <Small {...rest} style={[styles.normal, style]} />;
const Large = ({ style, ...rest }: TextProps) => <Small {...rest} style={[styles.large, style]} />;

const styles = StyleSheet.create({
  base: { fontFamily: 'IRANSansMobileFaNum', fontSize: 12, margin: 2.5 },
  // Bold is a font family of its own, with normal weight. With another weight, Android would use the phone's font.
  bold: { fontFamily: 'IRANSansMobileFaNum-Bold', fontWeight: 'normal' },
  extraSmall: { fontSize: 10 },
  normal: { fontSize: 14 },
  large: { fontSize: 18 },
});

/** Persian text in four sizes: 10, 12, 14 and 18. */
export const Text = { Small, ExtraSmall, Normal, Large };
