/*
 * Offers small layout blocks that wrap their children in a View with a preset style. The caller's
 * style comes after the preset, so it wins where both set the same property. Some blocks hand all
 * other View props on, while those typed with `BoxProps` take only what they name.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';

interface BoxProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A title at the right and its value at the left. */
function Label({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.label, style]} />;
}

function RowCenter({
  flexDirection = 'row',
  style,
  children,
}: BoxProps & { flexDirection?: ViewStyle['flexDirection'] }) {
  // A `flexDirection` inside `style` beats the prop of that name, because it comes later in the
  // array.
  return <View style={[styles.rowCenter, { flexDirection }, style]}>{children}</View>;
}

/** The bar on top of a page, above what scrolls under it. */
function Nav({ style, children }: BoxProps) {
  return <View style={[styles.nav, style]}>{children}</View>;
}

function FlexOne({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.flexOne, style]} />;
}

function FlexRow({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.flexRow, style]} />;
}

/**
 * The `33` after the shadow's colour is its alpha in hex, 51 of 255 or 20%, so `colors.dark` has
 * to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  label: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: 15,
  },
  rowCenter: { justifyContent: 'center', alignItems: 'center', alignSelf: 'center' },
  nav: {
    height: 48,
    zIndex: 10,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 15,
    backgroundColor: colors.white,
    ...shadow(`0 2.5px 3px ${colors.dark}33`),
  },
  flexOne: { flex: 1 },
  flexRow: { flexDirection: 'row' },
});

export const Container = { Label, RowCenter, Nav, FlexOne, FlexRow };
