import { Platform, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { textProps } from './textProps';

interface PersianTextProps extends TextProps {
  /** Overrides `style`, for texts whose parent component passes a style of its own. */
  childStyle?: StyleProp<TextStyle>;
}

export function PersianTextMediumComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...textProps(rest, [styles.medium, style, childStyle])} />;
}

export function PersianTextRegularComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...textProps(rest, [styles.regular, style, childStyle])} />;
}

export function PersianTextBoldComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...textProps(rest, [styles.bold, style, childStyle])} />;
}

// A browser aligns Persian text to the right by itself. Android aligns it by the direction of the layout.
const fromTheRight = Platform.select<TextStyle>({ android: { textAlign: 'right' } });

const styles = StyleSheet.create({
  bold: { fontFamily: 'IRANSansMobileFaNum-Bold', ...fromTheRight },
  medium: { fontFamily: 'IRANSansMobileFaNum-Medium', ...fromTheRight },
  regular: { fontFamily: 'IRANSansMobileFaNum', ...fromTheRight },
});
