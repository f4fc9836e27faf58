import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

interface PersianTextProps extends TextProps {
  /** Wins over `style`: for texts whose parent component passes a style of its own. */
  childStyle?: StyleProp<TextStyle>;
}

export function PersianTextMediumComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...rest} style={[styles.medium, style, childStyle]} />;
}

export function PersianTextRegularComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...rest} style={[styles.regular, style, childStyle]} />;
}

export function PersianTextBoldComponent({ style, childStyle, ...rest }: PersianTextProps) {
  return <Text {...rest} style={[styles.bold, style, childStyle]} />;
}

const styles = StyleSheet.create({
  bold: { fontFamily: 'IRANSansMobileFaNum-Bold' },
  medium: { fontFamily: 'IRANSansMobileFaNum-Medium' },
  regular: { fontFamily: 'IRANSansMobileFaNum' },
});
